import { useState } from 'preact/hooks';
import { followedByPlayer } from '../../../common/followed';
import { formatCompact } from '../../../core/format';
import { open } from '../../../core/page';
import { sentence } from '../../../i18n/sentence';
import { goBack } from '../../../shell/router/path';
import { EmptyState } from '../../../ui/empty-state';
import { ScreenHeader } from '../../../ui/screen-header';
import { SearchField } from '../../../ui/search-field';
import { SegmentedTabs } from '../../../ui/segmented-tabs';
import { SheetRow } from '../../../ui/sheet-row';
import { followersShown } from '../followers';
import { Face } from '../pieces/face';
import { Dark } from '../pieces/look';
import { Seal } from '../pieces/seal';
import type { Pages } from '../way';
import { username } from './account';
import { followedPeople, type Person, someFollowers } from './people';

/** The lists of followers and followed people. */
export function PeoplePage({ kind: first }: Pages['people']) {
  const [kind, choose] = useState(first);
  const [followers] = useState(someFollowers);
  const [query, search] = useState('');
  const wanted = query.trim().toLowerCase();
  const people = (kind === 'following' ? followedPeople() : followers).filter(({ handle, name }) =>
    `${handle} ${name ?? ''}`.toLowerCase().includes(wanted),
  );
  return (
    <Dark>
      <div class="h-full overflow-y-auto overscroll-contain pb-8">
        <ScreenHeader
          title={<bdi class="font-[700] font-sans text-[16px]">{username()}</bdi>}
          onBack={goBack}
        />
        <div class="grid grid-cols-1 gap-3 px-edge pt-1 pb-2">
          <SegmentedTabs
            label="People"
            tabs={[
              ['followers', sentence`${formatCompact(followersShown())} Followers`],
              ['following', sentence`${followedByPlayer().length} Following`],
            ]}
            current={kind}
            onChange={choose}
          />
          <SearchField label="Search" value={query} onInput={search} />
        </div>
        <div class="px-edge">
          {people.length === 0 && <EmptyState icon="users" title="No users found." />}
          {people.map((person) => (
            <Row key={person.handle} {...person} />
          ))}
        </div>
      </div>
    </Dark>
  );
}

/** Artists lead to their Soundify page. */
const Row = ({ handle, name, picture, isArtist, isFan }: Person) => (
  <SheetRow
    picture={<Face name={name ?? handle} picture={picture} size={44} />}
    value={
      <span class="flex items-center gap-1">
        <bdi class="truncate">{handle}</bdi>
        {name && <Seal />}
      </span>
    }
    line={isFan ? 'Fan' : name && <bdi>{name}</bdi>}
    chevron={isArtist}
    onClick={isArtist ? () => open('openSoundifyArtistProfile', { name: name! }) : undefined}
  />
);
