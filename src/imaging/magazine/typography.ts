import { readNumber } from '../../core/numbers';
import { FAMILIES, type FontName, type Type, WIDTHS } from './layouts.data';

export type Role = 'masthead' | 'artist' | 'headline';

/** The player's changes to the text of a cover: fonts, and sizes in percent of the layout's. */
export type Typography = { [Key in `${Role}Font`]?: string } & { [Key in `${Role}Scale`]?: number };

/** Fonts to choose from. "Auto" uses that of the layout. */
export const FONT_CHOICES = [
  'Auto',
  'Nunito',
  'Georgia',
  'Didot',
  'Impact',
  'Courier New',
  'Helvetica',
  'Arial Black',
] as const;

export const SCALES = { least: 65, most: 145, usual: 100 } as const;

export const withinScale = (percent: unknown): number =>
  Math.min(SCALES.most, Math.max(SCALES.least, readNumber(percent) ?? SCALES.usual));

export const scaleOf = (typography: Typography, role: Role): number =>
  withinScale(typography[`${role}Scale`]) / 100;

/** The text style of the layout with the player's changes. */
export function styled(type: Type, typography: Typography, role: Role): Type {
  const chosen = typography[`${role}Font`];
  const isKnown = chosen !== undefined && chosen !== 'Auto' && Object.hasOwn(FAMILIES, chosen);
  return {
    ...type,
    size: Math.round(type.size * scaleOf(typography, role)),
    font: isKnown ? (chosen as FontName) : type.font,
  };
}

export const fontText = ({ isItalic, weight, size, font }: Type): string =>
  [isItalic && 'italic', weight, WIDTHS[font], `${size}px`, FAMILIES[font]].filter(Boolean).join(' ');
