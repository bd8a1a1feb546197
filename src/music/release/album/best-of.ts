import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';
import { demandForKnown } from './launch-model';

/** Not everybody who knows a song comes back for it. */
const COME_BACK = 0.75;
/** Whoever has a song on one collection wants no other with it for two years. */
const ENOUGH = 96;

/** Streams that a collection brings a song which stays on its own release, in the week after it comes out. */
export function heardOnBestOf(song: Song): number {
  const { bestOfWeek = Number.NEGATIVE_INFINITY } = song;
  return state.week - bestOfWeek < ENOUGH ? 0 : Math.floor(COME_BACK * demandForKnown(song));
}

/** The collection comes out. */
export function bringBack(song: Song): void {
  const streams = heardOnBestOf(song);
  if (streams === 0) return;
  song._albumLaunchBoost = (song._albumLaunchBoost ?? 0) + streams;
  song.bestOfWeek = state.week;
}
