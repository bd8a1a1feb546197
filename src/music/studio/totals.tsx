import { canPay } from '../../common/price';
import { energyCost } from '../../core/energy';
import { formatBeside, formatNumber } from '../../core/format';
import { state } from '../../core/state';
import { Icon } from '../../ui/icon';
import { receiptOf, totalOf } from './receipt';
import type { Session } from './session';

/** What the session costs so far. */
export function Totals({ made }: { made: Session }) {
  const { cash, ...price } = totalOf(receiptOf(made));
  const energy = energyCost(price.energy);
  const isTooDear = !canPay({ cash });
  const isTooHard = !canPay({ energy });
  return (
    <>
      <span class="small min-w-0 flex-1">This session</span>
      <span class="text-right">
        <span class={`figure session-cost-display block text-[19px] ${isTooDear ? 'text-down' : ''}`}>
          ${formatNumber(cash)}
        </span>
        <span class="small mt-1.5 block whitespace-nowrap">
          {isTooDear && (
            <span class="text-down">
              You have {formatBeside(state.cash, cash)}
              {energy > 0 && ' · '}
            </span>
          )}
          {energy > 0 && (
            <>
              <Icon name="bolt" class="text-gold" />{' '}
              <span class={isTooHard ? 'text-down' : ''}>
                <span class="session-nrg-display">{energy}</span> of {Math.round(state.energy)} energy
              </span>
            </>
          )}
        </span>
      </span>
    </>
  );
}
