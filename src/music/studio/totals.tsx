/*
 * Shows the session's cost in money and energy on a button that opens the itemised receipt. Both
 * views start from `receiptOf`, so the total and the lines come from the same calculation.
 */
import { formatMoney } from '../../core/format';
import { openSheet } from '../../shell/overlays/sheet';
import { Icon } from '../../ui/icon';
import { useLive } from '../../ui/use-live';
import { receiptOf, totalOf } from './receipt';
import { ReceiptLines } from './receipt-lines';
import { type Session, session } from './session';

/** What the session costs so far. A tap shows each cost. */
export function Totals({ made }: { made: Session }) {
  const { cash, energy } = totalOf(receiptOf(made));
  return (
    <button
      type="button"
      class="finger justify-self-end text-right text-[13px] leading-tight active:opacity-60"
      onClick={() => openSheet('This session', SessionSums)}
    >
      <span class="session-cost-display figure block text-[17px]">{formatMoney(cash)}</span>
      <span class="whitespace-nowrap text-ink-2">
        <span class="session-nrg-display">{energy}</span>{' '}
        <Icon name="bolt" label="Energy" class="text-gold" />
      </span>
    </button>
  );
}

/** Everything that the session costs. */
function SessionSums() {
  // The sheet is opened without props, so it reads the session itself, and it shows nothing once
  // the session is null.
  const made = useLive(session);
  return made && <ReceiptLines lines={receiptOf(made)} />;
}
