/*
 * Draws the search page from the data that landing puts together. Browse holds the typed query,
 * and Shelves filters the cards with it on each render, so typing never rebuilds the data. To get
 * the first picture out quickly, only the top shelves are drawn at first; the others and the most
 * awaited releases follow after the next frame. Taps go through the functions of way, which change
 * the page or the tab.
 */
import { useEffect, useMemo, useRef, useState } from 'preact/hooks';
import { state } from '../../../core/state';
import { nextFrame } from '../../../platform/frames';
import { useTopOf } from '../../../shell/phone/app-pages';
import { closeApp } from '../../../shell/phone/open-app';
import { Avatar } from '../../../ui/avatar';
import { Icon } from '../../../ui/icon';
import { SearchField } from '../../../ui/search-field';
import { SignButton } from '../../../ui/sign-button';
import { useLive } from '../../../ui/use-live';
import { CoverCard } from '../pieces/cover-card';
import { Shelf } from '../pieces/shelf';
import { topPresaves } from '../presaves/top-presaves';
import { TopPresaves } from '../presaves/top-presaves-shelf';
import { getSoundifyProfilePic } from '../profile-picture';
import { follow, goToTab, visit, way } from '../way';
import css from './landing.module.css';
import { isFound, type Landing, landing, type Shelf as ShelfOf } from './shelves';

/** The search page, with shelves of music. */
export const SearchPage = () => <Browse {...landing()} />;

/** The shelves. A search only hides the cards that don't contain the typed text. */
function Browse({ pick, shelves, lastShelves }: Landing) {
  const [query, setQuery] = useState('');
  // Points to the box around the search field. The Music chip looks up the input inside it to give
  // it the focus.
  const field = useRef<HTMLDivElement>(null);
  // Whoever comes back from another page finds everything again, from the top.
  const isHere = useLive(way.pages).at(-1)?.name === 'search';
  // Runs when the page is left as well as when it is entered again, so an old query is already
  // gone on return.
  useEffect(() => setQuery(''), [isHere]);
  useTopOf(isHere);
  const isSettled = useIsSettled();
  // Waits for the first frame, then is worked out again only when landing has delivered new
  // shelves. Typing renders Browse alone, with the same shelves, and so reuses the result.
  const awaited = useMemo(() => (isSettled ? topPresaves() : []), [isSettled, shelves]);
  return (
    <>
      <div class={css.head}>
        <header class="bar-text flex items-center gap-2 px-edge large-text:gap-1">
          <button
            type="button"
            aria-label="Your artist profile"
            class="finger shrink-0 rounded-full"
            onClick={() => visit('me')}
          >
            <Avatar name={state.name} picture={getSoundifyProfilePic()} size={34} />
          </button>
          <div class="side-scroll mx-0 min-w-0 px-0 large-text:gap-1">
            <FilterChip isOn onClick={() => setQuery('')}>
              All
            </FilterChip>
            <FilterChip onClick={() => field.current?.querySelector('input')?.focus()}>Music</FilterChip>
            <FilterChip onClick={() => goToTab('charts')}>Charts</FilterChip>
          </div>
          <SignButton
            icon="xmark"
            label="Exit Soundify"
            class="-mr-3 ml-auto text-[18px]"
            onClick={closeApp}
          />
        </header>
        <div ref={field} class="px-edge pt-3 pb-2">
          <SearchField label="Search Soundify" value={query} onInput={setQuery} class={css.field} />
        </div>
      </div>
      <PickedForYou picture={pick} />
      <Shelves shelves={isSettled ? shelves : shelves.slice(0, ON_VIEW)} query={query} />
      {awaited.length > 0 && <TopPresaves cards={awaited} />}
      <Shelves shelves={isSettled ? lastShelves : []} query={query} />
    </>
  );
}

/** Shelves below the visible part of the screen are added after the others. */
const ON_VIEW = 3;

/**
 * False during the first render and true from the next frame on. It never goes back while the page
 * stays mounted, so the delay happens once per mount.
 */
function useIsSettled(): boolean {
  const [isSettled, settle] = useState(false);
  // What nextFrame returns is passed on to useEffect as its cleanup.
  useEffect(() => nextFrame(() => settle(true)), []);
  return isSettled;
}

/**
 * Being chosen is only a matter of looks here. What a chip does is up to its onClick: "All" clears
 * the search, "Music" moves the focus to the field, and "Charts" goes to another tab.
 */
function FilterChip({ children, isOn, onClick }: { children: string; isOn?: boolean; onClick: () => void }) {
  return (
    <button type="button" class={`finger ${css.chip} ${isOn ? css.chosen : ''}`} onClick={onClick}>
      {children}
    </button>
  );
}

/**
 * Only the picture varies. The button opens the playlist "friday" whatever is shown, and the
 * search doesn't affect this section. The picture has an empty alt text because the words beside
 * it already name the playlist.
 */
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
            New songs and standout releases from the game world.
          </span>
          <Icon name="circle-play" class="mt-auto self-end text-[30px]" />
        </span>
      </button>
    </section>
  );
}

const Shelves = ({ shelves, query }: { shelves: readonly ShelfOf[]; query: string }) =>
  shelves.map(({ title, cards }) => {
    // A shelf without matches stays in place and gets the class css.bare instead of being removed.
    // Shelves are keyed by title, so no two in one list may share one. Within a shelf the cards
    // are keyed by place, which allows the same work to appear twice.
    const found = cards.filter((card) => isFound(card, query));
    return (
      <Shelf key={title} title={title} class={found.length > 0 ? '' : css.bare}>
        {found.map(({ isArtist, to, ...card }, place) => (
          <CoverCard key={place} {...card} round={isArtist} onClick={() => follow(to)} />
        ))}
      </Shelf>
    );
  });
