import { currentSlot } from '../../core/saving/app-state';
import { flushSaveNow } from '../../core/saving/save-game';
import { wait } from '../../core/wait';
import { chooseFiles } from '../../platform/files';
import { operationNotice } from '../../shell/overlays/operation-notice';
import { onBackupChosen } from './progress';

/** Messengers and phones call a backup by several types. */
const FILE_TYPES = '.json,application/json,text/plain,application/octet-stream';

/** Exports the career of this slot, of the current one by default. True when the file was handed over. */
export async function exportSaveBackup(asked?: number | string): Promise<boolean> {
  const slot = slotFrom(asked);
  try {
    const { exportBackup } = await import('./export-backup');
    return await exportBackup(slot);
  } catch {
    operationNotice('Export Failed', `Slot ${slot} was not changed.`, 'error');
    return false;
  }
}

/** Lets the player choose a backup for this slot. Call it first thing in the tap, or the phone refuses the chooser. */
export async function triggerImportBackup(asked?: number | string): Promise<void> {
  const slot = slotFrom(asked);
  const [file] = await chooseFiles(FILE_TYPES);
  if (file) await importSaveBackup(file, slot);
}

export async function importSaveBackup(file: File, slot = currentSlot()): Promise<void> {
  onBackupChosen.run();
  try {
    const { importBackup } = await import('./import-backup');
    await importBackup(file, slot);
  } catch {
    operationNotice('Import Failed', 'The selected file could not be read.', 'error');
  }
}

const slotFrom = (asked: number | string | undefined): number =>
  Math.max(1, Number.parseInt(String(asked), 10) || currentSlot());

const PATIENCE_MS = 20_000;

/** The player wants to be sure: saves at once and says how it went, however long that takes. */
export async function saveNowFromSettings(): Promise<void> {
  operationNotice('Saving Game', 'Writing the latest career changes…', 'working');
  const saved = flushSaveNow()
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
