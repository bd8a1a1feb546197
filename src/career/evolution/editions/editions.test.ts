/*
 * Tests new editions and versions on a career set ten years after an album came out: what a copy
 * inherits, what starts afresh, what the original gains, and which refusals leave the career as it
 * was. `tenYearsLater` builds that career and puts it into the shared `state`, so each test calls
 * it first. It returns the very objects the career holds, which lets the tests watch the originals
 * change.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import { career, project, recordPage, song, useCareer } from '../../../../testing/careers';
import { setChance } from '../../../core/chance';
import type { Career } from '../../../core/record/career';
import { replaceState, state } from '../../../core/state';
import { isLedByPlayer } from '../../../music/catalog/ownership';
import { projectAllTracks } from '../../../music/catalog/tracks';
import { cvtEnsureCareerEvolution } from '../record';
import { ce3CreateRemaster, checkAgain, cvtCreateAnniversaryEdition } from './again';
import { extendAlbum, hasExtension, releaseAnotherVersion } from './extended';

// `void` drops the result, since vitest would run a function returned from this hook as a cleanup
// step.
beforeEach(() => void recordPage());
afterEach(() => setChance(Math.random));

/**
 * What a remaster is expected to carry over, both on the album and on its track.
 */
const HONOURS = {
  certification: 'Gold',
  certLabel: 'Gold',
  miaaHistory: [{ level: 'Gold', date: null, week: 9 }],
  bestRank: 3,
  digitalSales: 70,
};
/**
 * Adds what belongs to the old release alone. A remaster is expected to begin with an empty chart
 * run and with no earnings or sales from here.
 */
const PAST = {
  ...HONOURS,
  // It came back lower.
  peakRank: 80,
  chartRun: [{ week: 8, rank: 3 }],
  weeksOnChart: 1,
  officialDebutStreams: 40_000,
  firstFourWeekStreams: 90_000,
  earnings: 900,
  itunesBuys: 8_000_000,
};

/** An album from ten years ago. Its songs are stored newest first, and the track order differs from that. */
function tenYearsLater(fields: Partial<Career> = {}) {
  const album = project({ title: 'Tides', status: 'released', releasedWeek: 10, ...PAST, songs: [71, 72] });
  // At a quality of 98 the 4 points of a remaster would lead to 102, which puts the upper limit to
  // the test.
  const of = { project: album.id, quality: 98, releasedWeek: 10, debutStreams: 5_000, destinyFactor: 1.2 };
  const known = song({ ...of, ...PAST, id: 71, title: 'Low', streams: 2_000_000, weeklyStreams: 1_000 });
  // With 900 streams and none this week, this song falls below the minimums that the anniversary
  // applies.
  const other = song({ ...of, id: 72, title: 'High', streams: 900, weeklyStreams: 0 });
  // `fields` comes last, so a test can replace any part of the career, even the songs or the
  // albums.
  useCareer(career({ week: 530, cash: 50_000, songs: [other, known], projects: [album], ...fields }));
  return { album, known, other };
}

test('a remaster is a new work that keeps the honours of the old one, and changes nothing of it', () => {
  const { album, known } = tenYearsLater();
  // A deep copy is needed. The career works on these same objects, so comparing them with
  // themselves would prove nothing.
  const before = structuredClone([album, known]);
  const edition = ce3CreateRemaster(album.id);
  expect(edition).toMatchObject({
    ...HONOURS,
    title: 'Tides (Remastered)',
    type: 'Remastered Edition',
    remasterParentId: album.id,
    releasedWeek: 530,
    chartRun: [],
    earnings: 0,
    itunesBuys: 0,
    firstFourWeekStreams: 0,
  });
  const tracks = projectAllTracks(edition).map((row) => row.song!);
  // The copies follow the order in which the career stores the songs, so High comes first although
  // the album lists Low first.
  expect(tracks.map(({ title }) => title)).toEqual(['High (Remastered)', 'Low (Remastered)']);
  expect(tracks[1]).toMatchObject({
    ...HONOURS,
    quality: 100,
    originalId: 71,
    releaseDate: 'Week 530',
    debutStreams: 5_000,
    destinyFactor: 1.2,
    streams: 0,
    weeklyStreams: 0,
    itunesBuys: 0,
    chartRun: [],
    platStreams: { spotify: 0 },
  });
  expect([edition, tracks[0]!].map((work) => work.officialDebutStreams)).toEqual([undefined, undefined]);
  expect([album, known]).toEqual(before);
  expect(cvtEnsureCareerEvolution().history[0]).toMatchObject({ detail: '2 remastered tracks' });
  // 50,000 less the 10,000 for mastering.
  expect(state.cash).toBe(40_000);
  expect(() => ce3CreateRemaster(album.id)).toThrow('already has a remastered edition');
  // By now the remaster is old enough to be remastered itself. Only anniversary tracks are barred
  // from being released again.
  state.week += 26;
  expect(checkAgain('remaster', edition)).toHaveLength(2);
});

test('whose song it was, it stays', () => {
  const { album, other } = tenYearsLater();
  // A song from a joint album led by someone else. Its copy must keep the artist, the split and
  // the lost rights, and only the name of the joint album follows the new edition.
  const shared = { jointAlbum: true, jointAlbumName: 'Tides', isFeature: true, royaltySplit: 0.5 };
  Object.assign(other, shared, { artist: 'Ana Reef', rightsLost: true });
  ce3CreateRemaster(album.id);
  const copy = state.songs.find(({ originalId }) => originalId === other.id)!;
  expect(copy).toMatchObject({ artist: 'Ana Reef', royaltySplit: 0.5, rightsLost: true });
  expect(copy.jointAlbumName).toBe('Tides (Remastered)');
  expect(isLedByPlayer(copy)).toBe(false);
});

test('an anniversary brings the old songs back as well, the greatest most of all', () => {
  const { album, known, other } = tenYearsLater();
  const edition = cvtCreateAnniversaryEdition(album.id)!;
  // New songs stand at the front of the career. High starts with 1% of 900 streams, and its weekly
  // figure of 0 is raised to 100; Low gets 1% of 2,000,000 and 15% of 1,000.
  expect(state.songs.slice(0, 2)).toMatchObject([
    { project: edition.id, streams: 9, weeklyStreams: 100 },
    { project: edition.id, streams: 20_000, weeklyStreams: 150, isAnniversaryTrack: true },
  ]);
  // A fifth of the weekly streams is 200 for Low and 0 for High, so both originals receive the
  // minimum of 500.
  expect([known.streams, other.streams, state.buzz]).toEqual([2_000_500, 1_400, 35]);
  const { resurgences, anniversaryEditions } = cvtEnsureCareerEvolution();
  expect(resurgences).toMatchObject([{ songId: 71, multiplier: 1.72 }]);
  expect(anniversaryEditions).toEqual([{ projectId: edition.id, parentId: album.id, week: 530 }]);
});

// Several rows miss a limit by exactly one. The album came out in week 10, so it is 25 weeks old
// in week 35, one short of a remaster, and 51 in week 61, one short of an anniversary.
test.each([
  ['remaster', 'in the week before', { week: 35 }, 'in 1 game week.'],
  ['anniversary', 'in the week before', { week: 61 }, 'after 52 game weeks'],
  ['anniversary', 'for a dollar less', { cash: 9_999 }, 'costs $10,000'],
  ['remaster', 'without a song', { songs: [] }, 'needs released songs'],
  ['remaster', 'before the release', { projects: [project({ id: 3 })] }, 'Only a released album'],
] as const)('no %s %s', (kind, _, fields, refusal) => {
  // `as const` makes the rows read-only, hence the way through `unknown`.
  tenYearsLater(fields as unknown as Partial<Career>);
  const before = structuredClone(state);
  const create = kind === 'remaster' ? ce3CreateRemaster : cvtCreateAnniversaryEdition;
  expect(() => create(state.projects[0]!.id)).toThrow(refusal);
  // Puts the earlier evolution record back before comparing, so that this part can't make the test
  // fail. Everything else has to be untouched.
  replaceState({ ...state, careerEvolution: before.careerEvolution });
  expect(state).toEqual(before);
});

test('an album is extended once of a kind; a song has as many versions as the player likes', () => {
  const { album, known } = tenYearsLater({ cash: 7_500 });
  expect(extendAlbum('deluxe', album.id)).toMatchObject({ parentId: album.id, certifications: [] });
  // The first edition left 2,500 in cash, so the price is refused before the duplicate is noticed.
  // With 5,500 the price passes and the duplicate is what stops it.
  expect(() => extendAlbum('deluxe', album.id)).toThrow('You need $5.0K');
  state.cash = 5_500;
  expect(() => extendAlbum('deluxe', album.id)).toThrow('already has that edition');
  // An EP of songs that were only on vinyl belongs to its album, but has no edition yet.
  const exclusives = project({ parentId: album.id, type: 'EP' });
  state.projects.push(exclusives);
  expect(hasExtension('deluxe', exclusives)).toBe(false);

  const version = releaseAnotherVersion(known.id, 'remix');
  expect(version).toMatchObject({ title: 'Low (Club Remix)', quality: 93, miaaHistory: [], chartRun: [] });
  // A certification, if there were one, would be the result of `??` and fail the test, so this
  // covers both fields.
  expect(version.certification ?? version.officialDebutStreams).toBeUndefined();
  // A version can't be the basis of a further version, and the refusal reads as if the song
  // weren't there.
  expect(() => releaseAnotherVersion(version.id, 'acoustic')).toThrow('no longer in this save');
  // The same kind twice is allowed, and the second title isn't numbered or changed.
  const acoustic = [1, 2].map(() => releaseAnotherVersion(known.id, 'acoustic').title);
  expect(acoustic).toEqual(['Low (Acoustic)', 'Low (Acoustic)']);
  // The three versions together cost 500 and bring the original 15,000 streams, and none of the
  // payments shows up among the transactions.
  expect([state.cash, known.streams, state.transactions]).toEqual([5_000, 2_015_000, []]);
});
