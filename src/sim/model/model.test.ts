/*
 * Pins down the figures of the weekly model at their boundaries: career ceilings, the split over
 * services, early growth, and the labels and events of songs and albums. The functions for
 * ceilings, growth and tagging read the shared career state, so a test places a career there first
 * and then compares results with figures worked out by hand. Label and event tests depend on a
 * release's age, which is counted back from one fixed week.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { career, project, song, useCareer } from '../../../testing/careers';
import type { Difficulty } from '../../core/record/identity';
import type { Song } from '../../core/record/song';
import { noStreams } from '../../core/record/streams';
import { state } from '../../core/state';
import { computeAlbumPerformance } from './album-performance';
import { songsByAlbum } from './album-songs';
import { earlyCareerFactor, getLevelCeilings } from './level-ceilings';
import { addPlatforms, splitPlatforms } from './platform-split';
import {
  computeSongPerformance,
  computeSongTier,
  retagAllSongs,
  songPerformanceAtStreams,
  songPerformanceLabel,
  songPerformancePrimaryLabel,
  updateSongPerformance,
} from './song-performance';

const WEEK = 100;
// The state is shared by the whole module, so a fresh career replaces whatever the test before
// left in it.
beforeEach(() => {
  useCareer(career({ week: WEEK }));
});

/**
 * `fields` is spread last, so a `releasedWeek` given there wins over the age.
 */
const aged = (age: number, fields: Partial<Song> = {}) => song({ releasedWeek: WEEK - age, ...fields });

// Levels past the table stop at its last row: level 20 gives 1,500,000,000 × 1.2 = 1,800,000,000
// fans. A difficulty that is not a key of the table itself counts as medium, and `toString` proves
// that inherited names don't slip through.
test.each<[level: number, difficulty: string, fansHard: number, fansSoft: number, streamPerSong: number]>([
  [0, 'normal', 14_400, 12_000, 144_000],
  [0, 'easy', 36_000, 24_000, 360_000],
  [0, 'hard', 5400, 5400, 54_000],
  [0, 'extreme', 2640, 2640, 30_000],
  [0, 'toString', 14_400, 12_000, 144_000],
  [20, 'normal', 1_800_000_000, 1_500_000_000, 600_000_000],
  [8, 'extreme', 7_700_000, 7_700_000, 17_500_000],
])('a career at level %i on %s has its ceilings', (careerLevel, difficulty, ...ceilings) => {
  useCareer(career({ careerLevel, difficulty: difficulty as Difficulty }));
  const { fansHard, fansSoft, streamPerSong } = getLevelCeilings();
  expect([fansHard, fansSoft, streamPerSong]).toEqual(ceilings);
});

// Tidal takes what rounding down leaves over: of 7 streams, 3 and 1 go to Spotify and Apple, and
// the other 3 to Tidal. Negative and unreadable totals give zeros.
test.each<[total: number, parts: number[]]>([
  [1000, [460, 240, 120, 80, 0, 100]],
  [7, [3, 1, 0, 0, 0, 3]],
  [-5, [0, 0, 0, 0, 0, 0]],
  [Number.NaN, [0, 0, 0, 0, 0, 0]],
])('%d streams are divided over the services without a rest', (total, parts) => {
  const { spotify, apple, soundcloud, pulse, youtube, tidal } = splitPlatforms(total);
  expect([spotify, apple, soundcloud, pulse, youtube, tidal]).toEqual(parts);
});

test('streams are added service by service', () => {
  expect(addPlatforms({ ...noStreams(), spotify: 5 }, splitPlatforms(100))).toEqual({
    ...noStreams(),
    spotify: 51,
    apple: 24,
    soundcloud: 12,
    pulse: 8,
    tidal: 10,
  });
});

test('growth is held back less and less until an artist has arrived', () => {
  useCareer(career());
  expect(earlyCareerFactor()).toBe(0);
  useCareer(career({ week: 7, fans: 10_000, careerLevel: 1, songs: [song()] }));
  // Time gives 0.5 × 6/12 = 0.25, traction 0.35 × (0.6 × 0.5 + 0.4 × 1/3) ≈ 0.1517, and level 0.15
  // × 0.5 = 0.075, together about 0.4767.
  expect(earlyCareerFactor()).toBeCloseTo(0.4767, 4);
  useCareer(career({ week: 13, fans: 20_000, careerLevel: 2, songs: [song(), song(), song()] }));
  expect(earlyCareerFactor()).toBe(1);
});

test.each([
  [99_999, 'DISASTER'],
  [100_000, 'FLOP'],
  [999_999_999, 'MEGA HIT'],
  [1_000_000_000, 'GLOBAL HIT'],
])('%i lifetime streams are a %s', (streams, label) => {
  expect(songPerformanceAtStreams(streams).label).toBe(label);
});

// Badges compare streams with 25 for each fan at release, but at least 100,000. With 1,000,000
// fans 25 million are expected, so 5 million is below 35% of that and underperforms; with no fans
// the same 5 million is a breakout. Several rows sit exactly on a threshold, such as 200,000
// weekly streams × 200 = 40 million for the fan favorite.
test.each<[label: string, song: Partial<Song>]>([
  ['UNRELEASED', { status: 'scheduled', streams: 9e9 }],
  ['✨ NEW RELEASE', { releasedWeek: WEEK - 1, streams: 9e9 }],
  ['🔻 FLOP', { streams: 500_000, artistFansAtRelease: 1_000 }],
  ['PROJECTED 🔻 FLOP', { releasedWeek: WEEK - 2, streams: 300_000, weeklyStreams: 200_000 }],
  ['⚪ AVERAGE', { releasedWeek: WEEK - 4, streams: 5_000_000, artistFansAtRelease: 100_000 }],
  ['⚪ AVERAGE · BREAKOUT', { releasedWeek: WEEK - 4, streams: 5_000_000, artistFansAtRelease: 0 }],
  ['⚪ AVERAGE · UNDERPERFORMED', { streams: 5_000_000, artistFansAtRelease: 1_000_000 }],
  [
    '🟢 HIT · VIRAL HIT · SLEEPER HIT · COMEBACK HIT · FAN FAVORITE',
    {
      streams: 40_000_000,
      weeklyStreams: 200_000,
      artistFansAtRelease: 1_000_000,
      socialViralScore: 60,
      isComeback: true,
      quality: 85,
    },
  ],
  ['🟡 MODERATE HIT · VIRAL HIT', { streams: 15e6, artistFansAtRelease: 1_000_000, socialViralScore: 60 }],
  ['🟢 HIT · UNDERPERFORMED', { streams: 45e6, firstFourWeekStreams: 9e6, artistFansAtRelease: 10_000_000 }],
  ['🟡 MODERATE HIT · CULT CLASSIC', { streams: 39e6, weeklyStreams: 1e5, artistFansAtRelease: 1_000_000 }],
])('a song reads "%s"', (label, fields) => {
  // Rows without a release week are 52 weeks old, the youngest age at which a cult classic is
  // possible.
  expect(songPerformanceLabel(song({ releasedWeek: WEEK - 52, ...fields }))).toBe(label);
});

test('a young song is judged by what its first month will bring', () => {
  // The projected 600,000 decides the verdict: it lies above the 100,000 where a flop begins and
  // below the million where it ends.
  const young = aged(2, { streams: 300_000, weeklyStreams: 200_000 });
  expect(computeSongPerformance(young)).toMatchObject({ provisional: true, projectedStreams: 600_000 });
  expect(songPerformancePrimaryLabel(young)).toBe('PROJECTED FLOP');
});

test('an album counts its roster tracks once, and sleeps only when its first month is known', () => {
  const album = project({
    status: 'released',
    releasedWeek: WEEK - 20,
    artistFansAtRelease: 1_000_000,
    labelTracks: [
      {
        title: 'Guest',
        artist: 'B',
        quality: 1,
        img: '',
        kind: 'theirs',
        order: 0,
        streams: 30e6,
        weeklyStreams: 1e5,
      },
    ],
  });
  // The second song belongs to no album. It is left out of the list handed over below, as its 5
  // billion would swamp the sum.
  state.songs = [
    song({ project: album.id, streams: 20e6, weeklyStreams: 2e5, quality: 90 }),
    song({ streams: 5e9 }),
  ];
  // The song's 20 million and the guest's 30 million make 50 million. The fan favorite needs 50
  // million / 200 = 250,000 weekly streams, and both tracks together bring 300,000.
  expect(computeAlbumPerformance(album, state.songs.slice(0, 1))).toMatchObject({
    label: 'HIT',
    streams: 50e6,
    weeklyStreams: 3e5,
    secondary: ['FAN FAVORITE'],
  });
  // A single stream in the first month is a known slow start. Before this the figure was absent,
  // which must not be taken for a slow start.
  album.firstFourWeekStreams = 1;
  expect(computeAlbumPerformance(album, state.songs.slice(0, 1)).secondary).toEqual([
    'SLEEPER HIT',
    'FAN FAVORITE',
  ]);
  // The guest track now arrives in the list as well, marked `_roster`. Counted twice, it would
  // raise the sum to 80 million.
  const listed = [...state.songs.slice(0, 1), { streams: 30e6, weeklyStreams: 0, quality: 1, _roster: true }];
  expect(computeAlbumPerformance(album, listed).streams).toBe(50e6);
});

// Before four weeks have passed even a billion streams count as normal. From then on, fewer than a
// million is a flop.
test.each<[age: number, streams: number, event: string]>([
  [3, 1e9, 'normal'],
  [4, 999_999, 'flop'],
  [4, 1_000_000, 'normal'],
  [4, 40_000_000, 'hit'],
  [4, 500_000_000, 'mega_hit'],
])('at age %i with %i streams the release went over as %s', (age, streams, event) => {
  expect(computeSongTier(aged(age, { streams }))).toBe(event);
});

test('the first counted week fixes what the first month is measured by', () => {
  const debut = aged(1, { streams: 700 });
  updateSongPerformance(debut);
  // The later, larger total must not replace the 700 that the first update noted.
  debut.streams = 9000;
  updateSongPerformance(debut);
  expect(debut).toMatchObject({ performanceTag: 'new_release', firstFourWeekStreams: 700 });
});

test('a song that cannot be tagged ends the tagging, and the career stays as it is', () => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  const [fresh, first, broken, last] = [
    aged(0, { pendingDebut: true, releaseEvent: 'hit' }),
    aged(9),
    Object.freeze(aged(9)),
    aged(9),
  ];
  state.songs = [fresh, first, broken, last];
  retagAllSongs();
  // The song awaiting its debut keeps its event, the one before the failure is tagged, and the one
  // after it is not reached.
  expect([fresh, first, last].map(({ releaseEvent }) => releaseEvent)).toEqual(['hit', 'flop', undefined]);
  expect(warn).toHaveBeenCalledWith('retagAllSongs skipped:', expect.any(TypeError));
});

test('a compilation has its own songs and those of other albums that it lists', () => {
  useCareer(
    career({
      songs: [song({ id: 1, project: 10 }), song({ id: 2, project: 20 }), song({ id: 3, project: 30 })],
      projects: [
        project({ id: 10, songs: [1] }),
        project({ id: 20, songs: [2] }),
        project({ id: 30, type: 'Compilation', songs: [2, 3, 1, 99] }),
      ],
    }),
  );
  const all = songsByAlbum();
  // The compilation's own song 3 comes first, then the borrowed 2 and 1 in listed order. The
  // unknown id 99 is dropped, and borrowed songs stay on their own albums too.
  expect(['10', '20', '30'].map((id) => all.get(id)?.map((song) => song.id))).toEqual([[1], [2], [3, 2, 1]]);
});
