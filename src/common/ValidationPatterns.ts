const ATOM = String.raw`[^\s<>()[\]\\.,;:@"]+`;
const LOCAL_PART = String.raw`(?:${ATOM}(?:\.${ATOM})*|".+")`;
const ADDRESS_LITERAL = String.raw`\[\d{1,3}(?:\.\d{1,3}){3}\]`;
const DOMAIN = String.raw`(?:[a-zA-Z\d-]+\.)+[a-zA-Z]{2,}`;

export const ValidationPatterns = {
  EMAIL: new RegExp(`^${LOCAL_PART}@(?:${ADDRESS_LITERAL}|${DOMAIN})$`),
  PASSWORD: /.{8,}/,
} as const;
