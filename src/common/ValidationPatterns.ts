/**
 * Builds the patterns that form fields are tested against, with the email pattern put together
 * from the named pieces that come first.
 */
const ATOM = String.raw`[^\s<>()[\]\\.,;:@"]+`;
/**
 * An atom excludes the dot, so a dotted name can be split in only one way and a failing match ends
 * quickly.
 */
const LOCAL_PART = String.raw`(?:${ATOM}(?:\.${ATOM})*|".+")`;
const ADDRESS_LITERAL = String.raw`\[\d{1,3}(?:\.\d{1,3}){3}\]`;
const DOMAIN = String.raw`(?:[a-zA-Z\d-]+\.)+[a-zA-Z]{2,}`;

export const ValidationPatterns = {
  EMAIL: new RegExp(`^${LOCAL_PART}@(?:${ADDRESS_LITERAL}|${DOMAIN})$`),
  PASSWORD: /.{8,}/,
  PHONE_NUMBER: /^\+?\d{2}\)?[-. ]?\d{4}[-. ]?\d{4}$/,
  ZIPCODE: /\d{5}/,
  /** All that a field for digits drops. */
  NUMBER_ONLY: /\D/g,
} as const;
