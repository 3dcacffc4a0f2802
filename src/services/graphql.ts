/**
 * Marks the text of an operation for the compiler. Only what it has compiled is ever part of the app: take it from the
 * `__generated__` folder beside the text.
 */
export function graphql(_text: TemplateStringsArray): void {}
