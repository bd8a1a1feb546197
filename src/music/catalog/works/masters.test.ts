/*
 * Checks the totals and the value of the released songs, and the order and widths of the bars in
 * the stream chart.
 */
import { expect, test } from 'vitest';
import { career, song, useCareer } from '../../../../testing/careers';
import { masters, streamChart } from './masters';

const titles = (songs: readonly { title: string }[]) => songs.map(({ title }) => title).join('');

test('only what is out is worth something, and a known name adds to it', () => {
  useCareer(
    career({
      buzz: 0.5,
      songs: [
        song({ title: 'a', earnings: 1_000, streams: 5, releasedWeek: 3 }),
        song({ title: 'b', earnings: 1, streams: 1, releasedWeek: 9 }),
        song({ title: 'c', earnings: 70, streams: 70, status: 'delisted' }),
      ],
    }),
  );
  // The earnings of 1,001 give 2,502 after rounding down, and a buzz of 0.5 adds 50, which makes
  // 2,552. The delisted song counts for nothing.
  const { songs, ...figures } = masters();
  expect([titles(songs), figures]).toEqual([
    'ba',
    { streams: 6, weeklyStreams: 0, earnings: 1_001, value: 2_552 },
  ]);
});

test('a known name is worth something without a song, too', () => {
  useCareer(career({ buzz: 37, songs: [song({ status: 'unreleased' })] }));
  expect(masters().value).toBe(3_700);
});

// In the first row, 1 of 1,000 streams would be a bar of 0.1 percent, so it is raised to 5. The
// top share is 1,000 of 1,101, rounded down to 90. Without streams, the divisor falls back to 1.
test.each([
  [[100, 1_000, 1], 'bac', [100, 10, 5], 90],
  [[0, 0, 0], 'abc', [5, 5, 5], 0],
  [[], '', [], 0],
])('streams of %j become bars', (streams, order, widths, topShare) => {
  useCareer(career({ songs: streams.map((count, place) => song({ title: 'abc'[place]!, streams: count })) }));
  const chart = streamChart();
  expect(titles(chart.bars.map((bar) => bar.song))).toBe(order);
  expect([chart.bars.map(({ width }) => width), chart.topShare]).toEqual([widths, topShare]);
});
