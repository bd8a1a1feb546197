/** Implements the functions listed in `the-game.ts`. */

export { removeCareer } from '../core/saving/remove-career';
export { flushSaveNow } from '../core/saving/save-game';
export { writeEverythingAgain } from '../core/saving/write-everything-again';
export { goBack } from '../shell/router/path';
export { exportBackup } from './backup/export-backup';
export { importBackup } from './backup/import-backup';
export { findPortraits } from './find-portraits';
export { loadSavedGame, revealGame } from './load-career';
export { freeMemory, resume, returnToLastView, stepBack } from './page-life/native-moments';
export { createCareer, openCareer, runningCareer } from './switch-career';
