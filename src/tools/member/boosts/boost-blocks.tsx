/*
 * Draws a block with an amount field and a button for each entry of `BOOSTS`. A block keeps only
 * the typed figure. Checking it, cutting it to the week's allowance, changing the career and
 * telling the player are all left to the entry's `apply`.
 */
import { useState } from 'preact/hooks';
import { formatCompact } from '../../../core/format';
import { inSense } from '../../../i18n/in-language';
import { About } from '../../../ui/about';
import { Icon } from '../../../ui/icon';
import { NumberInput } from '../../../ui/number-input';
import { PlainButton } from '../../../ui/plain-button';
import { FIELD } from '../../../ui/text-field';
import { BOOSTS, type BoostId, leftOf } from './boosts';

/** What players may add to their career by hand, each with what is left of it this week. */
export const BoostBlocks = () => (
  <div class="grid gap-2">
    {(Object.keys(BOOSTS) as BoostId[]).map((id) => (
      <BoostBlock key={id} id={id} />
    ))}
  </div>
);

function BoostBlock({ id }: { id: BoostId }) {
  // Null is an empty field, at the start and again after each boost that went through.
  const [typed, type] = useState<number | null>(null);
  const { kind, icon, apply } = BOOSTS[id];
  const name = inSense(BOOSTS[id].name, 'an artist');
  const boost = () => {
    // An empty field counts as 0, which `apply` refuses by throwing, so the next line isn't
    // reached and the field stays as it was. Too much is no refusal while something is left:
    // 30,000 energy with 20,000 left adds 20,000.
    apply(typed ?? 0);
    type(null);
  };
  return (
    <section class="card min-w-0" aria-label={name}>
      <p class="flex items-center gap-2">
        <Icon name={icon} class="text-violet-light" />
        <b class="font-[680]">{name}</b>
        <span class="small ml-auto">{kind ? `${formatCompact(leftOf(kind))} left` : 'Unlimited'}</span>
      </p>
      <div class="mt-1 grid grid-cols-[1fr_auto] items-end gap-2 [&_input]:min-h-[54px]">
        <label>
          <span class="sr-only">{name}</span>
          <NumberInput
            id={`pm-${id}-input`}
            class={FIELD}
            placeholder={inSense('Amount', 'of anything')}
            allowsParts
            value={typed}
            onChange={type}
          />
        </label>
        <PlainButton onClick={boost}>
          Apply boost
          <About>{name}</About>
        </PlainButton>
      </div>
    </section>
  );
}
