/*
 * Checks with a fake pen where `coverCrop` puts a picture.
 */
import { expect, test } from 'vitest';
import { coverCrop } from './shapes';

// In the first case the scale is 220 / 500 = 0.44, so 440 is drawn from 70 - 110 = -40.
test.each([
  [1_000, 500, [70, 65, 220, 220], [-40, 65, 440, 220]],
  [600, 600, [0, 0, 740, 780], [-20, 0, 780, 780]],
] as const)(
  'a picture of %i x %i fills a box and sticks out evenly',
  (naturalWidth, naturalHeight, box, drawn) => {
    const places: number[][] = [];
    const pen = { drawImage: (_: unknown, ...place: number[]) => places.push(place) };
    coverCrop(pen as never, { naturalWidth, naturalHeight } as HTMLImageElement, box);
    expect(places).toEqual([drawn]);
  },
);
