/*
 * Checks the estimate for singles without chart figures, and then the whole ranking with one
 * artist of the industry beside the player's songs. The second test replaces both the career and
 * the chart world, which storeRanking reads when it is called.
 */
import { expect, it, test } from 'vitest';
import { career, song, useCareer } from '../../../testing/careers';
import { emptyChartWorld, replaceChartWorld } from '../../core/chart-world';
import type { ChartArtist, ChartSong } from '../../core/record/chart';
import { generateNPCDiscography } from '../../world/artists/discography';
import { expectedStreams, storeRanking } from './ranking';

test('singles that are on no chart have the streams of their artist', () => {
  // "d" has the code 100.
  const streams = [0, 1].map((place) => expectedStreams({ name: 'Addi', tier: 'major' }, place));
  // 100 % 40 is 20, so the factor is 0.85: 16 million become 13.6 million, and half of that for
  // the second single.
  expect(streams.map(Math.round)).toEqual([13_600_000, 6_800_000]);
  // There is no third letter, so the luck is 0 and 5 million are multiplied by 0.65.
  expect(expectedStreams({ name: 'Al', tier: 'mid' }, 0)).toBe(3_250_000);
});

it("ranks two singles of each artist among all of the player's songs that are out", () => {
  useCareer(career());
  const [first] = generateNPCDiscography('Zia').singles;
  replaceChartWorld({
    ...emptyChartWorld(),
    artists: [{ name: 'Zia', pic: '' } as ChartArtist],
    songs: [{ title: first!.title, artist: 'Zia', weeklyStreams: 900 } as ChartSong],
  });
  const mine = song({ title: 'Mine', weeklyStreams: 900 });
  const verse = song({ title: 'Verse', guestFeature: true, mainArtist: 'Zia', hasDigital: false });
  // The unreleased song would lead with its 9e9 streams if it weren't left out.
  useCareer(career({ songs: [song({ status: 'unreleased', weeklyStreams: 9e9 }), verse, mine] }));
  const rows = storeRanking();
  // The row cut off is Zia's second single, estimated at 2,050,000. "Mine" and the first single
  // tie at 900, and the stable sort keeps the player's song ahead.
  expect(rows.slice(1).map(({ title, artist }) => [title, artist])).toEqual([
    ['Mine', 'Vera Lune'],
    [first!.title, 'Zia'],
    ['Verse', 'Zia'],
  ]);
  // Zia has rank 0, so the second single gives (0 + 1) % 3 = 1 and costs $0.99, and the first
  // costs $1.29.
  expect(rows.map(({ price }) => price)).toEqual(['$0.99', undefined, '$1.29', undefined]);
});
