/*
 * Checks the album promotions by calling them on a small made-up career and comparing the shared
 * state afterwards. Chance is fixed, so the expected numbers can be worked out by hand from the
 * formulas. withAlbum must run before an action, because it installs the career that the action
 * finds album 7 in.
 */
import { afterEach, beforeEach, describe, expect, it, test } from 'vitest';
import { career, type PageRecord, project, recordPage, song, useCareer } from '../../../../testing/careers';
import { setChance } from '../../../core/chance';
import type { Career } from '../../../core/record/career';
import type { Project } from '../../../core/record/project';
import { Refusal } from '../../../core/refusal';
import { state } from '../../../core/state';
import { confirmAlbumMovie } from './album-film';
import {
  albumPresavesCampaign,
  albumPressRun,
  albumTeaserTaken,
  albumTeaseTracklist,
} from './before-release';

let page: PageRecord;
beforeEach(() => {
  page = recordPage();
  // With luck at zero the scores are at their lowest and don't vary. A test that needs luck sets
  // it again.
  setChance(() => 0);
});
// The source of chance is shared, so it has to be put back after each test.
afterEach(() => setChance(Math.random));

const NOBODY: Partial<Career> = { fans: 0, buzz: 0, cash: 100_000, week: 10 };

/** With songs of this quality, an unknown artist gets a score of 50. */
const HALF = 88;

/**
 * Builds one song per quality and puts it on album 7; an empty list makes an album without tracks.
 * Songs count as released only if the album does. The artist's fields come last and override the
 * defaults.
 */
function withAlbum(fields: Partial<Project> = {}, artist: Partial<Career> = {}, qualities = [HALF, HALF]) {
  const album = project({ id: 7, title: 'Low Water', ...fields });
  const status = album.status === 'released' ? 'released' : 'unreleased';
  const songs = qualities.map((quality, place) =>
    song({ title: `No. ${place}`, quality, status, project: 7 }),
  );
  useCareer(career({ ...NOBODY, projects: [album], songs, ...artist }));
  return album;
}

const told = () => page.toasts.at(-1);
/**
 * The whole career as text, so that a comparison also notices changes in places a test doesn't
 * name.
 */
const written = () => JSON.stringify(state);

test('the track list can be teased again and again', () => {
  const album = withAlbum();
  for (let time = 0; time < 4; time++) albumTeaseTracklist(7);
  expect(album).toMatchObject({ teaseTracklistCount: 4 });
  expect(told()?.message).toMatch(/\(4\/∞\)$/);
  expect(state.posts).toHaveLength(4);
  expect(state.posts[0]!.text).toBe('A look at the tracklist for “Low Water”.\n\n01. No. 0\n02. No. 1');
});

test('a press run takes the last dollar and brings people', () => {
  const album = withAlbum({}, { cash: 5_000 });
  albumPressRun(7);
  // Score 50 gives 1,800 + 27.5 new fans and 10 + 6.25 buzz, both rounded down.
  expect(state).toMatchObject({ cash: 0, fans: 1_827, buzz: 16 });
  expect(album).toMatchObject({
    albumSocialDemand: 13_538,
    presaveCount: 3_790,
    promoHype: 7_000,
    pressRunCount: 1,
    promoSettings: { press: true },
  });
  // The two songs split the album's gains evenly: 13,538 / 2 demand and 7,000 / 2 hype.
  expect(state.songs[0]).toMatchObject({ preReleaseDemand: 6_769, promotionBudget: 3_500 });
  expect(state.transactions[0]).toMatchObject({
    amount: -5_000,
    category: 'Press Run — Low Water',
    date: state.date.toLocaleDateString(),
  });
});

test('every tease, press run and teaser counts in full', () => {
  const album = withAlbum({}, { fans: 1_000_000 });
  // Measures the growth of the hype and not its total, because the actions add to the same album.
  const gainOf = (act: (id: number) => void) => {
    const before = album.promoHype;
    act(7);
    return album.promoHype - before;
  };
  for (const act of [albumTeaseTracklist, albumPressRun, albumTeaserTaken]) {
    expect(gainOf(act)).toBe(gainOf(act));
  }
});

it.each([
  [0, ['Pop Zone']],
  [0.99, ['VOLUME', 'Pop Zone']],
])('a press run that goes very well is in a magazine, too: luck %d', (luck, authors) => {
  setChance(() => luck);
  withAlbum();
  albumPressRun(7);
  expect(state.posts.map(({ user }) => user)).toEqual(authors);
});

describe('the pre-save campaign', () => {
  it('begins with some people even where nobody knows the artist, and is paid once', () => {
    // The cash covers exactly one campaign. The second call must stop at the running campaign, not
    // at the empty account, hence the check of the title.
    const album = withAlbum({}, { cash: 3_000 });
    albumPresavesCampaign(7);
    albumPresavesCampaign(7);
    expect(album).toMatchObject({ presaveCount: 500, presaveEnabled: true, presaveStartWeek: 10 });
    expect([state.cash, told()?.title]).toEqual([0, 'Already Live']);
  });

  it('is the same that the release setup has begun', () => {
    withAlbum({ presaveEnabled: true });
    albumPresavesCampaign(7);
    expect([state.cash, told()?.title]).toEqual([100_000, 'Already Live']);
  });
});

describe('the film', () => {
  it('is seen by some even if it is about nothing', () => {
    const album = withAlbum({}, {}, []);
    confirmAlbumMovie(7);
    // What scoreFor gives an empty track list without luck. The film then has 22 * 900 = 19,800
    // views.
    const score = 22;
    expect(state.videos).toMatchObject([
      { title: 'Low Water: The Documentary', songId: null, songTitle: 'Low Water', views: score * 900 },
    ]);
    expect(album.movieCreated).toBe(true);
  });

  it('plays what is out and makes people wait for the rest, once', () => {
    withAlbum({ status: 'released' });
    const [out, vault] = state.songs;
    // Changed after the setup, which gives all songs the same status, so that the album holds one
    // song of each kind.
    vault!.status = 'unreleased';
    confirmAlbumMovie(7);
    const after = written();
    confirmAlbumMovie(7);
    expect(written()).toBe(after);

    const [film] = state.videos;
    const demand = Math.floor(film!.views * (0.025 + 50 / 3_500));
    expect(film).toMatchObject({ views: 45_000, songId: out!.id });
    expect(out).toMatchObject({ streams: 277, preReleaseDemand: Math.floor(demand / 2) });
    // The unreleased song gets its half twice, from applyProjectImpact and from the film's own
    // loop. Demand is 1,767, so that is 2 * 883 = 1,766. The released one gets a single half.
    expect(vault).toMatchObject({ streams: 0, preReleaseDemand: 2 * Math.floor(demand / 2) });
    expect([state.cash, state.transactions[0]?.amount]).toEqual([75_000, -25_000]);
  });

  it('has its full audience, whatever was filmed before', () => {
    const views = () => {
      // Each film raises fans and buzz and marks its album as filmed. Resetting all three gives
      // the second film the same start as the first.
      Object.assign(state, { fans: 1_000_000, buzz: 0, projects: [project({ id: 7 })] });
      confirmAlbumMovie(7);
      return state.videos[0]!.views;
    };
    withAlbum({}, { cash: 1_000_000 });
    expect(views()).toBe(views());
  });
});

test('a teaser makes people wait', () => {
  const album = withAlbum();
  albumTeaserTaken(7);
  expect(album).toMatchObject({ promoHype: 2_400, albumSocialDemand: 4_450, presaveCount: 580 });
});

// Each row spoils one condition: no tracks, one dollar too little, or an album that is already
// out.
test.each<[string, (id: number) => void, Partial<Project>, Partial<Career>, number[]]>([
  ['a tease without tracks', albumTeaseTracklist, {}, {}, []],
  ['a press run for less', albumPressRun, {}, { cash: 4_999 }, [HALF]],
  ['a campaign for less', albumPresavesCampaign, {}, { cash: 2_999 }, [HALF]],
  ['a film for less', confirmAlbumMovie, {}, { cash: 24_999 }, [HALF]],
  ['a tease of what is out', albumTeaseTracklist, { status: 'released' }, {}, [HALF]],
  ['a press run for what is out', albumPressRun, { status: 'released' }, {}, [HALF]],
  ['a campaign for what is out', albumPresavesCampaign, { status: 'released' }, {}, [HALF]],
])('%s changes nothing', (_, act, fields, artist, qualities) => {
  withAlbum(fields, artist, qualities);
  const before = written();
  // Some actions refuse by throwing and others just return. Both are fine here, but any error
  // other than a Refusal fails the test.
  try {
    act(7);
  } catch (thrown) {
    expect(thrown).toBeInstanceOf(Refusal);
  }
  expect(written()).toBe(before);
});
