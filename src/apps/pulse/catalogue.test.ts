/*
 * Checks how Pulse turns the career and the charts into songs, albums, playlists and profile
 * figures. Before each test, the career is set to week 30 and the charts hold one song and one
 * album by another artist. The tests then change state and CHART_DATA directly, since the
 * catalogue reads both at the moment of each call. Most expected figures follow from the 15% share
 * of a song's streams.
 */
import { afterEach, beforeEach, expect, it, test } from 'vitest';
import { career, project, song, useCareer } from '../../../testing/careers';
import { CHART_DATA } from '../../core/chart-world';
import type { ChartAlbum, ChartSong } from '../../core/record/chart';
import { state } from '../../core/state';
import { albumOnPulse, otherTrack, playlistTracks, songOnPulse } from './catalogue';
import { heroCards } from './hero-cards';
import { PULSE_PLAYLISTS, pulsePlaylistWith } from './playlists.data';
import { profileFacts } from './profile-facts';

const CHART = { chartScore: 1, rank: 1, lastRank: null, peakRank: 1, weeksOnChart: 1 };
/**
 * 15% of these streams is 1,000,007 × 0.15 = 150,001.05, so the expected 150,001 also shows that
 * plays are whole numbers.
 */
const hit: ChartSong = {
  ...CHART,
  id: 'npc_1',
  title: 'Ivory Orbit',
  artist: 'Iron Orchard',
  cover: null,
  weeklyStreams: 10,
  streams: 1_000_007,
  tier: 'indie',
};
const record: ChartAlbum = { ...CHART, id: 'npc_album', title: 'Orbit', artist: 'Iron Orchard', cover: null };

beforeEach(() => {
  useCareer(career({ week: 30 }));
  // Replaces the lists inside the shared object, because the catalogue holds on to the object
  // itself.
  Object.assign(CHART_DATA, { songs: [hit], albums: [{ ...record, weeklyUnits: 2_000 }], artists: [] });
});
afterEach(() => {
  Object.assign(CHART_DATA, { songs: [], albums: [], artists: [] });
});

it("shows other artists' music with a share of its streams, and never with the player's label", () => {
  state.label = { ...state.label, signed: true, name: 'Saltmarsh' };
  expect(songOnPulse('npc_1')).toMatchObject({ artist: 'Iron Orchard', plays: 150_001, isMine: false });
  // 2,000 weekly units × 1,500 streams × 15% = 450,000. The weekly units are used because the
  // record has no units.
  expect(albumOnPulse('npc_album')).toMatchObject({ plays: 450_000, tracks: [] });
  expect([songOnPulse('npc_1')?.label, albumOnPulse('npc_album')?.label]).not.toContain('Saltmarsh');
  // The song has a number as its id and is looked up by text, as an id may arrive in either form.
  state.songs = [song({ id: 7, streams: 100 })];
  expect(songOnPulse('7')).toMatchObject({ label: 'Saltmarsh', plays: 15 });
});

it("opens the song of each artist whom the player's label has released, also if two have one title", () => {
  // Without an id, otherTrack falls back on chartRowKey, the key that songOnPulse compares. As
  // both songs are called “Ghost”, the title alone couldn't tell them apart.
  const released = ['Silt', 'Ana Reef'].map((artist, place) => ({
    ...hit,
    id: undefined,
    labelOwned: true,
    labelRelId: `p${place}`,
    title: 'Ghost',
    artist,
  }));
  CHART_DATA.songs = released;
  expect(released.map((song) => songOnPulse(otherTrack(song).id)?.artist)).toEqual(['Silt', 'Ana Reef']);
});

test('every list plays the same first 15 songs of the charts, in an order of its own', () => {
  // The titles are the places on the chart, so the numbers 0 to 14 stand for its first 15 songs.
  CHART_DATA.songs = Array.from({ length: 40 }, (_, place) => ({
    ...hit,
    id: `npc_${place}`,
    title: `${place}`,
  }));
  const lists = PULSE_PLAYLISTS.map((playlist) => playlistTracks(playlist).map(({ title }) => Number(title)));
  const first = Array.from({ length: 15 }, (_, place) => place);
  // Sorted before comparing, because playlistTracks shuffles. toSorted leaves the list as it is
  // for the check of the orders below.
  for (const list of lists) expect(list.toSorted((one, other) => one - other)).toEqual(first);
  // Asks only that the lists don't all share one order, since two shuffles could happen to agree.
  expect(new Set(lists.map(String)).size).toBeGreaterThan(1);
});

it('keeps songs of the player on a list for good, also before their release', () => {
  const pulsePlaylists = ['p_viral'];
  // In week 30, one song is long out and the other is due in week 40. Both stay, because
  // playlistTracks looks at pulsePlaylists and at neither the status nor the week.
  state.songs = [
    song({ title: 'Old', releasedWeek: 1, pulsePlaylists }),
    song({ title: 'Ahead', status: 'scheduled', releasedWeek: 40, pulsePlaylists }),
  ];
  const titles = playlistTracks(pulsePlaylistWith('p_viral')!).map(({ title }) => title);
  expect(titles.sort()).toEqual(['Ahead', 'Ivory Orbit', 'Old']);
});

test('the latest release is the one with the greatest id, and listeners are a part of the streams', () => {
  // The project has the greater id but the earlier week, so going by the week would choose
  // “Earlier” instead.
  state.projects = [project({ id: 8, title: 'Later', status: 'released', releasedWeek: 3 })];
  state.songs = [song({ id: 7, title: 'Earlier', releasedWeek: 21, streams: 1_000 })];
  expect(profileFacts()).toMatchObject({ latest: { title: 'Later' }, streams: 150, listeners: 52 });
});

test('an album lists all of its songs, whatever became of them, and adds them up', () => {
  const album = project({ status: 'released' });
  state.projects = [album];
  state.songs = [
    song({ title: 'Out', project: album.id, streams: 1_000 }),
    song({ title: 'Only on Vinyl', project: album.id, status: 'vinyl-exclusive', streams: 100 }),
  ];
  // 15% of 1,000 and of 100 streams is 150 + 15 = 165, with the vinyl song included.
  const { tracks, plays } = albumOnPulse(album.id)!;
  expect([tracks.map(({ title }) => title), plays]).toEqual([['Out', 'Only on Vinyl'], 165]);
  expect(profileFacts().latest?.plays).toBe(165);
});

test('opening its pages changes nothing in the career', () => {
  const album = project({ status: 'released', releasedWeek: 3 });
  state.projects = [album];
  state.songs = [song({ project: album.id, streams: 900 }), song({ streams: 100 })];
  // A deep copy, so that a change inside a song or project would show as well as a new list.
  const before = structuredClone(state);
  heroCards();
  profileFacts();
  PULSE_PLAYLISTS.forEach(playlistTracks);
  expect(albumOnPulse(String(album.id))).toMatchObject({ plays: 135 });
  // The song on the album brings 135 plays and the other one 15. Only the one without a project is
  // a single.
  expect(profileFacts()).toMatchObject({ streams: 150, singles: [state.songs[1]] });
  expect(state).toEqual(before);
});
