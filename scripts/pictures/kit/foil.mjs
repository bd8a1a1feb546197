import { film, light, mix, smooth } from './colour.mjs';
import { inflate } from './inflate.mjs';
import { span } from './march.mjs';
import { noise } from './noise.mjs';
import { engrave, grain, look, paint } from './plate.mjs';
import { blur, sheet } from './vector.mjs';

/** What a shiny object in front of a coloured wall reflects: a window above, a lamp beside it, the wall below. */
function room(x, y, z, wall) {
  const window =
    smooth(0.22, 0.34, y + 0.12 * x) *
    smooth(0.86, 0.74, y + 0.12 * x) *
    smooth(0.75, 0.6, Math.abs(x + 0.12));
  const lamp = smooth(0.66, 0.72, x) * smooth(0.9, 0.84, x) * smooth(0.55, 0.4, Math.abs(y + 0.1));
  const floor = smooth(-0.25, -0.95, y);
  const dim = 0.24 + 0.3 * smooth(-0.4, 1, z);
  return [0, 1, 2].map((c) => dim + 2.6 * window + 1.7 * lamp + floor * (0.35 + 0.9 * wall[c]));
}

/**
 * Foil balloons of any outline before a wall, the last on top. Each `shape` is drawn in white and has its
 * bright and its deep colour; `string` is drawn flat behind them.
 * @param {{ balloons: { shape: string, foil: string, deep: string }[], wall: [string, string], string?: string, seed: number }} scene
 */
export async function foilBalloons({ balloons, wall, string = '', seed }) {
  const drawing = (content, filter = '') =>
    sheet(`<defs>${blur('b', 20)}</defs><g fill="#fff" ${filter}>${content}</g>`);
  const outlines = balloons.map(({ shape }) => shape).join('');
  const [shadow, behind, ...skins] = await Promise.all([
    engrave(drawing(outlines + string, 'filter="url(#b)"')),
    engrave(drawing(string)),
    ...balloons.map(({ shape }) => inflate(drawing(shape), { roundness: 1.1 })),
  ]);
  const [near, far] = wall.map(light);
  const metals = balloons.map(({ foil, deep }) => [light(deep), light(foil)]);
  const crease = noise(seed);

  const foil = ([dark, bright], { normal, height }, x, y) => {
    const seam = smooth(0.1, 0.02, height) * 0.2;
    const nx = normal[0] + crease(x * 24, y * 24, 3) * seam;
    const ny = normal[1] + crease(x * 24, y * 24, 9) * seam;
    const nz = Math.sqrt(Math.max(0.01, 1 - nx * nx - ny * ny));
    const mirrored = room(2 * nz * nx, 2 * nz * ny, 2 * nz * nz - 1, near);
    const tint = mix(dark, bright, smooth(-0.9, 0.5, ny + 0.4 * nz));
    return tint.map(
      (c, i) => c * mirrored[i] * 1.25 + 0.1 * (1 - nz) ** 2 + 0.16 * Math.max(0, mirrored[i] - 1),
    );
  };

  const picture = paint((x, y) => {
    const ground = mix(near, far, smooth(0, 1, span(x - 0.3, y - 0.2)));
    let colour = mix(
      ground,
      ground.map((c) => c * 0.2),
      look(shadow, x - 0.045, y - 0.07)[0] * 0.75,
    );
    colour = mix(colour, mix(metals[0][1], [1, 1, 1], 0.6), look(behind, x, y)[0]);
    skins.forEach((skin, i) => {
      const point = skin(x, y);
      if (point.cover > 0.01) colour = mix(colour, foil(metals[i], point, x, y), point.cover);
    });
    return film(colour);
  });
  return grain(picture, 0.02, seed);
}
