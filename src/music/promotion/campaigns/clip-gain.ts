import { isReleased } from '../../../core/record/is-it-out';
import type { Song } from '../../../core/record/song';
import { addSongRegionalWeeklyStreams } from '../../../world/charts/country-charts';
import { raiseHype } from '../hype';
import { likelyStreams, queuePostReleasePromo } from '../post-release-push';

const MOST_HYPE = 10_000;
const LEAST_TALK = 300;
/** So many who have watched a clip are worth one point of a campaign's effort. */
const VIEWS_PER_EFFORT = 10;
const PUSH = 'clip';

/** What those who watch a clip do for its song. */
export interface ClipGain {
  views: number;
  streams: number;
  hype: number;
  /** Of several in one week, only this part of the attention is left for it. */
  part?: number;
}

/**
 * Nobody can stream a song that is not out: those who would have wait for it instead, and talk about it.
 */
const talk = ({ streams, hype, part = 1 }: ClipGain): number =>
  Math.min(MOST_HYPE, hype + Math.max(Math.floor(LEAST_TALK * part), Math.floor(streams * 0.35)));

/** What a ClipTok clip does for the song it plays: some listen at once, more of them in the weeks after. */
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

/** People have watched a clip with a song that is out, and go on looking for it. */
export const pushByClip = (song: Song, { views, part }: Pick<ClipGain, 'views' | 'part'>): unknown =>
  queuePostReleasePromo(song, PUSH, ...effortOf(views, part));

/** Views are fewer already where others were posted before. */
const effortOf = (views: number, part = 1) => [views / part / VIEWS_PER_EFFORT, part] as const;

export interface LikelyGain {
  streams: number;
  /** None for a song that is out. */
  hype: number;
}

/** About what `bookClipGain` would come to. */
export const likelyClipGain = (song: Song, gain: ClipGain): LikelyGain =>
  isReleased(song)
    ? { streams: gain.streams + likelyStreams(song, PUSH, ...effortOf(gain.views, gain.part)), hype: 0 }
    : { streams: 0, hype: talk(gain) };
