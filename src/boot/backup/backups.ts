import { Refusal } from '../../core/refusal';
import { currentSlot } from '../../core/slots/app-state';
import { chooseFiles } from '../../platform/files';
import { operationNotice } from '../../shell/overlays/operation-notice';
import { theGame } from '../the-game';
import { onBackupChosen } from './progress';

/** The file types by which messengers and phones know a backup. */
const FILE_TYPES = '.json,application/json,text/plain,application/octet-stream';

/** Exports the career of this slot, or the current one. True if the file was saved or shared. */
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

/**
 * Lets the player choose a backup to restore into this slot. Call it first thing in the tap, or the phone refuses to
 * open the chooser.
 */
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
  } catch (fault) {
    const { title, message } =
      fault instanceof Refusal ? fault : new Refusal('Import Failed', 'The selected file could not be read.');
    operationNotice(title, message, 'error');
  }
}

const slotFrom = (asked: number | string | undefined): number =>
  Math.max(1, Number.parseInt(String(asked), 10) || currentSlot());
