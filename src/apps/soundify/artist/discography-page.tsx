/*
 * Shows the player's releases in three tabs, newest first, with the release year and streams of
 * each. The open tab is local state: it picks a function from LISTS, whose result is sorted and
 * handed to a LongList. Streams are added up row by row, so an album whose songs have 10, none and
 * 5 shows 15.
 */
import { useState } from 'preact/hooks';
import { formatCompact } from '../../../core/format';
import { sumOf } from '../../../core/numbers';
import { songsToPlay } from '../../../music/catalog/tracks';
import { cvtGameReleaseYear } from '../../../music/release/release-date';
import { useTopOf } from '../../../shell/phone/app-pages';
import { Icon } from '../../../ui/icon';
import { LongList } from '../../../ui/long-list';
import { ScreenHeader } from '../../../ui/screen-header';
import { PillButton } from '../pieces/buttons';
import { goToTab, type Pages } from '../way';
import css from './artist.module.css';
import { features } from './my-page';
import { RELEASE_HEIGHT, ReleaseRow } from './release-row';
import { albums, newestFirst, ofSong, type Release, singles } from './releases';

/**
 * Taken from the page's own parameters, so a tab added there must also get a list in LISTS before
 * the code compiles.
 */
type Tab = Pages['discography']['tab'];

const TABS: readonly (readonly [Tab, string])[] = [
  ['albums', 'Albums'],
  ['singles', 'Singles & EPs'],
  ['featured', 'Appears On'],
];

const LISTS: Record<Tab, () => Release[]> = {
  albums,
  singles,
  // These include songs that the player has hidden from their page, because features doesn't leave
  // them out.
  featured: () => features().map(ofSong),
};

/** The player's releases, with their plays. */
export function DiscographyPage({ tab }: Pages['discography']) {
  // The parameter only decides which tab is open at first. Afterwards the buttons do.
  const [shown, setShown] = useState(tab);
  // The sort changes the array in place, so the functions in LISTS must return a new array and not
  // one that is kept elsewhere.
  const releases = LISTS[shown]().sort(newestFirst);
  useTopOf(shown);
  return (
    <>
      <div class={css.head}>
        <ScreenHeader title="Discography" onBack={() => goToTab('home')} />
        <div class="flex gap-2 px-edge pb-3">
          {TABS.map(([name, label]) => (
            <PillButton key={name} isOn={shown === name} onClick={() => setShown(name)}>
              {label}
            </PillButton>
          ))}
        </div>
      </div>
      {releases.length === 0 && <p class="px-edge py-8 text-center text-ink-2">No releases found.</p>}
      <LongList
        key={shown}
        items={releases}
        rowHeight={RELEASE_HEIGHT}
        keyOf={({ work }) => work.id}
        label="Discography"
        row={(release) => (
          <ReleaseRow
            release={release}
            line={
              <>
                {cvtGameReleaseYear(release.work)} • {release.isAlbum ? 'Album' : 'Single'}{' '}
                <Icon name="play" class="ml-1.5 text-[10px]" /> {formatCompact(streamsOf(release))} streams
              </>
            }
          />
        )}
      />
    </>
  );
}

/** An album has the sum of its songs. */
const streamsOf = ({ isAlbum, work }: Release): number =>
  sumOf(isAlbum ? songsToPlay(work) : [work], ({ streams }) => streams || 0);
