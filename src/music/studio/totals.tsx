import { formatMoney } from '../../core/format';
import { Icon } from '../../ui/icon';
import { receiptOf, totalOf } from './receipt';
import type { Session } from './session';
import { openSessionSums } from './session-sums';

/** What the session costs so far. A tap shows each cost. */
export function Totals({ made }: { made: Session }) {
  const { cash, energy } = totalOf(receiptOf(made));
  return (
    <button
      type="button"
      class="finger justify-self-end text-right text-[13px] leading-tight active:opacity-60"
      onClick={openSessionSums}
    >
      <span class="session-cost-display figure block text-[17px]">{formatMoney(cash)}</span>
      <span class="whitespace-nowrap text-ink-2">
        <span class="session-nrg-display">{energy}</span>{' '}
        <Icon name="bolt" label="Energy" class="text-gold" />
      </span>
    </button>
  );
}
