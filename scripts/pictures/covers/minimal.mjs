/*
 * Makes simple abstract covers from a seed and a few colours. Every factory returns an async
 * function that produces the grained picture when called. Some build SVG first, taking their
 * random choices when the factory runs, so later calls repeat the same drawing; the others compute
 * a colour for each point inside the returned function. SVG covers use a 640 unit square, painted
 * ones coordinates from 0 to 1. The same seed also goes to grain.
 */
import { dice } from '../kit/chance.mjs';
import { clamp, mix, rgb, smooth } from '../kit/colour.mjs';
import { span } from '../kit/march.mjs';
import { fractal } from '../kit/noise.mjs';
import { engrave, grain, paint } from '../kit/plate.mjs';
import { blur, n, repeat, sheet } from '../kit/vector.mjs';

/**
 * The drawing arrives as a finished string, so no dice are thrown in here.
 */
const print =
  (seed, drawing, speck = 0.02) =>
  async () =>
    grain(await engrave(sheet(drawing)), speck, seed);
const ground = (colour) => `<rect width="640" height="640" fill="${colour}"/>`;
const disc = (x, y, r, colour) => `<circle cx="${n(x)}" cy="${n(y)}" r="${n(r)}" fill="${colour}"/>`;

/** A wall of tiles, each with a quarter, a half or a whole shape on it. */
export const tiles = (seed, colours, across = 4) => {
  const { pick, roll } = dice(seed);
  const side = 640 / across;
  return print(
    seed,
    repeat(across * across, (i) => {
      const paper = pick(colours);
      // Needs at least two different colours, or this list is empty and there is nothing to pick.
      // The two picks from it may be equal.
      const others = colours.filter((colour) => colour !== paper);
      const [a, b] = [pick(others), pick(others)];
      const turn = Math.floor(roll() * 4) * 90;
      // All shapes fit a box of 100 by 100 and are written out for every tile before one is
      // chosen. Quarter turns keep them inside it.
      const shapes = [
        `<path d="M0 0H100A100 100 0 0 1 0 100z" fill="${a}"/>`,
        `<path d="M0 50A50 50 0 0 1 100 50z" fill="${a}"/><path d="M0 100A50 50 0 0 1 100 100z" fill="${b}"/>`,
        `${disc(50, 50, 42, a)}${disc(50, 50, 18, b)}`,
        `<path d="M0 0L100 100H0z" fill="${a}"/>`,
        `<path d="M0 0H100V25H0zM0 50H100V75H0z" fill="${a}"/>`,
        `<path d="M0 0A100 100 0 0 1 100 100H66A66 66 0 0 0 0 34z" fill="${a}"/><path d="M0 66A34 34 0 0 1 34 100H0z" fill="${b}"/>`,
      ];
      // With four across, a cell is 160 wide and the scale 1.6. The extra 0.004 adds 0.4 units
      // before formatting, so that neighbours overlap and no hairline shows.
      return `<g transform="translate(${n((i % across) * side)} ${n(Math.floor(i / across) * side)}) scale(${n(side / 100 + 0.004)})"><rect width="100" height="100" fill="${paper}"/><g transform="rotate(${turn} 50 50)">${pick(shapes)}</g></g>`;
    }),
  );
};

/** The hill behind the house, as the contour lines of a hiking map. */
export const contours =
  (seed, [paper, inked], { lines = 16, bold = 0.1 } = {}) =>
  async () => {
    const hill = fractal(seed, 3);
    const [a, b] = [rgb(paper), rgb(inked)];
    // Scaled so that each whole number is one contour line.
    const height = (x, y) => (hill(x * 1.7, y * 1.7) + 0.5) * lines;
    return grain(
      paint(
        (x, y) => {
          const here = height(x, y);
          const e = 0.002;
          // Slope from two small steps, right and down, so each point costs three heights.
          const steep = span(height(x + e, y) - here, height(x, y + e) - here) / e;
          // Dividing the distance to the nearest level by the slope turns it into a distance on
          // the cover, so lines are equally wide on steep and flat ground. With here = 5.1 and a
          // slope of 20 it is 0.1 / 0.2, or 0.5. The small addend prevents a division by 0 on
          // level ground.
          const near = Math.abs(here - Math.round(here)) / (steep * 0.01 + 0.0001);
          // Every fourth level gets a thicker line, as at 8 or 12.
          const wide = Math.round(here) % 4 === 0 ? 0.42 : 0.2;
          return mix(b, a, smooth(wide - bold, wide + bold, near));
        },
        { fine: 2 },
      ),
      0.018,
      seed,
    );
  };

/** Stripes in which one colour fades into another, again and again. */
export const louvres =
  (seed, colours, { strips = 9, turn = 0 } = {}) =>
  async () => {
    const inks = colours.map(rgb);
    const at = (t) => {
      const place = clamp(t) * (inks.length - 1);
      // The cap lets t = 1 use the last pair in full instead of reaching past the end. With three
      // inks, t = 0.75 gives place 1.5, so halfway between the second and third. At least two inks
      // are needed.
      const i = Math.min(inks.length - 2, Math.floor(place));
      return mix(inks[i], inks[i + 1], place - i);
    };
    const [cos, sin] = [Math.cos(turn), Math.sin(turn)];
    return grain(
      paint((x, y) => {
        // Turns the point about the centre of the cover, so strips can run at an angle.
        const [u, v] = [(x - 0.5) * cos + (y - 0.5) * sin + 0.5, (y - 0.5) * cos - (x - 0.5) * sin + 0.5];
        const strip = Math.floor(u * strips);
        const within = u * strips - strip;
        // Odd strips run through the colours backwards, so neighbours contrast. With v between 0
        // and 1 the position stays between 0.16 and 1.
        return at(0.16 + 0.62 * (strip % 2 ? 1 - v : v) + 0.22 * within).map(
          (c) => c * (0.86 + 0.14 * within),
        );
      }),
      0.024,
      seed,
    );
  };

/** A chequered floor that bulges. */
export const bulge =
  (seed, [one, other], { squares = 10, at = [0.5, 0.5], by = 0.75 } = {}) =>
  async () => {
    const [a, b] = [rgb(one), rgb(other)];
    return grain(
      paint((x, y) => {
        const [dx, dy] = [x - at[0], y - at[1]];
        const out = span(dx, dy) / 0.44;
        // At the centre only 1 - by remains, 0.25 by default, which makes the squares there look
        // four times as large. At the rim it reaches 1, so the bulge joins the flat floor without
        // a break.
        const pull = out < 1 ? 1 - by * (1 - out * out) ** 1.5 : 1;
        const [u, v] = [dx * pull, dy * pull];
        // Adding 50 to both keeps the numbers positive at the default settings, and as 100 is even
        // the pattern doesn't change.
        const dark = (Math.floor(u * squares + 50) + Math.floor(v * squares + 50)) % 2;
        // The rim darkens by up to 34 percent at the lower right, but only a quarter of that
        // opposite.
        const shade = out < 1 ? 1 - 0.34 * smooth(0.5, 1, out) * (dx + dy > 0 ? 1 : 0.25) : 1;
        return (dark ? a : b).map((channel) => channel * shade);
      }),
      0.018,
      seed,
    );
  };

/** Rings that spread from two places and cross each other. */
export const ripples =
  (seed, [paper, inked, third], { fine = 46 } = {}) =>
  async () => {
    const [a, b, c] = [paper, inked, third].map(rgb);
    return grain(
      paint((x, y) => {
        const one = Math.sin(span(x - 0.3, y - 0.36) * fine * 2);
        const two = Math.sin(span(x - 0.72, y - 0.66) * fine * 2);
        const seen = mix(a, b, smooth(-0.12, 0.12, one));
        // The third colour appears only where the first set of rings is above 0, which is what
        // makes the two sets look interwoven.
        return mix(seen, c, smooth(-0.12, 0.12, two) * (one > 0 ? 1 : 0));
      }),
      0.016,
      seed,
    );
  };

/** Cut paper on a wall: three or four shapes that balance each other. */
export const balance = (seed, [paper, ...inks]) => {
  const { between, pick } = dice(seed);
  const [a, b, c] = inks;
  // Three inks are required; a missing fourth falls back to the first.
  const d = inks[3] ?? a;
  const lean = n(between(-26, 26));
  // All five layouts are built before one is picked, so each takes its numbers from the dice.
  // Another draw in one of them shifts those after it, and the pick too.
  const forms = [
    `${disc(between(220, 420), between(190, 260), between(120, 165), a)}<rect x="${n(between(60, 160))}" y="360" width="${n(between(300, 420))}" height="86" fill="${b}"/><path d="M${n(between(180, 300))} 560h220l-110-190z" fill="${c}"/>${disc(between(470, 540), 130, 34, d)}`,
    `<path d="M120 540V260a200 200 0 0 1 400 0V540z" fill="${a}"/><path d="M200 540V330a120 120 0 0 1 240 0V540z" fill="${b}"/>${disc(320, 420, 62, c)}<path d="M60 540H580V566H60z" fill="${d}"/>`,
    `<path d="M90 320A230 230 0 0 1 550 320z" fill="${a}"/><path d="M90 340A230 230 0 0 0 550 340z" fill="${b}"/>${disc(320, 220, 54, c)}${disc(320, 440, 54, d)}`,
    `<g transform="rotate(${lean} 320 320)"><rect x="120" y="90" width="150" height="460" rx="75" fill="${a}"/><rect x="290" y="170" width="110" height="380" rx="55" fill="${b}"/><rect x="420" y="280" width="84" height="270" rx="42" fill="${c}"/></g>${disc(between(440, 520), 150, 50, d)}`,
    `${repeat(5, (i) => `<path d="M${80 + i * 24} ${80 + i * 24}H${560 - i * 24}V${560 - i * 24}H${80 + i * 24}z" fill="${[a, b, c, d, paper][i]}"/>`)}`,
  ];
  return print(seed, ground(paper) + pick(forms));
};

/** A stone floor, from above. */
export const terrazzo = (seed, paper, chips) => {
  const { between, pick } = dice(seed);
  const stone = () => {
    const [x, y, r] = [between(0, 640), between(0, 640), between(14, 56)];
    // Corners are 1.05 radians apart and move by at most 0.3, so they keep their order and the
    // outline doesn't cross itself.
    const corners = Array.from({ length: 6 }, (_, i) => {
      const [turn, out] = [(i * Math.PI) / 3 + between(-0.3, 0.3), r * between(0.6, 1.1)];
      return `${n(x + Math.cos(turn) * out)} ${n(y + Math.sin(turn) * out * 0.8)}`;
    });
    // The paper coloured stroke leaves a joint around a chip where it lies over an earlier one.
    return `<path d="M${corners.join('L')}Z" fill="${pick(chips)}" stroke="${paper}" stroke-width="7" stroke-linejoin="round"/>`;
  };
  return print(seed, ground(paper) + repeat(120, stone));
};

/** Light from somewhere behind the cover. */
export const rays = (seed, [one, other, heart], { at = [320, 420], count = 16, r = 96 } = {}) =>
  print(
    seed,
    `${ground(one)}${repeat(count, (i) => {
      const [a, b] = [(i * 2 * Math.PI) / count, ((i + 0.5) * 2 * Math.PI) / count];
      return `<path d="M${at[0]} ${at[1]}L${n(at[0] + 800 * Math.cos(a))} ${n(at[1] + 800 * Math.sin(a))}L${n(at[0] + 800 * Math.cos(b))} ${n(at[1] + 800 * Math.sin(b))}z" fill="${other}"/>`;
    })}${disc(at[0], at[1], r, heart)}`,
  );

/** An optical illusion: boxes that seem to stand out or to go in. */
export const boxes = (seed, [top, left, right]) =>
  print(
    seed,
    `${ground(left)}${repeat(7 * 8, (i) => {
      const [column, row] = [i % 7, Math.floor(i / 7)];
      const [x, y] = [column * 112 - (row % 2 ? 56 : 0), row * 97 - 40];
      return `<g transform="translate(${x} ${y})"><path d="M56 0L112 32 56 65 0 32z" fill="${top}"/><path d="M0 32L56 65V130L0 97z" fill="${left}"/><path d="M112 32L56 65V130L112 97z" fill="${right}"/></g>`;
    })}`,
  );

/** A nearly empty cover with one small mark. */
export const nearlyEmpty = (seed, paper, mark) =>
  print(seed, `<defs>${blur('b4', 4)}${blur('b40', 40)}</defs>${ground(paper)}${mark}`, 0.026);
