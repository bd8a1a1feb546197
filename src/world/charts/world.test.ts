/*
 * Tests how the invented industry is built from packs, edited, rebuilt and printed into weekly
 * charts. A typical test starts a career, changes packs, edits or label mates in `state`, then
 * calls a builder such as `rebuildWorldFromPacks` or `ensureChartPools`, which takes its input
 * from there. Results are read back from `CHART_DATA` and `FAKE_ARTISTS`. Both are shared by the
 * whole module, so a seeded source of chance and a reset world come before each test.
 */
import { afterEach, beforeEach, expect, it } from 'vitest';
import { song } from '../../../testing/careers';
import { seededChance, setChance } from '../../core/chance';
import { CHART_DATA } from '../../core/chart-world';
import { blankCareer, type Career } from '../../core/record/career';
import type { ChartArtist } from '../../core/record/chart';
import { ownLabelDefaults, type RosterArtist } from '../../core/record/own-label';
import { replaceState, state } from '../../core/state';
import { npcNameKey } from '../artists/artist-name';
import { FAKE_ARTISTS } from '../artists/pool';
import { applyNpcEdits, gatherArtists, syncNpcArtistUniverse } from '../artists/universe';
import { ensureChartPools, rebuildWorldFromPacks, resetChartWorld } from './build-world';
import { rebalanceNPCChartData, repairNpcChartArtwork } from './repair-world';
import { initChartData } from './seed';
import { ensureChartsReady, updateCharts } from './weekly-charts';

beforeEach(() => {
  setChance(seededChance(7));
  begin({});
});
// Without this, the seeded source would stay in place after the test that set it.
afterEach(() => setChance(Math.random));

/**
 * Fields in `career` win over the blank ones. A test that calls this again stands for opening
 * another career in the same session.
 */
function begin(career: Partial<Career>): void {
  replaceState({ ...blankCareer(), name: 'Ada Testing', ...career });
  resetChartWorld();
}

const artistNames = (): string[] => CHART_DATA.artists.map((artist) => artist.name);

it('a new career begins with the standard universe and the roster', () => {
  rebuildWorldFromPacks();
  expect(FAKE_ARTISTS).toHaveLength(131);
  expect([CHART_DATA.songs.length, CHART_DATA.albums.length]).toEqual([200, 200]);
  // `sort` reorders in place, so the shared `FAKE_ARTISTS` is copied first. `artistNames()`
  // already returns a new array.
  expect(artistNames().sort()).toEqual([...FAKE_ARTISTS].sort());

  initChartData();
  // The seeded list has 150 rows but 131 different names, so 19 rows repeat somebody.
  // `ensureChartPools` drops those and still answers false.
  expect([artistNames().length, new Set(artistNames()).size]).toEqual([150, 131]);
  expect(ensureChartPools()).toBe(false);
  expect(artistNames()).toHaveLength(131);
});

it('figures are lifted once and never lowered', () => {
  initChartData();
  // A deep copy, because rebalancing writes into the entries themselves and a plain reference
  // would change along with them.
  const before = structuredClone(CHART_DATA);
  rebalanceNPCChartData();
  expect(CHART_DATA).toEqual(before);

  const [old, own] = CHART_DATA.songs;
  // Clearing `_npcReachV2` makes both songs look as if they had not been lifted yet. The first
  // then rises from 5 to 6,000,000, while the one marked `labelOwned` keeps its 5.
  Object.assign(old!, { artist: 'Elliot Marchetti', weeklyStreams: 5, weeksOnChart: 31, _npcReachV2: false });
  Object.assign(own!, { id: undefined, labelOwned: true, weeklyStreams: 5, _npcReachV2: false });
  rebalanceNPCChartData();
  expect([old!.weeklyStreams, own!.weeklyStreams]).toEqual([6_000_000, 5]);

  updateCharts();
  const album = CHART_DATA.albums.find(({ id }) => id === `npc_album_debut_${state.week}_0`)!;
  Object.assign(album, { artist: 'Elliot Marchetti', weeklyUnits: 5 });
  // Two runs must give the same figure as one. If the lift built on its own result, the second run
  // would go past 140,000.
  for (let time = 0; time < 2; time++) rebalanceNPCChartData();
  expect(album.weeklyUnits).toBe(140_000);
});

it('careers opened one after the other share nothing', () => {
  begin({
    npcEdits: {
      'Elliot Marchetti': { orig: 'Elliot Marchetti', name: 'Иван Гром', buzz: 9 },
      'Scarlet Ardane': { orig: 'Scarlet Ardane', name: 'Scarlet Ardane', deleted: true },
      custom_1: { orig: 'custom_1', created: true, id: 'custom_1', name: '花音', obj: created('花音') },
    },
  });
  ensureChartPools();
  // Keeps hold of the first career's object. `CHART_DATA` is a live import, so after the reset it
  // names a new object; if the reset only refilled the old one, the identity check at the end
  // would compare the entries with themselves and fail.
  const first = CHART_DATA;
  expect(artistNames()).toEqual(expect.arrayContaining(['Иван Гром', '花音']));
  expect(artistNames()).not.toContain('Scarlet Ardane');

  begin({});
  ensureChartPools();
  expect(artistNames()).toEqual(expect.arrayContaining(['Elliot Marchetti', 'Scarlet Ardane']));
  for (const name of ['Иван Гром', '花音']) {
    expect(artistNames()).not.toContain(name);
    expect(FAKE_ARTISTS).not.toContain(name);
  }
  // Compares by identity, not by content: two careers may have equal entries, but a shared object
  // would carry changes from one into the other.
  const old = new Set<unknown>([...first.songs, ...first.albums, ...first.artists]);
  expect(
    [...CHART_DATA.songs, ...CHART_DATA.albums, ...CHART_DATA.artists].some((entry) => old.has(entry)),
  ).toBe(false);
});

/**
 * Defined below its first use, which works because the tests run after the whole module has
 * loaded. The id matches the key of the edit.
 */
const created = (name: string): ChartArtist => ({
  id: 'custom_1',
  name,
  pic: '',
  totalFans: 10,
  buzz: 5,
  weeklyStreams: 0,
  chartScore: 0,
  rank: null,
  lastRank: null,
  peakRank: 101,
  weeksOnChart: 0,
});

it('what the player changed holds through every rebuild', () => {
  state.npcEdits = {
    Tariqo: { orig: 'Tariqo', name: 'Old Tariqo', pic: 'assets/artists/artist(3).jpg', buzz: 77 },
    Femzo: { orig: 'Femzo', name: 'Femzo', deleted: true },
  };
  state.label.mates = [{ name: 'Tariqo', buzz: 1, rel: 1, img: '' }];
  rebuildWorldFromPacks();
  ensureChartPools();
  // The pattern matches old and new spellings, so a leftover Tariqo beside the renamed one, or a
  // deleted Femzo who came back, would show up here.
  expect(artistNames().filter((name) => /tariqo|femzo/i.test(name))).toEqual(['Old Tariqo']);
  expect(CHART_DATA.artists.find((artist) => artist.name === 'Old Tariqo')).toMatchObject({ buzz: 77 });
  expect(state.label.mates[0]).toMatchObject({ name: 'Old Tariqo', img: 'assets/artists/artist(3).jpg' });

  // Applying the edits again must change nothing, neither the names nor their order.
  const once = [...FAKE_ARTISTS];
  applyNpcEdits();
  syncNpcArtistUniverse();
  expect(FAKE_ARTISTS).toEqual(once);
});

it("nobody else carries the player's name, in any spelling", () => {
  state.name = 'cosmo-FREIGHTT';
  ensureChartPools();
  // Names are compared by key, since a plain comparison would miss a spelling that differs only in
  // capitals or a hyphen.
  expect([...FAKE_ARTISTS, ...artistNames()].map(npcNameKey)).not.toContain(npcNameKey(state.name));
});

it('an industry that the player made small is not thrown away', () => {
  begin({ installedPacks: [] });
  rebuildWorldFromPacks();
  state.npcEdits = Object.fromEntries(
    FAKE_ARTISTS.slice(0, 50).map((name) => [name, { orig: name, name, deleted: true }]),
  );
  const songs = CHART_DATA.songs;
  expect(ensureChartPools()).toBe(false);
  // 50 deletions leave 13 names. The songs must still be the same array, which shows that the
  // small industry was not rebuilt.
  expect([FAKE_ARTISTS.length, CHART_DATA.songs === songs]).toEqual([13, true]);

  // The first call prints because the history is empty. The second must not: `isThin` asks for the
  // smaller of 20 rows and the size of the industry, so 13 artists need 13 rows, not 20.
  ensureChartsReady();
  const [printed] = state.chartHistory.artists;
  ensureChartsReady();
  expect(state.chartHistory.artists[0]).toBe(printed);
});

it('after a change of packs nobody goes on with the weeks of somebody else', () => {
  state.installedPacks = ['default', 'kpop', 'pop'];
  rebuildWorldFromPacks();
  for (const week of [1, 2, 3]) {
    // The week is set by hand because `printCharts` reads it from `state` and stores it beside the
    // charts.
    state.week = week;
    updateCharts();
  }
  state.installedPacks = ['default', 'latin', 'edm'];
  rebuildWorldFromPacks();
  const ids = CHART_DATA.artists.map(({ id }) => id);
  expect(new Set(ids).size).toBe(ids.length);

  state.week = 4;
  updateCharts();
  const { hot100, top200, artists } = state.chartHistory;
  // `at(-2)` is the chart of week 3, printed before the packs changed, and `at(-1)` is that of
  // week 4.
  const before = new Map(artists.at(-2)!.map((row) => [row.name, row]));
  const stayed = artists.at(-1)!.filter(({ name }) => before.has(name));
  const came = artists.at(-1)!.filter(({ name }) => !before.has(name));
  // Both groups need members, or the loops below would pass without checking anything.
  expect(Math.min(stayed.length, came.length)).toBeGreaterThan(0);
  for (const row of [...hot100.at(-1)!, ...came]) {
    expect(row).toMatchObject({ lastRank: null, weeksOnChart: 1, peakRank: row.rank });
  }
  // Albums bring a standing with them, but no one else's.
  const albums = new Set(top200.at(-2)!.map(({ id }) => id));
  expect(top200.at(-1)!.filter(({ id }) => albums.has(id))).toEqual([]);
  for (const { name, lastRank, weeksOnChart } of stayed) {
    // Whoever stayed goes on from their own row: rank 7 with 3 weeks becomes a last rank of 7 with
    // 4 weeks.
    const { rank, weeksOnChart: weeks } = before.get(name)!;
    expect([name, lastRank, weeksOnChart]).toEqual([name, rank, weeks + 1]);
  }
});

it('covers tell releases apart', () => {
  initChartData();
  const { songs } = CHART_DATA;
  // Saved by id, because the list is reversed below and positions no longer match.
  const covers = new Map(songs.map(({ id, cover }) => [id, cover]));
  songs[0]!.cover = 'data:image/png;base64,AAAA';
  songs.reverse();
  repairNpcChartArtwork();
  // Only the song with the replaced cover may differ. None differs if the repair happens to choose
  // its former cover again.
  expect(songs.filter(({ id, cover }) => covers.get(id) !== cover).length).toBeLessThanOrEqual(1);
  expect(songs.at(-1)!.cover).toMatch(/^assets\/charts\/charts\(\d+\)\.(jpg|webp)$/);
});

it('when a career is opened, everybody joins its industry but the artists of packs that are not installed', () => {
  // The two calls that stand for opening a career, in this order: gather the artists, then bring
  // the charts in line with them.
  const reopened = () => {
    gatherArtists();
    syncNpcArtistUniverse();
    return artistNames();
  };
  rebuildWorldFromPacks();
  const before = artistNames();
  expect(reopened()).toEqual(expect.arrayContaining([...before, 'Tavo Ledger']));
  expect([...FAKE_ARTISTS].sort()).toEqual(artistNames().sort());

  state.installedPacks = ['kpop'];
  rebuildWorldFromPacks();
  expect(reopened()).toContain('Tavo Ledger');
  expect(artistNames()).not.toContain('The Copper Wolves');
});

it('whoever works with the player stays when the others go', () => {
  // The first three are tied to the player by a song, as a label mate and through the roster of
  // the owned label. The fourth has no tie, so he goes with his pack.
  const [guest, mate, signed, other] = ['Cheyenne Rudd', 'Queen Cadence', 'Jonas Wedding', 'Lurk Sinclair'];
  const roster = [{ name: signed } as RosterArtist];
  begin({
    installedPacks: ['kpop'],
    ownedLabel: { ...ownLabelDefaults(), name: 'Undertow', roster },
    songs: [song({ collabs: [{ name: guest!, price: 1 }] })],
  });
  state.label.mates = [{ name: mate!, buzz: 1, rel: 1, img: '' }];
  rebuildWorldFromPacks();
  expect([guest, mate, signed, other].map((name) => artistNames().includes(name!))).toEqual([
    true,
    true,
    true,
    false,
  ]);
});

it("a rebuild keeps the player's entries and forgets all others", () => {
  rebuildWorldFromPacks();
  // A copy, so that the song it was made from stays an ordinary entry that the rebuild has to
  // drop. The huge score makes it the top song.
  const mine = { ...CHART_DATA.songs[5]!, id: 1, isPlayer: true, chartScore: 9e9 };
  CHART_DATA.songs.push(mine);
  const before = new Set(CHART_DATA.songs);
  state.installedPacks = ['kpop'];
  rebuildWorldFromPacks();
  expect(CHART_DATA.songs.filter((song) => before.has(song))).toEqual([mine]);
  // It was added at the end but must come first, so the kept entries are ranked together with the
  // new ones.
  expect(CHART_DATA.songs[0]).toBe(mine);
});
