/*
 * Holds the album report to its rules: the score and its words, the press, the order of tracks,
 * hits and flops, and the shares of the services. The tests write songs and projects into the
 * shared `state` and then read them back through `reportOn` and the other reports. That is why a
 * new career starts before each test. The numbers in the tables are limits that players see, so a
 * change to the scoring shows up here first.
 */
import { beforeEach, expect, test } from 'vitest';
import { career, project, song, useCareer } from '../../../testing/careers';
import type { Project } from '../../core/record/project';
import type { Song } from '../../core/record/song';
import { noStreams } from '../../core/record/streams';
import { state } from '../../core/state';
import { deepDiveFigures, subjectOf } from '../../music/analytics/deep-dive/figures';
import { reportOn as hubReportOn } from '../../music/analytics/hub/report';
import { albumTracker } from '../../music/analytics/tracker/album-tracker';
import { tracksByAlbum } from '../../music/catalog/tracks';
import { reportOn } from './report';
import { scoreOf, starsFor, verdictOn } from './score';
import { reportText } from './share-report';

beforeEach(() => {
  useCareer(career({ week: 20 }));
});

/**
 * Both spreads come last, so a test can override any default, the link to the album included.
 * Released in week 10 of a career in week 20, the album is ten weeks old unless `fields` says
 * otherwise.
 */
function albumOf(songs: Partial<Song>[], fields: Partial<Project> = {}): Project {
  const album = project({ title: 'Neon Heart', status: 'released', releasedWeek: 10, ...fields });
  state.songs.push(...songs.map((each) => song({ project: album.id, ...each })));
  state.projects.push(album);
  return album;
}

// The last row shows what flops cost: quality 90 with nine of them scores 20, less than the 23 of
// quality 50 with none.
test.each([
  // A newcomer, a great album that is just out, and the most that is possible.
  [{ quality: 53, streams: 6_000_000, hits: 0, flops: 0, peak: null }, 34],
  [{ quality: 96, streams: 100_000_000, hits: 0, flops: 0, peak: null }, 53],
  [{ quality: 100, streams: 5_000_000, hits: 4, flops: 0, peak: 1 }, 89],
  [{ quality: 50, streams: 0, hits: 0, flops: 0, peak: null }, 23],
  [{ quality: 90, streams: 0, hits: 0, flops: 9, peak: 40 }, 20],
])('%j scores %i', (album, score) => {
  expect(scoreOf(album).score).toBe(score);
});

// The rows stand on both sides of a limit. From 24 to 25 the stars change and the verdict stays,
// from 64 to 65 both change.
test.each([
  [24, 1, 'Critically Panned'],
  [25, 1.5, 'Critically Panned'],
  [64, 3, 'Below Average'],
  [65, 3.5, 'Mixed Reviews'],
  [89, 4.5, 'Generally Favorable'],
  [95, 5, 'Universal Acclaim'],
])('%i points are %d stars and "%s"', (score, stars, verdict) => {
  expect([starsFor(score), verdictOn(score).name]).toEqual([stars, verdict]);
});

// The song earns four quotes: for the hit, for quality 82, for 9 million streams and for place 2.
// The fourth is cut. The place comes from `chartRun`, whose 2 beats the 30 in `peakRank`.
test('the press quotes three rules at most, and a sealed peak counts', () => {
  const top = { releaseEvent: 'mega_hit', title: 'Undertow', quality: 82, streams: 9_000_000 } as const;
  const album = albumOf([{ ...top, chartRun: [{ week: 12, rank: 2 }], peakRank: 30 }]);
  const report = reportOn(album);
  expect(report).toMatchObject({ peak: 2, hits: 1, flops: 0 });
  expect(report.press.map(({ outlet }) => outlet)).toEqual(['ChartWatch', 'RateCritic', 'Corner Cypher']);
  expect(report.press[2]!.text).toMatch(/^9.0M streams don’t lie/);
  const text = reportText(report).split('\n');
  expect(text).toHaveLength(10);
  expect(text[7]).toBe('🏆 Peak     #2 Hot 100');
});

// `certLabel` wins over the plain level in `certification`, which would lose the count of 3.
test('the report names the plaque as it hangs on the wall', () => {
  const album = albumOf([{}], { certification: 'Platinum', certLabel: '3x Platinum' });
  expect(reportOn(album).certification).toBe('3x Platinum');
});

test('all reports on an album agree, whatever it is made of', () => {
  const heard = { streams: 1_000, weeklyStreams: 70, prevWeeklyStreams: 63 };
  const [single] = [song(heard)];
  // The single goes into the state by itself, because the compilation below names its songs by id
  // instead of being named by them.
  state.songs.push(single!);
  const album = albumOf([heard, { ...heard, status: 'delisted' }, { status: 'unreleased', streams: 0 }]);
  const deluxe = albumOf([{ ...heard, streams: 5 }], { parentId: album.id, isDeluxe: true });
  const reissue = albumOf([{ ...heard, streams: 20 }], { parentId: album.id, isReissue: true });
  const compilation = albumOf([], { type: 'Compilation', songs: [single!.id] });
  const byLabel = albumOf([heard], {
    labelTracks: [
      {
        title: 'Theirs',
        artist: 'Cleo',
        quality: 70,
        img: '',
        kind: 'theirs',
        order: 0,
        streams: 400,
        weeklyStreams: 7,
      },
    ],
  });
  // The first album has 2,000 streams on two tracks: the delisted one counts, the unreleased one
  // doesn't, and the later editions keep their 5 and 20 to themselves. With the label's track,
  // 1,000 and 400 make 1,400.
  for (const [each, streams, tracks] of [
    [album, 2_000, 2],
    [deluxe, 5, 1],
    [reissue, 20, 1],
    [compilation, 1_000, 1],
    [byLabel, 1_400, 2],
  ] as const) {
    const tracker = albumTracker(each, { platform: 'total', period: 'weekly' });
    expect(tracker.tracks).toHaveLength(tracks);
    // Four separate ways to add up an album must give the same sum, or two screens would
    // contradict each other.
    expect([
      tracker.sum.lifetime,
      deepDiveFigures(subjectOf('album', each.id)!.tracks).streams,
      hubReportOn('project', each.id)!.streams,
      tracksByAlbum()
        .get(each)!
        .reduce((sum, track) => sum + track.streams, 0),
    ]).toEqual(Array(4).fill(streams));
  }
});

// Within an edition, more streams come first, even for an unreleased song: 9 before 5. Deluxe
// stays behind them with its 900. 'Soon' is passed over since its edition isn't out, and 'Reissue'
// since an earlier edition was found.
test('the songs of the first later edition that is out follow the own ones', () => {
  const album = albumOf([
    { title: 'Small', streams: 5 },
    { title: 'Ahead', status: 'unreleased', streams: 9 },
  ]);
  albumOf([{ title: 'Soon' }], { parentId: album.id, status: 'unreleased' });
  albumOf([{ title: 'Deluxe', streams: 900 }], { parentId: album.id });
  albumOf([{ title: 'Reissue' }], { parentId: album.id });
  expect(reportOn(album).tracks.map(({ song }) => song.title)).toEqual(['Ahead', 'Small', 'Deluxe']);
});

// 90 million streams don't rescue a flop, and a hit released in week 20, the current one, counts
// at once.
test('only the outcome of its release makes a song a hit or a flop, from the first day on', () => {
  const songs = [
    { releaseEvent: 'flop', streams: 90_000_000 },
    { releaseEvent: 'mega_hit', releasedWeek: 20 },
  ] as const;
  expect(reportOn(albumOf([...songs]))).toMatchObject({ hits: 1, flops: 1 });
});

// No songs means quality 50, which gives the same 23 points as that quality without streams in the
// table above. Below 65, the one quote left is from MusicPulse.
test('an album without songs has a report, and one service may be missing in the figures', () => {
  expect(reportOn(albumOf([]))).toMatchObject({
    score: 23,
    quality: 50,
    peak: null,
    press: [{ outlet: 'MusicPulse' }],
  });
  // 700 of 1,000 streams make the 70 percent of the first service.
  const album = albumOf([{ streams: 1_000, platStreams: { ...noStreams(), spotify: 700 } }]);
  expect(reportOn(album).services.map(({ percent }) => percent)).toEqual([70, 20, 15, 10, 15]);
});
