import { releaseWeekOf } from '../../../core/record/release';
import type { Song } from '../../../core/record/song';
import { releasedSongs } from '../../../core/released-songs';
import { state } from '../../../core/state';
import { highestFirst } from '../highest-first';
import { streamsOf } from '../song-totals';

/** The player's rights to released music, and their value. */
export interface Masters {
  /** The latest release first. */
  songs: Song[];
  streams: number;
  weeklyStreams: number;
  earnings: number;
  value: number;
}

export function masters(): Masters {
  const songs = highestFirst(releasedSongs(), releaseWeekOf);
  let [streams, weeklyStreams, earnings] = [0, 0, 0];
  for (const song of songs) {
    streams += song.streams;
    weeklyStreams += song.weeklyStreams;
    earnings += song.earnings;
  }
  return {
    songs,
    streams,
    weeklyStreams,
    earnings,
    value: Math.floor(earnings * 2.5) + state.buzz * 100,
  };
}

export interface StreamChart {
  /** The most streamed songs first. `width` is in percent of the first one. */
  bars: { song: Song; width: number }[];
  streams: number;
  /** The share of the first song in all streams, in percent. */
  topShare: number;
}

/** The shortest bar that is still visible, in percent. */
const SHORTEST = 5;

export function streamChart(): StreamChart {
  const songs = releasedSongs().sort((one, other) => other.streams - one.streams);
  const streams = streamsOf(songs);
  const most = songs[0]?.streams || 1;
  return {
    bars: songs.map((song) => ({ song, width: Math.max(SHORTEST, (song.streams / most) * 100) })),
    streams,
    topShare: streams > 0 ? Math.floor((songs[0]!.streams / streams) * 100) : 0,
  };
}
