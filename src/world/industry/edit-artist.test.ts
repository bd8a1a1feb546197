/*
 * Checks how edits to industry artists live on in the chart world, the artist pool, the charts and
 * the stored career. Each test starts from a new career and a freshly built world. Many of them
 * call reload, because an edit only counts if its record brings it back after loading.
 */
import { beforeEach, expect, it } from 'vitest';
import { career, type PageRecord, recordPage, useCareer } from '../../../testing/careers';
import { CHART_DATA } from '../../core/chart-world';
import { state } from '../../core/state';
import { FAKE_ARTISTS, resetArtistPool } from '../artists/pool';
import { applyNpcEdits, syncNpcArtistUniverse } from '../artists/universe';
import { rebuildWorldFromPacks, resetChartWorld } from '../charts/build-world';
import { getRegionalChartSnapshot } from '../charts/country-charts';
import { updateCharts } from '../charts/weekly-charts';
import {
  addNewNPCArtist,
  artistNamed,
  artistWithId,
  confirmDeleteNPC,
  liveCommitNPC,
  refreshIndustry,
  saveNPCStats,
} from './edit-artist';

let page: PageRecord;
beforeEach(() => {
  // Collects what the page is asked to show, so that a test can read the toasts.
  page = recordPage();
  useCareer(career());
  resetChartWorld();
  rebuildWorldFromPacks();
});

const TARIQO = 'Tariqo';
const FEMZO = 'Femzo';
/**
 * Makes the editor's input. By default it has a buzz of 7 and 70 fans, figures that are easy to
 * recognise after a reload.
 */
const typed = (name: string, buzz: number | null = 7, fans: number | null = 70) => ({ name, buzz, fans });
const names = () => CHART_DATA.artists.map(({ name }) => name);

/** Stores the career and loads it again, including the chart world. */
function reload(): void {
  // Going through JSON gives new objects, so nothing survives just because a test still shares a
  // reference. The pool is then reset and has to be filled from the recorded edits.
  const stored = JSON.stringify([state.npcEdits, CHART_DATA.artists]);
  [state.npcEdits, CHART_DATA.artists] = JSON.parse(stored);
  resetArtistPool();
  applyNpcEdits();
  syncNpcArtistUniverse();
}

it('every letter that is typed holds, and leaving the field makes it known', () => {
  // The id is kept, because the name is about to change and could no longer find the artist.
  const { id } = artistNamed(TARIQO)!;
  CHART_DATA.songs[0]!.artist = TARIQO;
  // The empty name at the end is ignored, so the one before it stays. The null leaves the fans
  // alone, and 12.9 is not rounded yet.
  for (const name of ['花', '花音', '']) liveCommitNPC(id, typed(name, 12.9, null));
  expect(artistWithId(id)).toMatchObject({ name: '花音', buzz: 12.9 });
  expect(FAKE_ARTISTS).toContain('花音');
  expect(CHART_DATA.songs[0]!.artist).toBe(TARIQO);

  // Leaving the field is stricter than typing: 12.9 becomes 12, null becomes 0, and the song takes
  // the new name.
  saveNPCStats(id, typed('花音', 12.9, null), TARIQO);
  expect(artistWithId(id)).toMatchObject({ buzz: 12, totalFans: 0 });
  expect(CHART_DATA.songs[0]!.artist).toBe('花音');
  expect(page.toasts).toMatchObject([{ title: 'Saved', message: '花音 updated.' }]);

  saveNPCStats(id, typed('Иван'), '花音');
  // After two renames there is still one record, under the first name.
  expect(Object.keys(state.npcEdits!)).toEqual([TARIQO]);
  // Set behind the editor's back and never recorded, so the reload must bring back the recorded 7.
  artistNamed('Иван')!.buzz = 900;
  reload();
  refreshIndustry();
  expect(names()).not.toContain(TARIQO);
  expect(artistNamed('Иван')).toMatchObject({ buzz: 7, totalFans: 70 });
});

it('a name that was never confirmed stays where the editor left it', () => {
  CHART_DATA.songs[0]!.artist = TARIQO;
  // Only the live commit runs here. It renames the artist but leaves songs alone, so the song
  // keeps the old name even after loading.
  liveCommitNPC(artistNamed(TARIQO)!.id, typed('Kanon'));
  reload();
  refreshIndustry();
  expect([CHART_DATA.songs[0]!.artist, names().includes('Kanon')]).toEqual([TARIQO, true]);
});

it('figures have no bounds, and nobody takes the name of the player or of an outlet', () => {
  const { id } = artistNamed(TARIQO)!;
  // The figure is cut towards zero: -5.5 becomes -5, where rounding down would give -6.
  saveNPCStats(id, typed(TARIQO, -5.5, 4e15), TARIQO);
  expect(artistWithId(id)).toMatchObject({ buzz: -5, totalFans: 4e15 });
  saveNPCStats(id, typed(TARIQO, null, null), TARIQO);
  expect(artistWithId(id)).toMatchObject({ buzz: 0, totalFans: 0 });
  // Capitals make no difference when a name is compared with the player's.
  expect(() => saveNPCStats(id, typed('vera LUNE'), TARIQO)).toThrow('your own name');
  expect(() => addNewNPCArtist('Vera Lune', null)).toThrow('your own name');
  expect(() => saveNPCStats(id, typed('@popzone'), TARIQO)).toThrow(`"@popzone" can't be an artist name.`);
  expect(() => addNewNPCArtist(' SMZ ', null)).toThrow(`"SMZ" can't`);
  // None of the refused names may have reached the artist.
  expect(artistWithId(id)!.name).toBe(TARIQO);
});

it('two artists can swap their names', () => {
  const [one, other] = [artistNamed(TARIQO)!.id, artistNamed(FEMZO)!.id];
  // The swap goes through a third name, so that two artists never share one and each global rename
  // has a single target.
  saveNPCStats(one, typed('Somebody'), TARIQO);
  saveNPCStats(other, typed(TARIQO), FEMZO);
  saveNPCStats(one, typed(FEMZO), 'Somebody');
  reload();
  expect([artistWithId(one)!.name, artistWithId(other)!.name]).toEqual([FEMZO, TARIQO]);
});

it('an invented artist is renamed under one record, survives, and goes for good', () => {
  const before = names().length;
  // The name is trimmed. Without a buzz the artist gets 1,000, and 100 fans for each point, which
  // makes 100,000.
  const { id } = addNewNPCArtist(' 花音 ', null);
  expect(artistWithId(id)).toMatchObject({ name: '花音', buzz: 1_000, totalFans: 100_000 });
  saveNPCStats(id, typed('1975'), '花音');
  // An invented artist is recorded under the id, which no rename touches.
  expect(Object.keys(state.npcEdits!)).toEqual([id]);
  rebuildWorldFromPacks();
  reload();
  expect(artistNamed('1975')).toMatchObject({ buzz: 7, totalFans: 70 });

  // Looked up by name again, since the world was rebuilt and loaded in between.
  confirmDeleteNPC(artistNamed('1975')!.id);
  rebuildWorldFromPacks();
  reload();
  expect([names(), FAKE_ARTISTS].flat()).not.toContain('1975');
  expect(names().length).toBeGreaterThanOrEqual(before);
  // A space and a zero-width space also count as no name.
  expect(() => addNewNPCArtist(' \u200b', 5)).toThrow('Enter a name');
});

// A rename reaches the worldwide charts but leaves the country chart as it was. A deletion clears
// the name from both.
it.each([
  [
    'renamed',
    (id: unknown, name: string) => saveNPCStats(id, typed('花音'), name),
    { worldwide: false, inCountry: true },
  ],
  ['deleted', confirmDeleteNPC, { worldwide: false, inCountry: false }],
])('an artist was %s, and the charts have the old name: %o', (_how, change, isThere) => {
  updateCharts();
  const chart = getRegionalChartSnapshot('US');
  // The chart may also hold acts that are not industry artists, so this takes the first row that
  // leads to one.
  const name = chart.find(({ artist }) => artistNamed(artist))!.artist;
  // Plants the name in a song and in a chart row, so that there is surely something to replace.
  Object.assign(CHART_DATA.songs[0]!, { artist: name });
  Object.assign(state.chartHistory.top200[0]![0]!, { artist: name });
  // Both changes are called alike. The deletion ignores the second argument.
  change(artistNamed(name)!.id, name);
  const { hot100, top200, artists } = state.chartHistory;
  const works = [CHART_DATA.songs, CHART_DATA.albums, ...hot100, ...top200].flat();
  const named = [...works.map(({ artist }) => artist), ...artists.flat().map((artist) => artist.name)];
  expect({
    worldwide: named.includes(name),
    inCountry: getRegionalChartSnapshot('US').some(({ artist }) => artist === name),
  }).toEqual(isThere);
});

it('a deleted artist stays away, and the name can be given again', () => {
  confirmDeleteNPC(artistNamed(TARIQO)!.id);
  reload();
  expect([names(), FAKE_ARTISTS].flat()).not.toContain(TARIQO);

  // The record of the deletion must not remove the new artist of the same name, nor may the old
  // one come back beside them.
  addNewNPCArtist(TARIQO, 50);
  reload();
  expect(names().filter((name) => name === TARIQO)).toHaveLength(1);
  expect(FAKE_ARTISTS).toContain(TARIQO);
});
