/*
 * Shows the guests of the song in the studio, with a row above them for adding another. Each guest
 * is listed with a price and the effect on the song, and can be removed. The list is drawn from
 * the session passed in, and a removal goes back through `changeSession`.
 */
import { formatCompact } from '../../core/format';
import { open } from '../../core/page';
import { Avatar } from '../../ui/avatar';
import { SheetRow } from '../../ui/sheet-row';
import { RemoveButton } from './credit-block';
import { effectOf } from './effect';
import { Gain } from './effect-line';
import { changeSession, type Session } from './session';

/** The guests who have agreed. */
export function GuestBlock({ made }: { made: Session }) {
  // Guests are told apart by their place in this list, not by name. Removing place 0 of two equal
  // names leaves the other one, with its own price.
  const { collabs } = made;
  // A star can be on the song twice.
  const without = (place: number) => collabs.filter((_, index) => index !== place);
  return (
    <>
      <SheetRow
        icon="user-plus"
        label="Collaborations"
        value="Add Feature"
        tone="action"
        onClick={() => open('openAdvancedCollabMenu')}
      />
      <ul id="studio-collab-list">
        {collabs.map(({ name, price }, place) => (
          <li key={place} class="flex items-center gap-3 py-2">
            <Avatar name={[...name][0] ?? ''} size={34} />
            <div class="min-w-0 flex-1">
              <p dir="auto" class="truncate font-[620] leading-[1.25]">
                {name}
              </p>
              <p class="small">
                Featured Artist
                <Gain of={effectOf(made, { ...made, collabs: without(place) })} />
              </p>
            </div>
            <span class="font-[640] text-[13px]">{price > 0 ? `−$${formatCompact(price)}` : 'FREE'}</span>
            <RemoveButton name={name} onClick={() => changeSession({ collabs: without(place) })} />
          </li>
        ))}
      </ul>
    </>
  );
}
