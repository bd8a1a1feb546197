/*
 * Draws the frame of the app: a header with the button that closes it, a row of section buttons
 * and the current page. Which page is open is kept in `way`, not here: a button calls goTo, the
 * change makes the frame draw anew, and AppPages finds what to draw in PAGES. The page `entry` has
 * no button, because it's opened from a name in a ranking.
 */
import { AppPages, type PageEntries } from '../../shell/phone/app-pages';
import { closeApp } from '../../shell/phone/open-app';
import { SignButton } from '../../ui/sign-button';
import { useLive } from '../../ui/use-live';
import type { Ranking } from './catalogue';
import { EntryPage } from './entry-page';
import { PlatformLeaders } from './platform-leaders';
import { RankingPage } from './ranking-page';
import css from './rirezaz.module.css';
import { VideoChart } from './video-chart';
import { goTo, type Pages, type Section, way } from './way';

const SECTIONS: readonly (readonly [Section, string])[] = [
  ['artists', 'ARTISTS'],
  ['songs', 'WORLDWIDE SONGS'],
  ['albums', 'WORLDWIDE ALBUMS'],
  ['charts', 'CHARTS'],
  ['videos', 'VIDTUBE'],
];

/**
 * Runs while PAGES is built, once for each ranking, so `draw` stays the same function from render
 * to render. Made during a render it would be a new function each time, which Preact takes for
 * another component and mounts anew.
 */
const ranking = (ranking: Ranking) => ({ draw: () => <RankingPage ranking={ranking} /> });

const PAGES: PageEntries<Pages> = {
  artists: ranking('artists'),
  songs: ranking('songs'),
  albums: ranking('albums'),
  charts: { draw: PlatformLeaders },
  videos: { draw: VideoChart },
  entry: { draw: EntryPage },
};

/** A website with figures about the whole music industry. */
export function RirezazApp() {
  // The buttons read way.currentTab() directly, so this subscription is what moves `aria-current`
  // when the page changes.
  useLive(way.pages);
  return (
    <div class={css.app}>
      <header class="flex min-h-13 shrink-0 items-center gap-1 px-edge pt-[max(env(safe-area-inset-top),12px)]">
        <SignButton icon="chevron-left" label="Back to Social" class="-ml-3 text-[18px]" onClick={closeApp} />
        <b class="font-[800] text-[24px] tracking-tight">
          rirezaz<span class="text-(--app)">.</span>
        </b>
        <span class="label bar-text ml-auto">CORVANTA SIM</span>
      </header>
      <nav aria-label="Music charts" class="shrink-0 px-edge">
        <div class={`side-scroll ${css.sections}`}>
          {SECTIONS.map(([id, name]) => (
            <button
              key={id}
              type="button"
              aria-current={id === way.currentTab() ? 'page' : undefined}
              class={css.section}
              onClick={({ currentTarget }) => {
                // The row scrolls sideways and the pressed button may be partly out of view;
                // `nearest` moves it no further than needed.
                currentTarget.scrollIntoView({ behavior: 'smooth', block: 'nearest', inline: 'nearest' });
                // This also clears the search and order of the rankings, even when the section is
                // already open.
                goTo(id);
              }}
            >
              {name}
            </button>
          ))}
        </div>
      </nav>
      <AppPages way={way} pages={PAGES} class={css.pages} />
    </div>
  );
}
