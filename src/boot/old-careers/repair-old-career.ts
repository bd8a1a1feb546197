import { repairAwardSaveData } from '../../career/awards/repair-award-data';
import type { RepairMarks } from '../../core/record/career';
import { isPending } from '../../core/record/tour-stop';
import { state } from '../../core/state';
import { retagAllSongs } from '../../sim/model/song-performance';
import { deflateVideoViews, recountVideoReactions, restoreSocialCounters } from './audience-repairs';
import { linkAwardedWorks } from './award-wins';
import { splitJointNames } from './compilation-credits';
import { capFlops, revalueCatalogue, syncWeeklyStreams } from './stream-repairs';

/** All repairs of a loaded career, in order. Those without a mark run at every load. */
const REPAIRS: readonly (() => void)[] = [
  once('_ytFixV1', 'VidTube de-inflation skipped:', deflateVideoViews),
  once('_ytFixV2', 'VidTube V2 recap skipped:', recountVideoReactions),
  once('_socialCounterRepairV1', 'Social counter repair skipped:', restoreSocialCounters),
  retagAllSongs,
  once('_flopRecapV1', 'flop re-cap skipped:', capFlops),
  once('_revaluedV2', 'Revaluation v2 skipped (non-fatal):', () => {
    revalueCatalogue();
    retagAllSongs();
  }),
  splitJointNames,
  linkAwardedWorks,
  repairAwardSaveData,
];

export function repairOldCareer(): void {
  for (const repair of REPAIRS) repair();
}

/** These repairs wait until the artist is out of jail. */
export function repairFreeCareer(): void {
  repairTourPosition();
  if (state._streamsMigrated) return;
  syncWeeklyStreams();
  retagAllSongs();
  // Set this at the end, so that a failed repair is tried again.
  state._streamsMigrated = true;
}

/** New careers begin with all marks: today's rules have worked out their figures, and no repair may change them. */
export const NOTHING_TO_REPAIR: Required<RepairMarks> = {
  _ytFixV1: true,
  _ytFixV2: true,
  _socialCounterRepairV1: true,
  _flopRecapV1: true,
  _revaluedV2: true,
  _streamsMigrated: true,
};

/** Runs a repair once. A failed one isn't repeated, because a half-done repair could do more damage the second time. */
function once(mark: keyof RepairMarks, warning: string, repair: () => void): () => void {
  return () => {
    if (state[mark]) return;
    try {
      repair();
    } catch (error) {
      console.warn(warning, error);
    }
    state[mark] = true;
  };
}

/** Makes a running tour continue with the first date that is still to come. */
function repairTourPosition(): void {
  const { tour } = state;
  if (!tour?.active || !Array.isArray(tour.schedule)) return;
  const next = tour.schedule.findIndex(isPending);
  const index = next === -1 ? tour.schedule.length : next;
  if (tour.currentStopIndex !== index) {
    console.info(`Tour repair: currentStopIndex was ${tour.currentStopIndex}, correcting to ${index}`);
    tour.currentStopIndex = index;
  }
  tour.totalStops = tour.schedule.length;
}
