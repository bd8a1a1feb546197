import { open } from '../../core/page';
import { Avatar } from '../../ui/avatar';
import { SheetRow } from '../../ui/sheet-row';
import { faceOf } from '../../world/artists/account-picture';
import { PeopleBlock, Person } from './credit-block';
import { effectOf } from './effect';
import { changeSession, type Session } from './session';

/** The guests who have agreed. */
export function GuestBlock({ made }: { made: Session }) {
  const { collabs } = made;
  const add = () => open('openAdvancedCollabMenu');
  if (collabs.length === 0)
    return (
      <SheetRow icon="user-plus" label="Collaborations" value="Add Feature" tone="action" onClick={add} />
    );
  const without = (place: number) => collabs.filter((_guest, each) => each !== place);
  return (
    <PeopleBlock icon="user-plus" name="Collaborations" add="Add Feature" onAdd={add}>
      {collabs.map(({ name }, place) => (
        <Person
          key={`${place} ${name}`}
          name={name}
          face={<Avatar name={name} picture={faceOf({ name })} size={34} />}
          effect={effectOf(made, { ...made, collabs: without(place) })}
          onRemove={() => changeSession({ collabs: without(place) })}
        />
      ))}
    </PeopleBlock>
  );
}
