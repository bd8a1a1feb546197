import { wait } from '../../core/wait';
import { operationNotice } from '../../shell/overlays/operation-notice';

/** Says what comes next, and lets the screen show it: reading and packing a long career stops the page for a while. */
export async function working(title: string, message: string): Promise<void> {
  operationNotice(title, message, 'working');
  await wait(40);
}
