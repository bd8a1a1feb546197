/*
 * Renders five small three-dimensional scenes as pictures. Each exported function builds a
 * distance function, negative inside a solid, and gives it to camera with a backdrop for rays that
 * hit nothing and a surface callback that colours a hit. The shot then goes through film, paint
 * and grain in that order, because its colours run well above 1. Where a scene holds several
 * materials, surface tells them apart by position, so moving a shape in distance also means moving
 * the matching test in surface.
 */
import { clamp, film, light, mix, ramp, smooth } from '../kit/colour.mjs';
import { add, camera, dot, melt, mirror, span, unit } from '../kit/march.mjs';
import { fractal, noise } from '../kit/noise.mjs';
import { grain, paint } from '../kit/plate.mjs';

const times = (colour, by) => colour.map((channel) => channel * by);
const tint = (a, b) => [a[0] * b[0], a[1] * b[1], a[2] * b[2]];

/** A photographer's studio as polished things mirror it: dark room, long softboxes, a lit floor. */
function studio(ray, { room = [0.02, 0.02, 0.03], box = [3, 3, 3], floor = [0.2, 0.2, 0.25] } = {}) {
  // The second pair of edges runs from high to low, so the light falls off sideways: full up to
  // 0.6 from x = -0.1 and gone at 0.75.
  const overhead = smooth(0.55, 0.62, ray[1]) * smooth(0.75, 0.6, Math.abs(ray[0] + 0.1));
  // Taking the absolute value of x first gives two upright strips, one at 0.75 and one at -0.75.
  const strip = smooth(0.1, 0.03, Math.abs(ray[0] - 0.75)) * smooth(0.8, 0.5, Math.abs(ray[1]));
  const below = smooth(0, -0.9, ray[1]);
  return add(add(room, box, overhead + strip * 0.8), floor, below);
}

/** Cover 3: a heavy gold chain across oxblood velvet. */
export function goldChain() {
  const gold = [1, 0.62, 0.2];
  const tilt = 0.62;
  const [cos, sin] = [Math.cos(tilt), Math.sin(tilt)];
  // The distance to a ring stretched by a straight piece 0.6 long. Bend radius 0.3 and wire radius
  // 0.125 make a link 1.45 long, just short of the pitch of 1.5, so links of one set never touch
  // each other.
  const link = (x, y, z) => {
    const straight = Math.max(Math.abs(x) - 0.3, 0);
    return span(span(straight, y) - 0.3, z) - 0.125;
  };
  const pitch = 1.5;
  const distance = (x, y, z) => {
    const along = x * cos + y * sin;
    const across = -x * sin + y * cos + 0.05 * along * along - 0.08;
    // Folding the length by the pitch repeats one link endlessly, and b is the same row moved by
    // half a pitch. At along = 1.6, a is 0.1 and b is -0.65.
    const a = along - pitch * Math.round(along / pitch);
    const b = along - pitch / 2 - pitch * Math.round((along - pitch / 2) / pitch);
    // The two sets roll by this angle in opposite directions, which puts neighbours 1.44 radians
    // apart, nearly at right angles, so they can pass through each other's holes.
    const turn = 0.72;
    const [c, s] = [Math.cos(turn), Math.sin(turn)];
    const chain = Math.min(
      link(a, across * c - z * s, across * s + z * c),
      link(b, across * c + z * s, -across * s + z * c),
    );
    // The squared term in across bends space, so the link distance can come out too long; 0.9
    // shortens the step to keep a ray from jumping through the wire. The velvet is the plane z =
    // -1.05.
    return Math.min(chain * 0.9, z + 1.05);
  };
  const weave = fractal(4, 4);
  const shot = camera({
    eye: [0, 0, 5],
    target: [0, 0, 0],
    lens: 2.9,
    distance,
    backdrop: (ray) => studio(ray, { box: [4.5, 4, 3.4], floor: [0.5, 0.1, 0.08] }),
    surface: ({ point, normal, bounce, reach }) => {
      const lamp = unit([-0.5, 0.8, 0.9]);
      const lit = Math.max(0, dot(normal, lamp)) * reach(point, normal, lamp, 5);
      if (point[2] < -1.03) {
        const folds = 0.75 + 0.5 * weave(point[0] * 0.7, point[1] * 1.8);
        return times(light('#8f1020'), (0.12 + 0.85 * lit) * folds);
      }
      // Metal colours what it mirrors: a reflected box of 4.5, 4, 3.4 comes back as 4.5, 2.48,
      // 0.68.
      const shine = tint(bounce(), gold);
      return add(times(shine, 0.9), gold, 0.16 * lit + 0.03);
    },
  });
  return grain(
    paint((x, y) => film(shot(x, y))),
    0.025,
    3,
  );
}

/** Cover 6: a ribbon of pearl without beginning or end. */
export function pearlRibbon() {
  const distance = (x, y, z) => {
    const turn = Math.atan2(y, x);
    const out = span(x, y) - 1.05;
    // One lap turns the cross-section by one and a half turns. It looks the same after a half
    // turn, so the ends meet where atan2 jumps; a factor that is not a multiple of 0.5 would leave
    // a visible break.
    const twist = turn * 1.5 + 0.4;
    const [c, s] = [Math.cos(twist), Math.sin(twist)];
    // The absolute value makes two bars, 0.34 either side of the centre line. They change places
    // after a lap, so they are one ribbon that goes round twice.
    const u = Math.abs(out * c + z * s) - 0.34;
    const v = -out * s + z * c;
    return (span(Math.max(Math.abs(u) - 0.02, 0), Math.max(Math.abs(v) - 0.2, 0)) - 0.13) * 0.62;
  };
  const sheen = [
    [0, light('#ff8fc7')],
    [0.25, light('#ffe3a8')],
    [0.5, light('#8ff5e2')],
    [0.75, light('#7aa2ff')],
    [1, light('#d59bff')],
  ];
  const shot = camera({
    eye: [0.3, 0.5, 5],
    target: [0, 0, 0],
    lens: 2.75,
    steps: 150,
    distance,
    backdrop: (ray) => mix(light('#e9dcff'), light('#a9b7ff'), smooth(0.3, -0.3, ray[1] + ray[0] * 0.5)),
    surface: ({ point, normal, ray, openness }) => {
      const facing = Math.abs(dot(normal, ray));
      const away = mirror(ray, normal);
      // Adding 2 keeps the sum positive, since the remainder of a negative number is negative in
      // JavaScript: -0.22 becomes 1.78 and then 0.78.
      const band = (facing * 1.7 + point[1] * 0.22 + point[0] * 0.15 + 2) % 1;
      const box = studio(away, { room: [0.25, 0.22, 0.35], box: [2.4, 2.3, 2.6], floor: [0.4, 0.3, 0.7] });
      const body = times(ramp(sheen, band), 0.35 + 0.65 * openness(point, normal, 0.3));
      // The mirrored studio is weak face on, 0.12, and rises to 0.72 at the rim.
      return add(times(body, 0.85), box, 0.12 + 0.6 * (1 - facing) ** 3);
    },
  });
  return grain(
    paint((x, y) => film(shot(x, y))),
    0.018,
    6,
  );
}

/** Cover 20: quicksilver in free fall over cobalt. */
export function quicksilver() {
  const drops = [
    [0, 0.1, 0, 0.78],
    [0.85, 0.72, 0.1, 0.4],
    [-0.82, -0.62, 0.2, 0.46],
    [0.5, -0.85, -0.1, 0.34],
    [-0.72, 0.85, 0, 0.24],
    [1.28, -0.35, 0, 0.13],
    [-1.3, 0.28, 0, 0.1],
  ];
  const distance = (x, y, z) => {
    let gap = 9;
    for (const [a, b, c, r] of drops) gap = melt(gap, span(x - a, y - b, z - c) - r, 0.42);
    return gap + 0.035 * Math.sin(4 * x + 2) * Math.sin(5 * y) * Math.sin(4 * z + 1);
  };
  const sky = (ray) => {
    const horizon = ray[1] + 0.12 * Math.sin(ray[0] * 3);
    // Directions from -1 to 1 become 0 to 1. A level ray lands on the hot stop at 0.5, and only
    // 0.08 higher it has reached the near black at 0.54, which draws a thin bright line across the
    // metal.
    const field = ramp(
      [
        [0, light('#020414')],
        [0.42, light('#0a1cff')],
        [0.5, [1.8, 1.9, 2.4]],
        [0.54, light('#05071c')],
        [0.75, light('#3b5bff')],
        [1, [2.6, 2.6, 2.8]],
      ],
      horizon * 0.5 + 0.5,
    );
    return add(field, [2.5, 0.6, 0.25], smooth(0.75, 1, dot(ray, unit([0.9, -0.25, 0.3]))));
  };
  const shot = camera({
    eye: [0, 0, 5],
    target: [0, 0, 0],
    lens: 2.9,
    distance,
    // Rays heading nearly straight away from the eye see plain cobalt; other directions, as met in
    // reflections, see sky. At the limit of -0.88 the mix weight is about 0.9, so it stays below
    // 1.
    backdrop: (ray) =>
      ray[2] < -0.88 ? mix(light('#0b24f5'), light('#0413a8'), 4 * (ray[0] ** 2 + ray[1] ** 2)) : sky(ray),
    surface: ({ bounce }) => bounce(),
  });
  return grain(
    paint((x, y) => film(shot(x, y))),
    0.02,
    20,
  );
}

/** Cover 9: noon in a town of arches and stairs where nobody lives. */
export function arcade() {
  const box = (x, y, z, w, h, d) => {
    const [a, b, c] = [Math.abs(x) - w, Math.abs(y) - h, Math.abs(z) - d];
    // The first term measures outside the box, the second gives a negative depth inside. Carving
    // the arches with Math.max relies on that sign.
    return span(Math.max(a, 0), Math.max(b, 0), Math.max(c, 0)) + Math.min(Math.max(a, b, c), 0);
  };
  const opening = (x, y, half, top) => {
    const side = Math.abs(x) - half;
    return y > top ? span(x, y - top) - half : side;
  };
  const distance = (x, y, z) => {
    // Clamping the repeat to -3 to 1 gives five arches, centred from x = -3.9 to 1.3, instead of
    // an endless row.
    const cell = x - 1.3 * clamp(Math.round(x / 1.3), -3, 1);
    const lower = Math.max(box(x + 0.9, y - 1.25, z, 3.6, 1.25, 0.32), -opening(cell, y, 0.42, 1.25));
    const upper = Math.max(box(x + 2.2, y - 3.3, z, 2.3, 0.9, 0.32), -opening(cell, y - 2.45, 0.3, 0.75));
    const step = clamp(Math.floor((x - 0.9) / 0.26), 0, 8);
    // Measures the step under x and the next lower one instead of all nine. At x = 1.5 the step is
    // 2, which is 0.98 high. After step 8 no height is left, so Math.max keeps a sliver of 0.01.
    const stairs = Math.min(
      box(x - 1.03 - step * 0.26, y - 0.14 * (9 - step) * 0.5, z - 1.05, 0.13, 0.14 * (9 - step) * 0.5, 0.5),
      box(
        x - 1.03 - (step + 1) * 0.26,
        y - 0.14 * (8 - step) * 0.5,
        z - 1.05,
        0.13,
        Math.max(0.01, 0.14 * (8 - step) * 0.5),
        0.5,
      ),
    );
    const ball = span(x + 0.95, y - 0.36, z - 1.7) - 0.36;
    return Math.min(y, lower, upper, stairs, ball);
  };
  const lamp = unit([0.75, 0.8, 0.85]);
  const shot = camera({
    eye: [0.35, 2.1, 9.5],
    target: [-0.1, 1.85, 0],
    lens: 3.5,
    far: 26,
    steps: 160,
    caution: 0.8,
    distance,
    backdrop: (ray) => mix(light('#ffd9a0'), light('#1f9c9a'), smooth(-0.1, 0.3, ray[1])),
    surface: ({ point, normal, gone, reach, openness }) => {
      const [x, y, z] = point;
      const isBall = span(x + 0.95, y - 0.36, z - 1.7) < 0.37;
      const onStairs = z > 0.5 && x > 0.85;
      // The order matters: the ball rests on the ground, so it must be tested before y < 0.01.
      const paintwork = light(isBall ? '#ffd23c' : y < 0.01 ? '#f6a08a' : onStairs ? '#fff0dc' : '#f2643f');
      const sun = Math.max(0, dot(normal, lamp)) * reach(point, normal, lamp, 60);
      const sky = 0.35 + 0.3 * normal[1];
      const warm = add(times([1.5, 1.25, 1], sun), [0.32, 0.34, 0.62], sky * openness(point, normal, 0.4));
      // Fades to the backdrop's own horizon colour by 21, before the far limit of 26, so the
      // ground has no visible end.
      return mix(tint(paintwork, warm), light('#ffd9a0'), smooth(11, 21, gone));
    },
  });
  return grain(
    paint((x, y) => film(shot(x, y))),
    0.03,
    9,
  );
}

/** Cover 32: oranges in hard flash on a blue cloth. */
export function oranges() {
  const fruit = [
    [-0.72, 0.78, -0.5, 0.8],
    [0.85, 0.62, -0.75, 0.64],
  ];
  const cut = { at: [0.5, 0.6, 0.62], facing: unit([-0.2, 0.42, 0.9]), radius: 0.68 };
  const pores = noise(32);
  const half = (x, y, z) => {
    const from = [x - cut.at[0], y - cut.at[1], z - cut.at[2]];
    // Keeps the part of the sphere behind the cutting plane, where the dot product is negative.
    return Math.max(span(...from) - cut.radius, dot(from, cut.facing));
  };
  const distance = (x, y, z) => {
    let gap = Math.min(y, z + 2.4, half(x, y, z));
    for (const [a, b, c, r] of fruit) gap = Math.min(gap, span(x - a, (y - b) * 1.05, z - c) - r);
    return gap;
  };
  const flesh = (point) => {
    const from = add(point, cut.at, -1);
    // Side and over are unit vectors lying in the cut, so u and v are true lengths there. A cut
    // facing straight up would leave side with no length.
    const side = unit([cut.facing[2], 0, -cut.facing[0]]);
    const over = [
      cut.facing[1] * side[2] - cut.facing[2] * side[1],
      cut.facing[2] * side[0] - cut.facing[0] * side[2],
      cut.facing[0] * side[1] - cut.facing[1] * side[0],
    ];
    const [u, v] = [dot(from, side), dot(from, over)];
    const out = span(u, v) / cut.radius;
    // Ten segments to the circle. The 20 keeps the value positive and the 0.2 turns the pattern.
    const turn = ((Math.atan2(v, u) / Math.PI) * 5 + 20.2) % 1;
    // Multiplying by out makes this a width rather than an angle, so the walls between segments
    // stay equally thick from core to rim.
    const segment = Math.min(turn, 1 - turn) * out * 2;
    const pulp = smooth(0.03, 0.09, segment) * smooth(0.87, 0.83, out) * smooth(0.05, 0.1, out);
    const juice = 0.85 + 0.35 * pores(turn * 9, out * 5);
    const rind = smooth(0.95, 0.97, out);
    return mix(mix(light('#ffe9bd'), times(light('#ff7a0a'), juice), pulp), light('#ff7d00'), rind);
  };
  const lamp = unit([-0.55, 0.75, 0.65]);
  const shot = camera({
    eye: [0, 2.5, 6],
    target: [-0.05, 0.72, 0],
    lens: 3.9,
    far: 20,
    distance,
    backdrop: () => light('#2743d9'),
    surface: ({ point, normal, ray, reach, openness }) => {
      const flash = reach(point, normal, lamp, 40);
      const lit = Math.max(0, dot(normal, lamp)) * flash;
      const closed = openness(point, normal, 0.35);
      if (point[1] < 0.01 || point[2] < -2.38) return times(light('#2f55ff'), 0.16 * closed + 1.05 * lit);
      // Both tests are needed, because the whole fruits also have points whose normal agrees with
      // the cut.
      const onCut = dot(normal, cut.facing) > 0.98 && Math.abs(half(...point)) < 0.01;
      if (onCut) return times(flesh(point), 0.35 + 1.1 * lit);
      // Only the normal is disturbed, so the pores show in the light while the outline stays
      // smooth.
      const dimple = pores(point[0] * 26, point[1] * 26, point[2] * 26) * 0.09;
      const rough = unit(add(normal, [dimple, dimple * 0.7, -dimple]));
      const gloss = Math.max(0, dot(mirror(ray, rough), lamp)) ** 40 * flash;
      const skin = times(light('#ff6a00'), 0.12 * closed + 1.15 * Math.max(0, dot(rough, lamp)) * flash);
      return add(skin, [1, 0.95, 0.85], gloss * 0.9);
    },
  });
  return grain(
    paint((x, y) => film(shot(x, y))),
    0.025,
    32,
  );
}
