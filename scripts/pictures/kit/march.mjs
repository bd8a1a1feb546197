import { clamp } from './colour.mjs';

export const add = (a, b, by = 1) => [a[0] + b[0] * by, a[1] + b[1] * by, a[2] + b[2] * by];
export const dot = (a, b) => a[0] * b[0] + a[1] * b[1] + a[2] * b[2];
/** Length of a vector. `Math.hypot` is far slower. */
export const span = (x, y, z = 0) => Math.sqrt(x * x + y * y + z * z);
export const unit = (a) => {
  const length = span(a[0], a[1], a[2]) || 1;
  return [a[0] / length, a[1] / length, a[2] / length];
};
export const cross = (a, b) => [
  a[1] * b[2] - a[2] * b[1],
  a[2] * b[0] - a[0] * b[2],
  a[0] * b[1] - a[1] * b[0],
];
export const mirror = (ray, normal) => add(ray, normal, -2 * dot(ray, normal));

/** Joins two distances into one body, as two drops run together. */
export function melt(a, b, softness) {
  const h = clamp(0.5 + (0.5 * (b - a)) / softness);
  return b + (a - b) * h - softness * h * (1 - h);
}

/**
 * A camera in front of solid forms. `distance(x, y, z)` tells how far the nearest surface is;
 * `surface(hit)` and `backdrop(ray)` give the colour of what the camera meets.
 */
export function camera({
  eye,
  target,
  lens = 1.8,
  distance,
  surface,
  backdrop,
  far = 14,
  steps = 110,
  caution = 0.9,
}) {
  const ahead = unit(add(target, eye, -1));
  const right = unit(cross(ahead, [0, 1, 0]));
  const up = cross(right, ahead);

  const travel = (from, ray, limit) => {
    let gone = 0.002;
    for (let i = 0; i < steps && gone < limit; i++) {
      const gap = distance(from[0] + ray[0] * gone, from[1] + ray[1] * gone, from[2] + ray[2] * gone);
      if (gap < 0.0006 * (1 + gone)) return gone;
      gone += gap * caution;
    }
    return gone < limit ? gone : Number.POSITIVE_INFINITY;
  };

  const facing = ([x, y, z]) => {
    const e = 0.0008;
    return unit([
      distance(x + e, y, z) - distance(x - e, y, z),
      distance(x, y + e, z) - distance(x, y - e, z),
      distance(x, y, z + e) - distance(x, y, z - e),
    ]);
  };

  /** How much of a lamp's light reaches a point, with a soft edge: 0 is full shade. */
  const reach = (point, normal, toLamp, hardness = 12) => {
    const from = add(point, normal, 0.006);
    let open = 1;
    for (let i = 0, gone = 0.01; i < 50 && gone < 8; i++) {
      const gap = distance(
        from[0] + toLamp[0] * gone,
        from[1] + toLamp[1] * gone,
        from[2] + toLamp[2] * gone,
      );
      if (gap < 0.0005) return 0;
      open = Math.min(open, (hardness * gap) / gone);
      gone += clamp(gap, 0.012, 0.4);
    }
    return open;
  };

  /** How open a point is: little light gets into corners and gaps. */
  const openness = (point, normal, size = 0.12) => {
    let closed = 0;
    for (let i = 1; i <= 5; i++) {
      const away = (size * i) / 3;
      const from = add(point, normal, away);
      closed += (away - distance(from[0], from[1], from[2])) / 2 ** i / size;
    }
    return clamp(1 - closed * 1.3);
  };

  const see = (from, ray, depth = 0) => {
    const gone = travel(from, ray, far);
    if (gone === Number.POSITIVE_INFINITY) return backdrop(ray);
    const point = add(from, ray, gone);
    const normal = facing(point);
    const bounce = () => {
      const away = mirror(ray, normal);
      return depth < 2 ? see(add(point, normal, 0.01), away, depth + 1) : backdrop(away);
    };
    return surface({ point, normal, ray, gone, bounce, reach, openness });
  };

  return (x, y) => {
    const across = (x - 0.5) * 2;
    const above = (0.5 - y) * 2;
    return see(eye, unit(add(add(add([0, 0, 0], ahead, lens), right, across), up, above)));
  };
}
