import type { Song } from '../../core/record/song';
import { formatVideoDuration } from '../../data/video-formats';

const USUAL_SECONDS = 205;
const SHORTEST_SECONDS = 120;

/** The length of a song as Soundify's lists show it. */
export const secondsOf = ({ durationSeconds }: Partial<Pick<Song, 'durationSeconds'>>): number =>
  Math.max(SHORTEST_SECONDS, durationSeconds || USUAL_SECONDS);

export const lengthOf = (song: Partial<Pick<Song, 'durationSeconds'>>): string =>
  formatVideoDuration(secondsOf(song));
