import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';
import { demandForKnown } from './launch-model';

/** The share of a song's old listeners who return for a compilation. */
const COME_BACK = 0.75;
/** For this many weeks after a compilation, the same song brings no listeners to another one. */
const ENOUGH = 96;

/** The extra streams of a song from another release in the week after the compilation comes out. */
export function heardOnBestOf(song: Song): number {
  const { bestOfWeek = Number.NEGATIVE_INFINITY } = song;
  return state.week - bestOfWeek < ENOUGH ? 0 : Math.floor(COME_BACK * demandForKnown(song));
}

/** Called when the compilation is released. */
export function bringBack(song: Song): void {
  const streams = heardOnBestOf(song);
  if (streams === 0) return;
  song._albumLaunchBoost = (song._albumLaunchBoost ?? 0) + streams;
  song.bestOfWeek = state.week;
}
