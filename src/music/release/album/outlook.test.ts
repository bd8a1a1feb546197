/*
 * Holds the forecasts for an album's first week against weeks that are really played, and against
 * each other. withAlbum sets up a career with one album of ten tracks, and each test then changes
 * what surrounds it: fame, other albums, singles, or how well the songs are known. Chance is
 * seeded for the played weeks and set back after every test.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import { career, project, recordPage, song, useCareer } from '../../../../testing/careers';
import { seededChance, setChance } from '../../../core/chance';
import type { Career } from '../../../core/record/career';
import { state } from '../../../core/state';
import { weighWeek } from '../../../sim/week/begin-week';
import { playSongs } from '../../../sim/week/song-streams';
import { newWeek } from '../../../sim/week/week';
import { singleOutlook } from '../single-outlook';
import { firstWeekOutlook, weeksCrowded } from './outlook';
import { confirmReleaseProject } from './release-album';

beforeEach(() => void recordPage());
afterEach(() => setChance(Math.random));

function withAlbum(artist: Partial<Career>, presaveCount: number) {
  const album = project({ id: 7, presaveCount, marketing: 10_000 });
  // Artists with more than 1,000 fans get two songs that are out already and eight new ones with
  // qualities from 61 to 82. For the newcomer all ten are new, from 55 to 82.
  const tracks = Array.from({ length: 10 }, (_, place) =>
    place < 2 && artist.fans! > 1_000
      ? song({ project: 7, streams: 300_000, weeklyStreams: 9_000, debutStreams: 60_000, releasedWeek: 60 })
      : song({ project: 7, status: 'unreleased', quality: 55 + 3 * place }),
  );
  useCareer(career({ week: 70, ...artist, projects: [album], songs: [...tracks, ...(artist.songs ?? [])] }));
  return album;
}

/**
 * These belong to no album, so they compete with it without counting as its tracks.
 */
const SINGLES = [70, 69, 68].map((releasedWeek) => song({ releasedWeek }));

test.each<[who: string, artist: Partial<Career>, preSaves: number]>([
  ['a newcomer', { week: 5, fans: 300, buzz: 20, careerLevel: 0 }, 0],
  ['somebody who is known', { fans: 60_000, buzz: 900, careerLevel: 4 }, 9_000],
  [
    'the same after two other albums',
    { fans: 60_000, buzz: 900, careerLevel: 4, albumWeeks: [70, 68] },
    9_000,
  ],
  ['a star on hard', { fans: 9_000_000, buzz: 40_000, careerLevel: 12, difficulty: 'hard' }, 300_000],
  [
    'a star after too many singles',
    { fans: 9_000_000, buzz: 40_000, careerLevel: 12, songs: SINGLES },
    300_000,
  ],
])('the first week of %s is as it was foretold', (_who, artist, preSaves) => {
  const weeks = Array.from({ length: 40 }, (_, seed) => {
    setChance(seededChance(seed));
    // The forecast has to be made before the release changes the career. The copy keeps a played
    // week from changing the singles and lists that all seeds and cases share.
    const foretold = firstWeekOutlook(withAlbum(structuredClone(artist), preSaves));
    confirmReleaseProject(7);
    const week = newWeek();
    weighWeek(week);
    playSongs(week);
    const tracks = state.songs.filter((each) => each.project === 7);
    const streams = tracks.reduce((sum, { weeklyStreams }) => sum + weeklyStreams, 0);
    return streams / foretold;
  });
  // Every one of the 40 seeds has to land within a tenth of its forecast. An average could hide
  // single weeks that are far off.
  expect(Math.min(...weeks)).toBeGreaterThan(0.9);
  expect(Math.max(...weeks)).toBeLessThan(1.1);
});

test('a new album by a star opens higher than a single, unless it has known songs or follows another one', () => {
  const star = { fans: 20_000_000, buzz: 20_000, careerLevel: 12 };
  const album = withAlbum(star, 0);
  const single = singleOutlook(song({ status: 'unreleased', quality: 70 }));
  const alone = firstWeekOutlook(album);
  expect(alone).toBeGreaterThan(single);
  // With knownFor set, even the eight unreleased songs no longer count as new.
  for (const track of state.songs) track.knownFor = 30;
  expect(firstWeekOutlook(album)).toBeLessThan(0.5 * alone);
  for (const track of state.songs) track.knownFor = undefined;
  // The songs are new again by now, so this measures the other album alone. Two weeks lie within
  // the four busy ones, which leaves half of the attention.
  state.albumWeeks = [state.week - 2];
  expect(firstWeekOutlook(album)).toBeLessThan(0.8 * alone);
});

test('an album is worth holding back until only one other single is new', () => {
  const star = { fans: 9_000_000, buzz: 40_000, careerLevel: 12 };
  expect(weeksCrowded(withAlbum(star, 300_000))).toBe(0);
  // After three weeks the singles will be 3, 4 and 5 weeks old, after two weeks 2, 3 and 4. An
  // answer of 3 therefore means that a single counts as new at three weeks, but not at four.
  expect(weeksCrowded(withAlbum({ ...star, songs: SINGLES }, 300_000))).toBe(3);
});
