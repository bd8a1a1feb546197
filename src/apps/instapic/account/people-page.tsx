import { useState } from 'preact/hooks';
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
import { followedArtists, type Person, someFollowers } from './people';

/** The lists of followers and followed artists. */
export function PeoplePage({ kind: first }: Pages['people']) {
  const [kind, choose] = useState(first);
  const [followers] = useState(someFollowers);
  const [query, search] = useState('');
  const wanted = query.trim().toLowerCase();
  const people = (kind === 'following' ? followedArtists() : followers).filter(({ handle, name }) =>
    `${handle} ${name}`.toLowerCase().includes(wanted),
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
              ['following', sentence`${followedArtists().length} Following`],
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
const Row = ({ handle, name, picture, isArtist }: Person) => (
  <SheetRow
    picture={<Face name={name} picture={picture} size={44} />}
    value={
      <span class="flex items-center gap-1">
        <bdi class="truncate">{handle}</bdi>
        {isArtist && <Seal />}
      </span>
    }
    line={isArtist ? <bdi>{name}</bdi> : 'Fan'}
    chevron={isArtist}
    onClick={isArtist ? () => open('openSoundifyArtistProfile', { name }) : undefined}
  />
);
