/** Colours are [red, green, blue] from 0 to 1, as a screen shows them unless a name says "light". */
export function rgb(hex) {
  const value = Number.parseInt(hex.slice(1), 16);
  return [(value >> 16) / 255, ((value >> 8) & 255) / 255, (value & 255) / 255];
}

/** The amount of light of a screen colour. Only these values can be added and multiplied correctly. */
export const light = (hex) => rgb(hex).map((channel) => channel ** 2.2);

export const mix = (a, b, t) => [
  a[0] + (b[0] - a[0]) * t,
  a[1] + (b[1] - a[1]) * t,
  a[2] + (b[2] - a[2]) * t,
];

export const clamp = (value, low = 0, high = 1) => Math.min(Math.max(value, low), high);

export function smooth(from, to, value) {
  const t = clamp((value - from) / (to - from));
  return t * t * (3 - 2 * t);
}

/** Reads a gradient of [position, colour] stops. */
export function ramp(stops, at) {
  if (at <= stops[0][0]) return stops[0][1];
  for (let i = 1; i < stops.length; i++) {
    const [end, colour] = stops[i];
    if (at <= end) {
      const [start, before] = stops[i - 1];
      return mix(before, colour, (at - start) / (end - start));
    }
  }
  return stops.at(-1)[1];
}

/** Bright light rolls off softly, as on colour film, and comes out as a screen colour. */
export function film(lit) {
  const [r, g, b] = lit.map((channel) => 1 - Math.exp(-1.6 * channel));
  const grey = 0.3 * r + 0.55 * g + 0.15 * b;
  return [r, g, b].map((channel) => clamp(grey + (channel - grey) * 1.22) ** (1 / 2.2));
}
