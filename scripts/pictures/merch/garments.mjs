/*
 * Describes shirts, hoodies, a bag and a hat as lists of parts and has photograph draw them.
 * Importing it builds plain data; drawing happens when a function from `garments` is called. Front
 * and back views share most of their parts, and a back view swaps outlines, turns folds round and
 * leaves out what would not be seen. The list order is the stacking order, so outlines overlap on
 * purpose: the raw edge of one part is hidden beneath the next.
 */
import { photograph } from './cloth.mjs';

/**
 * Carries everything after x and y over unchanged, so a third value stays with its point.
 * Mirroring turns the direction of an outline round, which is why the callers reverse outlines
 * afterwards; the map has made a new array, so the source list is not touched.
 */
const mirrored = (points) => points.map(([x, y, ...rest]) => [1 - x, y, ...rest]);
/** The other side of the shirt has the same fold, mirrored. */
const turned = ([from, bend, to, ...rest]) => [...mirrored([from, bend, to]), ...rest];
/** A line of stitches twice, as machines sew a hem. */
const hem = (points, gap = 0.008) => [
  [points, 'stitched'],
  [points.map(([x, y]) => [x, y - gap]), 'stitched', 0.8],
];

/**
 * Runs from the left of the neck down, along the hem and up the right side. The last three points
 * are the front neckline, and tshirtBack cuts them off by count, so points added before them
 * change that cut.
 */
const SHIRT_BODY = [
  [0.345, 0.062, 1],
  [0.225, 0.118, 1],
  [0.235, 0.3],
  [0.243, 0.42, 1],
  [0.238, 0.7],
  [0.228, 0.955, 1],
  [0.5, 0.966],
  [0.772, 0.955, 1],
  [0.762, 0.7],
  [0.757, 0.42, 1],
  [0.765, 0.3],
  [0.775, 0.118, 1],
  [0.655, 0.062, 1],
  [0.59, 0.115],
  [0.5, 0.133],
  [0.41, 0.115],
];

/**
 * The inner edge at 0.262 reaches beneath the body, whose side lies near 0.24, so that no gap
 * opens at the armhole.
 */
const SLEEVE = [
  [0.262, 0.1, 1],
  [0.19, 0.145],
  [0.1, 0.27],
  [0.028, 0.392, 1],
  [0.12, 0.452],
  [0.207, 0.492, 1],
  [0.246, 0.425],
  [0.262, 0.36, 1],
];

/** The folds run from the armpits and the shoulders, and differ on both sides. */
const shirtFolds = [
  [[0.24, 0.36], [0.3, 0.38], [0.37, 0.47], 0.014, 0.007],
  [[0.235, 0.4], [0.28, 0.46], [0.33, 0.62], 0.016, 0.0085],
  [[0.235, 0.45], [0.27, 0.6], [0.27, 0.86], 0.018, 0.007],
  [[0.3, 0.1], [0.33, 0.2], [0.32, 0.32], 0.022, 0.0035],
  [[0.28, 1.02], [0.31, 0.86], [0.4, 0.64], 0.022, 0.008],
  [[0.42, 1.04], [0.42, 0.88], [0.47, 0.72], 0.026, 0.007],
  [[0.76, 0.37], [0.71, 0.37], [0.6, 0.43], 0.013, 0.006],
  [[0.765, 0.4], [0.72, 0.48], [0.7, 0.66], 0.017, 0.009],
  [[0.765, 0.52], [0.72, 0.68], [0.735, 0.92], 0.018, 0.0065],
  [[0.69, 0.1], [0.67, 0.18], [0.69, 0.3], 0.02, 0.0035],
  [[0.68, 1.03], [0.66, 0.84], [0.57, 0.7], 0.024, 0.0085],
  [[0.24, 0.72], [0.34, 0.76], [0.46, 0.7], 0.02, 0.004],
];

/**
 * The regular waves start below 0.35 and grow downwards: at 0.85 they are 0.0035 high. The noise
 * changes faster across than down, which draws it out into upright streaks.
 */
const shirtDrape = (x, y, wander) =>
  0.0035 * Math.max(0, y - 0.35) * 2 * Math.sin(x * 34 + 3 * wander(x * 3, y * 2)) +
  0.003 * wander(x * 9, y * 2.4);

const sleeveFolds = [
  [[0.225, 0.36], [0.16, 0.33], [0.11, 0.29], 0.014, 0.006],
  [[0.235, 0.42], [0.17, 0.4], [0.09, 0.37], 0.012, 0.005],
  [[0.235, 0.2], [0.17, 0.26], [0.13, 0.36], 0.016, 0.005],
];

/**
 * The second row of the hem is moved straight up by 0.008, nearly 6 pixels, and not at right
 * angles to the slanting edge.
 */
const sleeve = {
  outline: SLEEVE,
  folds: sleeveFolds,
  seams: hem([
    [0.04, 0.373],
    [0.215, 0.474],
  ]),
};
/**
 * The hem is written out from left to right with the x values of the first sleeve taken from 1:
 * 0.215 becomes 0.785.
 */
const otherSleeve = {
  outline: mirrored(SLEEVE).reverse(),
  folds: sleeveFolds.map(turned),
  seams: hem([
    [0.785, 0.474],
    [0.96, 0.373],
  ]),
};

/**
 * The band reaches from 0.118 to 0.152 in the middle and so straddles the neckline of the body at
 * 0.133, which it hides.
 */
const COLLAR = [
  [0.352, 0.048, 1],
  [0.337, 0.067, 1],
  [0.41, 0.13],
  [0.5, 0.152],
  [0.59, 0.13],
  [0.663, 0.067, 1],
  [0.648, 0.048, 1],
  [0.585, 0.1],
  [0.5, 0.118],
  [0.415, 0.1],
];

/**
 * The ribs fan out from a point above the picture, at 0.5 and -0.2, and so cross the curved band
 * instead of running along it. In the middle of the neck they are about 3.6 pixels apart.
 */
const ribbed = (x, y) => 0.0009 * Math.sin(Math.atan2(y + 0.2, x - 0.5) * 420);

/**
 * The two armhole seams lie just inside the edge of the body, since the sleeves go under it. The
 * hem keeps 0.015 from the lower edge.
 */
const shirtBody = {
  outline: SHIRT_BODY,
  folds: shirtFolds,
  drape: shirtDrape,
  lift: 0.01,
  seams: [
    ...hem([
      [0.229, 0.94],
      [0.5, 0.951],
      [0.771, 0.94],
    ]),
    [
      [
        [0.262, 0.1],
        [0.25, 0.24],
        [0.248, 0.36],
        [0.243, 0.42],
      ],
      'seam',
      0.8,
    ],
    [
      [
        [0.738, 0.1],
        [0.75, 0.24],
        [0.752, 0.36],
        [0.757, 0.42],
      ],
      'seam',
      0.8,
    ],
  ],
};

/** The back of the neck, seen through the opening. */
const inside = {
  outline: [
    [0.35, 0.05, 1],
    [0.42, 0.062],
    [0.5, 0.066],
    [0.58, 0.062],
    [0.65, 0.05, 1],
    [0.6, 0.12],
    [0.5, 0.14],
    [0.4, 0.12],
  ],
  tone: 0.66,
  edge: 0.01,
};

const collar = { outline: COLLAR, ribs: ribbed, edge: 0.012, puff: 0.006, lift: 0.006 };

/**
 * The back of the neck comes first and reaches down to 0.14, so the body at 0.133 overlaps it. The
 * collar has to come last to cover that edge.
 */
const tshirtFront = () => photograph([inside, sleeve, otherSleeve, shirtBody, collar], { seed: 4 });

/**
 * Sits higher than the front collar: from 0.061 to 0.088 in the middle, across the back neckline
 * at 0.08.
 */
const BACK_COLLAR = [
  [0.352, 0.046, 1],
  [0.337, 0.065, 1],
  [0.42, 0.084],
  [0.5, 0.088],
  [0.58, 0.084],
  [0.663, 0.065, 1],
  [0.648, 0.046, 1],
  [0.57, 0.058],
  [0.5, 0.061],
  [0.43, 0.058],
];

const tshirtBack = () => {
  // Keeps the 13 points up to the right of the neck and puts a shallower neckline in place of the
  // last three.
  const outline = [...SHIRT_BODY.slice(0, 13), [0.58, 0.075], [0.5, 0.08], [0.42, 0.075]];
  const body = { ...shirtBody, outline, folds: shirtFolds.map(turned) };
  // No inside of the neck is listed, as the closed back hides it. The sleeves move up a place,
  // which gives them other noise than in front.
  return photograph([sleeve, otherSleeve, body, { ...collar, outline: BACK_COLLAR }], { seed: 9 });
};

/**
 * The last point is the dip of the front neck; hoodieBack keeps the first 11 and raises this one
 * from 0.2 to 0.12.
 */
const HOODIE_BODY = [
  [0.36, 0.13, 1],
  [0.25, 0.165, 1],
  [0.252, 0.4],
  [0.246, 0.6],
  [0.236, 0.9, 1],
  [0.5, 0.908],
  [0.764, 0.9, 1],
  [0.754, 0.6],
  [0.748, 0.4],
  [0.75, 0.165, 1],
  [0.64, 0.13, 1],
  [0.5, 0.2],
];
const HOODIE_SLEEVE = [
  [0.285, 0.15, 1],
  [0.2, 0.18],
  [0.128, 0.28],
  [0.07, 0.55],
  [0.036, 0.745, 1],
  [0.1, 0.79],
  [0.17, 0.8, 1],
  [0.222, 0.6],
  [0.262, 0.42],
  [0.285, 0.3, 1],
];
/**
 * The upper edge is 0.01 to 0.015 above the end of the sleeve, which is drawn later and covers the
 * join.
 */
const cuff = {
  outline: [
    [0.04, 0.735, 1],
    [0.022, 0.83],
    [0.03, 0.85],
    [0.095, 0.884],
    [0.14, 0.892, 1],
    [0.168, 0.79, 1],
    [0.1, 0.775],
  ],
  // The factors tilt the ribs down and to the left, the way the sleeve runs; they are 8.7 pixels
  // apart. The other cuff negates x to tilt them the other way.
  ribs: (x, y) => 0.0013 * Math.sin((x * 0.97 + y * 0.26) * 520),
  edge: 0.016,
};
const otherCuff = {
  outline: mirrored(cuff.outline).reverse(),
  ribs: (x, y) => 0.0013 * Math.sin((-x * 0.97 + y * 0.26) * 520),
  edge: 0.016,
};
/**
 * The upper edge at 0.885 tucks under the body, which ends at 0.9 at the sides, so the band must
 * be listed before it.
 */
const band = {
  outline: [
    [0.238, 0.885, 1],
    [0.246, 0.965],
    [0.26, 0.974],
    [0.5, 0.982],
    [0.74, 0.974],
    [0.754, 0.965],
    [0.762, 0.885, 1],
    [0.5, 0.894],
  ],
  ribs: (x) => 0.0013 * Math.sin(x * 560),
  edge: 0.018,
};
const longSleeve = {
  outline: HOODIE_SLEEVE,
  puff: 0.018,
  edge: 0.035,
  folds: [
    [[0.28, 0.3], [0.2, 0.33], [0.1, 0.3], 0.017, 0.009],
    [[0.27, 0.38], [0.19, 0.43], [0.08, 0.4], 0.018, 0.01],
    [[0.23, 0.52], [0.17, 0.5], [0.07, 0.55], 0.016, 0.009],
    [[0.2, 0.64], [0.13, 0.6], [0.05, 0.66], 0.015, 0.009],
    [[0.185, 0.73], [0.12, 0.7], [0.04, 0.72], 0.013, 0.008],
    [[0.22, 0.2], [0.16, 0.34], [0.14, 0.5], 0.02, 0.006],
  ],
};
/**
 * The folds are mirrored, then end 0.02 lower and are a tenth flatter, so that the two arms do not
 * match. A last point of 0.1, 0.3 becomes 0.9, 0.32, and a height of 0.009 becomes 0.0081.
 */
const otherLongSleeve = {
  ...longSleeve,
  outline: mirrored(HOODIE_SLEEVE).reverse(),
  folds: longSleeve.folds
    .map(turned)
    .map(([a, b, c, width, amount]) => [a, b, [c[0], c[1] + 0.02], width, amount * 0.9]),
};
const hoodieBody = {
  outline: HOODIE_BODY,
  puff: 0.018,
  edge: 0.035,
  folds: [
    [[0.25, 0.4], [0.32, 0.42], [0.4, 0.5], 0.02, 0.009],
    [[0.25, 0.48], [0.3, 0.56], [0.31, 0.68], 0.02, 0.009],
    [[0.75, 0.4], [0.68, 0.43], [0.6, 0.47], 0.02, 0.009],
    [[0.75, 0.5], [0.7, 0.58], [0.7, 0.72], 0.022, 0.01],
    [[0.25, 0.83], [0.3, 0.8], [0.36, 0.83], 0.018, 0.008],
    [[0.75, 0.84], [0.69, 0.8], [0.63, 0.84], 0.018, 0.009],
    [[0.3, 0.18], [0.33, 0.26], [0.31, 0.36], 0.024, 0.005],
    [[0.7, 0.18], [0.66, 0.26], [0.69, 0.36], 0.024, 0.005],
  ],
  drape: (x, y, wander) => 0.004 * wander(x * 7, y * 3),
};
const HOOD = [
  [0.36, 0.2, 1],
  [0.318, 0.13],
  [0.345, 0.055],
  [0.42, 0.02],
  [0.5, 0.012],
  [0.58, 0.02],
  [0.655, 0.055],
  [0.682, 0.13],
  [0.64, 0.2, 1],
  [0.57, 0.222],
  [0.5, 0.23],
  [0.43, 0.222],
];
/**
 * The negative `puff` sinks the cloth over the first 0.04 from the outline, so the side towards
 * the lamp turns dark and the far side light, as in a hollow.
 */
const opening = {
  outline: [
    [0.5, 0.224, 1],
    [0.405, 0.16],
    [0.388, 0.1],
    [0.43, 0.06],
    [0.5, 0.05],
    [0.57, 0.06],
    [0.612, 0.1],
    [0.595, 0.16],
  ],
  tone: 0.6,
  edge: 0.04,
  puff: -0.02,
  folds: [[[0.42, 0.08], [0.5, 0.12], [0.59, 0.08], 0.016, 0.006]],
};
const hood = {
  outline: HOOD,
  edge: 0.045,
  puff: 0.024,
  folds: [
    [[0.36, 0.19], [0.35, 0.12], [0.41, 0.05], 0.014, 0.007],
    [[0.64, 0.19], [0.655, 0.12], [0.59, 0.05], 0.014, 0.007],
  ],
  seams: [
    [
      [
        [0.355, 0.195],
        [0.43, 0.215],
        [0.5, 0.224],
        [0.57, 0.215],
        [0.645, 0.195],
      ],
      'seam',
    ],
  ],
};
/**
 * The lower edge at 0.885 stays just above the end of the body at 0.9. The small `lift` keeps the
 * shadow narrow, as for cloth sewn flat.
 */
const pocket = {
  outline: [
    [0.355, 0.63, 1],
    [0.645, 0.63, 1],
    [0.7, 0.78, 1],
    [0.7, 0.885, 1],
    [0.3, 0.885, 1],
    [0.3, 0.78, 1],
  ],
  edge: 0.012,
  puff: 0.007,
  lift: 0.006,
  folds: [
    [[0.36, 0.86], [0.42, 0.8], [0.5, 0.78], 0.02, 0.005],
    [[0.68, 0.84], [0.6, 0.79], [0.56, 0.7], 0.02, 0.005],
  ],
  seams: hem([
    [0.362, 0.642],
    [0.638, 0.642],
  ]),
};
/** A cord with a knot at its end. */
const cord = (x, lean) => ({
  outline: [
    [x - 0.007, 0.205],
    [x + 0.007, 0.205],
    [x + 0.008 + lean * 0.5, 0.3],
    [x + 0.008 + lean, 0.4],
    [x + 0.011 + lean, 0.43],
    [x + lean, 0.438],
    [x - 0.011 + lean, 0.43],
    [x - 0.007 + lean, 0.4],
    [x - 0.007 + lean * 0.5, 0.3],
  ],
  edge: 0.007,
  puff: 0.008,
  lift: 0.007,
  // sew passes x first, so it has to be accepted even though the twist depends on y alone. One
  // turn is about 5 pixels.
  ribs: (_x, y) => 0.0006 * Math.sin(y * 900),
});

/**
 * The hood covers the neck of the body, the opening lies on the hood, and the cords start on the
 * hood at 0.205 and hang over both hood and body, so they come last.
 */
const hoodieFront = () =>
  photograph(
    [
      cuff,
      otherCuff,
      longSleeve,
      otherLongSleeve,
      band,
      hoodieBody,
      pocket,
      hood,
      opening,
      cord(0.448, -0.012),
      cord(0.552, 0.016),
    ],
    { seed: 21, weave: 0.026 },
  );

const hoodieBack = () => {
  // Takes `edge` and `puff` from the front hood, but its outline hangs down to 0.3 and a seam runs
  // down the middle.
  const behind = {
    ...hood,
    outline: [
      [0.34, 0.17, 1],
      [0.33, 0.1],
      [0.38, 0.035],
      [0.5, 0.014],
      [0.62, 0.035],
      [0.67, 0.1],
      [0.66, 0.17, 1],
      [0.6, 0.27],
      [0.5, 0.3],
      [0.4, 0.27],
    ],
    folds: [
      [[0.36, 0.12], [0.42, 0.2], [0.5, 0.22], 0.022, 0.01],
      [[0.64, 0.1], [0.6, 0.19], [0.52, 0.24], 0.022, 0.009],
    ],
    seams: [
      [
        [
          [0.5, 0.02],
          [0.5, 0.3],
        ],
        'seam',
        0.7,
      ],
    ],
  };
  const body = {
    ...hoodieBody,
    outline: [...HOODIE_BODY.slice(0, 11), [0.5, 0.12]],
    folds: hoodieBody.folds.map(turned),
  };
  return photograph([cuff, otherCuff, longSleeve, otherLongSleeve, band, body, behind], {
    seed: 31,
    weave: 0.026,
  });
};

/** A curved strap from one side of the bag to the other, as wide as a hand. */
const strap = (lift, half, top) => {
  // Thirteen points from left to right over half a turn. The middle one is at y and both ends are
  // at top + 0.24 whatever y is, so the inner and outer curves end level: with top 0.075, both at
  // 0.315.
  const bow = (x, y) =>
    Array.from({ length: 13 }, (_, i) => {
      const angle = Math.PI * (1 - i / 12);
      return [0.5 + x * Math.cos(angle), y + (0.24 - (y - top)) * (1 - Math.sin(angle) ** 0.8)];
    });
  // The feet stand at 0.41, a little below the upper edge of the bag near 0.4. The strap behind is
  // hidden there, and the one in front shows its end.
  const ends = (x) => [[0.5 + x, 0.41, 1]];
  // Goes out along the outer curve and back along the inner one, which is reversed so that the
  // path does not cross itself.
  return {
    outline: [
      ...ends(-half - 0.022),
      ...bow(half + 0.02, top),
      ...ends(half + 0.022),
      ...ends(half - 0.022),
      ...bow(half - 0.02, top + 0.045).reverse(),
      ...ends(-half + 0.022),
    ],
    edge: 0.01,
    puff: 0.006,
    lift,
  };
};
/**
 * One thread is about 2.4 pixels wide; much finer waves could not be held by the pixels and would
 * turn into false patterns.
 */
const canvas = (x, y) => 0.0002 * (Math.sin(x * 1_900) + Math.sin(y * 1_900));

/**
 * The strap behind is darker and listed before the bag. The stitches on the front strap stop 0.005
 * short of its sides, so a change of its `half` needs new stitches too.
 */
const toteFront = () =>
  photograph(
    [
      { ...strap(0.01, 0.13, 0.075), tone: 0.86 },
      {
        outline: [
          [0.15, 0.395, 1],
          [0.5, 0.402],
          [0.85, 0.395, 1],
          [0.853, 0.65],
          [0.862, 0.945, 1],
          [0.5, 0.956],
          [0.138, 0.945, 1],
          [0.147, 0.65],
        ],
        edge: 0.022,
        folds: [
          [[0.2, 0.41], [0.24, 0.56], [0.2, 0.72], 0.03, 0.008],
          [[0.34, 0.4], [0.37, 0.5], [0.33, 0.62], 0.028, 0.006],
          [[0.66, 0.4], [0.62, 0.52], [0.68, 0.66], 0.03, 0.007],
          [[0.82, 0.42], [0.78, 0.6], [0.82, 0.82], 0.03, 0.008],
          [[0.15, 0.93], [0.3, 0.86], [0.46, 0.9], 0.028, 0.008],
          [[0.86, 0.92], [0.72, 0.84], [0.56, 0.88], 0.03, 0.008],
        ],
        ribs: canvas,
        seams: hem([
          [0.152, 0.432],
          [0.5, 0.44],
          [0.848, 0.432],
        ]),
      },
      {
        ...strap(0.008, 0.165, 0.03),
        seams: [
          [
            [
              [0.318, 0.4],
              [0.352, 0.4],
            ],
            'stitched',
          ],
          [
            [
              [0.648, 0.4],
              [0.682, 0.4],
            ],
            'stitched',
          ],
        ],
      },
    ],
    { seed: 41, weave: 0.05 },
  );

/** Knitted ribs that run together at the top of the hat. */
const knitted = (x, y) => {
  const rise = Math.max(0, Math.min(1, (0.68 - y) / 0.6));
  // The half width shrinks towards the top: at 0.38, `rise` is 0.5 and 0.445 becomes about 0.387,
  // close to the outline there.
  const spread = Math.sqrt(Math.max(0.02, 1 - rise * rise * 0.97));
  // The arcsine treats the hat as round, so its 23 ribs crowd together at the sides. Without the
  // limits, a place beyond the half width would give NaN and spoil the height.
  const across = Math.asin(Math.max(-1, Math.min(1, (x - 0.5) / (0.445 * spread))));
  const stitches = 0.0007 * Math.sin(y * 640 + 2.4 * Math.abs(Math.sin(across * 23)));
  return 0.0034 * Math.abs(Math.sin(across * 23)) ** 0.7 * (1 - rise * 0.35) + stitches;
};
/**
 * Keeps one width from top to bottom, and the shift of 0.6 keeps these ribs from lining up with
 * those of the crown.
 */
const turnUp = (x, y) => {
  const across = Math.asin(Math.max(-1, Math.min(1, (x - 0.5) / 0.47)));
  return (
    0.004 * Math.abs(Math.sin(across * 23 + 0.6)) ** 0.7 +
    0.0007 * Math.sin(y * 640 + 2.4 * Math.abs(Math.sin(across * 23)))
  );
};

/**
 * The wide `edge` rounds the crown like a dome. It reaches down to 0.72, beneath the fold-over
 * that starts near 0.62.
 */
const beanieFront = () =>
  photograph(
    [
      {
        outline: [
          [0.07, 0.72, 1],
          [0.075, 0.56],
          [0.115, 0.38],
          [0.2, 0.22],
          [0.33, 0.112],
          [0.5, 0.07],
          [0.67, 0.112],
          [0.8, 0.22],
          [0.885, 0.38],
          [0.925, 0.56],
          [0.93, 0.72, 1],
        ],
        edge: 0.16,
        puff: 0.075,
        ribs: knitted,
        soft: 1.4,
      },
      {
        outline: [
          [0.055, 0.62, 1],
          [0.5, 0.655],
          [0.945, 0.62, 1],
          [0.957, 0.76],
          [0.945, 0.915, 1],
          [0.5, 0.955],
          [0.055, 0.915, 1],
          [0.043, 0.76],
        ],
        edge: 0.09,
        puff: 0.05,
        ribs: turnUp,
        lift: 0.014,
      },
    ],
    { seed: 51, weave: 0.03 },
  );

/**
 * The values are functions without arguments, and each call draws the picture anew.
 */
export const garments = {
  'tshirt-front-v2': tshirtFront,
  'tshirt-back-v2': tshirtBack,
  'hoodie-front-v2': hoodieFront,
  'hoodie-back-v2': hoodieBack,
  'tote-front-v2': toteFront,
  'beanie-front-v2': beanieFront,
};
