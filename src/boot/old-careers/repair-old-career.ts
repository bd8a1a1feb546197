import { repairAwardSaveData } from '../../career/awards/repair-award-data';
import type { RepairMarks } from '../../core/record/career';
import { state } from '../../core/state';
import { retagAllSongs } from '../../sim/model/song-tags';
import { linkAwardedWorks, recordBareWins } from './award-wins';
import { capFlops } from './flops';
import { revalueCatalogue } from './revaluation';
import { restoreSocialCounters } from './social-counters';
import { syncWeeklyStreams } from './stream-sync';
import { repairTourPosition } from './tour-position';
import { deflateVideoViews, recountVideoReactions } from './vidtube-figures';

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
  linkAwardedWorks,
  repairAwardSaveData,
  recordBareWins,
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
