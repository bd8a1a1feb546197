/*
 * Draws the rows of a sheet in which the player picks the order of released music. The current
 * order is read from the filter that the released view uses too, so the choice takes effect there
 * without being handed back.
 */
import { closeBottomSheet } from '../../../shell/overlays/sheet';
import { SheetRow } from '../../../ui/sheet-row';
import { useLive } from '../../../ui/use-live';
import { applyReleasedSort, type ReleasedSort, releasedScreenFilter } from './released';

/**
 * The rows appear in this order. The first part is the value that gets stored.
 */
const ORDERS: readonly [sort: ReleasedSort, name: string, icon: string][] = [
  ['newest', 'Newest First', 'clock'],
  ['streams', 'Most Streams', 'headphones'],
  ['debut', 'Best Debut', 'rocket'],
  ['revenue', 'Most Revenue', 'dollar-sign'],
  ['az', 'A – Z', 'arrow-down-a-z'],
];

/** Lets the player choose the order. It applies to all lists of released music. */
export function ReleasedSortChoice() {
  const { sort } = useLive(releasedScreenFilter);
  return (
    <div>
      {ORDERS.map(([id, name, icon]) => (
        <SheetRow
          key={id}
          icon={icon}
          colour={id === sort ? 'var(--color-violet-light)' : undefined}
          value={name}
          isChosen={id === sort}
          onClick={() => {
            // The sheet closes after every choice, even if the order stays the same.
            applyReleasedSort(id);
            closeBottomSheet();
          }}
        />
      ))}
    </div>
  );
}
