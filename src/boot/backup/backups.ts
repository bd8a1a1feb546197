import { currentSlot } from '../../core/slots/app-state';
import { chooseFiles } from '../../platform/files';
import { operationNotice } from '../../shell/overlays/operation-notice';
import { theGame } from '../the-game';
import { onBackupChosen } from './progress';

/** Messengers and phones call a backup by several types. */
const FILE_TYPES = '.json,application/json,text/plain,application/octet-stream';

/** Exports the career of this slot, of the current one by default. True when the file was handed over. */
export async function exportSaveBackup(asked?: number | string): Promise<boolean> {
  const slot = slotFrom(asked);
  try {
    const { exportBackup } = await theGame();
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
  try {
    const { importBackup } = await theGame();
    onBackupChosen.run();
    await importBackup(file, slot);
  } catch {
    operationNotice('Import Failed', 'The selected file could not be read.', 'error');
  }
}

const slotFrom = (asked: number | string | undefined): number =>
  Math.max(1, Number.parseInt(String(asked), 10) || currentSlot());
