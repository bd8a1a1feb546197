import { count } from '../../../core/numbers';
import { heardInAll, LISTENING, type Listening } from '../../../sim/model/listening';
import { projectWith, songWith } from '../../catalog/find';
import { projectAllTracks, rowOf, type TrackRow } from '../../catalog/tracks';
import { trendOf } from '../figures/trend';

/** An album, or a single song. */
export interface Subject {
  kind: 'album' | 'song';
  title: string;
  type: string;
  cover: string | null;
  tracks: TrackRow[];
}

export function subjectOf(kind: Subject['kind'], id: number): Subject | null {
  if (kind === 'song') {
    const song = songWith(id);
    return song
      ? { kind, title: song.title, type: 'Single', cover: song.coverArt, tracks: [rowOf(song, 1, false)] }
      : null;
  }
  const album = projectWith(id);
  if (!album) return null;
  return {
    kind,
    title: album.title,
    type: album.type || 'Album',
    cover: album.coverArt,
    tracks: projectAllTracks(album),
  };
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
  ranked: TrackRow[];
  platforms: Listening;
}

export function deepDiveFigures(tracks: readonly TrackRow[]): DeepDiveFigures {
  const sum = (figure: (track: TrackRow) => unknown) =>
    tracks.reduce((all, track) => all + count(figure(track)), 0);
  const weekly = sum((track) => track.weeklyStreams);
  return {
    streams: sum((track) => track.streams),
    weekly,
    earnings: sum((track) => track.earnings),
    listeners: Math.floor(weekly / 3.2),
    perDay: Math.floor(weekly / 7),
    quality: tracks.length > 0 ? Math.round(sum((track) => track.quality) / tracks.length) : 0,
    rising: tracks.filter(({ song }) => song && trendOf(song) === 'Rising').length,
    ranked: [...tracks].sort((one, other) => count(other.streams) - count(one.streams)),
    platforms: platformsOf(tracks),
  };
}

function platformsOf(tracks: readonly TrackRow[]): Listening {
  const totals = { spotify: 0, apple: 0, soundcloud: 0, pulse: 0, tidal: 0 };
  for (const { song, streams } of tracks) {
    const heard = heardInAll(song ?? { streams });
    for (const service of LISTENING) totals[service] += heard[service];
  }
  return totals;
}
