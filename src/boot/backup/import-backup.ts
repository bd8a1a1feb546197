import { Refusal } from '../../core/refusal';
import { operationNotice } from '../../shell/overlays/operation-notice';
import { askToRestore } from './ask-to-restore';
import { working } from './progress';
import { checkBackup, readBackupText } from './read-backup';

/** Reads and checks a file, then asks whether its career shall go into the slot. Nothing is written before the answer. */
export async function importBackup(file: File, slot: number): Promise<void> {
  try {
    await working('Reading Backup', `Opening ${file.name}…`);
    const text = await readBackupText(file);
    await working('Checking Backup', 'Validating the career data…');
    const backup = checkBackup(text);
    operationNotice(
      'Confirm Restore',
      `Backup checked. Tap Restore to write it into slot ${slot}.`,
      'success',
    );
    askToRestore(backup, slot);
  } catch (error) {
    if (!(error instanceof Refusal)) console.warn('[BACKUP] import failed', error);
    const { title, message } =
      error instanceof Refusal ? error : new Refusal('Import Failed', 'That file is not a valid backup.');
    operationNotice(title, message, 'error');
  }
}
