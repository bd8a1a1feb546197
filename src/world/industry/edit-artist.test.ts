import { beforeEach, expect, it } from 'vitest';
import { career, type PageRecord, recordPage, useCareer } from '../../../testing/careers';
import { CHART_DATA } from '../../core/chart-world';
import { state } from '../../core/state';
import { COUNTRY_DATA } from '../../data/countries';
import { getNPCGameStats } from '../artists/career-stats';
import { generateNPCDiscography } from '../artists/discography';
import { FAKE_ARTISTS } from '../artists/pool';
import { getNPCProfile } from '../artists/profile';
import { artistsOfTier } from '../artists/reach-tier';
import { recallNpcEdits, syncNpcArtistUniverse } from '../artists/universe';
import { rebuildWorldFromPacks, recallArtistPool, resetChartWorld } from '../charts/build-world';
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
import { correctNames } from './official-names';

let page: PageRecord;
beforeEach(() => {
  page = recordPage();
  useCareer(career());
  resetChartWorld();
  rebuildWorldFromPacks();
});

const TARIQO = 'Tariqo';
const FEMZO = 'Femzo';
const typed = (name: string, buzz = '7', fans = '70') => ({ name, buzz, fans });
const names = () => CHART_DATA.artists.map(({ name }) => name);

/** Stores the career and loads it again, including the chart world. */
function reload(): void {
  const stored = JSON.stringify([state.npcEdits, CHART_DATA.artists]);
  [state.npcEdits, CHART_DATA.artists] = JSON.parse(stored);
  recallArtistPool();
  recallNpcEdits();
  syncNpcArtistUniverse();
}

it('every letter that is typed holds, and leaving the field makes it known', () => {
  const { id } = artistNamed(TARIQO)!;
  CHART_DATA.songs[0]!.artist = TARIQO;
  for (const name of ['花', '花音', '']) liveCommitNPC(id, typed(name, '12.9', ''));
  expect(artistWithId(id)).toMatchObject({ name: '花音', buzz: 12.9 });
  expect(FAKE_ARTISTS).toContain('花音');
  expect(CHART_DATA.songs[0]!.artist).toBe(TARIQO);

  saveNPCStats(id, typed('花音', '12.9', ''));
  expect(artistWithId(id)).toMatchObject({ buzz: 12, totalFans: 0 });
  expect(CHART_DATA.songs[0]!.artist).toBe('花音');
  expect(page.toasts).toMatchObject([{ title: 'Saved', message: '花音 updated.' }]);

  saveNPCStats(id, typed('Иван'));
  expect(Object.keys(state.npcEdits!)).toEqual([TARIQO]);
  artistNamed('Иван')!.buzz = 900;
  reload();
  refreshIndustry();
  expect(artistNamed('Иван'), 'who has come further since').toMatchObject({ buzz: 900, totalFans: 70 });
  expect(names()).not.toContain(TARIQO);
  rebuildWorldFromPacks();
  expect(artistNamed('Иван')).toMatchObject({ buzz: 7, totalFans: 70 });
});

it('a name that was left while it was typed is made known when the industry is next looked at', () => {
  CHART_DATA.songs[0]!.artist = TARIQO;
  liveCommitNPC(artistNamed(TARIQO)!.id, typed('Kanon'));
  reload();
  refreshIndustry();
  expect(CHART_DATA.songs[0]!.artist).toBe('Kanon');
});

it('figures stay figures, and nobody takes the name of the player or of an outlet', () => {
  const { id } = artistNamed(TARIQO)!;
  saveNPCStats(id, typed(TARIQO, '-5', '1e999'));
  expect(artistWithId(id)).toMatchObject({ buzz: 0, totalFans: 0 });
  expect(() => saveNPCStats(id, typed('vera LUNE'))).toThrow('your own name');
  expect(() => addNewNPCArtist('Vera Lune', '')).toThrow('your own name');
  expect(() => saveNPCStats(id, typed('@popzone'))).toThrow(`"@popzone" can't be an artist name.`);
  expect(() => addNewNPCArtist(' SMZ ', '')).toThrow(`"SMZ" can't`);
  expect(artistWithId(id)!.name).toBe(TARIQO);
});

it('two artists can swap their names', () => {
  const [one, other] = [artistNamed(TARIQO)!.id, artistNamed(FEMZO)!.id];
  saveNPCStats(one, typed('Somebody'));
  saveNPCStats(other, typed(TARIQO));
  saveNPCStats(one, typed(FEMZO));
  reload();
  expect([artistWithId(one)!.name, artistWithId(other)!.name]).toEqual([FEMZO, TARIQO]);
});

it('an invented artist is renamed under one record, survives, and goes for good', () => {
  const before = names().length;
  const { id } = addNewNPCArtist(' 花音 ', '');
  expect(artistWithId(id)).toMatchObject({ name: '花音', buzz: 1_000, totalFans: 100_000 });
  saveNPCStats(id, typed('1975'));
  expect(Object.keys(state.npcEdits!)).toEqual([id]);
  rebuildWorldFromPacks();
  reload();
  expect(artistNamed('1975')).toMatchObject({ buzz: 7, totalFans: 70 });

  confirmDeleteNPC(artistNamed('1975')!.id);
  rebuildWorldFromPacks();
  reload();
  expect([names(), FAKE_ARTISTS].flat()).not.toContain('1975');
  expect(names().length).toBeGreaterThanOrEqual(before);
  expect(() => addNewNPCArtist('  ', '5')).toThrow('Enter a name');
});

/** Everybody on the worldwide charts and on the chart of a country. `fresh` names artists who are new on the latter. */
function charted(code: string, fresh: string): Set<string> {
  const { hot100, top200, artists } = state.chartHistory;
  const drawn = [null, ...Array.from({ length: 9 }, (_, time) => `${fresh} ${time}`)].map((type) =>
    getRegionalChartSnapshot(code, type),
  );
  const works = [CHART_DATA.songs, CHART_DATA.albums, ...hot100, ...top200, ...drawn].flat();
  return new Set([...works.map(({ artist }) => artist), ...artists.flat().map(({ name }) => name)]);
}

it.each([
  ['renamed', (id: unknown) => saveNPCStats(id, typed('花音')), true],
  ['deleted', confirmDeleteNPC, false],
])('an artist who was %s leaves every chart by the name they had', (_how, change, isThere) => {
  updateCharts();
  const { id, name } = CHART_DATA.artists.find(({ name }) => COUNTRY_DATA.US!.nativeArtists.includes(name))!;
  Object.assign(CHART_DATA.songs[0]!, { artist: name });
  Object.assign(state.chartHistory.top200[0]![0]!, { artist: name });
  expect(charted('US', 'before')).toContain(name);
  const read = getRegionalChartSnapshot('US');

  change(id);
  const now = charted('US', 'after');
  expect([now.has(name), now.has('花音')]).toEqual([false, isThere]);
  expect(getRegionalChartSnapshot('US')).toBe(read);
});

it('a deleted artist stays away, and the name can be given again', () => {
  confirmDeleteNPC(artistNamed(TARIQO)!.id);
  reload();
  expect([names(), FAKE_ARTISTS].flat()).not.toContain(TARIQO);

  addNewNPCArtist(TARIQO, '50');
  reload();
  expect(names().filter((name) => name === TARIQO)).toHaveLength(1);
  expect(FAKE_ARTISTS).toContain(TARIQO);
});

/** What fans know about an artist, apart from the name. */
function lifeOf(name: string): unknown {
  const { followers, genre, city } = getNPCProfile(name);
  const { handle, name: _, ...career } = getNPCGameStats(name);
  const works = Object.values(generateNPCDiscography(name)).flat();
  return [
    followers,
    genre,
    city,
    career,
    works.map(({ title, streams }) => [title.replace(/ \(feat.*/, ''), streams]),
  ];
}

it('who is renamed keeps their music, their followers and their past, and so does everybody else', () => {
  updateCharts();
  const { id } = addNewNPCArtist('Marlo Quinn', '900');
  const people = ['Scarlet Ardane', TARIQO, 'Marlo Quinn', artistsOfTier('indie')[0]!].map(
    (name) => artistNamed(name)!.id,
  );
  // An unknown artist who has won fans for years is still the same one.
  artistWithId(people[3])!.totalFans = 150_000;
  const lives = () => people.map((id) => lifeOf(artistWithId(id)!.name));
  const before = lives();
  for (const [place, each] of people.entries()) {
    const { buzz, totalFans } = artistWithId(each)!;
    saveNPCStats(each, typed(`Somebody Else ${place}`, String(buzz), String(totalFans)));
  }
  expect(lives()).toEqual(before);
  reload();
  expect(lives()).toEqual(before);
  expect(artistWithId(id)!.name).toBe('Somebody Else 2');
});

it('whoever is deleted takes nothing from the others, except a guest', () => {
  updateCharts();
  const [gone] = artistsOfTier('major');
  const others = FAKE_ARTISTS.filter((name) => name !== gone);
  const titles = () =>
    others.flatMap((name) => generateNPCDiscography(name).singles.map(({ title }) => title));
  const before = titles();
  confirmDeleteNPC(artistNamed(gone!)!.id);
  expect(titles()).toEqual(before.map((title) => title.replace(` (feat. ${gone})`, '')));
  reload();
  expect(titles()).toEqual(before.map((title) => title.replace(` (feat. ${gone})`, '')));
});

it('correcting the spelling of all names changes nobody', () => {
  updateCharts();
  const artists = CHART_DATA.artists.filter(({ isPlayer }) => !isPlayer).map(({ id }) => id);
  const streams = () => artists.map((id) => getNPCGameStats(artistWithId(id)!.name).catalogStreams);
  const before = streams();
  expect(correctNames()).toBeGreaterThan(50);
  refreshIndustry();
  expect(streams()).toEqual(before);
});

it('whoever is made or raised to a star has hits, and music that fits', () => {
  updateCharts();
  const raised = artistsOfTier('indie').at(-1)!;
  const others = () => FAKE_ARTISTS.filter((name) => !stars.includes(name)).map(lifeOf);
  const stars = [raised, 'Marlo Quinn'];
  const before = others();
  addNewNPCArtist('Marlo Quinn', '900000');
  saveNPCStats(artistNamed(raised)!.id, typed(raised, '900000', '90000000'));
  expect(others()).toEqual(before);

  const charted = new Set<string>();
  for (let week = 2; week <= 40; week++) {
    state.week = week;
    updateCharts();
    for (const { artist } of state.chartHistory.hot100.at(-1)!) charted.add(artist);
  }
  for (const name of stars) {
    expect(charted).toContain(name);
    expect(getNPCProfile(name).followers).toBeGreaterThan(30e6);
    expect(Math.max(...generateNPCDiscography(name).singles.map(({ streams }) => streams))).toBeGreaterThan(
      120e6,
    );
  }
});

it('no lifetime figure is lower than what other apps show, and none ever falls', () => {
  const figures = () =>
    CHART_DATA.artists.map(({ name }) => {
      const { catalogStreams, bestSingleStreams, peakWeeklyStreams, weeksAtNo1 } = getNPCGameStats(name);
      return [catalogStreams, bestSingleStreams, peakWeeklyStreams, weeksAtNo1];
    });
  let before = figures();
  for (let week = 1; week <= 30; week++) {
    state.week = week;
    updateCharts();
    const now = figures();
    const fallen = now.filter((life, place) => life.some((figure, which) => figure < before[place]![which]!));
    const beaten = CHART_DATA.artists.filter(({ name, weeklyStreams }, place) => {
      const [all, single, best] = now[place]!;
      const songs = generateNPCDiscography(name).singles.map(({ streams }) => streams);
      return weeklyStreams > best! || Math.max(...songs) > single! || songs.reduce((a, b) => a + b) > all!;
    });
    expect([fallen, beaten]).toEqual([[], []]);
    before = now;
  }
});
