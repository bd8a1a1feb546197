import type { TextLayer } from '../design';
import { COVER_FONT_LEGACY, COVER_FONTS } from './fonts.data';

/** The font with this id, or the one that stands for this family. */
export function fontPreset(name: string) {
  const id = Object.keys(COVER_FONT_LEGACY).find((each) => COVER_FONT_LEGACY[each]!.includes(name)) ?? name;
  return COVER_FONTS.find((font) => font.id === id) ?? COVER_FONTS[0]!;
}

export type Letters = Pick<TextLayer, 'font' | 'fontSize' | 'bold' | 'italic'>;

/** The text style as a canvas and style sheets understand it. */
export function fontText({ font, fontSize, bold, italic }: Letters): string {
  const { families, width } = fontPreset(font);
  const style = [italic && 'italic', bold ? 900 : 400, width, `${fontSize}px`, families];
  return style.filter(Boolean).join(' ');
}
