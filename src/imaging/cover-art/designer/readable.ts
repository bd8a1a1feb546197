import { clearest, contrast } from '../../cards/legible';
import type { CoverDesign, ShapeLayer, TextLayer } from './design';
import { readGradient } from './paint/background';

const [LIGHT, DARK] = ['#ffffff', '#111111'] as const;

/** The main colour of a background, or null for a photo. */
export function groundOf({
  bgType,
  bg,
  bgImage,
}: Pick<CoverDesign, 'bgType' | 'bg' | 'bgImage'>): string | null {
  if (bgType === 'solid') return bg;
  if (bgType === 'image' && bgImage) return null;
  const { colours } = readGradient(bg);
  return colours[Math.trunc(colours.length / 2)] ?? '#111111';
}

/** Whether a shape or a texture can be seen on this background. */
export const isSeenOn = (ground: string | null, colour: string): boolean =>
  !ground || contrast(colour, ground) >= 1.4;

/** The colour of the texture as the player chose it, if it can be seen on the background. */
export function textureColour(design: CoverDesign): string {
  const ground = groundOf(design);
  return !ground || isSeenOn(ground, design.overlayColor)
    ? design.overlayColor
    : clearest(ground, LIGHT, DARK);
}

/** What shines through a shape that is fainter than this is still seen. */
export const FAINT = 0.15;

/** Texts that lie on a shape may be right, whatever is behind it. */
const liesOn = ({ x, y }: TextLayer, shape: ShapeLayer): boolean =>
  shape.opacity >= FAINT && Math.max(Math.abs(x - shape.x), Math.abs(y - shape.y)) < shape.size / 2;

/** `ink` gives what has to change, or null. Unchanged texts stay the same list, so that they are no step of undo. */
function inked({ texts, shapes }: CoverDesign, ink: (text: TextLayer) => Partial<TextLayer> | null) {
  const next = texts.map((text) => {
    const change = shapes.some((shape) => liesOn(text, shape)) ? null : ink(text);
    return change ? { ...text, ...change } : text;
  });
  return next.some((text, place) => text !== texts[place]) ? next : texts;
}

/** The texts as they can be read on this colour. */
export const readableOn = (design: CoverDesign, ground: string): TextLayer[] =>
  inked(design, ({ color }) =>
    contrast(color, ground) < 2.5 ? { color: clearest(ground, LIGHT, DARK) } : null,
  );

/** The average colour of a photo behind these texts. */
export type ToneBehind = (lines: TextLayer[]) => string;

const isSameTitle = (one: TextLayer, other: TextLayer): boolean =>
  one.font === other.font && one.fontSize === other.fontSize && one.color === other.color;

/**
 * The texts as they can be read on a photo. Parts of it are lighter or darker, so most texts get a shadow. All lines of a
 * title look the same.
 */
export const readableOnPhoto = (design: CoverDesign, toneBehind: ToneBehind): TextLayer[] =>
  inked(design, (text) => {
    const tone = toneBehind(design.texts.filter((other) => isSameTitle(text, other)));
    const clear = contrast(text.color, tone);
    if (clear >= 7) return null;
    const color = clear >= 3 ? text.color : contrast(tone, LIGHT) < 2 ? DARK : LIGHT;
    return { color, shadow: true, shadowColor: clearest(color, LIGHT, DARK) };
  });
