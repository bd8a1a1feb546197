/*
 * Plays label albums through from the label's answer to the weekly streams, on made-up careers.
 * Career, choices and charts are shared state, so each test starts by setting up a career with
 * founder or signed. Chance is seeded, which makes the luck of the roster's tracks repeatable.
 * Several expected numbers sit exactly on a limit, so a small change of a constant shows up here.
 */
import { afterEach, beforeEach, describe, expect, test } from 'vitest';
import { career, type PageRecord, project, recordPage, song, useCareer } from '../../../../testing/careers';
import { seededChance, setChance } from '../../../core/chance';
import { CHART_DATA, emptyChartWorld, replaceChartWorld } from '../../../core/chart-world';
import type { LabelDeal } from '../../../core/record/business';
import { ownLabelDefaults, type RosterArtist } from '../../../core/record/own-label';
import { state } from '../../../core/state';
import { mogulRepairProjectTracks } from '../../catalog/track-order';
import { projectAllTracks } from '../../catalog/tracks';
import { newDraft, type ProjectDraft } from '../draft';
import { choices } from './choices';
import { laFinalize } from './compile';
import { contributionOf, laAutoFill, laToggleContributor, laToggleJoint } from './contributions';
import { laRequestPermission } from './greenlight';
import { laAvailableLabels } from './labels';
import { countRosterStreams, laChartSync } from './roster-streams';
import { rosterTitle, uniqueTitles } from './titles';
import { laTracklist, laYourShare } from './tracklist';

let page: PageRecord;

/** An artist with three free songs and a label with these artists. */
function founder(...talents: [name: string, talent: number][]): ProjectDraft {
  const songs = [1, 2, 3].map((id) => song({ id, title: `Mine ${id}`, status: 'unreleased' }));
  const roster = talents.map(([name, talent]) => ({ name, talent })) as RosterArtist[];
  useCareer(career({ songs, cash: 58_600, ownedLabel: { ...ownLabelDefaults(), name: 'Harbor', roster } }));
  return { ...newDraft(), albumType: 'Label Album', title: 'All Hands', cover: 'c.jpg', songs: [1, 2, 3] };
}

/**
 * A career without a label of its own. The deal is laid over the career's defaults, so a case
 * names only the values it is about.
 */
function signed(deal: Partial<LabelDeal>, fans = 0): void {
  const next = career({ fans });
  Object.assign(next.label, { signed: true, name: 'Monolith', ...deal });
  useCareer(next);
}

const tracksOf = () => choices.value.contributions.map(({ artist, tracks }) => [artist, tracks]);

beforeEach(() => {
  page = recordPage();
  setChance(seededChance(7));
});
// The seeded source is global, so it is put back after each test.
afterEach(() => setChance(Math.random));

describe('the greenlight', () => {
  // With relationship and trust at 50, the score is 22.5 + 17.5 = 40, so the fans must bring 8. At
  // 90 fans, log10(100) × 4 is exactly 8 and reaches 48; at 80 it is about 7.8. The third case is
  // low in both values and shows that the relationship is named before trust.
  test.each([
    [{}, 90, true, 'greenlit it'],
    [{}, 80, false, 'big enough'],
    [{ relationship: 30, trust: 30 }, 80, false, 'The relationship'],
    [{ relationship: 60, trust: 30 }, 80, false, 'trust you'],
  ])('a deal of %j and %i fans: %s', (deal, fans, ok, why) => {
    signed(deal, fans);
    expect(laRequestPermission('signed')).toBe(ok);
    expect(page.toasts).toMatchObject([
      { title: ok ? 'Greenlit' : 'Turned down', message: expect.stringContaining(why) },
    ]);
  });

  test('an imprint is not asked, and nobody is asked again if the contract changes', () => {
    const album = founder(['Ida', 80], ['Bo', 20]);
    laRequestPermission('own');
    expect(page.toasts).toEqual([]);
    laAutoFill(album);
    // The chosen id "own" no longer matches a label, so laLabel falls back to the signed one. The
    // permission and the contributions stay, and the cost is 0 because the label isn't the
    // player's.
    state.ownedLabel = null;
    Object.assign(state.label, { signed: true, name: 'Monolith' });
    expect(laFinalize(album)).toMatchObject({ labelName: 'Monolith', creationCost: 0 });
  });

  test('another career has its own', () => {
    founder(['Ida', 80]);
    laRequestPermission('own');
    founder(['Ida', 80]);
    expect(choices.value.permission).toBeNull();
  });
});

test('strength of the roster', () => {
  founder(['Ida', 80], ['Bo', 0]);
  Object.assign(state.label, {
    signed: true,
    name: 'Monolith',
    mates: [{ name: 'Cleo', buzz: 900, rel: 0, img: '' }],
  });
  // The order counts too: the own label comes first, and laLabel falls back to the first.
  expect(laAvailableLabels().map(({ id, roster }) => [id, roster.map(({ power }) => power)])).toEqual([
    ['own', [71, 50]],
    ['signed', [81]],
  ]);
});

describe('who is on it', () => {
  test('an artist brings up to three tracks, and none after that', () => {
    const album = founder(['Ida', 80]);
    // Without a track there is nothing to join, so this tap must do nothing.
    laToggleJoint('Ida');
    expect(contributionOf('Ida').isJoint).toBe(false);
    laToggleContributor(album, 'Ida');
    laToggleJoint('Ida');
    const heard = laTracklist(album);
    // Ida has one track already, so the taps lead to 2, 3 and then 0.
    for (let tap = 0; tap < 3; tap++) laToggleContributor(album, 'Ida');
    expect(contributionOf('Ida')).toMatchObject({ tracks: 0, isJoint: false });
    // Removing and adding an artist must not improve the song.
    laToggleContributor(album, 'Ida');
    // The luck was rolled at the first tap and stays with the entry at 0 tracks, so adding Ida
    // again uses the same values.
    expect(laTracklist(album).at(-1)?.quality).toBe(heard.at(-1)?.quality);
  });

  test('A&R fills the album with the strongest first', () => {
    const album = founder(['Bo', 20], ['Ida', 80]);
    // Three songs against a minimum of 8 leave five to fill. Each round gives one track per
    // artist: Ida, Bo, Ida, Bo, Ida.
    laAutoFill(album);
    expect(tracksOf()).toEqual([
      ['Ida', 3],
      ['Bo', 2],
    ]);
    // The album now has 8 tracks, so up to four more are wanted. Ida is at her limit of 3 and Bo
    // can take only one, which makes 9.
    laAutoFill(album);
    expect(laTracklist(album)).toHaveLength(9);
  });

  test('a full album takes nobody more, but lets people go', () => {
    const album = founder(['Ida', 80], ['Bo', 20]);
    // Only ids 1 to 3 belong to real songs; here just the number of songs counts. Ida's track then
    // makes it 20, the maximum.
    const full = { ...album, songs: Array.from({ length: 19 }, (_, id) => id) };
    laToggleContributor(full, 'Ida');
    expect(() => laToggleContributor(full, 'Bo')).toThrow('Maximum 20 tracks');
    laAutoFill(full);
    expect(page.toasts).toMatchObject([{ title: 'Album is full' }]);
    laToggleContributor(full, 'Ida');
    expect(tracksOf()).toEqual([['Ida', 0]]);
  });
});

test('titles are always the same, and never twice on one album', () => {
  expect([0, 1, 2].map((place) => rosterTitle('A', place))).toEqual([
    'Mile High (Reprise)',
    'No Signal',
    'Overtime',
  ]);
  // The function remembers the titles it has given out, so the order of these calls matters. Upper
  // and lower case count as the same title.
  const free = uniqueTitles(['no signal']);
  expect([free('No Signal'), free('No Signal'), free('Static')]).toEqual([
    'No Signal (2)',
    'No Signal (3)',
    'Static',
  ]);
});

describe('compiling', () => {
  test('what the player saw is what they get', () => {
    const album = founder(['Ida', 80], ['Bo', 20]);
    laRequestPermission('own');
    laAutoFill(album);
    laToggleJoint('Bo');
    // Read before compiling, because laFinalize clears the contributions that this list is made
    // from.
    const seen = laTracklist(album);
    const project = laFinalize(album);

    expect(state.cash).toBe(0);
    expect(state.transactions).toMatchObject([{ category: 'Label Album — All Hands', amount: -58_600 }]);
    expect(projectAllTracks(project).map(({ title, quality }) => [title, quality])).toEqual(
      seen.map(({ title, quality }) => [title, quality]),
    );
    expect(project).toMatchObject({
      labelId: 'own',
      billedTo: 'Harbor',
      contributors: ['Ida', 'Bo'],
      leadSingleId: 1,
      yourShare: laYourShare(seen),
    });
    // The player is on four of the eight tracks: three of their own and the first of Bo's.
    expect(project.yourShare).toBe(50);
    expect(state.songs.map((track) => [track.project, track.trackNumber, track.onLabelAlbum])).toEqual(
      [1, 2, 3].map((place) => [project.id, place, 'Harbor']),
    );
    expect(choices.value.contributions).toEqual([]);
  });

  // The first case lacks both title and cover, which shows that the title is checked first. The
  // first three have no cash, yet another reason is named, so money comes last. Two songs and five
  // roster tracks make 7, one too few; the last case is one dollar short.
  test.each<[string, Partial<ProjectDraft>, number]>([
    ['Enter an album title.', { title: ' ', cover: null }, 0],
    ['Add album cover art.', { cover: null }, 0],
    ['Need at least 8 tracks.', { songs: [1, 2] }, 0],
    ['Need $58,600 to fund it.', {}, 58_599],
  ])('refused: %s', (refusal, fields, cash) => {
    const album = founder(['Ida', 80], ['Bo', 20]);
    laRequestPermission('own');
    laAutoFill(album);
    state.cash = cash;
    expect(() => laFinalize({ ...album, ...fields })).toThrow(refusal);
    expect([state.cash, state.projects]).toEqual([cash, []]);
  });

  test('songs of another album stay there', () => {
    const album = founder(['Ida', 80], ['Bo', 20]);
    const released = project({ status: 'released', songs: [1] });
    state.projects = [released];
    state.songs[0]!.project = released.id;
    laRequestPermission('own');
    laAutoFill(album);
    const made = laFinalize(album);
    // A function, so that the same count can be taken before and after the repair.
    const tracks = () => [released, made].map((each) => projectAllTracks(each).length);
    const before = tracks();
    for (const each of [made, released]) mogulRepairProjectTracks(each);
    expect([before, tracks()]).toEqual([
      [1, 8],
      [1, 8],
    ]);
  });

  test('an outside label pays, and wants the player on it', () => {
    const album = founder(['Ida', 80]);
    const mates = ['Cleo', 'Dag', 'Eve'].map((name) => ({ name, buzz: 300, rel: 50, img: '' }));
    // A million fans add about 24 points to the score, well over what is needed. With no cash, the
    // album can only succeed if it costs the player nothing.
    Object.assign(state, { fans: 1e6, cash: 0 });
    Object.assign(state.label, { signed: true, name: 'Monolith', mates });
    laRequestPermission('signed');
    // Without own songs, the three artists fill all 8 tracks. The length is then fine, and the
    // refusal can only be about the missing player.
    laAutoFill({ ...album, songs: [] });
    expect(() => laFinalize({ ...album, songs: [] })).toThrow('You have to be on');
    expect(laFinalize(album)).toMatchObject({ creationCost: 0, labelId: 'signed' });
    expect(state.transactions).toEqual([]);
  });
});

test("the roster's tracks join the charts with the album's making", () => {
  replaceChartWorld(emptyChartWorld());
  const album = founder(['Ida', 80], ['Bo', 20]);
  laRequestPermission('own');
  laAutoFill(album);
  const project = laFinalize(album);
  // laFinalize has done this already. The second call must not enter the five tracks again.
  laChartSync(project);
  expect(CHART_DATA.songs).toHaveLength(5);
  expect(CHART_DATA.songs[0]).toMatchObject({ releasedWeek: state.week, labelOwned: true });
  CHART_DATA.songs[0]!.weeklyStreams = 1_000;
  Object.assign(project, {
    officialDebutWeek: state.week - 1,
    officialDebutStreams: 500,
    firstWeekStreams: 500,
  });
  // The debut was last week, so the 1,000 streams of the charted track are added to both debut
  // figures: 500 + 1,000.
  countRosterStreams();
  expect(project).toMatchObject({ officialDebutStreams: 1_500, firstWeekStreams: 1_500 });
  state.week += 1;
  // With the track off the charts, its streams are carried on from last week: 1,000 becomes 790,
  // and the total is 1,000 + 790.
  CHART_DATA.songs = [];
  countRosterStreams();
  expect(project.labelTracks[0]).toMatchObject({ weeklyStreams: 790, streams: 1_790 });
});
