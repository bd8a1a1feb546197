import type { LabelMate } from '../../core/record/business';
import { chartCover, isCover } from '../../data/pictures';

/** The picture of the label mate at this place of the roster. */
export const pictureOf = ({ img }: LabelMate, place: number): string =>
  img.trim() ? img : chartCover((place % 12) + 1);

const COLOURS = ['#7c3aed', '#2563eb', '#059669', '#d97706', '#dc2626', '#db2777'];

/** A picture to put on a cover: the artist's own, or the first letter of their name on a coloured disc. */
export function coverPictureOf({ name, img }: LabelMate): string {
  if (img && !isCover(img)) return img;
  const colour = COLOURS[(name.charCodeAt(0) || 0) % COLOURS.length];
  const letter = (name.charAt(0).toUpperCase() || '?').replace(/[<&]/, '?');
  const picture = `<svg xmlns="http://www.w3.org/2000/svg" width="52" height="52" viewBox="0 0 52 52"><circle cx="26" cy="26" r="26" fill="${colour}"/><text x="26" y="33" text-anchor="middle" font-family="Arial,sans-serif" font-size="22" font-weight="900" fill="#fff">${letter}</text></svg>`;
  return `data:image/svg+xml,${encodeURIComponent(picture).replaceAll("'", '%27')}`;
}
