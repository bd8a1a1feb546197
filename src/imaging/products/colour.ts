const channels = (hex: string): [number, number, number] => {
  const value = Number.parseInt(/^#([\da-f]{6})$/i.exec(hex)?.[1] ?? '888888', 16);
  return [value >> 16, (value >> 8) & 255, value & 255];
};

/** Makes a colour lighter or darker, by up to 255. */
export const shade = (hex: string, by: number): string =>
  `#${channels(hex)
    .map((channel) => Math.min(255, Math.max(0, channel + by)))
    .map((channel) => channel.toString(16).padStart(2, '0'))
    .join('')}`;

/** The perceived brightness, up to 1. */
export function brightness(hex: string): number {
  const [red, green, blue] = channels(hex);
  return (0.299 * red + 0.587 * green + 0.114 * blue) / 255;
}
