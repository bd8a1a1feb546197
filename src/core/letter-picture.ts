/**
 * Pictures that are computed, never stored: a letter on a coloured square. As a data URL they stay under the
 * length from which the image store would take a picture out of the career.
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

/**
 * The cover of a work for which nobody chose one: a letter that also carries the title. Screens show a sleeve with that
 * title on it.
 */
export const titleCover = (title: string): string => `${letterPicture(title, SLEEVE)}#${title}`;

/** The title on such a cover. */
export function titleOnCover(cover: unknown): string | undefined {
  return isLetterPicture(cover) ? (cover as string).split('%3C/svg%3E#')[1] : undefined;
}

/** The cover of a work that gets another title: nobody prints a chosen picture anew. */
export function retitled<Cover>(cover: Cover, title: string): Cover | string {
  return titleOnCover(cover) === undefined ? cover : titleCover(title);
}

/** Older covers carry the letter alone. */
export function withTitleOn(cover: unknown, title: string): unknown {
  return isLetterPicture(cover) && titleOnCover(cover) === undefined ? titleCover(title) : cover;
}
