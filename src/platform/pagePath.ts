/** The path of the page in a browser's address. */
export const pagePath: string | undefined = undefined;
