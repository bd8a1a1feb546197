import { CHART_DATA } from '../../core/chart-world';
import type { ChartSong } from '../../core/record/chart';
import { releaseWeekOf } from '../../core/record/release';
import type { Song } from '../../core/record/song';
import { releasedSongs } from '../../core/released-songs';
import { state } from '../../core/state';
import { formatVideoDuration } from '../../data/video-formats';
import { chartRowKey } from '../../world/charts/standing';
import type { Destination } from './way';

/** A released song of any artist, as Soundify lists it. */
export interface Track {
  id: number | string;
  title: string;
  /** On the player's songs, always the player. */
  artist: string;
  /** The artist line that is stored with the song. */
  credit: string;
  cover: string | null;
  weeklyStreams: number;
  /** In lower case. */
  genre: string;
  /** In weeks since the release. */
  age: number;
  seconds: number;
  isExplicit: boolean;
  isMine: boolean;
}

export const myTracks = (): Track[] => releasedSongs().map(trackOfMine);

export const trackOfMine = (song: Song): Track => ({
  id: song.id,
  title: song.title,
  artist: state.name,
  credit: song.artist || state.name,
  cover: song.coverArt,
  weeklyStreams: song.weeklyStreams || 0,
  genre: soundifyTrackGenre(song),
  age: soundifyReleaseAge(song),
  seconds: secondsOf(song),
  isExplicit: Boolean(song.explicit),
  isMine: true,
});

export const industryTracks = (): Track[] =>
  CHART_DATA.songs.map((song) => ({
    id: song.id ?? chartRowKey(song),
    title: song.title,
    artist: song.artist,
    credit: song.artist,
    cover: song.cover,
    weeklyStreams: song.weeklyStreams || 0,
    genre: soundifyTrackGenre(song),
    age: soundifyReleaseAge(song),
    seconds: secondsOf({}),
    isExplicit: false,
    isMine: false,
  }));

/** The player's songs open their own page, all others that of their artist. */
export const pageOf = ({ id, artist, isMine }: Pick<Track, 'id' | 'artist' | 'isMine'>): Destination =>
  isMine ? ['song', { id }] : ['artist', { name: artist }];

export const byPlays = (one: Track, other: Track): number => other.weeklyStreams - one.weeklyStreams;
export const newestFirst = (one: Track, other: Track): number => one.age - other.age || byPlays(one, other);

/** Weeks since the release. For other artists' songs, only the weeks on the charts are known. */
export function soundifyReleaseAge(
  song: Partial<Pick<Song, 'releasedWeek' | 'releaseWeek' | 'weeksOnChart'>>,
): number {
  const week = releaseWeekOf(song);
  if (week > 0) return Math.max(0, state.week - week);
  return Math.max(0, song.weeksOnChart || 100);
}

const GENRES = ['pop', 'rap', 'afrobeats', 'rock', 'indie', 'r&b'] as const;

/** The genre of a song. Most songs of other artists have none, so it is chosen by their id and always the same. */
export function soundifyTrackGenre({
  id,
  title,
  genre,
}: Partial<Pick<ChartSong, 'id' | 'title' | 'genre'>>): string {
  if (genre) return genre.toLowerCase();
  let hash = 0;
  for (const unit of String(id || title || '').split(''))
    hash = (Math.imul(hash, 31) + unit.charCodeAt(0)) | 0;
  return GENRES[Math.abs(hash) % GENRES.length]!;
}

const USUAL_SECONDS = 205;
const SHORTEST_SECONDS = 120;

/** The length of a song as Soundify's lists show it. */
const secondsOf = ({ durationSeconds }: Partial<Pick<Song, 'durationSeconds'>>): number =>
  Math.max(SHORTEST_SECONDS, durationSeconds || USUAL_SECONDS);

export const lengthOf = (song: Partial<Pick<Song, 'durationSeconds'>>): string =>
  formatVideoDuration(secondsOf(song));
