/*
 * Offers the boosts as tiles, each of which opens a sheet for typing the amount. Both take names,
 * icons and allowances from `BOOSTS` by id. The sheet previews the result while the player types,
 * and the career changes only when the button calls `apply`.
 */
import { useState } from 'preact/hooks';
import { isEnergyUnlimited } from '../../../core/energy';
import { formatCompact, formatMoney } from '../../../core/format';
import { whyNot } from '../../../core/refusal';
import { closeBottomSheet, openSheet } from '../../../shell/overlays/sheet';
import { ActionTiles } from '../../../ui/action-tiles';
import { AmountField } from '../../../ui/amount-field';
import { Figure } from '../../../ui/figure';
import { Icon } from '../../../ui/icon';
import { MainButton } from '../../../ui/main-button';
import { BOOSTS, type BoostId, checkBuzz, leftOf } from './boosts';

/**
 * The tiles stand in the order in which `BOOSTS` lists its entries.
 */
const IDS = Object.keys(BOOSTS) as BoostId[];

/** What may be added this week, in a few words. */
function leftInWords(id: BoostId): string {
  // A null `kind`, as fans have, means that no weekly allowance applies.
  const { kind } = BOOSTS[id];
  return kind ? `${formatCompact(leftOf(kind))} left` : 'Unlimited';
}

/** Nobody needs energy while there is no end of it. */
export const BoostTiles = () => (
  <ActionTiles
    actions={IDS.filter((id) => id !== 'energy' || !isEnergyUnlimited()).map((id) => ({
      icon: BOOSTS[id].icon,
      name: BOOSTS[id].name,
      line: leftInWords(id),
      obstacle: id === 'hype' ? whyNot(checkBuzz) : null,
      run: () => openSheet(`${BOOSTS[id].name} boost`, BoostSheet, { id }),
    }))}
  />
);

function BoostSheet({ id }: { id: BoostId }) {
  const [typed, type] = useState<number | null>(null);
  const { kind, now, after, apply } = BOOSTS[id];
  const wanted = typed ?? 0;
  // The preview makes the same cut as `take`: with 5,000 left and 8,000 typed, it reckons with
  // 5,000.
  const amount = kind ? Math.min(wanted, leftOf(kind)) : wanted;
  const write = id === 'cash' ? formatMoney : formatCompact;
  const boost = () => {
    // Gets the uncut figure. With nothing left, the cut one would be 0, and `take` would ask for a
    // valid amount instead of saying that the limit is reached.
    apply(wanted);
    // A refusal throws before this, so the sheet stays open with the typed figure.
    closeBottomSheet();
  };
  return (
    <div>
      <div class="mb-4 grid grid-cols-[1fr_auto_1fr] items-center gap-3 text-center">
        <Figure size={30} class="text-ink-2">
          {write(now())}
        </Figure>
        <Icon name="arrow-right" class="text-ink-3" />
        <Figure size={30} class={amount > 0 ? 'text-up' : 'text-ink-3'}>
          {write(after(amount))}
        </Figure>
      </div>
      <AmountField label="Amount" sign={id === 'cash' ? '$' : '+'} value={typed} onChange={type} />
      <p class="small my-3 text-center">{kind ? `${leftInWords(id)} this week` : 'Up to a billion in all'}</p>
      <MainButton obstacle={id === 'hype' ? whyNot(checkBuzz) : null} onClick={boost}>
        Apply boost
      </MainButton>
    </div>
  );
}
