import { formatNumber } from '../../../core/format';
import type { TourLineupAct } from '../../../core/record/tour';
import { state } from '../../../core/state';
import { Avatar } from '../../../ui/avatar';
import { Icon } from '../../../ui/icon';
import { artistPortrait } from '../../../world/artists/account-picture';
import { feeFor } from './offers';
import { roleName } from './roles';

interface LineupRowsProps {
  lineup: readonly TourLineupAct[];
  /** Without it the bill is settled. */
  onRemove?: (act: TourLineupAct) => void;
}

/** A contract keeps its fee when the halls get smaller. */
const wouldPlayFor = ({ fans, buzz, role, fee }: TourLineupAct): number =>
  state.tourDraft ? feeFor({ totalFans: fans, buzz }, role, state.tourDraft) : fee;

/** Everybody on the bill, the player first. */
export function LineupRows({ lineup, onRemove }: LineupRowsProps) {
  return (
    <ul>
      <li class="sheet-row">
        <Avatar name={state.name} picture={state.avatar} size={38} ring />
        <span class="min-w-0 flex-1">
          <span dir="auto" class="block truncate font-[620]">
            {state.name}
          </span>
          <span class="small block">
            {lineup.length === 0 ? 'You are the sole headliner. Add other artists to your bill.' : 'You'}
          </span>
        </span>
      </li>
      {lineup.map((act) => (
        <li key={act.artistId} class="sheet-row">
          <Avatar name={act.name} picture={artistPortrait(act.name, act.name)} size={38} />
          <span class="min-w-0 flex-1">
            <span dir="auto" class="block truncate font-[620]">
              {act.name}
            </span>
            <span class="small block">
              {roleName(act.role)} · ${formatNumber(act.fee)} guarantee / show
              {act.role === 'headline' && ' + equal headliner gate split'}
              {act.largestHall && `, up to ${formatNumber(act.largestHall)} seats`}
              {onRemove && wouldPlayFor(act) < act.fee * 0.8 && (
                <span class="block text-violet-light">
                  For these halls they would ask ${formatNumber(wouldPlayFor(act))}
                </span>
              )}
            </span>
          </span>
          {onRemove && (
            <button
              type="button"
              aria-label={`Take ${act.name} off the bill`}
              class="-mr-2 grid size-11 shrink-0 place-items-center text-ink-3 active:text-ink"
              onClick={() => onRemove(act)}
            >
              <Icon name="xmark" />
            </button>
          )}
        </li>
      ))}
    </ul>
  );
}
