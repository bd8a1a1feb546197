import { sameId } from '../../../core/ids';
import { count } from '../../../core/numbers';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';
import { heardInAll, LISTENING, type Listening } from '../../../sim/model/listening';
import { projectWith, songWith } from '../../catalog/find';
import { trendOf } from '../figures/trend';

/** An album, or a single song. */
export interface Subject {
  kind: 'album' | 'song';
  title: string;
  type: string;
  cover: string | null;
  songs: Song[];
}

export function subjectOf(kind: Subject['kind'], id: number): Subject | null {
  if (kind === 'song') {
    const song = songWith(id);
    return song ? { kind, title: song.title, type: 'Single', cover: song.coverArt, songs: [song] } : null;
  }
  const album = projectWith(id);
  if (!album) return null;
  const listed = new Set((album.songs ?? []).map(String));
  const songs = state.songs.filter(
    (song) => (song.project !== null && sameId(song.project, album.id)) || listed.has(String(song.id)),
  );
  return { kind, title: album.title, type: album.type || 'Album', cover: album.coverArt, songs };
}

export interface DeepDiveFigures {
  streams: number;
  weekly: number;
  earnings: number;
  /** An estimate: one listener for every three weekly plays. */
  listeners: number;
  perDay: number;
  /** From 0 to 100. */
  quality: number;
  rising: number;
  /** The most streamed first. */
  ranked: Song[];
  platforms: Listening;
}

export function deepDiveFigures(songs: readonly Song[]): DeepDiveFigures {
  const sum = (figure: (song: Song) => unknown) => songs.reduce((all, song) => all + count(figure(song)), 0);
  const weekly = sum((song) => song.weeklyStreams);
  return {
    streams: sum((song) => song.streams),
    weekly,
    earnings: sum((song) => song.earnings),
    listeners: Math.floor(weekly / 3.2),
    perDay: Math.floor(weekly / 7),
    quality: songs.length > 0 ? Math.round(sum((song) => song.quality) / songs.length) : 0,
    rising: songs.filter((song) => trendOf(song) === 'Rising').length,
    ranked: [...songs].sort((one, other) => count(other.streams) - count(one.streams)),
    platforms: platformsOf(songs),
  };
}

function platformsOf(songs: readonly Song[]): Listening {
  const totals = { spotify: 0, apple: 0, soundcloud: 0, pulse: 0, tidal: 0 };
  for (const song of songs) {
    const heard = heardInAll(song);
    for (const service of LISTENING) totals[service] += heard[service];
  }
  return totals;
}
