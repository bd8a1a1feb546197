/*
 * Compares the forecast of crowdedOutBy with weeks that are really played. Two EPs of six songs
 * share a career: number 8 is ready now, and number 7 has a date three weeks later. The second
 * one's first week is played with and without the first one's release, and the ratio of the two
 * results shows how many listeners were lost. The forecast has to name the same loser with about
 * the same numbers.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import { career, project, recordPage, song, useCareer } from '../../../../testing/careers';
import { seededChance, setChance } from '../../../core/chance';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';
import { weighWeek } from '../../../sim/week/begin-week';
import { playSongs } from '../../../sim/week/song-streams';
import { newWeek } from '../../../sim/week/week';
import { crowdedOutBy } from './crowded-out';
import { firstWeekOutlook } from './outlook';
import { confirmReleaseProject } from './release-album';

beforeEach(() => void recordPage());
afterEach(() => setChance(Math.random));

const NEW: Partial<Song> = { status: 'unreleased' };
const KNOWN: Partial<Song> = {
  streams: 300_000,
  weeklyStreams: 9_000,
  debutStreams: 60_000,
  releasedWeek: 40,
};
/**
 * Not released yet, but knownFor is set, so countNew leaves these songs out and the album counts
 * as one that people know.
 */
const REMIXED: Partial<Song> = { status: 'unreleased', knownFor: 30 };

/** One album that is ready, and one that comes out in three weeks. */
function withAlbums(ready: Partial<Song>, dated: Partial<Song>) {
  // The order matters: the place in this list decides which of the two sets of fields the songs of
  // an album get.
  const albums = [
    project({ id: 8, type: 'EP' }),
    project({ id: 7, type: 'EP', status: 'scheduled', scheduledReleaseWeek: 73, timerTotalWeeks: 3 }),
  ];
  const tracks = [ready, dated].flatMap((fields, place) =>
    Array.from({ length: 6 }, () => song({ quality: 60, project: albums[place]!.id, ...fields })),
  );
  useCareer(career({ week: 70, fans: 900_000, buzz: 900, careerLevel: 7, projects: albums, songs: tracks }));
  return albums[0]!;
}

/** The first week of the album with a date, as it is played. */
function played(ready: Partial<Song>, dated: Partial<Song>, isDropped: boolean): number {
  // Both runs start from the same seed and a fresh career, so the early release is what sets them
  // apart.
  setChance(seededChance(3));
  withAlbums(ready, dated);
  if (isDropped) confirmReleaseProject(8);
  // Jumps to the date without playing the weeks between. The other album is then three weeks old,
  // still within the four weeks in which it takes attention.
  state.week = 73;
  confirmReleaseProject(7);
  const week = newWeek();
  weighWeek(week);
  playSongs(week);
  // Counts the dated album alone, or the songs of the other one would hide the loss.
  return state.songs.reduce((sum, each) => sum + (each.project === 7 ? each.weeklyStreams : 0), 0);
}

// The last pair bounds the streams after the other album, divided by those without it. One rival
// halves the attention, as 1 / (1 + 1) is 0.5, which lies between 0.4 and 0.8. Without a rival the
// ratio stays near 1.
test.each<[what: string, ready: Partial<Song>, dated: Partial<Song>, left: [number, number]]>([
  ['new songs take listeners from new ones', NEW, NEW, [0.4, 0.8]],
  ['known songs take none from new ones', KNOWN, NEW, [0.97, 1.03]],
  ['nor do their remixes', REMIXED, NEW, [0.97, 1.03]],
  ['one collection takes listeners from the next', KNOWN, KNOWN, [0.4, 0.8]],
])('%s, as foretold', (_what, ready, dated, [least, most]) => {
  const [alone, after] = [played(ready, dated, false), played(ready, dated, true)];
  expect(after / alone).toBeGreaterThan(least);
  expect(after / alone).toBeLessThan(most);

  const [loser] = crowdedOutBy(withAlbums(ready, dated), 0);
  // A loss this small is below what crowdedOutBy reports, so it has to leave the album out.
  if (least > 0.9) return expect(loser).toBeUndefined();
  expect(loser).toMatchObject({ album: { id: 7 }, weeks: 3 });
  // One decimal place means that the forecast may be off by less than 0.05 of the played result.
  expect(loser!.alone / alone).toBeCloseTo(1, 1);
  expect(loser!.after / after).toBeCloseTo(1, 1);
});

test('whatever comes out first takes listeners from the other', () => {
  const ready = withAlbums(NEW, NEW);
  // In two weeks, this album precedes the one due in three and takes listeners from it. In four
  // weeks it comes later and loses listeners itself.
  expect(crowdedOutBy(ready, 2)).toHaveLength(1);
  expect(crowdedOutBy(ready, 4)).toEqual([]);
  expect(firstWeekOutlook(ready, { weeks: 4 })).toBeLessThan(0.8 * firstWeekOutlook(ready));
});
