import { clamp, film, light, mix, smooth } from '../kit/colour.mjs';
import { add, camera, dot, melt, span, unit } from '../kit/march.mjs';
import { grain, paint } from '../kit/plate.mjs';

export const WIDTH = 720;
export const HEIGHT = 480;

/** The part that two bodies have in common, with a soft edge. */
export const cut = (a, b, softness) => -melt(-a, -b, softness);

const times = (colour, by) => colour.map((channel) => channel * by);
const LAMP = unit([-0.35, 1, 0.45]);

/** The showroom as polished things reflect it: one long lamp overhead, and a bright wall far behind the viewer. */
function room(ray) {
  const [x, y, z] = ray;
  const up = Math.max(y, 0.001);
  const lamp =
    y > 0
      ? smooth(1.55, 1.3, Math.abs(x / up + 0.25)) * smooth(0.62, 0.45, Math.abs(z / up - 0.35)) * 5.5
      : 0;
  const wall = smooth(0.02, 0.1, y) * smooth(0.5, 0.16, y) * (0.35 + 0.65 * smooth(-0.2, 0.9, z)) * 0.95;
  return [0.035 + lamp + wall, 0.037 + lamp * 0.97 + wall * 0.98, 0.05 + lamp * 0.93 + wall * 1.06];
}

/**
 * Several bodies of different materials as one thing: each point belongs to the nearest body. Each body is `[distance,
 * material]`.
 */
export const assembled = (parts) => ({
  distance(x, y, z) {
    let nearest = Number.POSITIVE_INFINITY;
    for (const [far] of parts) nearest = Math.min(nearest, far(x, y, z));
    return nearest;
  },
  material(point, normal) {
    const distances = parts.map(([far]) => far(...point));
    const made = parts[distances.indexOf(Math.min(...distances))][1];
    return typeof made === 'function' ? made(point, normal) : made;
  },
});

export const box =
  ([x0, y0, z0], [w, h, d], round = 0.02) =>
  (x, y, z) => {
    const [a, b, c] = [
      Math.abs(x - x0) - w + round,
      Math.abs(y - y0) - h + round,
      Math.abs(z - z0) - d + round,
    ];
    return span(Math.max(a, 0), Math.max(b, 0), Math.max(c, 0)) + Math.min(Math.max(a, b, c), 0) - round;
  };

/** How polished, metallic and rough a surface is. */
export const finish = {
  paint: { base: 0.78, metal: 0.4, coat: 1.15 },
  gold: { base: 0.25, metal: 1.1, coat: 0.6 },
  chrome: { base: 0.08, metal: 0.95, coat: 0.4 },
  glass: { base: 0.4, metal: 0, coat: 0.9, mirror: 0.06 },
  matt: { base: 1, metal: 0, coat: 0.12 },
  stone: { base: 1, metal: 0, coat: 0.03 },
};

/**
 * Shows one thing on a dark mirror of a floor, under the same lamp as all others.
 * @param {{ distance: Function, material: Function, eye: number[], target: number[], lens?: number, glow?: string }} thing
 * `material(point, normal)` answers `{ colour, finish, shine }`; what shines needs no lamp.
 */
export function onStage({
  distance,
  material,
  eye,
  target,
  lens = 3,
  glow = '#2a2440',
  width = WIDTH,
  height = HEIGHT,
  ...rest
}) {
  const halo = light(glow);
  const behind = (x, y) => {
    const near = Math.exp(-(((x - 0.5) / 0.42) ** 2) - ((y - 0.42) / 0.3) ** 2);
    return add([0.004, 0.004, 0.006], halo, near * 0.8);
  };
  let at = [0, 0];
  let isFirst = true;
  let isFloor = false;
  const shot = camera({
    eye,
    target,
    lens,
    far: 40,
    steps: 150,
    caution: 0.8,
    distance: (x, y, z) => Math.min(distance(x, y, z), y),
    ...rest,
    // The floor reflects what stands on it, but little of the room.
    backdrop: (ray) => (isFirst ? behind(...at) : isFloor ? [0.02, 0.02, 0.03] : room(ray)),
    surface: ({ point, normal, ray, bounce, reach, openness }) => {
      const isSeen = isFirst;
      isFirst = false;
      isFloor = distance(...point) > point[1];
      const facing = clamp(-dot(normal, ray));
      const fresnel = 0.06 + 0.94 * (1 - facing) ** 5;
      if (isFloor) {
        const far = span(point[0] * 0.24, point[2] * 0.34);
        const pool = Math.exp(-far * far);
        const shade = reach(point, normal, LAMP, 5) * 0.75 + 0.25;
        const ground = add(
          times([0.036, 0.035, 0.045], pool * shade * openness(point, normal, 0.5)),
          halo,
          0.22 * pool,
        );
        const mirrored =
          far < 2.2 ? times(bounce(), (0.16 + fresnel * 0.5) * smooth(2.2, 0.8, far)) : [0, 0, 0];
        const lit = add(
          ground,
          mirrored.map((channel) => Math.min(channel, 0.55)),
        );
        return isSeen ? mix(lit, behind(...at), smooth(0.8, 2.2, far)) : lit;
      }
      const { colour, finish: look = finish.paint, shine = 0 } = material(point, normal);
      const lamp = Math.max(0, dot(normal, LAMP)) * (0.3 + 0.7 * reach(point, normal, LAMP, 6));
      const sky = 0.5 + 0.5 * normal[1];
      const open = openness(point, normal, 0.22);
      const lit = times(
        colour,
        look.base * (lamp * 1.05 + sky * 0.16 + 0.1 * Math.max(0, normal[2])) * open + shine,
      );
      const seen = look.coat > 0.05 || look.metal > 0 ? bounce() : [0, 0, 0];
      return lit.map(
        (channel, c) =>
          channel +
          seen[c] *
            (look.metal * colour[c] + look.coat * fresnel + (look.mirror ?? 0)) *
            (0.35 + 0.65 * open),
      );
    },
  });
  const plate = paint(
    (x, y) => {
      at = [x, y];
      isFirst = true;
      return film(shot(x, 0.5 + ((y - 0.5) * height) / width));
    },
    { width, height, fine: 2 },
  );
  return grain(plate, 0.012, 5);
}
