/*
 * Checks the path of a cover without a chosen picture: the title is packed into a cover string,
 * read back from it, and drawn as an SVG only when shown. It also checks which covers take a new
 * title.
 */
import { expect, test } from 'vitest';
import { isDataImage } from '../../core/images/picture';
import { letterPicture, retitled, titleCover, titleOnCover, withTitleOn } from '../../core/letter-picture';
import { shownPicture } from '../shown-pictures';
import { groundOf } from './title-sleeve';

const LONG = 'What the River Told Me Before You Called (Live From the Kitchen Floor)';

test('a cover that nobody chose carries its title, is never kept as a picture and is shown as a sleeve', () => {
  // The titles cover markup signs, accents, another script and blanks alone, which must come back
  // untrimmed although the drawing falls back to a note sign.
  for (const title of ['Late Motel', 'Oh', LONG, 'Señorita', 'ночь', '100% #1 & <b>"more"</b>', '   ']) {
    const cover = titleCover(title);
    expect(titleOnCover(cover)).toBe(title);
    expect(isDataImage(cover)).toBe(false);

    expect(groundOf(shownPicture(cover))).toMatch(/^#[\da-f]{6}$/);
    const svg = decodeURIComponent(shownPicture(cover).replace('data:image/svg+xml,', ''));
    expect(svg).toMatch(/^<svg .*<\/svg>$/);
    // `NaN` or `undefined` would come from a failed measurement. The search ignores case because
    // the drawing prints titles in capitals.
    expect(svg).not.toMatch(/NaN|undefined|<b>/i);
  }
  expect(shownPicture(titleCover('Oh'))).not.toBe(shownPicture(titleCover('Run')));
  expect(shownPicture('assets/charts/charts(1).jpg')).toBe('assets/charts/charts(1).jpg');
});

test('it follows a new title, as a chosen one does not, and covers of older careers learn theirs', () => {
  expect(retitled(titleCover('Oh'), 'Oh No')).toBe(titleCover('Oh No'));
  expect(retitled('own.jpg', 'Oh No')).toBe('own.jpg');
  expect(retitled(null, 'Oh No')).toBeNull();
  expect(withTitleOn(letterPicture('O', '#1a1a1a'), 'Oh')).toBe(titleCover('Oh'));
  // A cover that already carries a title keeps it; only `retitled` replaces it.
  expect(withTitleOn(titleCover('Oh'), 'Oh (Remix)')).toBe(titleCover('Oh'));
});
