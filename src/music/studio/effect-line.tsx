import { energyCost } from '../../core/energy';
import { formatMoney } from '../../core/format';
import { Icon } from '../../ui/icon';
import type { Effect } from './effect';

interface EffectLineProps {
  of: Effect;
  /** Shows the effect below the price. */
  isStacked?: boolean;
}

/** The price and effect of a choice: "$20.0K · +9.8 quality". */
export function EffectLine({ of: { cash, quality, ...of }, isStacked }: EffectLineProps) {
  const energy = energyCost(of.energy);
  const gain = Math.round(quality * 10) / 10;
  const price = cash > 0 ? formatMoney(cash) : energy > 0 ? '' : 'Free';
  return (
    <>
      <span class={isStacked ? 'block text-body font-[640] text-ink' : ''}>
        {price}
        {price && energy > 0 && ' · '}
        {energy > 0 && (
          <>
            <Icon name="bolt" class="text-[10px] text-gold" /> {energy}
          </>
        )}
      </span>
      {gain > 0 && (
        <>
          {!isStacked && ' · '}
          <span class="whitespace-nowrap text-up large-text:whitespace-normal">+{gain} quality</span>
        </>
      )}
    </>
  );
}
