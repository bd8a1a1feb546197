import { useEffect, useMemo, useRef, useState } from 'preact/hooks';
import { state } from '../../../core/state';
import { nextFrame } from '../../../platform/frames';
import { closeApp } from '../../../shell/phone/open-app';
import { Avatar } from '../../../ui/avatar';
import { EmptyState } from '../../../ui/empty-state';
import { Icon } from '../../../ui/icon';
import { SearchField } from '../../../ui/search-field';
import { CoverCard } from '../pieces/cover-card';
import { Shelf } from '../pieces/shelf';
import { topPresaves } from '../presaves/top-presaves';
import { TopPresaves } from '../presaves/top-presaves-shelf';
import { getSoundifyProfilePic } from '../profile-picture';
import { type Destination, follow, goToTab, visit } from '../way';
import { isFound } from './card';
import { foundEverywhere } from './everywhere';
import css from './landing.module.css';
import { type Landing, landing, type Shelf as ShelfOf } from './shelves';

/** The search page, with shelves of music. */
export const SearchPage = () => <Browse {...landing()} />;

/**
 * The shelves. A search shows the artists and music that it finds anywhere in the app, and of the shelves only the other cards
 * that contain the typed text.
 */
function Browse({ pick, shelves, lastShelves }: Landing) {
  const [query, setQuery] = useState('');
  const field = useRef<HTMLDivElement>(null);
  const isSettled = useIsSettled();
  const awaited = useMemo(() => (isSettled ? topPresaves() : []), [isSettled, shelves]);

  const isSearching = query.trim() !== '';
  const found = {
    music: isSearching ? foundEverywhere(query) : [],
    above: foundOn(isSettled ? shelves : shelves.slice(0, ON_VIEW), query),
    awaited: awaited.filter(({ title, artist }) => isFound({ title, line: artist }, query)),
    below: foundOn(isSettled ? lastShelves : [], query),
  };
  const isNothingFound = isSettled && Object.values(found).every(({ length }) => length === 0);
  return (
    <>
      <div class={css.head}>
        <header class="bar-text flex items-center gap-2 px-edge large-text:gap-1">
          <button
            type="button"
            aria-label="Exit Soundify"
            class="-ml-3 grid size-11 place-items-center text-[18px]"
            onClick={closeApp}
          >
            <Icon name="chevron-left" />
          </button>
          <button
            type="button"
            aria-label="Your artist profile"
            class="finger shrink-0 rounded-full"
            onClick={() => goToTab('home')}
          >
            <Avatar name={state.name} picture={getSoundifyProfilePic()} size={34} />
          </button>
          <FilterChip isOn onClick={() => setQuery('')}>
            All
          </FilterChip>
          <FilterChip onClick={() => field.current?.querySelector('input')?.focus()}>Music</FilterChip>
          <FilterChip onClick={() => goToTab('charts')}>Charts</FilterChip>
        </header>
        <div ref={field} class="px-edge pt-3 pb-2">
          <SearchField label="Search Soundify" value={query} onInput={setQuery} class={css.field} />
        </div>
      </div>
      {!isSearching && <PickedForYou picture={pick} />}
      <Shelves shelves={found.music} />
      <Shelves shelves={found.above} />
      {found.awaited.length > 0 && <TopPresaves cards={found.awaited} />}
      <Shelves shelves={found.below} />
      <div role="status">
        {isNothingFound && (
          <EmptyState icon="magnifying-glass" title={`Nothing found for “${query.trim()}”`}>
            Try the title of a song, an artist or a playlist.
          </EmptyState>
        )}
      </div>
      {/* Cards that were found are shown first. */}
      {isSearching && <PickedForYou picture={pick} />}
    </>
  );
}

/** Shelves below the visible part of the screen are added after the others. */
const ON_VIEW = 3;

function useIsSettled(): boolean {
  const [isSettled, settle] = useState(false);
  useEffect(() => nextFrame(() => settle(true)), []);
  return isSettled;
}

function FilterChip({ children, isOn, onClick }: { children: string; isOn?: boolean; onClick: () => void }) {
  return (
    <button type="button" class={`finger ${css.chip} ${isOn ? css.chosen : ''}`} onClick={onClick}>
      {children}
    </button>
  );
}

function PickedForYou({ picture }: { picture: string }) {
  return (
    <section class="px-edge">
      <h2 class={css.firstHeading}>Picked for you</h2>
      <button type="button" class={css.pick} onClick={() => visit('editorialPlaylist', { id: 'friday' })}>
        <img src={picture} alt="" draggable={false} />
        <span class="flex min-w-0 flex-1 flex-col py-3 pr-3">
          <small class="text-ink-2">Playlist · Soundify</small>
          <strong class="mt-1 font-[760] text-[18px] leading-tight">New Music Friday</strong>
          <span class="mt-1 text-[13px] text-ink-2 leading-snug">
            New songs, and the best releases of the week.
          </span>
          <Icon name="circle-play" class="mt-auto self-end text-[30px]" />
        </span>
      </button>
    </section>
  );
}

const MUSIC: readonly Destination[0][] = ['home', 'artist', 'song', 'album'];

/** The shelves without empty ones. A search leaves only playlists and coming releases that match. */
const foundOn = (shelves: readonly ShelfOf[], query: string): ShelfOf[] =>
  (query.trim() === ''
    ? shelves
    : shelves.map(({ title, cards }) => ({
        title,
        cards: cards.filter((card) => !MUSIC.includes(card.to[0]) && isFound(card, query)),
      }))
  ).filter(({ cards }) => cards.length > 0);

const Shelves = ({ shelves }: { shelves: readonly ShelfOf[] }) =>
  shelves.map(({ title, cards }) => (
    <Shelf key={title} title={title}>
      {cards.map(({ isArtist, to, ...card }, place) => (
        <CoverCard key={place} {...card} round={isArtist} onClick={() => follow(to)} />
      ))}
    </Shelf>
  ));
