/**
 * Slurs only, not mere swearing, which never costs anybody the account. They are written in ROT13, so that nobody who
 * works here has to read them.
 */
const SLURS = 'avttre xvxr fcvp tbbx jrgonpx enturnq gbjryurnq ornare snttbg furznyr';

const readable = (word: string): string =>
  word.replace(/[a-z]/g, (letter) => String.fromCharCode(((letter.charCodeAt(0) - 97 + 13) % 26) + 97));

export const CHIRP_BANNED_WORDS: ReadonlySet<string> = new Set(SLURS.split(' ').map(readable));

/** Whether the text contains one of the slurs as a whole word. */
export function chirpContainsBannedWord(text: string | null | undefined): boolean {
  const words = (text ?? '').toLowerCase().match(/\w+/g) ?? [];
  return words.some((word) => CHIRP_BANNED_WORDS.has(word));
}
