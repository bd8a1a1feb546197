import { formatNumber } from '../../../core/format';
import type { TourLineupAct } from '../../../core/record/tour';
import type { TourStop } from '../../../core/record/tour-stop';
import { state } from '../../../core/state';
import { Avatar } from '../../../ui/avatar';
import { Icon } from '../../../ui/icon';
import { artistPortrait } from '../../../world/artists/account-picture';
import { feeFor } from '../artist-fee';
import { seatsFor } from '../route/route';
import { headlinersOn, inPercent } from '../shared-bill';
import { roleName } from './roles';

interface LineupRowsProps {
  lineup: readonly TourLineupAct[];
  /** The dates, because fees depend on the venues. */
  dates: readonly TourStop[];
  /** The player's share of the ticket income. */
  part: number;
  /** If it is missing, the lineup can't be changed any more. */
  onRemove?: (act: TourLineupAct) => void;
}

const shareOf = (part: number, others: number): string =>
  part === 1 / (1 + others) ? 'equal headliner gate split' : `you get ${inPercent(part)} of the gate`;

/** All acts of the tour, the player first. */
export function LineupRows({ lineup, dates, part, onRemove }: LineupRowsProps) {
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
              {roleName(act.role)} ·{' '}
              {act.role === 'headline'
                ? shareOf(part, headlinersOn(lineup).length)
                : `$${formatNumber(feeFor(seatsFor(act, dates), act))} guarantee / show`}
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
