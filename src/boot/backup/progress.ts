import { steps } from '../../core/steps';
import { wait } from '../../core/wait';
import { operationNotice } from '../../shell/overlays/operation-notice';

/** The player came back from the file chooser with a file. */
export const onBackupChosen = steps('backup chosen');
/** A career from a file is in its slot, and open when it belongs on the screen. */
export const onCareerRestored = steps<[slot: number]>('career restored');

/** Says what comes next, and lets the screen show it: reading and packing a long career stops the page for a while. */
export async function working(title: string, message: string): Promise<void> {
  operationNotice(title, message, 'working');
  await wait(40);
}
