import { isReleased } from '../../../core/record/is-it-out';
import type { Song } from '../../../core/record/song';
import { addSongRegionalWeeklyStreams } from '../../../world/charts/country-charts';
import { raiseHype } from '../hype';

const MOST_HYPE = 10_000;
const LEAST_TALK = 300;

/** The effect of a clip on its song. */
export interface ClipGain {
  streams: number;
  hype: number;
}

/** Hype for a song that isn't released: people can't stream it yet, so they talk about it instead. */
const talk = ({ streams, hype }: ClipGain): number =>
  Math.min(MOST_HYPE, hype + Math.max(LEAST_TALK, Math.floor(streams * 0.35)));

/** Applies the effect of a clip. A released song gets streams, any other gets demand and hype. */
export function bookClipGain(song: Song, gain: ClipGain): void {
  if (isReleased(song)) {
    song.streams += gain.streams;
    addSongRegionalWeeklyStreams(song, gain.streams);
    raiseHype(song, gain.hype);
    return;
  }
  song.preReleaseDemand += gain.streams * 2;
  raiseHype(song, talk(gain));
}
