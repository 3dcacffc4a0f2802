/** Cuts a text that is longer than the limit in two, between words where it has any. */
export function splitTextIntoTwoParts(text = '', limit = 76): { text1: string; text2: string } {
  const text1 = text.slice(0, limit);
  const text2 = text.slice(limit);
  const isBetweenWords = /\s$/.test(text1) || /^(\s|$)/.test(text2);
  const wordStart = text1.lastIndexOf(' ') + 1;
  if (isBetweenWords || wordStart === 0) return { text1, text2 };
  return { text1: text.slice(0, wordStart), text2: text.slice(wordStart) };
}
