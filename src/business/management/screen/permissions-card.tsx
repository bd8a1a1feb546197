/*
 * Lets the player set, for each kind of work, whether the manager leaves it, asks first or acts
 * alone. The rows follow MANAGER_CATEGORIES, and a choice goes straight to setMode with its
 * category. Work above the manager's tier shows a lock in place of the choice.
 */
import { state } from '../../../core/state';
import { Icon } from '../../../ui/icon';
import { MANAGER_CATEGORIES, type ManagerMode } from '../record';
import type { ManagerProfile } from '../roster';
import { ABILITIES } from '../work/abilities';
import { setMode } from '../work/plan';
import { CardTitle, SmallChoice } from './pieces';

const MODES: readonly (readonly [ManagerMode, string])[] = [
  ['off', 'Off'],
  ['ask', 'Ask me'],
  ['auto', 'Automatic'],
];

/** Lets the player choose what the manager may do without asking. */
export const PermissionsCard = ({ manager }: { manager: ManagerProfile }) => (
  <section class="card pb-1.5">
    <CardTitle title="Permissions" badge="CONTROL" />
    <p class="small mt-2 mb-1">
      Ask me is the default. Automatic allows eligible actions and award entry fees; Off disables them.
    </p>
    {MANAGER_CATEGORIES.map((category) => {
      // This tier is the lowest that may do the work, and an equal tier is enough. If it is 2, a
      // manager of tier 1 sees the lock with "Tier 2", while managers of tiers 2 and 3 get the
      // three options.
      const { label, tier } = ABILITIES[category];
      return (
        <div
          key={category}
          // A long word has a line of its own.
          class="flex min-h-[58px] flex-wrap items-center gap-2.5 border-line border-t py-2"
        >
          <span class="min-w-min flex-1 font-[620] text-[14px] leading-tight large-text:basis-full">
            {label}
          </span>
          {manager.tier < tier ? (
            <span class="small flex items-center gap-1.5 pr-2">
              <Icon name="lock" class="text-[11px]" /> Tier {tier}
            </span>
          ) : (
            <SmallChoice
              label={label}
              choices={MODES}
              chosen={state.management.modes[category]}
              onChoose={(mode) => setMode(category, mode)}
            />
          )}
        </div>
      );
    })}
  </section>
);
