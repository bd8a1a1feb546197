import { formatMoney, formatNumber } from '../../../core/format';
import { state } from '../../../core/state';

/** A tour that is on sale pays for new nights at once. */
export const CashSums = ({ cash = 0 }: { cash?: number }) => (
  <>
    <span class="small min-w-0 flex-1">Halls, people and the longer way</span>
    <span class="text-right">
      <span class={`figure block text-[19px] ${cash > state.cash ? 'text-down' : ''}`}>
        ${formatNumber(Math.round(cash))}
      </span>
      <span class="small mt-1.5 block">You have {formatMoney(state.cash)}</span>
    </span>
  </>
);
