import { steps } from '../../core/steps';
import { wait } from '../../core/wait';
import { operationNotice } from '../../shell/overlays/operation-notice';

/** Runs when the player has chosen a backup file. */
export const onBackupChosen = steps('backup chosen');
/** Runs when a career from a backup is in its slot. If it replaces the running one, it is opened afterwards. */
export const onCareerRestored = steps<[slot: number]>('career restored');

/** Shows what is being done. Waits until it is visible, because reading and packing a long career blocks the page. */
export async function working(title: string, message: string): Promise<void> {
  operationNotice(title, message, 'working');
  await wait(40);
}
