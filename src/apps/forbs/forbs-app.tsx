/*
 * Draws the frame of the app: the black bar, the current page and the tabs below it. `way` holds
 * which page is open. A tab only calls `way.goToTab`; the frame then redraws, and `AppPages` shows
 * the view that `PAGES` has for that page.
 */
import { AppPages, type PageEntries } from '../../shell/phone/app-pages';
import { closeApp } from '../../shell/phone/open-app';
import { Icon } from '../../ui/icon';
import { useLive } from '../../ui/use-live';
import css from './forbs.module.css';
import { ListView } from './list-view';
import { NewsView } from './news-view';
import { ProfileView } from './profile-view';
import { type Pages, way } from './way';

/**
 * In the order on the screen. `keyof Pages` lets the compiler refuse a page that `way` doesn't
 * know.
 */
const TABS: readonly (readonly [keyof Pages, string])[] = [
  ['lists', 'Lists'],
  ['news', 'News'],
  ['profile', 'Profile'],
];

/**
 * The view for each page of `way`. A new page needs its view here, and an entry in `TABS` if
 * players should reach it from the bar below.
 */
const PAGES: PageEntries<Pages> = {
  lists: { draw: ListView },
  news: { draw: NewsView },
  profile: { draw: ProfileView },
};

/** The field stands above the list, so it is far away for players who have scrolled down. */
const toSearch = (): void => document.getElementById('forbs-search-input')?.focus();

/** The magazine that ranks the richest artists in music. */
export function ForbsApp() {
  // The result isn't used: the call is there to redraw the frame when the pages change. Without
  // it, the marked tab and the search button would stay as they were after a tap.
  useLive(way.pages);
  const current = way.currentTab();
  // Search is disabled outside the list, because the field that `toSearch` focuses belongs to that
  // page.
  return (
    <div class={`on-paper ${css.app}`} data-theme="light">
      <header class="bar-text grid min-h-13 shrink-0 grid-cols-[44px_1fr_44px] items-center bg-black px-2 pt-[max(env(safe-area-inset-top),8px)] pb-1 text-center text-white">
        <button type="button" aria-label="Close Forbs" class="size-11 text-[18px]" onClick={closeApp}>
          <Icon name="xmark" />
        </button>
        <h1 class={`${css.serif} text-[26px]`}>Forbers</h1>
        <button
          type="button"
          aria-label="Search the list"
          disabled={current !== 'lists'}
          class="size-11 text-[16px] disabled:opacity-40"
          onClick={toSearch}
        >
          <Icon name="magnifying-glass" />
        </button>
      </header>
      <AppPages way={way} pages={PAGES} class={css.pages} />
      <nav aria-label="Forbs" class={css.tabs}>
        {TABS.map(([page, name]) => (
          <button
            key={page}
            type="button"
            aria-current={page === current ? 'page' : undefined}
            onClick={() => way.goToTab(page)}
          >
            {name}
          </button>
        ))}
      </nav>
    </div>
  );
}
