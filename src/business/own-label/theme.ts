import type { OwnedLabel } from '../../core/record/own-label';
import { LBL_FINISHES, LBL_THEMES } from './tables.data';

/** The colours of every screen of the label. */
export interface LabelTheme {
  id: string;
  name: string;
  accent: string;
  /** The two ends of a panel, and the glow around it. */
  a: string;
  b: string;
  glow: string;
}

const VIOLET = LBL_THEMES[0].accent;

/** "#" and six digits in lower case, or null if the text is no colour. */
export function lblValidHex(text: string): string | null {
  const digits = text.trim().replace(/^#/, '');
  if (!/^(?:[\da-f]{3}|[\da-f]{6})$/i.test(digits)) return null;
  return `#${digits.length === 3 ? digits.replace(/./g, '$&$&') : digits}`.toLowerCase();
}

function rgbOf(text: string): { r: number; g: number; b: number } {
  const digits = Number.parseInt((lblValidHex(text) ?? VIOLET).slice(1), 16);
  return { r: digits >> 16, g: (digits >> 8) & 255, b: digits & 255 };
}

export const lblFinish = (id: string | undefined) =>
  LBL_FINISHES.find((each) => each.id === id) ?? LBL_FINISHES[0];

export const themeWithAccent = (accent: string) =>
  LBL_THEMES.find((theme) => theme.accent === accent.toLowerCase());

export function lblThemeFrom(accent: string, finishId?: string, name = 'Custom', id = 'custom'): LabelTheme {
  const { hi, lo, glow, desat } = lblFinish(finishId);
  const { r, g, b } = rgbOf(accent);
  const panel = (share: number) => {
    const channels = [r * share, g * share, b * share];
    const mean = (channels[0]! + channels[1]! + channels[2]!) / 3;
    return `rgba(${channels.map((each) => Math.round(desat ? (each + 2 * mean) / 3 : each)).join(',')},.98)`;
  };
  return { id, name, accent, a: panel(hi), b: panel(lo), glow: `rgba(${r},${g},${b},${glow})` };
}

export function lblTheme(label: OwnedLabel | null): LabelTheme {
  const preset = LBL_THEMES.find(({ id }) => id === label?.theme)?.accent ?? VIOLET;
  const accent = (label?.accentHex && lblValidHex(label.accentHex)) || preset;
  const known = themeWithAccent(accent);
  return lblThemeFrom(accent, label?.cardFinish, known?.name, known?.id);
}

/** How bright a colour looks, from 0 to 1. */
function brightness(colour: string): number {
  const { r, g, b } = rgbOf(colour);
  return (0.299 * r + 0.587 * g + 0.114 * b) / 255;
}

const hex = (channel: number): string => Math.round(channel).toString(16).padStart(2, '0');

/** The colour, mixed with white until it is as bright as this. */
function lightened(colour: string, least: number): string {
  const white = Math.max(0, (least - brightness(colour)) / (1 - brightness(colour) || 1));
  const { r, g, b } = rgbOf(colour);
  return `#${[r, g, b].map((channel) => hex(channel + (255 - channel) * white)).join('')}`;
}

/** The accent for letters on a dark panel. */
export const accentForText = (accent: string): string => lightened(accent, 0.6);

/** The accent for buttons, bars and frames. Black ones would vanish on a dark panel. */
export const accentForShapes = (accent: string): string => lightened(accent, 0.38);

/** Letters on a button that is filled with the accent. */
export const letterOn = (accent: string): string => (brightness(accent) > 0.5 ? '#110e18' : '#ffffff');
