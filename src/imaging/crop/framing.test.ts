/*
 * Checks the geometry of cropping with plain numbers: which part of a photo is shown, how fingers
 * and zoom change it, and which shape comes next. Aspects are width divided by height, and parts
 * are shares of the unturned photo.
 */
import { expect, test } from 'vitest';
import { ASPECTS, CLOSEST, moved, nextShape, shownPart, UNTOUCHED, zoomed } from './framing';

// For the aspect 2 in a 4:5 frame, the width shown is 0.8 / 2 = 0.4, which starts at 0.5 - 0.2 =
// 0.3.
test.each([
  // In a square frame, a wide photo keeps its full height and a tall one its full width.
  [4 / 3, ASPECTS['1:1'], 0, { x: 0.125, y: 0, width: 0.75, height: 1 }],
  [3 / 4, ASPECTS['1:1'], 0, { x: 0, y: 0.125, width: 1, height: 0.75 }],
  [2, ASPECTS['4:5'], 0, { x: 0.3, y: 0, width: 0.4, height: 1 }],
  // After a quarter turn, a 16:9 photo fills a 9:16 frame.
  [16 / 9, ASPECTS['9:16'], 1, { x: 0, y: 0, width: 1, height: 1 }],
])('a photo of %d just covers a frame of %d after %i turns', (photo, frame, turns, part) => {
  const shown = shownPart({ ...UNTOUCHED, turns }, photo, frame);
  for (const [side, size] of Object.entries(part)) expect(shown[side as keyof typeof part]).toBeCloseTo(size);
});

// The finger moves along the screen, but x and y belong to the photo, so each quarter turn changes
// the axis or the sign.
test.each([
  [0, 'x', -1],
  [1, 'y', 1],
  [2, 'x', 1],
  [3, 'y', -1],
] as const)('after %i turns a finger to the right moves the middle along %s', (turns, along, by) => {
  // At zoom 2 half of the photo is shown, so 0.2 of the frame is 0.1 of the photo. At zoom 1 a
  // square photo would have no room to move.
  const near = { ...UNTOUCHED, zoom: 2, turns };
  const after = moved(near, [0.2, 0], 1, 1);
  expect(after).toEqual({ ...near, [along]: 0.5 + by * 0.1 });
});

test('the photo always covers the frame, and is never nearer than it may be', () => {
  let framing = UNTOUCHED;
  // Sines give varied steps that are the same in every run. Moves reach up to two frames, and
  // every third step asks for a zoom factor between -1 and 3, so the limits are hit often.
  for (let step = 0; step < 400; step++) {
    const way = [Math.sin(step) * 2, Math.cos(step * 1.7) * 2] as const;
    framing =
      step % 3 ? moved(framing, way, 1.5, 0.8) : zoomed(framing, framing.zoom * (1 + way[0]), 1.5, 0.8);
    // The eight restarts go through all four turns twice.
    if (step % 50 === 0) framing = { ...UNTOUCHED, turns: (framing.turns + 1) % 4 };
    const { x, y, width, height } = shownPart(framing, 1.5, 0.8);
    expect(Math.min(x, y, 1 - x - width, 1 - y - height)).toBeGreaterThan(-1e-9);
    expect(framing.zoom).toBeGreaterThanOrEqual(1);
    expect(framing.zoom).toBeLessThanOrEqual(CLOSEST);
  }
});

// The move stops at x 0.375, the left edge. Zoom 2 halves the distance from the middle, giving x
// 0.4375 and a width of 0.375, so the part starts at 0.25, or 1,000 pixels.
test('zooming keeps the distance that the photo was moved on the screen', () => {
  const photo = 4_000 / 3_000;
  const right = moved(UNTOUCHED, [1, 0], photo, 1);
  const { x, width } = shownPart(zoomed(right, 2, photo, 1), photo, 1);
  expect([x * 4_000, width * 4_000].map(Math.round)).toEqual([1_000, 1_500]);
});

// No shape leads to 9:16, and 9:16 itself goes on to 1:1.
test('the shape goes round, and a story or a round picture finds no way back into it', () => {
  expect(['9:16', '1:1', '4:5', '16:9', 'round'].map((shape) => nextShape(shape as never))).toEqual([
    '1:1',
    '4:5',
    '16:9',
    '1:1',
    'round',
  ]);
});
