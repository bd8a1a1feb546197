/*
 * Checks how lettering turns a stored style, which may be incomplete or malformed, into values
 * that can be drawn. Each row gives a style and the fields that matter for it.
 */
import { expect, it } from 'vitest';
import type { TunixNameStyle } from '../record';
import { GAME_FONTS } from './fonts.data';
import { lettering } from './lettering';

type Drawn = ReturnType<typeof lettering>;

/**
 * What an empty style comes to. The weight of 900 isn't a general default but belongs to the font
 * at place 0.
 */
const PLAIN: Partial<Drawn> = {
  color: '#ffffff',
  size: 42,
  spacing: 0,
  weight: 900,
  isItalic: false,
  isUppercase: false,
  align: 'center',
  outline: 0,
  shadowBlur: 16,
  hasShadow: true,
};

// The casts let in types that a stored career could hold but TypeScript would refuse. Font 40 is
// held to the last place, 15. A spacing of 0 counts as not chosen, so the airy font draws it as 3.
it.each<[string, TunixNameStyle, Partial<Drawn>]>([
  ['nothing chosen', {}, PLAIN],
  ['figures as text', { size: '50', spacing: '1.25' } as never, { size: 50, spacing: 1.25 }],
  [
    'figures out of range',
    { size: 900, spacing: -9, weight: 50, outline: 7 },
    { size: 64, spacing: -2, weight: 400, outline: 2 },
  ],
  ['no figures at all', { size: 'x', weight: null, outline: Number.NaN } as never, PLAIN],
  ['a colour that is more than one', { color: '#fff; background: url(//x)' }, { color: '#ffffff' }],
  ['a colour', { color: '#FFdf60' }, { color: '#FFdf60' }],
  ['the airy font', { font: 6, spacing: 0 }, { spacing: 3, weight: 700 }],
  ['the airy font, set by hand', { font: 6, spacing: 0.25 }, { spacing: 0.25 }],
  ['a soft shadow at 0', { shadowBlur: 0 }, { shadowBlur: 16 }],
  ['no shadow', { shadow: false }, { hasShadow: false }],
  ['an italic font', { font: 2, italic: false }, { isItalic: true, weight: 400 }],
  ['a font that is gone', { font: 40 }, { font: GAME_FONTS.at(-1)! }],
])('draws %s', (_, style, drawn) => {
  // Only the fields named in the row are compared, so a row says nothing about the others.
  expect(lettering(style, GAME_FONTS)).toMatchObject(drawn);
});
