/*
 * Releases albums in a small test career and compares the state, toasts and opened messages with
 * exact numbers. Before each test the page is set to record what it is asked to show, and chance
 * is fixed. withAlbum puts an album and its songs into the career and hands back the same objects,
 * so a test can read them after confirmReleaseProject has changed them. Refused releases are
 * checked by comparing the state as JSON before and after. The last group calls albumLaunch
 * directly, with plain track objects and no career.
 */
import { afterEach, beforeEach, describe, expect, it, test } from 'vitest';
import { career, type PageRecord, project, recordPage, song, useCareer } from '../../../../testing/careers';
import { setChance } from '../../../core/chance';
import type { Career } from '../../../core/record/career';
import type { Project } from '../../../core/record/project';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';
import { albumLaunch, type LaunchTrack } from './launch-model';
import { confirmReleaseProject } from './release-album';

let page: PageRecord;
beforeEach(() => {
  page = recordPage();
  // With chance fixed in the middle, a uniform draw from 0.08 to 0.15 gives 0.115, so the expected
  // presale numbers below can be exact.
  setChance(() => 0.5);
});
// Puts real chance back, so that the fixed value doesn't stay behind after a test.
afterEach(() => setChance(Math.random));

const ALBUM = 70;
const toastTitles = () => page.toasts.map(({ title }) => title);
/**
 * Each opened entry is a pair of name and data. This takes the data of the first release message,
 * or undefined if none was opened.
 */
const news = () => page.opened.find(([name]) => name === 'releaseSuccessful')?.[1];

/** An EP with this many new tracks. The other arguments set fields of the album and the artist. */
function withAlbum(
  fields: Partial<Project> = {},
  artist: Partial<Career> = {},
  tracks: Partial<Song>[] = [{}, {}, {}],
) {
  // An EP is the default because three tracks are enough for it. Fields passed by a test come last
  // and win over these.
  const album = project({ id: ALBUM, title: 'Low Water', type: 'EP', ...fields });
  // The project id ties each song to the album. A track's own fields come last, so a test can make
  // it released, delisted or scrapped.
  const songs = tracks.map((track) => song({ status: 'unreleased', project: ALBUM, quality: 70, ...track }));
  // Months count from 0 in a Date, so 2 is March, which the release date "Mar 2021" relies on.
  useCareer(career({ week: 30, date: new Date(2021, 2, 5), projects: [album], songs, ...artist }));
  return { album, songs };
}

it('comes out with every new track, unheard, with its first week to come', () => {
  const { album, songs } = withAlbum({ presaveCount: 3_000, albumSocialDemand: 600 }, { fans: 900 });
  // The id is passed as text here and as a number elsewhere, because confirmReleaseProject accepts
  // both.
  confirmReleaseProject(String(ALBUM));
  expect(album).toMatchObject({
    status: 'released',
    releasedWeek: 30,
    releaseWeek: 30,
    releaseDate: 'Mar 2021',
    releaseYear: 2021,
    artistFansAtRelease: 900,
    hasDigital: true,
    hasPhysical: false,
  });
  // The demand is (600 + 3,000 × 0.8) / 3 = 1,000 for each track, and the pre-saves are 3,000 / 3
  // = 1,000. Quality goes from 70 to 75 because a new track gains 5.
  for (const track of songs) {
    expect(track).toMatchObject({
      status: 'released',
      releasedWeek: 30,
      quality: 75,
      streams: 0,
      pendingDebut: true,
      debutStreams: 1_000,
      preReleasePreSaves: 1_000,
      preReleaseDemand: 1_000,
    });
    expect(track._albumLaunchBoost).toBeGreaterThan(0);
    // Its badges go by today's fans.
    expect(track.artistFansAtRelease).toBeUndefined();
  }
});

it('still comes out if its release was scrapped after a leak', () => {
  const status = 'scrapped' as const;
  const { album, songs } = withAlbum({ status }, {}, [{ status }, { status }, { status }]);
  confirmReleaseProject(ALBUM);
  for (const work of [album, ...songs]) expect(work.status).toBe('released');
});

it('leaves what was taken down as it is, and counts it for nothing', () => {
  const { songs } = withAlbum({}, {}, [{}, {}, { status: 'delisted', streams: 900, quality: 70 }, {}]);
  // The songs array is the career's own, so taking one out really shortens the album. Two tracks
  // that can come out remain beside the delisted one, which is too few for an EP.
  const last = songs.pop()!;
  expect(() => confirmReleaseProject(ALBUM)).toThrow('3 tracks min');
  songs.push(last);
  confirmReleaseProject(ALBUM);
  expect(songs[2]).toMatchObject({ status: 'delisted', streams: 900, quality: 70 });
  expect(songs[2]).not.toHaveProperty('_albumLaunchBoost');
});

/**
 * The relationship starts at 90 so that the gain of 15 runs into the limit of 100.
 */
const signed = {
  label: { ...career().label, signed: true, name: 'Harbor', albumsLeft: 2, relationship: 90 },
};

describe('nothing comes out, and nothing is paid or promised', () => {
  test.each<[what: string, album: Partial<Project>, artist: Partial<Career>, title: string, message: string]>(
    [
      ['twice', { status: 'released' }, {}, 'Already Released', 'cannot be claimed twice'],
      ['after it was taken down', { status: 'delisted' }, {}, 'Already Released', 'cannot be claimed twice'],
      ['a live album at home', { type: 'Live Album' }, {}, '🎤 Live Albums Drop Live', 'active tour'],
      [
        'before two artists have answered',
        {
          mateApprovalStatus: 'pending',
          mateApprovals: {
            Ada: { status: 'pending' },
            Bo: { status: 'approved' },
            Cy: { status: 'pending' },
          },
        },
        {},
        'Awaiting Approval',
        'Still waiting on: Ada, Cy.',
      ],
      ['after a no', { mateApprovalStatus: 'rejected' }, {}, 'Release Blocked', 'will be cleared next week'],
      [
        'too short and unheard by the label',
        { type: 'Mixtape' },
        signed,
        'Cannot Release',
        '7 tracks min, label approval.',
      ],
    ],
  )('%s', (_what, fields, artist, title, message) => {
    // The pre-saves and the date give a release something to use up. If one went ahead by mistake,
    // buzz, sales or the schedule would change and the comparison would fail.
    const { album, songs } = withAlbum({ presaveCount: 9_000, scheduledReleaseWeek: 30, ...fields }, artist);
    const before = JSON.stringify(state);
    expect(() => confirmReleaseProject(ALBUM)).toThrow(
      expect.objectContaining({ title, message: expect.stringContaining(message) }),
    );
    // Only compare the release itself, not the repaired track numbers.
    for (const track of songs) delete track.trackNumber;
    // The repair of the track list runs before the refusals and may fill this list, so it is
    // emptied again before the comparison.
    album.songs = [];
    expect(JSON.stringify(state)).toBe(before);
  });

  test('a guest who was asked for one track only', () => {
    // The album itself waits for nobody here. The open answer stands on the third song, and its
    // name must still reach the message.
    withAlbum({}, {}, [{}, {}, { mateApprovalStatus: 'pending', mateApprovalName: 'Ada' }]);
    expect(() => confirmReleaseProject(ALBUM)).toThrow('Still waiting on: Ada.');
  });
});

// With three tracks, a release brings floor(1 + 3 × 0.2) = 1 buzz and floor(1,000 × 0.05 + 15) =
// 65 fans. Extreme multiplies both by 0.16 before rounding, which leaves 0 and 10. 10,000
// pre-saves add 400 buzz first, so the fans are 20 + 15 = 35, and 1,150 sales at 0.99 make
// 1,138.5. 900,000 pre-saves stop at 4,000 buzz.
test.each<[what: string, album: Partial<Project>, artist: Partial<Career>, gains: Partial<Career>]>([
  ['on its own', {}, { buzz: 1_000 }, { fans: 65, buzz: 1_001 }],
  ['on extreme', {}, { buzz: 1_000, difficulty: 'extreme' }, { fans: 10, buzz: 1_000 }],
  ['on easy', {}, { buzz: 1_000, difficulty: 'easy' }, { fans: 97, buzz: 1_002 }],
  [
    'with 10,000 pre-saves',
    { presaveCount: 10_000 },
    {},
    { fans: 35, buzz: 401, itunesSales: 1_150, cash: 1_138.5 },
  ],
  [
    'with pre-saves and no downloads',
    { presaveCount: 900_000, hasDigital: false },
    {},
    { fans: 215, buzz: 4_001, itunesSales: 0, cash: 0 },
  ],
])('%s a release brings what it should', (_what, fields, artist, gains) => {
  withAlbum(fields, { fans: 0, buzz: 0, cash: 0, ...artist });
  confirmReleaseProject(ALBUM);
  expect(state).toMatchObject(gains);
});

it('pays the beats of its rollout, and plays the singles again', () => {
  const { album, songs } = withAlbum({}, { fans: 0, buzz: 0 }, [
    { status: 'released', streams: 9_000, weeklyStreams: 100, releasedWeek: 20 },
    {},
    {},
  ]);
  // Teaser and press bring 60 + 80 = 140 buzz and 2,400 + 3,200 = 5,600 fans.
  Object.assign(album.promoSettings, { teaser: true, press: true });
  confirmReleaseProject(ALBUM);
  // Two beats add 12% to the single's 100 weekly streams. It was already out, so its quality,
  // total and release week must stay.
  expect(songs[0]).toMatchObject({ weeklyStreams: 112, streams: 9_000, quality: 70, releasedWeek: 20 });
  expect(songs[0]!.pendingDebut).toBeFalsy();
  // The rollout is paid before the fans are won, so its 140 buzz counts: floor(140 × 0.05 + 15) =
  // 22 more fans.
  expect(state).toMatchObject({ fans: 5_600 + 22, buzz: 141 });
  expect(page.toasts).toContainEqual(
    expect.objectContaining({
      title: 'Rollout Payoff',
      message: '2 rollout beats boosted launch · +140 buzz',
    }),
  );
  expect(news()).toMatchObject({ id: ALBUM, buzzGain: 1, beats: 2, beatsBuzz: 140 });
});

it('promises no buzz for an album whose date comes during a break', () => {
  const { album } = withAlbum({}, { careerEvolution: { break: { active: true, type: 'short' } } as never });
  album.promoSettings.press = true;
  confirmReleaseProject(ALBUM);
  expect(news()).toMatchObject({ buzzGain: 0, beatsBuzz: 0 });
  expect(page.toasts.map(({ message = '' }) => message).join()).not.toContain('buzz');
});

it('fulfils the contract, once', () => {
  // The release changes the label object, so it gets a copy. Otherwise the shared contract would
  // carry the change into other tests.
  withAlbum({ approvalStatus: 'approved' }, structuredClone(signed));
  confirmReleaseProject(ALBUM);
  expect(state.label).toMatchObject({ albumsLeft: 1, relationship: 100 });
  expect(toastTitles()).toContain('Label Happy');
  // The second call is refused because the album is already released, before the contract is
  // touched.
  expect(() => confirmReleaseProject(ALBUM)).toThrow();
  expect(state.label.albumsLeft).toBe(1);
});

it('lets everybody who is on it speak', () => {
  withAlbum({ participatingArtists: ['Vera Lune', 'Ada', 'Bo'] });
  confirmReleaseProject(ALBUM);
  // The newest post comes first. The guests post in their listed order and the artist last, so the
  // list reads backwards. The artist's own name among the participants must not lead to a second
  // post.
  expect(state.posts.map(({ user }) => user)).toEqual(['Vera Lune', 'Bo', 'Ada']);
});

it('pays in full right after another album, and gives every listed song its share', () => {
  const old = { status: 'released', releasedWeek: 20, streams: 9_000 } as const;
  // The same release is run twice, each time in a new career. Equal boosts show that nothing from
  // the first one lowers the second.
  const boosts = [0, 1].map(() => {
    const { songs } = withAlbum({ presaveCount: 10_000 }, { fans: 50_000, buzz: 0 }, [old, {}, {}]);
    confirmReleaseProject(ALBUM);
    expect(songs.every(({ _albumLaunchBoost }) => _albumLaunchBoost! > 0)).toBe(true);
    expect(state.buzz).toBe(401);
    return songs.map(({ _albumLaunchBoost }) => _albumLaunchBoost);
  });
  expect(boosts[1]).toEqual(boosts[0]);
});

describe('the launch', () => {
  // A quality of 78 is the neutral point: the factor is quality / 78, so 100 gives more and 20
  // stops at the lower limit of 0.65.
  const fresh = (quality = 78): LaunchTrack => ({ quality, streams: 0, weeklyStreams: 0, isProven: false });
  const hit = (streams: number, weeklyStreams = 0): LaunchTrack => ({
    quality: 78,
    streams,
    weeklyStreams,
    isProven: true,
  });
  const nobody = { fans: 0, buzz: 0, promotion: 0 };

  test.each<[what: string, tracks: LaunchTrack[], scene: typeof nobody, boost: number]>([
    ['an unknown artist', [fresh(), fresh()], nobody, 360_000],
    ['fans', [fresh()], { ...nobody, fans: 1_000_000 }, 180_000 + 12_000 + 120_000],
    ['buzz', [fresh()], { ...nobody, buzz: 999 }, 180_000 + 360_000 + 5_400_000],
    ['good songs', [fresh(100)], nobody, 180_000 * (100 / 78)],
    ['bad ones', [fresh(20)], nobody, 180_000 * 0.65],
    ['promotion', [fresh()], { ...nobody, promotion: 99_999 }, 180_000 * 1.525],
    ['a single that was out', [hit(1_000_000)], nobody, 14 * 1_000_000 ** 0.72],
    ['singles that are played now', [hit(1, 1_000_000)], nobody, 300_000],
    ['a star', Array(30).fill(hit(9e9)), { fans: 9e9, buzz: 9e9, promotion: 9e9 }, 500_000_000],
  ])('is carried by %s', (_what, tracks, scene, boost) => {
    // A precision of -1 allows a difference of less than 5 streams, which leaves room for
    // rounding.
    expect(albumLaunch(tracks, scene).boost).toBeCloseTo(Math.floor(boost), -1);
  });

  it('goes to the new songs first', () => {
    const { boost, shares } = albumLaunch([hit(10_000), fresh(), fresh()], nobody);
    expect(shares[1]).toBeGreaterThan(4 * shares[0]!);
    // Rounding may lose less than one stream for each of the three tracks, but no larger part of
    // the boost may go missing.
    expect(boost - shares.reduce((sum, share) => sum + share)).toBeLessThan(3);
  });
});
