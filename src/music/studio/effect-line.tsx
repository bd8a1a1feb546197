import { formatMoney } from '../../core/format';
import { Icon } from '../../ui/icon';
import type { Effect } from './effect';

/** The price and effect of a choice: "$20.0K · +9.8 quality". */
export function EffectLine({ of }: { of: Effect }) {
  const { cash, energy } = of;
  return (
    <>
      {cash > 0 ? formatMoney(cash) : energy > 0 ? '' : 'Free'}
      {cash > 0 && energy > 0 && ' · '}
      {energy > 0 && (
        <>
          <Icon name="bolt" label="Energy" class="text-[10px] text-gold" /> {energy}
        </>
      )}
      <Gain of={of} />
    </>
  );
}

interface GainProps {
  of: Effect;
  /** Nothing stands before it. */
  isAlone?: boolean;
}

/** By how much a choice makes the song better. */
export function Gain({ of: { quality }, isAlone }: GainProps) {
  const gain = Math.round(quality * 10) / 10;
  return gain > 0 ? (
    <>
      {!isAlone && ' · '}
      <span class="whitespace-nowrap text-up large-text:whitespace-normal">+{gain} quality</span>
    </>
  ) : null;
}
