import { clamp, film, light, mix, smooth } from './kit/colour.mjs';
import { inflate } from './kit/inflate.mjs';
import { dot, span, unit } from './kit/march.mjs';
import { cutOut, grain, look, paint } from './kit/plate.mjs';
import { drawing } from './kit/sitter.mjs';
import { sitters } from './portraits.data.mjs';

const SIZE = 512;
/** The stages: each tells the light behind the sitter at a point. */
const stages = {
  /** One round spot on the back wall. */
  spot: (x, y, [dark, bright]) => mix(bright, dark, smooth(0.28, 0.62, span(x - 0.5, y - 0.4))),
  /** Two beams crossing in the haze. */
  beams: (x, y, [dark, bright, other]) => {
    const beam = (from, lean) =>
      Math.exp(-(((x - from - lean * y) / (0.05 + 0.16 * y)) ** 2)) * (1.15 - 0.6 * y);
    return dark.map((c, i) => c + bright[i] * beam(0.12, 0.5) + other[i] * beam(0.9, -0.46));
  },
  /** A row of lamps shining into the lens. */
  lamps: (x, y, [dark, bright]) => {
    let glow = 0;
    for (let i = 0; i < 5; i++) {
      const away = span(x - 0.1 - i * 0.2, y - 0.15 - 0.02 * (i % 2));
      glow += 2.6 * smooth(0.034, 0.028, away) + 0.5 * Math.exp(-away * 11);
    }
    return dark.map((c, i) => c + bright[i] * glow);
  },
  /** Colour washing over the cloth from one side to the other. */
  wash: (x, y, [left, right]) => mix(left, right, smooth(0.05, 0.95, x * 0.8 + y * 0.3)),
  /** A tube of neon bent into a ring. */
  ring: (x, y, [dark, bright]) => {
    const away = Math.abs(span(x - 0.5, y - 0.42) - 0.36);
    return dark.map(
      (c, i) => c + bright[i] * (2.8 * smooth(0.013, 0.008, away) + 0.55 * Math.exp(-away * 12)),
    );
  },
};

async function portrait(sitter, number) {
  const svg = drawing(sitter);
  const { colour, cover } = await cutOut(svg, { width: SIZE });
  const silhouette = svg.replace(/(fill|stroke)="(?!none)[^"]*"/g, '$1="#fff"');
  const body = await inflate(silhouette, { size: SIZE, roundness: 1 });
  const [stage, ...lights] = sitter.stage;
  const backdrop = lights.map(light);
  const key = light(sitter.key ?? '#fff1dc');
  const rim = light(sitter.rim);
  const room = mix(backdrop[0], backdrop[1], 0.6);
  const [keyFrom, rimFrom] = [unit([-0.55, 0.5, 0.8]), unit([0.9, 0.35, -0.1])];
  const picture = paint(
    (x, y) => {
      const behind = stages[stage](x, y, backdrop);
      const there = look(cover, x, y)[0];
      if (there < 0.01) return film(behind);
      const { normal } = body(x, y);
      const lit = 0.4 + 0.66 * Math.max(0, dot(normal, keyFrom));
      const edge = smooth(0.76, 0.86, dot(normal, rimFrom));
      const paintwork = look(colour, x, y).map((c) => c ** 2.2);
      const person = paintwork.map(
        (c, i) => c * (key[i] * lit + 0.18 * room[i]) + rim[i] * edge * (0.55 + 0.5 * c),
      );
      return mix(
        film(behind),
        person.map((c) => clamp(c) ** (1 / 2.2)),
        there,
      );
    },
    { width: SIZE, fine: 2 },
  );
  return grain(picture, 0.022, number);
}

export const portraits = sitters.map((sitter, i) => () => portrait(sitter, i + 1));
