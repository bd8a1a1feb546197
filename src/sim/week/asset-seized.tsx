/*
 * Renders the notice of a forced sale from its two props alone. It changes no game state, so
 * removing the possession and booking the money are left to the code that shows it.
 */
import { formatCompact } from '../../core/format';
import { sentence } from '../../i18n/sentence';
import { Icon } from '../../ui/icon';

/** Tells the player that they have lost a possession because of their debts. */
export function AssetSeized({ name, value }: { name: string; value: number }) {
  // The plus sign is fixed text, so the value has to be zero or more.
  return (
    <div class="flex flex-col items-center text-center">
      <Icon name="triangle-exclamation" class="text-[52px] text-down" />
      <p class="title mt-4 text-ink">Assets Seized</p>
      <p class="mt-2">{sentence`You couldn't afford the upkeep for ${<b class="text-ink">{name}</b>}.`}</p>
      <div class="card mt-4 w-full">
        <p class="label">Forced Sale Value</p>
        <p class="figure mt-2 text-[28px] text-up">+${formatCompact(value)}</p>
      </div>
      <p class="mt-3 text-small text-down">Asset removed from inventory.</p>
    </div>
  );
}
