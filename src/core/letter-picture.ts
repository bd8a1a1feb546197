/**
 * Computed pictures that are never stored: a letter on a coloured square. Their data URL is short enough to stay in the
 * career instead of going to the image store.
 */
const OPENING =
  "data:image/svg+xml,%3Csvg xmlns='http://www.w3.org/2000/svg' viewBox='0 0 9 9'%3E%3Cpath fill='%23";

/** The square is nine units wide. */
export function letterPicture(letter: string, colour: string, size = 5): string {
  return `${OPENING}${colour.replace('#', '')}' d='M0 0h9v9H0z'/%3E%3Ctext x='4.5' y='${Math.round(45 + 3.6 * size) / 10}' style='font:800 ${size}px Arial' text-anchor='middle' fill='%23fff'%3E${encodeURIComponent(signOf(letter))}%3C/text%3E%3C/svg%3E`;
}

/** The first letter or digit of a text. */
const signOf = (text: string): string => /[\p{L}\p{N}]/u.exec(text)?.[0].toUpperCase() ?? '♪';

/** With the title that some old ones have at their end. */
const LONGEST = 500;

export function isLetterPicture(picture: unknown): boolean {
  return typeof picture === 'string' && picture.length < LONGEST && picture.startsWith(OPENING);
}

const SLEEVE = '#1a1a1a';
/** There are so many sleeves for each letter, so that neighbours in a list look different. */
const SLEEVES = 3;

/** What Unicode doesn't split into a letter and an accent. */
const BARE: Readonly<Record<string, string>> = { Ø: 'O', Ł: 'L', Đ: 'D', Æ: 'A', Œ: 'O' };

/**
 * The cover of a release for which none was chosen: a sleeve with the first letter of its title, É on that of E. Letters
 * of other alphabets have no printed sleeve and are set smaller, with room for their accents.
 */
export function titleCover(title: string): string {
  const first = signOf(title);
  const letter = BARE[first] ?? first.normalize('NFD')[0]!;
  if (!/^[A-Z0-9]$/.test(letter)) return letterPicture(first, SLEEVE, 7);
  const sum = [...title].reduce((total, sign) => total + sign.codePointAt(0)!, 0);
  return `assets/letters/${letter}${1 + (sum % SLEEVES)}.webp`;
}

/**
 * Earlier versions set the letter on a plain square. The tracks of an album had the same one, so the new sleeve depends on
 * the letter alone.
 */
export function reprinted(cover: unknown): string | null {
  if (typeof cover !== 'string') return null;
  if (!cover.startsWith(OPENING + SLEEVE.slice(1))) return cover;
  const [, letter = ''] = /%23fff'%3E(.+?)%3C\/text/.exec(cover) ?? [];
  try {
    return titleCover(decodeURIComponent(letter));
  } catch {
    // Somebody else's backup may hold anything.
    return null;
  }
}
