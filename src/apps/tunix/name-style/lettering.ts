import { count, orZero, within } from '../../../core/numbers';
import type { TunixNameStyle } from '../record';
import { AIRY_FONT, type TunixFontChoice } from './fonts.data';

/** The smallest and the largest value of each slider, and its step. */
export const RANGES = {
  size: [24, 64, 1],
  spacing: [-2, 6, 0.25],
  weight: [400, 900, 100],
  outline: [0, 2, 0.25],
  shadowBlur: [0, 30, 1],
} as const;

export type Range = keyof typeof RANGES;

const COLOUR = /^#[0-9a-f]{6}$/i;
const SIZE = 42;
const BLUR = 16;

/** The chosen font. Fonts that were never imported here become the last one. */
export function fontPlace({ font }: TunixNameStyle, fonts: readonly TunixFontChoice[]): number {
  return within(0, Math.trunc(orZero(font)), fonts.length - 1);
}

/** The name as it is drawn: everything that the player chose, and what suits the font for the rest. */
export function lettering(style: TunixNameStyle, fonts: readonly TunixFontChoice[]) {
  const place = fontPlace(style, fonts);
  const font = fonts[place]!;
  const chosen = (name: Range, otherwise: number) => {
    const [least, most] = RANGES[name];
    return within(least, orZero(style[name]) || otherwise, most);
  };
  return {
    font,
    color: COLOUR.test(String(style.color)) ? style.color! : '#ffffff',
    size: chosen('size', SIZE),
    spacing: chosen('spacing', place === AIRY_FONT ? 3 : 0),
    weight: chosen('weight', font.weight),
    isItalic: style.italic === true || font.style === 'italic',
    isUppercase: style.uppercase === true,
    align: style.align === 'left' || style.align === 'right' ? style.align : 'center',
    outline: within(0, count(style.outline), RANGES.outline[1]),
    shadowBlur: chosen('shadowBlur', BLUR),
    hasShadow: style.shadow !== false,
  } as const;
}

/** A font as it is meant, for a `style` attribute. */
export const fontStyle = ({ family, weight, style, isBlack }: TunixFontChoice) => ({
  fontFamily: family,
  fontWeight: weight,
  fontStyle: style,
  fontSynthesis: isBlack ? 'style' : undefined,
});

/** The whole lettering for a `style` attribute. */
export function nameStyle(style: TunixNameStyle, fonts: readonly TunixFontChoice[]) {
  const drawn = lettering(style, fonts);
  return {
    ...fontStyle(drawn.font),
    fontSize: `${drawn.size}px`,
    fontWeight: drawn.weight,
    fontStyle: drawn.isItalic ? 'italic' : 'normal',
    letterSpacing: `${drawn.spacing}px`,
    color: drawn.color,
    textTransform: drawn.isUppercase ? 'uppercase' : 'none',
    textAlign: drawn.align,
    // The style sheet casts the shadow, and the light look takes it away there.
    '--shadow': drawn.hasShadow ? `0 2px ${drawn.shadowBlur}px #000000bb` : 'none',
    // The letters are painted over the inner half of the line, so it is twice as wide as what can be seen of it.
    WebkitTextStroke: `${2 * drawn.outline}px #00000088`,
    paintOrder: 'stroke fill',
  } as const;
}
