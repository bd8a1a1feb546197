/*
 * Puts the app together. `PAGES` gives each page named in `Pages` the component that draws it, and
 * `AppPages` uses this table along with `way`. The artist page has two forms, the article and a
 * locked screen; both are reached by the same name, so whoever leads there needn't know which one
 * applies. A light theme surrounds all pages.
 */
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import { AppPages, type PageEntries } from '../../shell/phone/app-pages';
import { Icon } from '../../ui/icon';
import { ArtistArticle } from './artist-article';
import { hasArticle } from './career-facts';
import { ConceptPage, ConceptsPage } from './concepts';
import { Bar } from './page';
import { RecordsPage } from './records-page';
import { SearchPage } from './search-page';
import { TimelinePage } from './timeline-page';
import { type Pages, way } from './way';
import css from './webpedia.module.css';
import { WorkArticle } from './work-article';

/** Stands in for the article about an artist whom few people know. */
const LockedArticle = () => (
  <div id="wiki-locked-screen">
    <Bar line="The Free Encyclopedia" />
    <div class="grid place-items-center p-6">
      <article class="w-full max-w-[340px] rounded-tile border border-line bg-stage px-6 py-8 text-center shadow-sm">
        <div class="mx-auto grid size-16 place-items-center rounded-full bg-riser text-[24px] text-ink-2">
          <Icon name="magnifying-glass" />
        </div>
        <h2 class="mt-5 text-title leading-snug">No article with this exact name</h2>
        <p class="mt-3 text-body leading-relaxed break-words text-ink-2">
          {sentence`The subject ${<b dir="auto">{state.name}</b>} does not currently meet Webpedia's general notability guidelines.`}
        </p>
        <hr class="my-5 border-line" />
        <p class="font-sans text-label font-bold tracking-[0.06em] text-[#2a55ad] uppercase">
          Reach 100K fans to unlock your Webpedia page
        </p>
      </article>
    </div>
  </div>
);

/**
 * `hasArticle` is asked whenever the artist page is drawn, not once when the app opens. The news
 * about the article leads to this page too, so it shows the locked screen if the fans have dropped
 * by then. The other entries don't ask: below the threshold, it is the bar that leaves out the
 * buttons for search and concepts.
 */
const PAGES: PageEntries<Pages> = {
  artist: { draw: () => (hasArticle() ? <ArtistArticle /> : <LockedArticle />) },
  work: { draw: WorkArticle },
  records: { draw: RecordsPage },
  timeline: { draw: TimelinePage },
  search: { draw: SearchPage },
  concepts: { draw: ConceptsPage },
  concept: { draw: ConceptPage },
};

/** An encyclopedia with articles about the player's career, and about the rules of the game. */
export const WebpediaApp = () => (
  <div data-theme="light" class="on-paper h-full">
    <AppPages way={way} pages={PAGES} class={css.app} />
  </div>
);
