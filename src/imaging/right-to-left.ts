/**
 * True if no other letter precedes the first Arabic or Hebrew character, so leading digits and
 * punctuation don't matter.
 */
export const isRightToLeft = (text: string): boolean =>
  /^[^\p{L}]*[\p{Script=Arabic}\p{Script=Hebrew}]/u.test(text);
