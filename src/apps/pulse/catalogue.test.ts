import { afterEach, beforeEach, expect, it, test } from 'vitest';
import { career, project, song, useCareer } from '../../../testing/careers';
import { CHART_DATA } from '../../core/chart-world';
import type { ChartAlbum, ChartSong } from '../../core/record/chart';
import { state } from '../../core/state';
import { albumOnPulse, otherTrack, songOnPulse } from './catalogue';
import { heroCards } from './for-you/hero-cards';
import { isPlayedOn, playlistTracks } from './playlists/playlist-tracks';
import { PULSE_PLAYLISTS, pulsePlaylistWith } from './playlists.data';
import { profileFacts } from './profile/profile-facts';

const CHART = { chartScore: 1, rank: 1, lastRank: null, peakRank: 1, weeksOnChart: 1 };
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
  Object.assign(CHART_DATA, { songs: [hit], albums: [{ ...record, weeklyUnits: 2_000 }], artists: [] });
});
afterEach(() => {
  Object.assign(CHART_DATA, { songs: [], albums: [], artists: [] });
});

it("shows other artists' music with a share of its streams, and never with the player's label", () => {
  state.label = { ...state.label, signed: true, name: 'Saltmarsh' };
  expect(songOnPulse('npc_1')).toMatchObject({ artist: 'Iron Orchard', plays: 150_001, isMine: false });
  expect(albumOnPulse('npc_album')).toMatchObject({ plays: 450_000, tracks: [] });
  expect([songOnPulse('npc_1')?.label, albumOnPulse('npc_album')?.label]).not.toContain('Saltmarsh');
  state.songs = [song({ id: 7, streams: 100 })];
  expect(songOnPulse('7')).toMatchObject({ label: 'Saltmarsh', plays: 15 });
});

it("opens the song of each artist whom the player's label has released, also if two have one title", () => {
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

test.each(PULSE_PLAYLISTS)('$name has 15 songs by others, also if none of them fits', (playlist) => {
  CHART_DATA.songs = Array.from({ length: 40 }, (_, place) => ({
    ...hit,
    id: `npc_${place}`,
    artist: 'Nobody of Any Genre',
    tier: place < 30 ? 'superstar' : 'mid',
  }));
  const tracks = playlistTracks(playlist);
  expect(tracks).toHaveLength(15);
  const lesserKnown = tracks.filter(({ id }) => Number(String(id).slice(4)) >= 30);
  if (playlist.id === 'p_indie') expect(lesserKnown).toHaveLength(10);
});

test('a list of a genre is filled up with its neighbours, if there are any', () => {
  const artists = ['Nine Elms', 'Don Malecon', 'Grand Marshal Tee', 'Soft Meridian', 'Corina Tull'];
  CHART_DATA.songs = artists.flatMap((artist) =>
    Array.from({ length: 8 }, (_, place) => ({ ...hit, id: `${artist} ${place}`, artist })),
  );
  const played = playlistTracks(pulsePlaylistWith('p_rnb')!).map(({ artist }) => artist);
  expect(new Set(played)).toEqual(new Set(['Corina Tull', 'Grand Marshal Tee']));
});

it('keeps songs of the player on a list for good, and shows none before its release', () => {
  const pulsePlaylists = ['p_viral'];
  state.songs = [
    song({ title: 'New', releasedWeek: 19, pulsePlaylists }),
    song({ title: 'Old', releasedWeek: 18, pulsePlaylists }),
    song({ title: 'Ahead', status: 'scheduled', releasedWeek: 40, pulsePlaylists }),
  ];
  const playlist = pulsePlaylistWith('p_viral')!;
  const titles = playlistTracks(playlist).map(({ title }) => title);
  expect(titles.sort()).toEqual(['Ivory Orbit', 'New', 'Old']);
  expect(state.songs.map((song) => isPlayedOn(playlist, song))).toEqual([true, true, false]);
});

test('the latest release is what came out last, not what was begun last', () => {
  const album = project({ title: 'Begun First', status: 'released', releasedWeek: 30 });
  state.projects = [album];
  state.songs = [song({ title: 'Recorded Later', releasedWeek: 21 })];
  expect(profileFacts().latest).toMatchObject({ title: 'Begun First' });
});

test('the latest release has as many plays on the profile as on its own page', () => {
  const album = project({ status: 'released', releasedWeek: 5 });
  const deluxe = project({ status: 'released', releasedWeek: 9, isDeluxe: true, parentId: album.id });
  state.projects = [deluxe, album];
  state.songs = [deluxe, album].map(({ id }) => song({ project: id, streams: 1_000 }));
  expect([profileFacts().latest?.plays, albumOnPulse(deluxe.id)?.plays]).toEqual([300, 300]);
});

test('the track list of an album names the guests', () => {
  const album = project({ status: 'released' });
  state.projects = [album];
  state.songs = [song({ project: album.id, collabs: [{ name: 'Ida Marlow', price: 0 }] })];
  expect(albumOnPulse(album.id)!.tracks[0]?.artist).toBe(`${state.name} ft. Ida Marlow`);
});

test('an album has no song that is only on its vinyl', () => {
  const album = project({ status: 'released' });
  state.projects = [album];
  state.songs = [
    song({ title: 'Out', project: album.id }),
    song({ title: 'Only on Vinyl', project: album.id, status: 'vinyl-exclusive' }),
  ];
  expect(albumOnPulse(album.id)!.tracks.map(({ title }) => title)).toEqual(['Out']);
});

test('opening its pages changes nothing in the career', () => {
  const album = project({ status: 'released', releasedWeek: 3 });
  state.projects = [album];
  state.songs = [song({ project: album.id, streams: 900 }), song({ streams: 100 })];
  const before = structuredClone(state);
  heroCards();
  profileFacts();
  PULSE_PLAYLISTS.forEach(playlistTracks);
  expect(albumOnPulse(String(album.id))).toMatchObject({ plays: 135 });
  expect(profileFacts()).toMatchObject({ streams: 150, singles: [state.songs[1]] });
  expect(state).toEqual(before);
});
