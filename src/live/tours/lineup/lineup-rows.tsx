/*
 * Renders the bill as a list of acts with portrait, role and guaranteed fee, or one line of advice
 * when the bill is empty. It holds no state: the lineup comes in through the props, and a tap on
 * the button hands the whole act back to the caller, which has to change the lineup itself.
 * Without that callback the rows are read-only.
 */
import { formatNumber } from '../../../core/format';
import type { TourLineupAct } from '../../../core/record/tour';
import { Avatar } from '../../../ui/avatar';
import { SignButton } from '../../../ui/sign-button';
import { artistPortrait } from '../../../world/artists/account-picture';
import { roleName } from './roles';

interface LineupRowsProps {
  lineup: readonly TourLineupAct[];
  /** The player doesn't head the bill alone, and still has to say with whom. */
  needsPartner?: boolean;
  /** If it is missing, the lineup can't be changed any more. */
  onRemove?: (act: TourLineupAct) => void;
}

/** The other acts of the tour. */
export function LineupRows({ lineup, needsPartner, onRemove }: LineupRowsProps) {
  // The advice depends on needsPartner only while the lineup is empty; once there is an act, the
  // flag changes nothing here.
  if (lineup.length === 0) {
    return (
      <p class="small py-2">
        {needsPartner
          ? 'Name the artist sharing the bill.'
          : 'You are the sole headliner. Add other artists to your bill.'}
      </p>
    );
  }
  // The artist id is the key, so it must be unique within the lineup, which acceptOffer ensures by
  // refusing an id that is already there.
  return (
    <ul>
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
            </span>
          </span>
          {onRemove && (
            <SignButton
              icon="xmark"
              label={`Take ${act.name} off the bill`}
              class="-mr-2 text-ink-3 active:text-ink"
              onClick={() => onRemove(act)}
            />
          )}
        </li>
      ))}
    </ul>
  );
}
