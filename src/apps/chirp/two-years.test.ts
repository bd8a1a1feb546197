import { expect, test, vi } from 'vitest';
import { ARTISTS, twoYearsOf } from '../../../testing/two-years';
import { formatCompact } from '../../core/format';
import { state } from '../../core/state';

/** So long players remember what they have read. */
const MEMORY = 20;

/** How much of what was read had been read before, lately. */
function reader() {
  const lastRead = new Map<string, number>();
  let [read, known] = [0, 0];
  return {
    read(line: string, week: number): void {
      read += 1;
      if (week - (lastRead.get(line) ?? Number.NEGATIVE_INFINITY) <= MEMORY) known += 1;
      lastRead.set(line, week);
    },
    shareKnown: () => known / read,
  };
}

test.each(Object.entries(ARTISTS))('two years around %s', { timeout: 120_000 }, async (_who, artist) => {
  vi.spyOn(console, 'info').mockImplementation(() => {});
  const replies = reader();
  for await (const { week, threads } of twoYearsOf(artist)) {
    for (const { comments } of threads) {
      for (const { text } of comments) {
        expect(text).not.toMatch(/[{}]|undefined|NaN/);
        replies.read(withoutNames(text), week);
      }
    }
    const albums = state.chartHistory.top200.at(-1)!.map(({ title }) => title);
    expect(new Set(albums).size).toBe(albums.length);
  }
  expect(replies.shareKnown()).toBeLessThan(0.25);
});

/** The line as it was written: two songs may be praised in the same words only once, too. */
function withoutNames(text: string): string {
  const names = [...state.songs, ...state.projects].map(({ title }) => title);
  const longestFirst = [...names, formatCompact(state.fans)].sort((one, other) => other.length - one.length);
  return longestFirst.reduce((line, name) => line.replaceAll(name, '*'), text).replace(/[\d.]+[KMB]?/g, '0');
}
