import { formatBeside, formatMoney, formatNumber, withSign } from '../../../core/format';
import { state } from '../../../core/state';

interface CashSumsProps {
  cash: number;
  /** What is likely to be left of it in the end. */
  result: number;
}

/** A tour that is on sale pays for new nights at once: halls, people and the longer way. */
export const CashSums = ({ cash, result }: CashSumsProps) => (
  <>
    <span class="min-w-0 flex-1">
      <span class="small block">Likely result</span>
      <span
        class={`figure mt-1.5 block text-[22px] whitespace-nowrap ${result < 0 ? 'text-down' : 'text-up'}`}
      >
        {withSign(result, formatMoney)}
      </span>
    </span>
    <span class="text-right">
      <span class={`figure block text-[19px] ${cash > state.cash ? 'text-down' : ''}`}>
        ${formatNumber(Math.round(cash))}
      </span>
      <span class="small mt-1.5 block whitespace-nowrap">You have {formatBeside(state.cash, cash)}</span>
    </span>
  </>
);
