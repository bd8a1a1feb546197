import { repairAwardSaveData } from '../../career/awards/repair-award-data';
import type { RepairMarks } from '../../core/record/career';
import { isPending } from '../../core/record/tour-stop';
import { state } from '../../core/state';
import { retagAllSongs } from '../../sim/model/song-performance';
import { deflateVideoViews, recountVideoReactions, restoreSocialCounters } from './audience-repairs';
import { linkAwardedWorks, recordBareWins } from './award-wins';
import { capFlops, revalueCatalogue, syncWeeklyStreams } from './stream-repairs';

/** What a loaded career goes through, in this order. What doesn't run once runs at every load. */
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
  once('_qualityHeardV1', 'Getting used to quality skipped:', () => {
    state.qualityHeardFrom = state.week;
  }),
  linkAwardedWorks,
  recordBareWins,
  repairAwardSaveData,
  fillDifficulty,
];

export function repairOldCareer(): void {
  for (const repair of REPAIRS) repair();
}

/** What waits until the artist is out of jail. */
export function repairFreeCareer(): void {
  repairTourPosition();
  if (state._streamsMigrated) return;
  syncWeeklyStreams();
  retagAllSongs();
  // Only now: when it fails, the next load tries again.
  state._streamsMigrated = true;
}

/** A new career never had the faults of the old ones, and its figures must not jump when it is opened again. */
export const NOTHING_TO_REPAIR: Required<RepairMarks> = {
  _ytFixV1: true,
  _ytFixV2: true,
  _socialCounterRepairV1: true,
  _flopRecapV1: true,
  _revaluedV2: true,
  _streamsMigrated: true,
  _qualityHeardV1: true,
};

/** A repair that failed is not tried again: half done, it could make things worse the second time. */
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

function fillDifficulty(): void {
  if (!state.difficulty) state.difficulty = 'normal';
}

/** A tour on the road goes on at its first date that was neither played nor cancelled. */
export function repairTourPosition(): void {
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
