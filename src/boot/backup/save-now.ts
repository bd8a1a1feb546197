/*
 * Runs a save that the player asked for, with notices for its start, a long wait and its result.
 * The save is started once: when patience runs out, the notice changes but the save goes on.
 */
import { flushSaveNow } from '../../core/saving/save-game';
import { untilShown, wait } from '../../core/wait';
import { operationNotice } from '../../shell/overlays/operation-notice';

const PATIENCE_MS = 20_000;

/** Saves at once because the player asked for it, and reports the result, however long that takes. */
export async function saveNowFromSettings(): Promise<void> {
  operationNotice('Saving Game', 'Writing the latest career changes…', 'working');
  // A rejected save becomes false before `report`, so it also ends in the failure notice.
  const saved = untilShown()
    .then(flushSaveNow)
    .catch(() => false)
    .then(report);
  const isDone = await Promise.race([saved.then(() => true), wait(PATIENCE_MS).then(() => false)]);
  if (isDone) return;
  operationNotice('Still Saving', 'This career is large — finishing in the background.', 'working');
  await saved;
}

function report(isSaved: boolean): void {
  if (isSaved) operationNotice('Game Saved', 'Your offline save is protected.', 'success');
  else operationNotice('Save Failed', 'The previous save is still protected.', 'error');
}
