/**
 * Computed pictures that are never stored: a letter on a coloured square. Their data URL is short enough to stay in the
 * career instead of going to the image store.
 */
const OPENING =
  "data:image/svg+xml,%3Csvg xmlns='http://www.w3.org/2000/svg' viewBox='0 0 9 9'%3E%3Cpath fill='%23";

export function letterPicture(letter: string, colour: string): string {
  const glyph = /[\p{L}\p{N}]/u.exec(letter)?.[0].toUpperCase() ?? '♪';
  return `${OPENING}${colour.replace('#', '')}' d='M0 0h9v9H0z'/%3E%3Ctext x='4.5' y='6.3' style='font:800 5px Arial' text-anchor='middle' fill='%23fff'%3E${encodeURIComponent(glyph)}%3C/text%3E%3C/svg%3E`;
}

export function isLetterPicture(picture: unknown): boolean {
  return typeof picture === 'string' && picture.startsWith(OPENING);
}

const SLEEVE = '#1a1a1a';

/** The cover of a release for which none was chosen: the first letter of its title. */
export const titleCover = (title: string): string => letterPicture(title, SLEEVE);
