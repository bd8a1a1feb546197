/*
 * Releases songs into small careers and checks what changes on the song, in the state and on the
 * page. Most tests go through release, which builds a career in week 30 around one song, releases
 * it and hands back that song. Luck decides how a launch goes, so tests that compare debuts seed
 * the chance and look at medians or limits, not at single results. The chart world starts empty,
 * and the test about rivals adds its own artist.
 */
import { afterEach, beforeEach, expect, it } from 'vitest';
import { career, recordPage, song, useCareer } from '../../../testing/careers';
import { seededChance, setChance } from '../../core/chance';
import { CHART_DATA, emptyChartWorld, replaceChartWorld } from '../../core/chart-world';
import type { Career } from '../../core/record/career';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import { getLevelCeilings } from '../../sim/model/level-ceilings';
import { releaseSongInternal } from './release-song';

beforeEach(() => {
  recordPage();
  replaceChartWorld(emptyChartWorld());
});
// The source of luck is shared, so a seeded one would stay in place for whatever runs next.
afterEach(() => setChance(Math.random));

const unreleased = (fields: Partial<Song> = {}) =>
  song({ title: 'Glass Tide', status: 'unreleased', quality: 75, ...fields });

/**
 * The artist's fields are spread last, so they can replace the week or even the list of songs. The
 * release writes to the song itself, so the returned object carries the results.
 */
function release(fields: Partial<Song> = {}, artist: Partial<Career> = {}): Song {
  const single = unreleased(fields);
  useCareer(career({ week: 30, songs: [single], ...artist }));
  releaseSongInternal(single);
  return single;
}

/** The median first week of many artists in the same situation. */
function typicalDebut(fields: Partial<Song>, artist: Partial<Career> = {}): number {
  // Seeding anew for each call gives both sides of a comparison the same starting luck. Of 61
  // sorted debuts, index 30 is the middle one, with 30 on either side.
  setChance(seededChance(7));
  const debuts = Array.from({ length: 61 }, () => release(fields, artist).debutStreams ?? 0);
  return debuts.sort((a, b) => a - b)[30]!;
}

it('leaves a song out, unheard, with its first week to come', () => {
  // The 40 earlier streams must vanish, while the 12 fans must survive although the artist now has
  // 9,000: a number noted before the release isn't replaced.
  const single = release({ streams: 40, artistFansAtRelease: 12 }, { fans: 9_000 });
  expect(single).toMatchObject({
    status: 'released',
    releasedWeek: 30,
    streams: 0,
    weeklyStreams: 0,
    pendingDebut: true,
    hasDigital: true,
    releaseEvent: 'normal',
    artistFansAtRelease: 12,
  });
  expect(single.debutStreams).toBeGreaterThan(0);
  expect(state.news[0]?.headline).toBe('"Glass Tide" — New Release');
});

const known = { fans: 400_000, buzz: 3_000, careerLevel: 6 };

it.each<[better: string, fields: Partial<Song>, worse: Partial<Song>]>([
  ['a good song', { quality: 95 }, { quality: 30 }],
  ['a promoted one', { promotionBudget: 9_000 }, {}],
  ['one that people wait for', { preReleasePreSaves: 90_000, socialViralScore: 80 }, {}],
  ['one with a guest', { collabs: [{ name: 'Somebody', price: 1 }] }, {}],
])('%s opens higher', (_better, fields, worse) => {
  expect(typicalDebut(fields, known)).toBeGreaterThan(typicalDebut(worse, known));
});

it('never opens above what the level allows, whatever is thrown at it', () => {
  const everything = { quality: 100, promotionBudget: 1e9, preReleasePreSaves: 1e12, socialViralScore: 100 };
  setChance(seededChance(3));
  for (let drop = 0; drop < 60; drop++) {
    const { debutStreams } = release(everything, { ...known, fans: 1e9, buzz: 1e9 });
    // The ceilings are read after each release, from the career that release has just set up.
    const { streamPerSong, overshoot } = getLevelCeilings();
    expect(debutStreams).toBeLessThanOrEqual(streamPerSong * (overshoot + 0.1) * 2.65);
  }
});

it('a song built on a hit opens higher, whoever recorded the hit', () => {
  const sample = { songTitle: 'Old', artistName: 'Vera Lune', streams: 9e6, clearanceFee: 0, cleared: true };
  const alone = typicalDebut({}, known);
  for (const ownSong of [false, true])
    expect(typicalDebut({ sampleData: { ...sample, ownSong } }, known)).toBeGreaterThan(1.5 * alone);
});

it('punishes the fourth single within four weeks, but no album track', () => {
  const page = recordPage();
  // With the new single in week 30, these make four, and the oldest is three weeks old.
  const drops = [27, 28, 30].map((releasedWeek) => song({ releasedWeek }));
  const titles = (fields: Partial<Song>) => {
    // Emptied in place, so that the second call can't find the penalty of the first.
    page.toasts.length = 0;
    const single = unreleased(fields);
    useCareer(career({ week: 30, songs: [single, ...drops] }));
    releaseSongInternal(single);
    return page.toasts.map(({ title }) => title);
  };
  expect(titles({})).toContain('⚠️ Spam Penalty');
  expect(titles({ project: 5 })).not.toContain('⚠️ Spam Penalty');
});

it('comes back cold after years away, for as many songs as were counted', () => {
  const page = recordPage();
  release({}, { ghostPenaltySongs: 2 });
  expect([state.ghostPenaltySongs, page.toasts.some(({ title }) => title.startsWith('Career Cold'))]).toEqual(
    [1, false],
  );
  // Here the counter goes from 1 to 0, which brings the message. Above, it went from 2 to 1 in
  // silence.
  release({}, { ghostPenaltySongs: 1 });
  expect(page.toasts.some(({ title }) => title.startsWith('Career Cold'))).toBe(true);
});

it('may meet a bigger name on the same day', () => {
  CHART_DATA.artists.push({ name: 'Titan', buzz: 1e6 } as never);
  setChance(seededChance(1));
  const drops = Array.from({ length: 100 }, () => release());
  const overshadowed = drops.filter(({ rivalDropped }) => rivalDropped === 'Titan');
  expect(overshadowed.length).toBeGreaterThan(5);
  expect(overshadowed.length).toBeLessThan(35);
  // What would have gone normally has flopped, and is remembered as a flop.
  expect(new Set(overshadowed.map(({ releaseEvent }) => releaseEvent))).toEqual(new Set(['normal', 'flop']));
});
