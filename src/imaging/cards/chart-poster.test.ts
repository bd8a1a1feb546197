/*
 * Follows posters from the stored text to the letters in the drawing. Each one is made, turned
 * into a data URL, decoded again and compared by the words in its text elements. Every test starts
 * with a new career on a fixed date, because the posters read the date and the chart history from
 * the shared state.
 */
import { beforeEach, expect, test } from 'vitest';
import { career, useCareer } from '../../../testing/careers';
import { splitStateForSave } from '../../core/images/take-pictures-out';
import type { ChartSong } from '../../core/record/chart';
import { state } from '../../core/state';
import { drawnPicture, generateChartImage } from './chart-poster';

const entry = (id: number, fields: Partial<ChartSong> = {}) =>
  ({ id, title: `Song ${id}`, artist: 'The Ferns', cover: null, lastRank: null, ...fields }) as ChartSong;

/** The texts on the poster in drawing order. */
function wordsOf(picture: string): string[] {
  expect(picture).toMatch(/^data:image\/svg\+xml;base64,/);
  const svg = Buffer.from(picture.split(',')[1]!, 'base64').toString();
  // The words come back still escaped, so the tests expect entities such as `&amp;`.
  return [...svg.matchAll(/<text [^>]*>([^<]*)</g)].map(([, words]) => words!);
}
const posterOf = (...args: Parameters<typeof generateChartImage>) =>
  wordsOf(drawnPicture(generateChartImage(...args)));

beforeEach(() => {
  useCareer(career({ date: new Date(2024, 0, 8) }));
});

test('ten rows, the player marked among them', () => {
  const week = Array.from({ length: 12 }, (_, i) => entry(i + 1, { lastRank: i, isPlayer: i === 3 }));
  const words = posterOf('hot100', week);
  expect(words).toEqual(expect.arrayContaining(['CHART DATED JANUARY 8, 2024', 'HOT', '100', 'YOU']));
  // Six texts come before the rows: the name, the date, two for the logo, the badge and "LAST
  // WEEK". Song 1 has a last rank of 0, which is shown as a dash.
  expect(words.slice(6, 10)).toEqual(['1', 'SONG 1', 'The Ferns', '—']);
  expect(words.filter((word) => word.startsWith('SONG'))).toHaveLength(10);
  expect(posterOf('top200', [])).toEqual(expect.arrayContaining(['TALLY', '200', '1 WEEK AT NO. 1']));
});

test.each([
  ["Tea & Toast's Hour", 'TEA &amp; TOAST&#39;S HOUR'],
  ['x'.repeat(30), `${'X'.repeat(25)}…`],
  // Shorten the text before escaping it, or the cut could be inside an escaped character.
  [`${'x'.repeat(24)}&&&`, `${'X'.repeat(24)}&amp;…`],
  ['', 'UNKNOWN'],
])('the title "%s"', (title, shown) => {
  expect(posterOf('hot100', [entry(1, { title })])).toContain(shown);
});

test('the badge counts the weeks in front without a break', () => {
  // The last week with another leader has index 1 of 5, so the streak is 5 - 1 - 1 = 3. Song 1's
  // first week is before the break and doesn't count.
  state.chartHistory.hot100 = [1, 2, 1, 1, 1].map((leader) => [entry(leader)]);
  expect(posterOf('hot100', state.chartHistory.hot100.at(-1))).toContain('3 WEEKS AT NO. 1');
  state.chartHistory.hot100.push([entry(7)]);
  expect(posterOf('hot100', state.chartHistory.hot100.at(-1))).toContain('1 WEEK AT NO. 1');
});

test('the poster of a post is there after a save, and a damaged one is a missing picture', () => {
  const postImg = generateChartImage('hot100', [entry(1)]);
  const { slim } = splitStateForSave({ name: 'Vera', posts: [{ id: 1, user: 'Hot 100 Updates', postImg }] });
  expect(slim.posts).toEqual([{ id: 1, user: 'Hot 100 Updates', postImg }]);
  // The first has no mark, the second is valid JSON but fails at `rows.map`, and the third isn't
  // JSON.
  for (const picture of ['assets/avatar.svg', 'chart-poster:{"rows":7}', 'chart-poster:'])
    expect(drawnPicture(picture)).toBe(picture);
});
