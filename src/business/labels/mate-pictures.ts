import type { LabelMate } from '../../core/record/business';
import { chartCover, isCover } from '../../data/pictures';

/** For the label mate at this place of the roster, if they have no picture of their own. */
export const stockPictureAt = (place: number): string => chartCover((place % 12) + 1);

export const pictureOf = ({ img }: LabelMate, place: number): string =>
  img.trim() ? img : stockPictureAt(place);

const COLOURS = ['#7c3aed', '#2563eb', '#059669', '#d97706', '#dc2626', '#db2777'];
const IN_MARKUP: Readonly<Record<string, string>> = { '<': '&lt;', '&': '&amp;' };

/** A picture to put on a cover: the artist's own, or the first letter of their name on a coloured disc. */
export function coverPictureOf({ name, img }: Pick<LabelMate, 'name' | 'img'>): string {
  if (img && !isCover(img)) return img;
  const [letter = '?'] = name.toUpperCase();
  const colour = COLOURS[name.charCodeAt(0) % COLOURS.length] ?? COLOURS[0];
  const picture = `<svg xmlns="http://www.w3.org/2000/svg" width="52" height="52" viewBox="0 0 52 52"><circle cx="26" cy="26" r="26" fill="${colour}"/><text x="26" y="33" text-anchor="middle" font-family="Arial,sans-serif" font-size="22" font-weight="900" fill="#fff">${IN_MARKUP[letter] ?? letter}</text></svg>`;
  return `data:image/svg+xml,${encodeURIComponent(picture).replaceAll("'", '%27')}`;
}
