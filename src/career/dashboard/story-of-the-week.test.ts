/*
 * Feeds storyOfTheWeek a small chart and a list of news, and checks which item it picks. The rows
 * cover its order of preference: the artist, then movers on the chart, then a rotation by week,
 * then old news.
 */
import { expect, test } from 'vitest';
import { career, useCareer } from '../../../testing/careers';
import type { ChartSong } from '../../core/record/chart';
import type { NewsItem } from '../../core/record/press';
import { storyOfTheWeek } from './story-of-the-week';

/**
 * The headline repeats the refId, so an expected '3' means the item about song 3.
 */
const about = (refId: number, more: Partial<NewsItem> = {}): NewsItem => ({
  headline: `${refId}`,
  body: 'Text.',
  week: 'Week 8',
  refId,
  ...more,
});
/**
 * The id equals the rank: row(2, 5) is song 2, up from place 5.
 */
const row = (rank: number, lastRank: number) => ({ id: rank, rank, lastRank }) as ChartSong;

// With two items and no mover the week picks the turn: 8 % 2 is 0 and gives the first, 9 % 2 is 1
// and gives the second.
test.each([
  ['the artist comes first', 8, [about(3), about(1, { isPlayer: true })], '1'],
  [
    'the results of an award night are newer than its invitation',
    8,
    [about(3, { source: 'Events' }), about(1, { source: 'Events', isPlayer: true })],
    '3',
  ],
  ['a place that changed hands is news, one that is held is none', 8, [about(3), about(2), about(1)], '2'],
  ['where all stay, each has its turn', 8, [about(3), about(1)], '3'],
  ['where all stay, each has its turn', 9, [about(3, { week: 'Week 9' }), about(1, { week: 'Week 9' })], '1'],
  ['an old story is better than none', 12, [about(3, { isPlayer: true }), about(1)], '3'],
])('%s', (_, week, news, headline) => {
  const { chartHistory } = career();
  chartHistory.hot100 = [[row(1, 1), row(2, 5), row(3, 3)]];
  useCareer(career({ week, news, chartHistory }));
  expect(storyOfTheWeek()?.headline).toBe(headline);
});
