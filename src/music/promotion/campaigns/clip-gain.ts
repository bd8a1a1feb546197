import { isReleased } from '../../../core/record/is-it-out';
import type { Song } from '../../../core/record/song';
import { raiseHype } from '../hype';

const MOST_HYPE = 10_000;

/** Adds the effect of a ClipTok clip to its song. For an unreleased song, the streams become people who wait for it. */
export function bookClipGain(song: Song, gain: { streams: number; hype: number }): void {
  if (isReleased(song)) {
    song.streams += gain.streams;
    raiseHype(song, gain.hype);
    return;
  }
  song.preReleaseDemand += gain.streams * 2;
  raiseHype(song, Math.min(MOST_HYPE, gain.hype + Math.max(300, Math.floor(gain.streams * 0.35))));
}
