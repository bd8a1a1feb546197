/*
 * Opens a sheet with the receipt of the open session, worked out from its current data, and shows
 * nothing while there is none.
 */
import { openSheet } from '../../shell/overlays/sheet';
import { useLive } from '../../ui/use-live';
import { receiptOf } from './receipt';
import { ReceiptLines } from './receipt-lines';
import { session } from './session';

export const openSessionSums = (): void => openSheet('This session', SessionSums);

/** Everything that the session costs. */
function SessionSums() {
  const made = useLive(session);
  return made && <ReceiptLines lines={receiptOf(made)} />;
}
