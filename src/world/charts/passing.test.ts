/*
 * Tests passingOn with charts written as short strings, where the order gives this week's rank and
 * the number behind a name last week's.
 */
import { expect, test } from 'vitest';
import type { ChartSong } from '../../core/record/chart';
import { passingOn } from './passing';

/** A small chart. "A4" was at #4 last week, "B" was not on the chart, and "Me" is the player's song. */
const chart = (rows: string) =>
  rows.split(' ').map((row, place) => {
    // "Me4" splits into "Me" and 4. "B" has no digits, which makes 0 and then null, like a
    // newcomer.
    const [, artist, lastRank] = row.match(/^(\D+)(\d*)$/)!;
    return {
      artist,
      rank: place + 1,
      lastRank: Number(lastRank) || null,
      isPlayer: artist === 'Me',
    } as ChartSong;
  });

// In "A1 D5 Me3 B2", the player stays at #3, yet B fell from above and D rose from below.
test.each([
  ['a climb past two', 'A1 Me4 B2 C3', 'B', undefined],
  ['a fall', 'A1 C4 B3 Me2', undefined, 'B'],
  ['both at once', 'A1 D5 Me3 B2', 'B', 'D'],
  ['a debut above those who were there', 'A1 Me B2 N', 'B', undefined],
  ['newcomers above pass nobody who was not beside them', 'N Me1 A2', undefined, undefined],
  ['an own song is no rival', 'Me4 Me1 A2', 'A', undefined],
])('%s', (_what, rows, passed, passedBy) => {
  const passing = passingOn(chart(rows));
  expect([passing?.passed?.artist, passing?.passedBy?.artist]).toEqual([passed, passedBy]);
});

test('whoever is not on the chart passes nobody', () => expect(passingOn(chart('A1 B2'))).toBeNull());
