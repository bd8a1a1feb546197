/*
 * Checks the ranking with made-up rivals whose counts follow from their fans and place.
 */
import { afterEach, expect, it } from 'vitest';
import { career, project, song, useCareer } from '../../../../testing/careers';
import { CHART_DATA } from '../../../core/chart-world';
import type { ChartArtist } from '../../../core/record/chart';
import { topPresaves } from './top-presaves';

afterEach(() => {
  // The chart data is shared by the whole module and isn't part of the career, so it has to be
  // emptied by hand.
  CHART_DATA.artists = [];
});

const rivals = (count: number, totalFans: number) =>
  Array.from(
    { length: count },
    (_, place) => ({ name: `Artist ${place}`, pic: '', totalFans }) as ChartArtist,
  );

it('ranks the player among the industry, and lists them below the last place', () => {
  CHART_DATA.artists = rivals(20, 1_000);
  const coming = { status: 'scheduled', scheduledReleaseWeek: 12 } as const;
  useCareer(
    career({
      week: 10,
      songs: [song({ title: 'Unheard of', ...coming }), song({ ...coming, scheduledReleaseWeek: 9 })],
      projects: [
        project({ title: 'Awaited', ...coming, presaveEnabled: true, presaveCount: 60 }),
        project({ title: 'No campaign', ...coming, presaveCount: 900 }),
      ],
    }),
  );
  const cards = topPresaves();
  expect(cards).toHaveLength(11);
  // Only 16 of the 20 rivals take part. Places 4, 9 and 14 get 8.8% of 1,000 fans, which is 88.
  // "Awaited" comes tenth with 60, and "Unheard of" is added below with 0.
  expect(cards.map(({ count }) => count)).toEqual([88, 88, 88, 76, 76, 76, 64, 64, 64, 60, 0]);
  expect(cards.slice(-2).map(({ title, weeksLeft }) => [title, weeksLeft])).toEqual([
    ['Awaited', 2],
    ['Unheard of', 2],
  ]);
  expect(cards[0]).toMatchObject({ artist: 'Artist 4', weeksLeft: 5 });
});

it('lists all releases of a busy player', () => {
  CHART_DATA.artists = rivals(3, 1_000);
  const songs = Array.from({ length: 12 }, () => song({ status: 'scheduled', scheduledReleaseWeek: 5 }));
  useCareer(career({ songs }));
  // The ranking grows to 12 places. Three rivals take the top, nine songs fill the rest and the
  // last three are added after them.
  expect(topPresaves().filter(({ isMine }) => isMine)).toHaveLength(12);
});
