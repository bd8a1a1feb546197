/*
 * Lets the player choose how the awards are sorted. A tap writes the order to the shared wish and
 * closes the sheet; the filters stay as they are.
 */
import { closeBottomSheet } from '../../shell/overlays/sheet';
import { Icon } from '../../ui/icon';
import { SheetRow } from '../../ui/sheet-row';
import { useLive } from '../../ui/use-live';
import { changeWish, type Order, wish } from './directory';

/**
 * The type demands a name for each order, but a new one also has to join the row list below.
 */
export const ORDERS: Record<Order, string> = {
  newest: 'Newest certification',
  tier: 'Highest certification',
};

export function OrderSheet() {
  const { order } = useLive(wish);
  return (
    <div class="pb-4">
      {(['newest', 'tier'] as const).map((each) => (
        <SheetRow
          key={each}
          value={ORDERS[each]}
          trailing={each === order && <Icon name="check" class="text-violet-light" />}
          onClick={() => {
            changeWish({ order: each });
            closeBottomSheet();
          }}
        />
      ))}
    </div>
  );
}
