import { canPay } from '../../common/price';
import { energyCost } from '../../core/energy';
import { formatBeside, formatNumber } from '../../core/format';
import { state } from '../../core/state';
import { Icon } from '../../ui/icon';
import { expectedQuality } from './quality';
import { receiptOf, totalOf } from './receipt';
import type { Session } from './session';
import css from './studio.module.css';

/** The expected quality and the price, worked out by the same rules as at the recording. */
export function Totals({ made }: { made: Session }) {
  const [from, to] = expectedQuality(made, state.skills);
  const { cash, ...price } = totalOf(receiptOf(made));
  const energy = energyCost(price.energy);
  const isTooDear = !canPay({ cash });
  const isTooHard = !canPay({ energy });
  return (
    <>
      <span class="min-w-0 flex-1">
        <span class="small block">Expected quality</span>
        <span class="mt-1.5 flex items-center gap-2.5">
          <span class="figure text-[24px] whitespace-nowrap">{from === to ? to : `${from}–${to}`}</span>
          <span class={css.range} style={{ '--from': `${from}%`, '--to': `${to}%` }} />
        </span>
      </span>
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
