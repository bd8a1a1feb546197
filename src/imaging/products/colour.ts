/** Red, green and blue, each up to 255. */
export const channels = (hex: string): [number, number, number] => {
  const digits = /^#([\da-f]{3}|[\da-f]{6})$/i.exec(hex)?.[1] ?? '888888';
  const value = Number.parseInt(digits.length === 3 ? digits.replace(/./g, '$&$&') : digits, 16);
  return [value >> 16, (value >> 8) & 255, value & 255];
};

const written = (colour: readonly number[]): string =>
  `#${colour.map((channel) => channel.toString(16).padStart(2, '0')).join('')}`;

/** Makes a colour lighter or darker, by up to 255. */
export const shade = (hex: string, by: number): string =>
  written(channels(hex).map((channel) => Math.min(255, Math.max(0, channel + by))));

/** The perceived brightness, up to 1. */
export function brightness(hex: string): number {
  const [red, green, blue] = channels(hex);
  return (0.299 * red + 0.587 * green + 0.114 * blue) / 255;
}

/** The share of its own white that washed fabric keeps. */
const WASHED_OUT = 0.28;

/** The colour of fabric after many washes. */
export const washed = (hex: string): string =>
  written(channels(hex).map((channel) => Math.round(channel + (255 - channel) * WASHED_OUT)));
