import { clamp, rgb, smooth } from './colour.mjs';
import { noise } from './noise.mjs';
import { engrave, look, paint } from './plate.mjs';

/**
 * Prints white-on-black drawings over one another as a cheap stencil press does: each ink is see-through,
 * a little uneven and never quite where it should be.
 * @param {{ drawing: string, colour: string, shift?: [number, number] }[]} inks
 */
export async function overprint(inks, { paper = '#f3ecdc', seed = 1 } = {}) {
  const plates = await Promise.all(inks.map(({ drawing }) => engrave(drawing)));
  const colours = inks.map(({ colour }) => rgb(colour));
  const tooth = noise(seed);
  const sheet = rgb(paper);
  return paint(
    (x, y) => {
      const dry = 0.5 + 0.5 * tooth(x * 210, y * 210) + 0.35 * tooth(x * 3, y * 3);
      const colour = [...sheet];
      inks.forEach(({ shift = [0, 0] }, i) => {
        const cover = look(plates[i], x - shift[0] / 640, y - shift[1] / 640)[0];
        const laid = clamp(cover * (1.03 - 0.3 * smooth(0.55, 1, dry)));
        for (let c = 0; c < 3; c++) colour[c] *= 1 - laid + laid * colours[i][c];
      });
      return colour;
    },
    { fine: 2 },
  );
}

/** Tells whether ink falls on a point when a grey picture is printed in dots on a turned screen. */
export function halftone(tone, { pitch = 14, angle = 0.6, size = 640 } = {}) {
  const [cos, sin] = [Math.cos(angle), Math.sin(angle)];
  return (x, y) => {
    const u = ((x * cos + y * sin) * size) / pitch;
    const v = ((-x * sin + y * cos) * size) / pitch;
    const [cu, cv] = [Math.round(u), Math.round(v)];
    const [du, dv] = [cu * pitch, cv * pitch];
    const darkness = 1 - tone((du * cos - dv * sin) / size, (du * sin + dv * cos) / size);
    const radius = Math.sqrt(clamp(darkness)) * 0.76;
    const gap = Math.sqrt((u - cu) ** 2 + (v - cv) ** 2);
    return smooth(radius + 0.05, radius - 0.05, gap) * (darkness > 0.015 ? 1 : 0);
  };
}
