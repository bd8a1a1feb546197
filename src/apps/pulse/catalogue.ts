import { shuffled } from '../../core/chance';
import { CHART_DATA } from '../../core/chart-world';
import { sameId } from '../../core/ids';
import { sumOf } from '../../core/numbers';
import type { ChartAlbum, ChartSong } from '../../core/record/chart';
import { isReleased } from '../../core/record/is-it-out';
import type { Project } from '../../core/record/project';
import type { Song } from '../../core/record/song';
import { playsOfSong } from '../../core/record/streams';
import { state } from '../../core/state';
import { projectWith, songWith } from '../../music/catalog/find';
import { playedAround } from '../../music/catalog/played-around';
import { releaseLabelOf } from '../../music/catalog/release-label';
import { projectAllTracks } from '../../music/catalog/tracks';
import { getNPCProfile } from '../../world/artists/profile';
import { chartRowKey } from '../../world/charts/standing';
import type { PulsePlaylist } from './playlists.data';

/** A song of any artist, as Pulse lists it. */
export interface Track {
  id: number | string;
  title: string;
  artist: string;
  cover: string | null;
  /** Streams on Pulse. */
  plays: number;
  isMine: boolean;
}

/** Songs that Pulse hasn't counted get 15% of their streams. */
const SHARE = 15;
const STREAMS_A_UNIT = 1_500;

export const pulsePlays = (song: Pick<Song, 'streams'> & Partial<Pick<Song, 'platStreams'>>): number =>
  playsOfSong(song, 'pulse', SHARE);

export const myTrack = (song: Song): Track => ({
  id: song.id,
  title: song.title,
  artist: song.artist || state.name,
  cover: song.coverArt,
  plays: pulsePlays(song),
  isMine: true,
});

export const otherTrack = (song: ChartSong): Track => ({
  id: song.id ?? chartRowKey(song),
  title: song.title,
  artist: song.artist,
  cover: song.cover || song.coverArt || null,
  plays: pulsePlays(song),
  isMine: false,
});

/** Other artists' music shows their label, never the player's. */
const labelOfOthers = ({ artist, labelName }: { artist: string; labelName?: string }): string =>
  labelName || getNPCProfile(artist).label;

/** A song with its label. The player's own record is there if it is theirs. */
interface OpenSong extends Track {
  label: string;
  song?: Song;
}

export function songOnPulse(id: number | string): OpenSong | undefined {
  const song = songWith(id);
  if (song) return { ...myTrack(song), label: releaseLabelOf(song), song };
  const other = CHART_DATA.songs.find((each) => chartRowKey(each) === String(id));
  return other && { ...otherTrack(other), label: labelOfOthers(other) };
}

/** The ids of the songs that are played together with this one. */
export const songsAround = ({ song, artist }: OpenSong): (number | string)[] =>
  song
    ? playedAround(song).map(({ id }) => id)
    : CHART_DATA.songs.filter((other) => other.artist === artist).map(chartRowKey);

interface OpenAlbum extends Omit<Track, 'isMine'> {
  type: string;
  label: string;
  /** Tracks without an id have no page. Empty for other artists, whose track lists aren't known. */
  tracks: (Omit<Track, 'id' | 'isMine'> & { id?: number })[];
}

export function albumOnPulse(id: number | string): OpenAlbum | undefined {
  const album = projectWith(id);
  if (album) return isReleased(album) ? myAlbum(album) : undefined;
  const other = CHART_DATA.albums.find((each) => sameId(each.id, id));
  return other && otherAlbum(other);
}

function myAlbum(album: Project): OpenAlbum {
  const tracks = projectAllTracks(album).map(({ song, title, artist, coverArt, streams }) => ({
    id: song?.id,
    title,
    artist,
    cover: coverArt,
    plays: pulsePlays(song ?? { streams }),
  }));
  return {
    id: album.id,
    title: album.title,
    artist: state.name,
    cover: album.coverArt,
    type: album.type || 'Album',
    label: releaseLabelOf(album),
    plays: sumOf(tracks, ({ plays }) => plays),
    tracks,
  };
}

function otherAlbum(album: ChartAlbum): OpenAlbum {
  const { title, artist, cover, units, weeklyUnits } = album;
  return {
    id: album.id ?? title,
    title,
    artist,
    cover,
    type: 'Album',
    label: labelOfOthers(album),
    plays: Math.floor(((units || weeklyUnits || 10_000) * STREAMS_A_UNIT * SHARE) / 100),
    tracks: [],
  };
}

/** Every list also plays the top of the charts. */
const OTHERS = 15;

/** The songs on a playlist, in another order each time. */
export function playlistTracks({ id }: PulsePlaylist): Track[] {
  const mine = state.songs.filter(({ pulsePlaylists }) => pulsePlaylists.includes(id));
  const others = CHART_DATA.songs.filter(({ isPlayer }) => !isPlayer).slice(0, OTHERS);
  return shuffled([...mine.map(myTrack), ...others.map(otherTrack)]);
}
