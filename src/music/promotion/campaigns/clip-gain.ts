import { isReleased } from '../../../core/record/is-it-out';
import type { Song } from '../../../core/record/song';
import { addSongRegionalWeeklyStreams } from '../../../world/charts/country-charts';
import { raiseHype } from '../hype';
import { queuePostReleasePromo } from '../post-release-push';

const MOST_HYPE = 10_000;
const LEAST_TALK = 300;
/** This many views count as one point of effort in `queuePostReleasePromo`. */
const VIEWS_PER_EFFORT = 10;
const PUSH = 'clip';

/** The effect of a clip on its song. */
export interface ClipGain {
  views: number;
  streams: number;
  hype: number;
}

/** Hype for a song that isn't released: people can't stream it yet, so they talk about it instead. */
const talk = ({ streams, hype }: ClipGain): number =>
  Math.min(MOST_HYPE, hype + Math.max(LEAST_TALK, Math.floor(streams * 0.35)));

/** Applies the effect of a clip. A released song gets streams now and in the next weeks, any other gets demand and hype. */
export function bookClipGain(song: Song, gain: ClipGain): void {
  if (isReleased(song)) {
    song.streams += gain.streams;
    addSongRegionalWeeklyStreams(song, gain.streams);
    raiseHype(song, gain.hype);
    pushByClip(song, gain);
    return;
  }
  song.preReleaseDemand += gain.streams * 2;
  raiseHype(song, talk(gain));
}

/** Gives a released song more streams in the three weeks after a clip. */
export const pushByClip = (song: Song, { views }: Pick<ClipGain, 'views'>): unknown =>
  queuePostReleasePromo(song, PUSH, views / VIEWS_PER_EFFORT);
