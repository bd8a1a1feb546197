/*
 * Cuts released flops in `state` to a fixed maximum of streams.
 */
import { figure } from '../../core/figures';
import { state } from '../../core/state';
import { splitPlatforms } from '../../sim/model/platform-split';

const MOST_STREAMS = 10_000_000;

/** A flop can't have been heard by everybody. */
export function capFlops(): void {
  for (const song of state.songs) {
    if (song.status !== 'released' || song.releaseEvent !== 'flop' || figure(song.streams) <= MOST_STREAMS)
      continue;
    song.streams = MOST_STREAMS;
    // The split is made anew, because the old one belonged to the larger total.
    song.platStreams = splitPlatforms(MOST_STREAMS);
  }
}
