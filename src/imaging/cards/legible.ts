import { channels } from '../products/colour';

type Channels = readonly [red: number, green: number, blue: number];

/** The difference between two colours for the eye, from 1 to 21. Large text needs 3. */
export function contrast(one: string, other: string): number {
  const [darker, lighter] = [luminance(channels(one)), luminance(channels(other))].sort((a, b) => a - b);
  return (lighter! + 0.05) / (darker! + 0.05);
}

function luminance(colour: Channels): number {
  const [red, green, blue] = colour.map((channel) => {
    const share = channel / 255;
    return share <= 0.04 ? share / 12.92 : ((share + 0.055) / 1.055) ** 2.4;
  }) as [number, number, number];
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue;
}

/**
 * Makes a colour lighter or darker until it can be read on this ground. It keeps its hue, so that a pale pink becomes a
 * strong one on white paper.
 */
export function legible(colour: string, ground: string, least = 3): string {
  const { hue, saturation, lightness } = hueOf(channels(colour));
  const step = luminance(channels(ground)) > 0.3 ? -0.03 : 0.03;
  let shown = colour;
  for (let light = lightness; contrast(shown, ground) < least && light >= 0 && light <= 1; light += step)
    shown = written(hue, saturation, light);
  return shown;
}

/** The one of these colours that is easier to read on the ground. */
export const clearest = (ground: string, ...inks: [string, ...string[]]): string =>
  inks.reduce((best, ink) => (contrast(ink, ground) > contrast(best, ground) ? ink : best));

function hueOf(colour: Channels) {
  const [red, green, blue] = colour.map((channel) => channel / 255) as [number, number, number];
  const most = Math.max(red, green, blue);
  const range = most - Math.min(red, green, blue);
  const lightness = most - range / 2;
  const saturation = range === 0 ? 0 : range / (1 - Math.abs(2 * lightness - 1));
  const sector =
    range === 0
      ? 0
      : most === red
        ? (green - blue) / range
        : most === green
          ? 2 + (blue - red) / range
          : 4 + (red - green) / range;
  return { hue: (sector * 60 + 360) % 360, saturation, lightness };
}

function written(hue: number, saturation: number, lightness: number): string {
  const reach = saturation * Math.min(lightness, 1 - lightness);
  const channel = (offset: number) => {
    const place = (offset + hue / 30) % 12;
    return Math.round(255 * (lightness - reach * Math.max(-1, Math.min(place - 3, 9 - place, 1))));
  };
  return `#${[0, 8, 4].map((offset) => channel(offset).toString(16).padStart(2, '0')).join('')}`;
}
