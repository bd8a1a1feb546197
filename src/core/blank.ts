/** Phones can type characters that nobody sees, such as the space without a width. */
const SEEN = /[^\s\p{Default_Ignorable_Code_Point}\u2800]/u;

/** Whether nothing of this text could be read on the screen. */
export const isBlank = (text: string): boolean => !SEEN.test(text);

/** What the player has typed, or something else if nobody could read it. */
export const typedOr = (text: string, otherwise = ''): string => (isBlank(text) ? otherwise : text.trim());
