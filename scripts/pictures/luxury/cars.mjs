/*
 * Describes each car by two functions, one for the distance from a point to the surface and one
 * for the colour and finish at a point, and hands both to `onStage`. `car` builds them from two
 * side outlines and a set of measures; the presets below it fill in the measures of a basic shape,
 * and the entries of `cars` override some of these. The outlines are turned into grids while the
 * module loads, but a picture is made only when an entry of `cars` is called. Both functions use
 * the same wheel, width and outline helpers, so a changed measure moves shape and colour together.
 */
import { light } from '../kit/colour.mjs';
import { melt, span } from '../kit/march.mjs';
import { flowing, profile } from '../kit/profile.mjs';
import { assembled, box, cut, finish, onStage } from './stage.mjs';

const BLACK = light('#0b0b0e');
const RUBBER = light('#141416');
/**
 * Already given as channels from 0 to 1, so it can be scaled directly, as the roof of car 9 does.
 */
const STEEL = [0.75, 0.76, 0.8];

/**
 * A car from two outlines, seen from the side with its nose to the left: the body and the cabin. Lengths are in metres.
 */
function car({
  body,
  cabin,
  half,
  cabinHalf = half - 0.2,
  lean = 0.45,
  belt,
  wheels,
  radius = 0.34,
  colour,
  coat = finish.paint,
  nose = 0.2,
  tail = 0.14,
  flare = 0.03,
  lamps,
  tailLamps,
  grille,
  doors = [],
  spokes = 10,
  rim = STEEL,
  roof,
  /** Stripes over the bonnet, the roof and the tail. */
  stripes,
  /** From this place to the back the car has another colour. */
  second,
  /** The part without a roof. */
  open,
  extra,
  edge = 0.08,
  view = {},
}) {
  // Has to enclose every outline with some room: the longest body reaches 3.22 to the front and
  // the tallest cabin 1.95 up. Beyond the grid, distances are only estimated.
  const bounds = { from: [-3.4, -0.2], to: [3.4, 2.4] };
  const bodyLine = profile(flowing(body), bounds);
  const cabinLine = profile(flowing(cabin), bounds);
  // The ends are taken from the corners given, not from the smoothed curve between them.
  const front = Math.min(...body.map(([x]) => x));
  const back = Math.max(...body.map(([x]) => x));
  const length = back - front;
  const top = Math.max(...cabin.map(([, y]) => y));
  // The height at which the sides bulge out furthest; `widthAt` draws them in above and below it.
  const middle = belt * 0.62;

  // Half the width of the body at this place. The first 30% of the length tapers to the nose and
  // the last 26% to the tail; the cube keeps the taper gentle at first. At the tip of a wedge,
  // 0.98 becomes 0.98 - 0.2 = 0.78, less the bulge.
  const widthAt = (x, y) => {
    const toFront = Math.max(0, (front + length * 0.3 - x) / (length * 0.3));
    const toBack = Math.max(0, (x - back + length * 0.26) / (length * 0.26));
    const swell = (y - middle) / (belt * 0.9);
    return half - nose * toFront * toFront * toFront - tail * toBack * toBack * toBack - 0.09 * swell * swell;
  };
  // Upright up to the belt, then leaning in by `lean` for each metre. A wedge with its roof at
  // 1.15 and belt at 0.8 narrows from 0.78 to about 0.62.
  const cabinWidth = (y) => cabinHalf - lean * Math.max(0, y - belt);
  // Measured from the axle of the nearer wheel. The axle lies at the height `radius`, so that the
  // tyres touch the ground at 0.
  const wheelAt = (x, y) => {
    const near = Math.abs(x - wheels[0]) < Math.abs(x - wheels[1]) ? wheels[0] : wheels[1];
    return span(x - near, y - radius);
  };

  // The order of the steps matters: body and cabin are joined first, then come the flares, then
  // the hollows are cut, and the wheels and extras are added last so that the cuts leave them
  // whole.
  const distance = (x, y, z) => {
    // Only one half is described; dropping the sign of z mirrors it to the other side.
    const side = Math.abs(z);
    const away = Math.max(Math.abs(x - (front + back) / 2) - length / 2, side - half, y - top);
    // Far from the car, the distance to a plain box around it is enough and saves the lookups.
    // Parts that stick out of that box, such as a spoiler above the roof, have to stay within 0.4
    // of it, or they would be missed.
    if (away > 0.4) return away;
    // The width changes along the car, so `side - widthAt` overstates the distance on slanted
    // parts; 0.9 makes up for some of that.
    let shape = cut(bodyLine(x, y), (side - widthAt(x, y)) * 0.9, edge);
    const house = cut(cabinLine(x, y), (side - cabinWidth(y)) * 0.9, 0.07);
    shape = melt(shape, house, 0.035);
    const hub = wheelAt(x, y);
    if (flare > 0) {
      // A disc 0.09 larger than the wheel, which is blended into the body as a flared arch. Its
      // lower end is cut off at three quarters of the radius. A `flare` of 0 skips the arch, as on
      // the van.
      const arch = cut(hub - radius - 0.09, side - half - flare + 0.05, 0.06);
      shape = melt(shape, Math.max(arch, radius * 0.75 - y), 0.1);
    }
    // Room for the wheel, with a gap of 0.035 around the tyre and 0.36 deep from the side. It is
    // cut after the flare, which would otherwise fill it again.
    const well = Math.max(hub - radius - 0.035, half - 0.36 - side);
    shape = Math.max(shape, -well);
    // The tyre is 0.24 wide and reaches from 0.23 inside `half` to 0.01 outside it, so it stands
    // out just past the body.
    const tyre = cut(hub - radius, Math.abs(side - half + 0.11) - 0.12, 0.035);
    // Sinks the rim into the outer face of the tyre by 0.06. The 0.74 here belongs with the 0.76
    // in `wheel`, where the rubber begins.
    const dish = Math.max(hub - radius * 0.74, half - 0.05 - side);
    if (open) shape = Math.max(shape, -open(x, y, z));
    shape = Math.min(shape, Math.max(tyre, -dish));
    return extra ? Math.min(shape, extra.distance(x, y, z)) : shape;
  };

  // The first test that fits decides, so small parts come before large ones, and paint is what
  // remains.
  const material = ([x, y, z], normal) => {
    const side = Math.abs(z);
    const own = extra?.material?.([x, y, z], normal);
    // Extras colour a point only when it lies on them, within 0.01; elsewhere the car's own
    // colours apply.
    if (own && extra.distance(x, y, z) < 0.01) return own;
    const hub = wheelAt(x, y);
    // The limit of 0.012 lies between the tyre and the wall of its well, which starts at 0.035, so
    // the wall doesn't get the look of a wheel.
    if (hub < radius + 0.012 && side > half - 0.3) return wheel(x, y, hub);
    // Only surfaces that face upwards are striped. As `side` has no sign, this one range gives two
    // stripes with a gap of 0.14 between them.
    const isStriped = stripes && normal[1] > 0.3 && side > 0.07 && side < 0.25;
    // The border is bent like an arrow that points forward at the height 0.62. With `from` at 0.2,
    // it lies at 0.2 there and at 0.3 for a height of 0.82.
    const isSecond = second && x > second.from + 0.5 * Math.abs(y - 0.62);
    const paint = { colour: isStriped ? stripes : isSecond ? second.colour : colour, finish: coat };
    // Points on the wall of the cut-out have a distance near 0 to it and get the colour of the
    // interior. Seats are extras and were dealt with above.
    if (open && open(x, y, z) < 0.012) return { colour: light('#7a3d1c'), finish: finish.matt };
    const isSide = Math.abs(normal[2]) > 0.55;
    // Starts a little above the belt, so that the seam between body and cabin keeps the paint.
    if (y > belt + 0.015 && cabinLine(x, y) < 0.03) {
      const inside = -cabinLine(x, y);
      const pillar = doors.some((door) => Math.abs(x - door) < 0.035 && isSide);
      // Side windows keep 0.075 away from the outline of the cabin and are split by a pillar at
      // each door line. Front and rear windows have no outline to go by here, so they keep their
      // distance from the sides and the roof, and have to slant forwards or backwards.
      const glass = isSide
        ? inside > 0.075 && !pillar
        : side < cabinWidth(y) - 0.07 && y < top - 0.06 && Math.abs(normal[0]) > 0.25;
      if (glass) return { colour: light('#0a0c12'), finish: finish.glass };
      // What is left here is a black seal, 0.02 wide around the side windows, and the pillars
      // between them.
      if (isSide && inside > 0.055) return { colour: BLACK, finish: finish.matt };
      return roof && normal[1] > 0.5 ? { colour: roof, finish: coat } : paint;
    }
    // A box lists its lower and upper height, then its inner and outer distance from the middle of
    // the car. Without a box the answer is falsy, so cars can leave it out.
    const inBox = (box, at) => box && y > box[0] && y < box[1] && side > box[2] && side < box[3] && at;
    // The fifth number says how far behind the nose the lamps may reach, 0.5 if it is missing. The
    // `?.` is needed because this is worked out before `inBox` looks at the box.
    if (inBox(lamps, x < front + (lamps?.[4] ?? 0.5))) {
      // Divides the lamp into bright and dim strips that repeat about every 0.09; the dim ones
      // shine at 0.84 instead of 2.4.
      const row = Math.sin((side - lamps[2]) * 70) > -0.4 ? 1 : 0.35;
      return { colour: [1, 0.98, 0.92], finish: finish.glass, shine: 2.4 * row };
    }
    if (inBox(tailLamps, x > back - 0.3))
      return { colour: light('#ff2233'), finish: finish.glass, shine: 1.2 };
    // Uses the same order of numbers as the lamps, with a sixth that asks for bars. Only surfaces
    // that face forward count, which keeps the grille off the bonnet.
    if (
      grille &&
      x < front + (grille[4] ?? 0.35) &&
      y > grille[0] &&
      y < grille[1] &&
      side > grille[2] &&
      side < grille[3] &&
      normal[0] < -0.3
    ) {
      // Bars repeat every 1/16, or 0.0625, and take up almost half of that. At the middle of the
      // car there is a gap.
      const isBar = grille[5] && Math.abs(((side * 16) % 1) - 0.5) < 0.24;
      return isBar ? { colour: STEEL, finish: finish.chrome } : { colour: BLACK, finish: finish.matt };
    }
    if (isSide && doors.some((door) => Math.abs(x - door) < 0.007) && y > 0.28)
      return { colour: BLACK, finish: finish.matt };
    // Darkens the lowest strip of the body. The wheels reach lower still, but were coloured above.
    if (y < 0.235) return { colour: BLACK, finish: finish.matt };
    return paint;
  };

  // May stand below `material`, because that calls it only once a picture is made.
  const wheel = (x, y, hub) => {
    if (hub > radius * 0.76) return { colour: RUBBER, finish: finish.matt };
    const near = Math.abs(x - wheels[0]) < Math.abs(x - wheels[1]) ? wheels[0] : wheels[1];
    // Counts the angle in spokes. Adding 10 keeps it positive, which `% 1` needs: 18 spokes give
    // -9 to 9, so 1 to 19. More than 20 spokes would need a larger number.
    const turn = (Math.atan2(y - radius, x - near) / (2 * Math.PI)) * spokes + 10;
    const gap = Math.abs((turn % 1) - 0.5);
    const out = hub / radius;
    // `gap` is 0 along the middle of a spoke and 0.5 halfway to the next. Spokes widen towards the
    // axle: 0.21 to each side at a fifth of the radius, about 0.16 near the rim. The ring outside
    // and the cap in the middle are closed.
    const isSpoke = gap < 0.16 + 0.1 * (0.7 - out) || out > 0.68 || out < 0.16;
    return isSpoke ? { colour: rim, finish: finish.chrome } : { colour: BLACK, finish: finish.matt };
  };

  // Later entries win: `size` from the caller over `view` from the car, and that over the usual
  // camera. A `target` is replaced as a whole.
  return (size = {}) =>
    onStage({
      distance,
      material,
      eye: [-6.2, 1.7, 7.4],
      target: [(front + back) / 2 - 0.1, top * 0.38, 0],
      lens: 3.2,
      ...view,
      ...size,
    });
}

/** Low and wide, with the engine behind the seats. */
const wedge = (more) =>
  car({
    body: [
      [-2.28, 0.3],
      [-2.24, 0.42],
      [-1.7, 0.61],
      [-0.9, 0.76],
      [0.2, 0.84],
      [1.4, 0.9],
      [2.05, 0.9],
      [2.22, 0.78],
      [2.2, 0.4],
      [1.9, 0.17],
      [0, 0.13],
      [-1.9, 0.14],
    ],
    cabin: [
      [-1.15, 0.6],
      [-0.95, 0.77],
      [-0.2, 1.1],
      [0.35, 1.15],
      [1.0, 1.05],
      [1.75, 0.88],
      [1.6, 0.6],
    ],
    half: 0.98,
    cabinHalf: 0.78,
    belt: 0.8,
    wheels: [-1.38, 1.32],
    radius: 0.355,
    lamps: [0.49, 0.56, 0.52, 0.9, 0.75],
    doors: [-0.75, 0.42],
    flare: 0.05,
    ...more,
  });

/** Round like a pebble, with the engine behind the rear wheels. */
const pebble = (more) =>
  car({
    body: [
      [-2.2, 0.4],
      [-2.12, 0.6],
      [-1.6, 0.77],
      [-0.8, 0.85],
      [0.3, 0.88],
      [1.3, 0.93],
      [1.95, 0.86],
      [2.2, 0.68],
      [2.16, 0.34],
      [1.8, 0.17],
      [0, 0.15],
      [-2.0, 0.18],
    ],
    cabin: [
      [-1.1, 0.6],
      [-0.85, 0.86],
      [-0.2, 1.24],
      [0.35, 1.3],
      [1.0, 1.18],
      [1.75, 0.88],
      [1.5, 0.6],
    ],
    half: 0.93,
    cabinHalf: 0.74,
    belt: 0.87,
    wheels: [-1.32, 1.24],
    radius: 0.35,
    lamps: [0.6, 0.74, 0.56, 0.78, 0.62],
    doors: [-0.72, 0.48],
    flare: 0.055,
    nose: 0.26,
    ...more,
  });

/**
 * `more` comes last, so a car can replace any measure. Lists are not merged: a new `body` needs
 * all its corners, and often a matching `belt` and `wheels`.
 */
const saloon = (more) =>
  car({
    body: [
      [-2.5, 0.42],
      [-2.44, 0.66],
      [-1.9, 0.82],
      [-0.9, 0.92],
      [0.6, 0.96],
      [1.7, 0.98],
      [2.35, 0.94],
      [2.5, 0.74],
      [2.46, 0.36],
      [2.1, 0.19],
      [0, 0.17],
      [-2.3, 0.19],
    ],
    cabin: [
      [-1.15, 0.7],
      [-0.85, 0.95],
      [-0.15, 1.36],
      [0.6, 1.44],
      [1.25, 1.33],
      [1.95, 0.97],
      [1.7, 0.7],
    ],
    half: 0.95,
    cabinHalf: 0.78,
    belt: 0.96,
    wheels: [-1.5, 1.45],
    radius: 0.36,
    lamps: [0.62, 0.7, 0.42, 0.84, 0.6],
    doors: [-0.72, 0.36, 1.2],
    lean: 0.38,
    flare: 0.025,
    ...more,
  });

/**
 * The only basic shape that brings its own grille; a car that overrides `body` may have to move it
 * as well.
 */
const offRoad = (more) =>
  car({
    body: [
      [-2.3, 0.5],
      [-2.28, 0.86],
      [-2.0, 1.02],
      [-0.9, 1.1],
      [1.0, 1.14],
      [2.2, 1.14],
      [2.32, 0.96],
      [2.3, 0.5],
      [2.1, 0.34],
      [0, 0.3],
      [-2.1, 0.34],
    ],
    cabin: [
      [-1.1, 0.8],
      [-0.85, 1.1],
      [-0.35, 1.6],
      [0.3, 1.73],
      [1.7, 1.68],
      [2.2, 1.2],
      [2.1, 0.8],
    ],
    half: 1,
    cabinHalf: 0.86,
    belt: 1.13,
    wheels: [-1.42, 1.42],
    radius: 0.42,
    lamps: [0.82, 0.92, 0.5, 0.9, 0.5],
    grille: [0.56, 0.94, 0, 0.46, 0.4, true],
    doors: [-0.66, 0.4, 1.36],
    lean: 0.26,
    nose: 0.12,
    tail: 0.08,
    spokes: 6,
    ...more,
  });

/**
 * The supports are placed relative to `high`, so they follow the blade when it is raised.
 */
const spoiler = (colour, high = 1.16) => {
  const made = { colour, finish: finish.paint };
  return assembled([
    [box([2.0, high, 0], [0.17, 0.02, 0.88], 0.015), made],
    ...[-0.5, 0.5].map((side) => [box([1.98, high - 0.14, side], [0.08, 0.15, 0.015], 0.01), made]),
  ]);
};

/** Keeps all corners sharp. */
const crisp = (points) => points.map(([x, y]) => [x, y, true]);

/** The cars, by the number of their picture. */
export const cars = {
  // A square off-road car.
  1: offRoad({
    body: crisp([
      [-2.25, 0.4],
      [-2.25, 1.06],
      [-2.16, 1.14],
      [-0.85, 1.18],
      [2.2, 1.2],
      [2.25, 0.42],
      [2.1, 0.36],
      [-2.1, 0.36],
    ]),
    cabin: crisp([
      [-0.95, 0.9],
      [-0.9, 1.18],
      [-0.6, 1.9],
      [-0.5, 1.95],
      [2.1, 1.95],
      [2.2, 1.88],
      [2.22, 0.9],
    ]),
    belt: 1.2,
    lean: 0.12,
    edge: 0.05,
    nose: 0.02,
    tail: 0.02,
    lamps: [0.82, 1.0, 0.64, 0.86, 0.3],
    grille: [0.74, 1.04, 0, 0.54, 0.3, true],
    colour: light('#2c3a33'),
  }),
  // A sports car with a long bonnet.
  2: saloon({
    body: [
      [-2.45, 0.46],
      [-2.42, 0.8],
      [-2.2, 0.9],
      [-0.7, 0.98],
      [0.8, 1.0],
      [1.6, 1.04],
      [2.3, 1.02],
      [2.4, 0.8],
      [2.36, 0.38],
      [2.0, 0.19],
      [0, 0.17],
      [-2.3, 0.2],
    ],
    cabin: [
      [-0.75, 0.7],
      [-0.5, 0.98],
      [0.1, 1.34],
      [0.7, 1.38],
      [1.2, 1.28],
      [1.95, 1.0],
      [1.7, 0.7],
    ],
    doors: [-0.42, 0.92],
    grille: [0.6, 0.78, 0, 0.48, 0.3],
    lamps: [0.64, 0.75, 0.52, 0.86, 0.35],
    flare: 0.05,
    spokes: 5,
    rim: light('#3a3a40'),
    colour: light('#d8420f'),
    stripes: light('#101013'),
  }),
  3: offRoad({ colour: light('#123a2c'), roof: light('#0b0c0e'), spokes: 9 }),
  4: saloon({
    colour: light('#dfe6ee'),
    roof: light('#0a0b0e'),
    spokes: 16,
    lamps: [0.66, 0.7, 0.3, 0.86, 0.6],
  }),
  // A camper van.
  5: car({
    body: crisp([
      [-3.2, 0.2],
      [-3.22, 0.8],
      [-3.12, 1.72],
      [-3.0, 1.8],
      [3.1, 1.8],
      [3.2, 1.7],
      [3.2, 0.2],
      [3.0, 0.13],
      [-3.0, 0.13],
    ]),
    cabin: crisp([
      [-3.2, 0.5],
      [-3.19, 0.9],
      [-3.11, 1.7],
      [-3.0, 1.78],
      [3.05, 1.78],
      [3.15, 1.66],
      [3.15, 0.5],
    ]),
    half: 0.7,
    cabinHalf: 0.705,
    lean: 0.03,
    belt: 0.86,
    wheels: [-2.1, 1.9],
    radius: 0.27,
    flare: 0,
    nose: 0.05,
    tail: 0.03,
    edge: 0.05,
    lamps: [0.36, 0.46, 0.4, 0.62, 0.2],
    doors: [-2.5, -1.3, -0.3, 0.7, 1.7, 2.6],
    colour: light('#5a1fb0'),
    view: { lens: 2.5, target: [-0.3, 0.72, 0] },
  }),
  6: pebble({ colour: light('#8a95a3') }),
  7: wedge({ colour: light('#f2b705') }),
  8: wedge({
    body: [
      [-2.3, 0.3],
      [-2.26, 0.46],
      [-1.8, 0.66],
      [-1.2, 0.76],
      [-0.3, 0.8],
      [0.9, 0.9],
      [1.6, 0.97],
      [2.1, 0.9],
      [2.25, 0.74],
      [2.2, 0.4],
      [1.9, 0.17],
      [0, 0.13],
      [-1.9, 0.14],
    ],
    cabin: [
      [-1.1, 0.6],
      [-0.85, 0.79],
      [-0.1, 1.15],
      [0.4, 1.19],
      [1.0, 1.08],
      [1.8, 0.9],
      [1.6, 0.6],
    ],
    lamps: [0.54, 0.62, 0.62, 0.9, 0.8],
    spokes: 5,
    colour: light('#c60a12'),
  }),
  // A limousine with a driver.
  9: saloon({
    body: crisp([
      [-2.85, 0.4],
      [-2.85, 0.98],
      [-2.7, 1.06],
      [-0.9, 1.12],
      [1.6, 1.14],
      [2.6, 1.06],
      [2.8, 0.9],
      [2.78, 0.4],
      [2.4, 0.22],
      [-2.6, 0.22],
    ]),
    cabin: [
      [-0.95, 0.8],
      [-0.75, 1.12],
      [-0.2, 1.55],
      [0.6, 1.64],
      [1.5, 1.56],
      [2.1, 1.12],
      [1.9, 0.8],
    ],
    belt: 1.12,
    half: 1,
    wheels: [-1.82, 1.74],
    radius: 0.4,
    grille: [0.5, 1.0, 0, 0.42, 0.25, true],
    lamps: [0.74, 0.86, 0.56, 0.86, 0.4],
    doors: [-0.6, 0.5, 1.5],
    nose: 0.06,
    spokes: 18,
    colour: light('#141a3c'),
    roof: STEEL.map((channel) => channel * 0.7),
    view: { lens: 2.85, target: [-0.15, 0.66, 0] },
  }),
  10: wedge({
    colour: light('#ff6a13'),
    lamps: [0.5, 0.6, 0.66, 0.84, 0.9],
    spokes: 14,
    rim: light('#2b2b30'),
  }),
  11: wedge({
    body: [
      [-2.38, 0.27],
      [-2.36, 0.36],
      [-1.7, 0.58],
      [-0.9, 0.74],
      [0.3, 0.86],
      [1.5, 0.97],
      [2.1, 0.99],
      [2.3, 0.86],
      [2.2, 0.42],
      [1.9, 0.17],
      [0, 0.13],
      [-1.9, 0.13],
    ],
    half: 1.02,
    lamps: [0.42, 0.5, 0.56, 0.94, 0.85],
    spokes: 7,
    colour: light('#4a9b1f'),
    extra: spoiler(light('#0d0d10'), 1.24),
  }),
  12: pebble({
    body: [
      [-2.3, 0.3],
      [-2.24, 0.48],
      [-1.7, 0.74],
      [-1.2, 0.79],
      [-0.4, 0.78],
      [0.8, 0.9],
      [1.5, 0.98],
      [2.1, 0.88],
      [2.24, 0.7],
      [2.2, 0.36],
      [1.9, 0.17],
      [0, 0.13],
      [-2.0, 0.14],
    ],
    cabin: [
      [-1.2, 0.6],
      [-0.95, 0.78],
      [-0.2, 1.1],
      [0.3, 1.14],
      [0.9, 1.04],
      [1.7, 0.88],
      [1.5, 0.6],
    ],
    belt: 0.82,
    half: 0.99,
    lamps: [0.52, 0.66, 0.7, 0.82, 0.8],
    roof: light('#0a0a0d'),
    colour: light('#8c0714'),
  }),
  13: pebble({
    cabin: crisp([
      [-0.86, 0.7],
      [-0.8, 0.86],
      [-0.32, 1.2],
      [-0.27, 1.2],
      [-0.6, 0.8],
      [-0.6, 0.7],
    ]),
    open: box([0.3, 1.05, 0], [0.72, 0.42, 0.6], 0.12),
    extra: assembled(
      [-0.32, 0.32].flatMap((side) => [
        [box([0.72, 0.82, side], [0.12, 0.3, 0.2], 0.1), { colour: light('#8f4a22'), finish: finish.matt }],
        [box([0.9, 0.95, side], [0.2, 0.1, 0.13], 0.09), { colour: light('#1a1b1f'), finish: finish.chrome }],
      ]),
    ),
    colour: light('#0f6b5a'),
  }),
  14: pebble({
    body: [
      [-2.3, 0.34],
      [-2.26, 0.56],
      [-1.7, 0.78],
      [-0.9, 0.85],
      [0.2, 0.86],
      [1.3, 0.97],
      [2.0, 0.93],
      [2.28, 0.72],
      [2.24, 0.36],
      [1.9, 0.17],
      [0, 0.14],
      [-2.1, 0.15],
    ],
    cabin: [
      [-1.1, 0.6],
      [-0.85, 0.84],
      [-0.2, 1.18],
      [0.3, 1.22],
      [1.0, 1.12],
      [1.9, 0.9],
      [1.6, 0.6],
    ],
    half: 1.02,
    lamps: [0.56, 0.62, 0.5, 0.9, 0.6],
    grille: [0.24, 0.54, 0, 0.2, 0.3],
    roof: light('#0c1640'),
    colour: light('#1f63d8'),
    second: { from: 0.2, colour: light('#0a1230') },
    spokes: 12,
  }),
  15: wedge({
    body: [
      [-2.3, 0.28],
      [-2.26, 0.4],
      [-1.8, 0.66],
      [-1.3, 0.75],
      [-0.6, 0.72],
      [0.4, 0.84],
      [1.4, 0.96],
      [2.1, 0.92],
      [2.26, 0.8],
      [2.2, 0.42],
      [1.9, 0.17],
      [0, 0.12],
      [-1.9, 0.13],
    ],
    cabin: [
      [-1.2, 0.55],
      [-0.95, 0.72],
      [-0.25, 1.08],
      [0.3, 1.12],
      [1.0, 1.02],
      [1.8, 0.9],
      [1.6, 0.55],
    ],
    colour: light('#c9d3dc'),
    stripes: light('#e0241b'),
    extra: spoiler(light('#0d0d10'), 1.22),
    roof: light('#0b0c0f'),
    rim: light('#26262b'),
    spokes: 9,
  }),
  // A stretch limousine.
  16: saloon({
    body: [
      [-3.2, 0.34],
      [-3.16, 0.56],
      [-2.7, 0.68],
      [-1.9, 0.75],
      [0, 0.77],
      [2.3, 0.79],
      [3.05, 0.75],
      [3.2, 0.6],
      [3.16, 0.3],
      [2.8, 0.16],
      [0, 0.14],
      [-3.0, 0.16],
    ],
    cabin: [
      [-2.1, 0.6],
      [-1.85, 0.77],
      [-1.3, 1.09],
      [-0.4, 1.14],
      [1.4, 1.14],
      [2.0, 1.07],
      [2.6, 0.78],
      [2.3, 0.6],
    ],
    half: 0.76,
    cabinHalf: 0.64,
    belt: 0.78,
    wheels: [-2.3, 2.2],
    radius: 0.29,
    grille: [0.3, 0.56, 0, 0.3, 0.3, true],
    lamps: [0.5, 0.58, 0.36, 0.66, 0.5],
    doors: [-1.75, -1.0, 0, 1.0, 1.75],
    colour: [1, 0.66, 0.2],
    coat: finish.gold,
    rim: [1, 0.72, 0.3],
    view: { lens: 2.6, target: [-0.3, 0.42, 0] },
  }),
};
