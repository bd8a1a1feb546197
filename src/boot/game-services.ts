/** Implements the functions listed in `the-game.ts`. */
import { orRefuse } from '../core/refusal';
import type { Game } from './the-game';

export { removeCareer } from '../core/saving/remove-career';
export { flushCareerAlone, flushSaveNow } from '../core/saving/save-game';
export { writeEverythingAgain } from '../core/saving/write-everything-again';
export { goBack } from '../shell/router/path';
export { exportBackup } from './backup/export-backup';
export { findPortraits } from './find-portraits';
export { loadSavedGame, revealGame } from './load-career';
export { freeMemory, resume, returnToLastView, stepBack, stepHome } from './page-life/native-moments';
export { createCareer, openCareer, runningCareer } from './switch-career';

/**
 * The code for restoring backups is loaded on the first call, not together with the exports above.
 * `orRefuse` wraps only this import, so an error from the restore itself reaches the caller
 * unchanged. The arguments are passed on as they came.
 */
export const importBackup: Game['importBackup'] = async (...asked) =>
  (await orRefuse(import('./backup/import-backup'))).importBackup(...asked);
