/** Everything that takes part when careers are saved, read and replaced. `fresh-pages.ts` makes one script of it. */
export { exportBackup } from '../src/boot/backup/export-backup';
export { checkBackup } from '../src/boot/backup/read-backup';
export { restoreBackup } from '../src/boot/backup/restore-backup';
export { loadSavedGame } from '../src/boot/load-career';
export { saveNowAndThen } from '../src/boot/page-life/save-triggers';
export { loadAppStateFromNative } from '../src/boot/read-device';
export { mogulCaptureNow, mogulCaptureTimelineSnapshot } from '../src/boot/timeline/capture';
export { mogulConfirmRestore } from '../src/boot/timeline/go-back';
export { copyCareer } from '../src/core/career-copy';
export { setPage } from '../src/core/page';
export { hurrySave } from '../src/core/saving/changes';
export { keepPicture } from '../src/core/saving/picture-intake';
export {
  beforeSave,
  flushSaveNow,
  readyForWeek,
  saveGame,
  saveOnceSettled,
} from '../src/core/saving/save-game';
export { session } from '../src/core/saving/session';
export { isShort, timelineOf } from '../src/core/saving/timeline';
export { saveTrouble } from '../src/core/saving/trouble';
export { tryPicturesAgain } from '../src/core/saving/write-career';
export { appState } from '../src/core/slots/app-state';
export { replaceState, state } from '../src/core/state';
export { purgeSongsFromCareer, removeProjects } from '../src/music/catalog/works/purge';
export { setStore } from '../src/platform/store/store';
