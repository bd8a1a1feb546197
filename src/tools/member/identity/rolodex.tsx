/*
 * Lists up to ten names from TOP_ACTORS, and a tap adds that person to a song through
 * forceAListFeature. The price in the text is the same constant that goes into the guest's entry,
 * so the two can't differ.
 */
import { formatMoney } from '../../../core/format';
import { Avatar } from '../../../ui/avatar';
import { SheetRow } from '../../../ui/sheet-row';
import { stockFace } from '../../../world/artists/faces';
import { forceAListFeature, PRICE } from './a-list-feature';
import { TOP_ACTORS } from './actors.data';

/** Film stars who join a song if the player asks them, however little known the player is. */
export function Rolodex() {
  // The rows needn't close the sheet, as forceAListFeature does so itself. Names serve as keys, so
  // the first ten must differ.
  return (
    <div class="text-ink">
      <p>Bypass buzz requirements. They will always answer your call.</p>
      <p class="small mt-1 mb-2">
        They'll be on the song you're making, or on your next one. You pay {formatMoney(PRICE)} when you
        record it.
      </p>
      {TOP_ACTORS.slice(0, 10).map((name) => (
        <SheetRow
          key={name}
          picture={<Avatar name={name} picture={stockFace(name)} size={44} />}
          value={name}
          trailing={<span class="text-violet-light">Force Accept</span>}
          onClick={() => forceAListFeature(name)}
        />
      ))}
    </div>
  );
}
