import { energyCost } from '../../core/energy';
import { formatMoney } from '../../core/format';
import { Icon } from '../../ui/icon';
import type { Effect } from './effect';

interface EffectLineProps {
  of: Effect;
  /** What it gives stands below what it takes. */
  isStacked?: boolean;
}

/** "$20.0K · +9.8 quality": what a choice takes, then what it gives. */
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
          <span class="whitespace-nowrap text-up">+{gain} quality</span>
        </>
      )}
    </>
  );
}
