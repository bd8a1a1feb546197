/*
 * Turns the id of an album or song into track rows, and the rows into the figures of a deep dive.
 * `subjectOf` finds the subject, `deepDiveFigures` sums up its tracks, and `trendOf` and
 * `platformsOf` supply the parts that need more than a sum. Nothing is cached here, so a caller
 * sees a changed state only by calling again.
 */
import { count } from '../../../core/numbers';
import { releaseWeekOf } from '../../../core/record/release';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';
import { heardInAll, LISTENING, type Listening } from '../../../sim/model/listening';
import { projectWith, songWith } from '../../catalog/find';
import { earningsOf, meanQuality, streamsOf, weeklyStreamsOf } from '../../catalog/song-totals';
import { projectAllTracks, rowOf, type TrackRow } from '../../catalog/tracks';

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
  /**
   * Counts the rows whose song is rising; rows without a song never count, though they are in
   * `ranked`.
   */
  rising: number;
  /** The most streamed first. */
  ranked: TrackRow[];
  platforms: Listening;
}

/**
 * `ranked` sorts a copy, because `sort` would reorder the caller's list; tracks with equal streams
 * keep their order.
 */
export function deepDiveFigures(tracks: readonly TrackRow[]): DeepDiveFigures {
  const weekly = weeklyStreamsOf(tracks);
  return {
    streams: streamsOf(tracks),
    weekly,
    earnings: earningsOf(tracks),
    listeners: Math.floor(weekly / 3.2),
    perDay: Math.floor(weekly / 7),
    quality: meanQuality(tracks),
    rising: tracks.filter(({ song }) => song && trendOf(song) === 'Rising').length,
    ranked: [...tracks].sort((one, other) => other.streams - one.streams),
    platforms: platformsOf(tracks),
  };
}

/** How often people played the tracks on each service. */
export function platformsOf(tracks: readonly TrackRow[]): Listening {
  const totals = { spotify: 0, apple: 0, soundcloud: 0, pulse: 0, tidal: 0 };
  for (const { song, streams } of tracks) {
    // A row without a song has only its total to spread over the services.
    const heard = heardInAll(song ?? { streams });
    for (const service of LISTENING) totals[service] += heard[service];
  }
  return totals;
}

export type Trend = 'Rising' | 'Stable' | 'Cooling';

/** Whether a song is growing: compares last week with its average week. */
export function trendOf(song: Song): Trend {
  // A song released in week 2 is 10 weeks old in week 12. One without a release week, or released
  // this week, counts as 1 week old.
  const age = Math.max(1, state.week - (releaseWeekOf(song) || state.week));
  // With 1,000 streams over 10 weeks the average is 100, so 108 in the last week is already rising
  // and 82 is cooling. The lower bound of 1 prevents a division by zero.
  const velocity = count(song.weeklyStreams) / Math.max(1, count(song.streams) / age);
  if (velocity >= 1.08) return 'Rising';
  return velocity <= 0.82 ? 'Cooling' : 'Stable';
}
