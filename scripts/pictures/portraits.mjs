import { clamp, film, light, mix, rgb, smooth } from './kit/colour.mjs';
import { inflate } from './kit/inflate.mjs';
import { dot, span, unit } from './kit/march.mjs';
import { cutOut, grain, look, paint } from './kit/plate.mjs';
import { drawing, groupDrawing } from './kit/sitter.mjs';
import { lineUp } from './line-up.mjs';
import { sitters } from './portraits.data.mjs';

const SIZE = 512;
/** The stages: each gives the light behind the sitter at a point. */
const stages = {
  /** One round spot on the back wall. */
  spot: (x, y, [dark, bright]) => mix(bright, dark, smooth(0.28, 0.62, span(x - 0.5, y - 0.4))),
  /** Two beams that cross in the haze. */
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
  /** A colour that changes from one side of the cloth to the other. */
  wash: (x, y, [left, right]) => mix(left, right, smooth(0.05, 0.95, x * 0.8 + y * 0.3)),
  /** A paper sun on the wall. */
  disc: (x, y, [wall, sun]) => mix(sun, wall, smooth(0.355, 0.36, span(x - 0.5, y - 0.44))),
  /** Heavy cloth, lit from above. */
  curtain: (x, y, [dark, bright]) => {
    const fold = 0.5 + 0.5 * Math.sin(x * 34 + 1.6 * Math.sin(x * 9));
    return mix(dark, bright, fold ** 1.6 * (1.1 - 0.75 * y));
  },
  /** Evening light through a blind. */
  blinds: (x, y, [dark, bright]) => {
    const slat = smooth(0.42, 0.5, Math.abs((((y + x * 0.12) * 9) % 1) - 0.5) + 0.14);
    return mix(dark, bright, (1 - slat) * smooth(0.5, 0.3, Math.abs(x - 0.46)) * 0.9);
  },
  /** A wall in two colours. */
  split: (x, y, [left, right]) => mix(left, right, smooth(0.499, 0.502, x + (y - 0.5) * 0.16)),
  /** A tube of neon bent into a ring. */
  ring: (x, y, [dark, bright]) => {
    const away = Math.abs(span(x - 0.5, y - 0.42) - 0.36);
    return dark.map(
      (c, i) => c + bright[i] * (2.8 * smooth(0.013, 0.008, away) + 0.55 * Math.exp(-away * 12)),
    );
  },
};

/** Gives a drawn person depth and light. Tells for each point who is there, and how much of the point they cover. */
export async function sculpted(svg, { key = light('#fff1dc'), rim, room, size = SIZE }) {
  const { colour, cover } = await cutOut(svg, { width: size });
  const silhouette = svg.replace(/(fill|stroke)="(?!none)[^"]*"/g, '$1="#fff"');
  const body = await inflate(silhouette, { size, roundness: 1 });
  const [keyFrom, rimFrom] = [unit([-0.55, 0.5, 0.8]), unit([0.9, 0.35, -0.1])];
  const there = (x, y) => look(cover, x, y)[0];
  const person = (x, y) => {
    const { normal, height } = body(x, y);
    const lit = 0.4 + 0.66 * Math.max(0, dot(normal, keyFrom));
    // Light on the outermost line would make it look torn.
    const edge = smooth(0.62, 0.76, dot(normal, rimFrom)) * smooth(0.035, 0.055, height);
    return look(colour, x, y)
      .map((c) => c ** 2.2)
      .map((c, i) => c * (key[i] * lit + 0.18 * room[i]) + rim[i] * edge * (0.55 + 0.5 * c))
      .map((c) => clamp(c) ** (1 / 2.2));
  };
  return { there, person };
}

export async function portrait(sitter, number) {
  const [stage, ...lights] = sitter.stage;
  const backdrop = lights.map(light);
  const { there, person } = await sculpted(sitter.members ? groupDrawing(sitter.members) : drawing(sitter), {
    key: sitter.key && light(sitter.key),
    rim: light(sitter.rim),
    room: mix(backdrop[0], backdrop[1], 0.6),
  });
  const picture = paint(
    (x, y) => {
      const behind = film(stages[stage](x, y, backdrop));
      const cover = there(x, y);
      return cover < 0.01 ? behind : mix(behind, person(x, y), cover);
    },
    { width: SIZE, fine: 2 },
  );
  return grain(printed(picture, sitter), 0.022, number);
}

/** Some pictures are printed in two colours only, and some people look to the other side. */
function printed(plate, { print, isMirrored }) {
  const { width, height, data } = plate;
  const [dark, bright] = (print ?? []).map(rgb);
  return {
    width,
    height,
    data: Float32Array.from({ length: data.length }, (_, at) => {
      const place = Math.floor(at / 3);
      const column = place % width;
      const from = 3 * (place + (isMirrored ? width - 1 - 2 * column : 0));
      if (!print) return data[from + (at % 3)];
      const grey = 0.3 * data[from] + 0.59 * data[from + 1] + 0.11 * data[from + 2];
      const tone = smooth(0.02, 0.92, grey);
      return dark[at % 3] + (bright[at % 3] - dark[at % 3]) * tone;
    }),
  };
}

export const portraits = [...sitters, ...lineUp].map((sitter, i) => () => portrait(sitter, i + 1));
