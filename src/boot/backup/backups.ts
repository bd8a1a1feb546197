import { currentSlot } from '../../core/saving/app-state';
import { chooseFile } from '../../platform/files';
import { operationNotice } from '../../shell/overlays/operation-notice';
import { onBackupChosen } from './moments';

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
export function triggerImportBackup(asked?: number | string): void {
  const slot = slotFrom(asked);
  chooseFile('cvt-import-file', FILE_TYPES, (file) => importSaveBackup(file, slot));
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
