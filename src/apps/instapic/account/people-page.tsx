/*
 * Shows people under two tabs, followers and following, and opens on the one named by the page's
 * argument. The tab and the rows are separate pieces of state that turnTo changes together. The
 * list is built when the page opens and when a tab is chosen, not on each render, so typing in the
 * search field leaves the rows as they are. The follower count on the tab comes from
 * followersShown, not from the length of the list.
 */
import { useState } from 'preact/hooks';
import { formatCompact } from '../../../core/format';
import { getPlayerPlatformName } from '../../../core/player-profile';
import { inSense } from '../../../i18n/in-language';
import { sentence } from '../../../i18n/sentence';
import { goBack } from '../../../shell/router/path';
import { EmptyState } from '../../../ui/empty-state';
import { ScreenHeader } from '../../../ui/screen-header';
import { SearchField } from '../../../ui/search-field';
import { SegmentedTabs } from '../../../ui/segmented-tabs';
import { SheetRow } from '../../../ui/sheet-row';
import { Face } from '../pieces/face';
import { Dark } from '../pieces/look';
import { Seal } from '../pieces/seal';
import type { Pages } from '../way';
import { followersShown } from './account';
import { followedPeople, type Person, someFollowers } from './people';

type Kind = Pages['people']['kind'];

const listOf = (kind: Kind): Person[] => (kind === 'following' ? followedPeople() : someFollowers());

/** The lists of followers and followed people. Search field and buttons only belong to its look. */
export function PeoplePage({ kind: first }: Pages['people']) {
  // The argument is only the start value: if it changes while the page stays mounted, the tab
  // doesn't follow.
  const [kind, choose] = useState(first);
  // The arrow function keeps listOf from running again on every render.
  const [people, show] = useState(() => listOf(first));
  const [query, search] = useState('');
  const turnTo = (next: Kind) => {
    choose(next);
    // Built from next, because kind still holds the old tab until the next render.
    show(listOf(next));
  };
  return (
    <Dark>
      <div class="h-full overflow-y-auto pb-8">
        <ScreenHeader
          title={
            <bdi class="font-[700] font-sans text-[16px]">
              {getPlayerPlatformName().replace(/\s/g, '.').toLowerCase()}
            </bdi>
          }
          onBack={goBack}
        />
        <div class="grid grid-cols-1 gap-3 px-edge pt-1 pb-2">
          <SegmentedTabs<Kind>
            label={inSense('People', 'a list')}
            tabs={[
              ['followers', sentence`${formatCompact(followersShown())} Followers`],
              ['following', '12 Following'],
            ]}
            current={kind}
            onChange={turnTo}
          />
          <SearchField label="Search" value={query} onInput={search} />
        </div>
        <div class="px-edge">
          {people.length === 0 && <EmptyState icon="users" title="No users found." />}
          {people.map((person, place) => (
            <Row key={place} {...person} />
          ))}
        </div>
      </div>
    </Dark>
  );
}

/**
 * The button is a plain span without a handler of its own. Its colour depends on the untranslated
 * word, so 'Follow' stays blue in other languages. The bdi elements keep names written from right
 * to left from disturbing the text around them.
 */
const Row = ({ handle, name, picture, isVerified, button }: Person) => (
  <SheetRow
    picture={<Face name={name} picture={picture} size={44} />}
    value={
      <span class="flex items-center gap-1">
        <bdi class="truncate">{handle}</bdi>
        {isVerified && <Seal />}
      </span>
    }
    line={<bdi>{name}</bdi>}
    trailing={
      <span
        class={`rounded-[8px] px-3 py-1.5 font-[660] text-[13px] ${button === 'Follow' ? 'bg-[#0a78cf] text-white' : 'bg-riser'}`}
      >
        {inSense(button, 'an account')}
      </span>
    }
  />
);
