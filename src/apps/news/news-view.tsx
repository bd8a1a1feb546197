/*
 * Draws the news page: tabs and search on top, the newest matching story large, and the others in
 * a long list. The tab and the query live in `reading`, outside the component; the controls write
 * to it, and the page takes its stories from `feed` with those two values. The large story and the
 * rows open an article by its key and share the line with source and week and the star. Saved keys
 * are kept in the state, and `toggleSaved` asks for the redraw itself.
 */
import { storyKey } from '../../common/news';
import { open } from '../../core/page';
import type { NewsItem } from '../../core/record/press';
import { state } from '../../core/state';
import { inLanguage, inSense } from '../../i18n/in-language';
import { About } from '../../ui/about';
import { EmptyState } from '../../ui/empty-state';
import { LongList } from '../../ui/long-list';
import { RowText } from '../../ui/row-text';
import { SearchField } from '../../ui/search-field';
import { SectionTitle } from '../../ui/section-title';
import { SegmentedTabs } from '../../ui/segmented-tabs';
import { useLive } from '../../ui/use-live';
import { feed, isSaved, newsRefreshTab, reading, searchNews, type Tab, toggleSaved } from './feed';
import css from './news.module.css';
import { StoryPicture } from './story-picture';

const HEADS: Readonly<Record<Tab, string>> = {
  industry: 'Industry pulse',
  player: 'Your story',
  saved: 'Saved stories',
};
/**
 * Shown only while the search is empty. With a query, the page says that nothing matches, because
 * stories may well exist in that tab.
 */
const EMPTY: Readonly<Record<Tab, string>> = {
  industry: 'Advance a week to see the latest chart reports.',
  player: 'Your career milestones will appear here as they happen.',
  saved: 'Save articles to read them here.',
};

/** The newspaper of the game's world. */
export function NewsView() {
  const { tab, query } = useLive(reading);
  // Filtered anew at each draw, so a story that loses its star while the saved tab is open drops
  // out of the list.
  const stories = feed({ tab, query });
  // Counts the saved keys and ignores the search, unlike the number beside the section title. With
  // five saved stories and a query that fits two, the tab says “Saved · 5” and the title “2
  // stories”.
  const saved = state.savedNewsKeys.length;
  // The feed has the newest story first, so that one becomes the large one. An empty feed leaves
  // `feature` undefined, which brings up the empty state, and `others` is then an empty list.
  const [feature, ...others] = stories;
  return (
    <div class={css.page}>
      <header class="flex shrink-0 items-center px-edge pt-[max(env(safe-area-inset-top),12px)]">
        <span class="way-back-room -ml-3 size-11" />
        <span class={css.masthead}>Corvanta News</span>
        <span class="small ml-auto">Week {state.week}</span>
      </header>
      <div id="news-feed-content" class="custom-scroll min-h-0 flex-1 px-edge">
        <p class="label mt-3">THE SIMULATED MUSIC WORLD</p>
        <h1 class={`mt-1 text-[44px] ${css.headline}`}>Today's headlines.</h1>
        <p class="mt-1.5 text-[13px] text-ink-2">
          Chart moves, releases, and the moments shaping your career.
        </p>
        <div class="mt-4">
          <SegmentedTabs
            label="News sections"
            tabs={[
              ['industry', 'Industry'],
              ['player', 'Your story'],
              ['saved', saved > 0 ? `Saved · ${saved}` : inSense('Saved', 'articles')],
            ]}
            current={tab}
            onChange={newsRefreshTab}
          />
        </div>
        <SearchField
          id="nv2-search-input"
          class="mt-2"
          label="Search news"
          value={query}
          onInput={searchNews}
        />
        <SectionTitle
          title={HEADS[tab]}
          aside={`${stories.length} ${stories.length === 1 ? 'story' : 'stories'}`}
        />
        {feature ? (
          <Feature story={feature} />
        ) : (
          <EmptyState icon="newspaper" title={query ? 'No stories match that search.' : EMPTY[tab]} />
        )}
        <LongList
          label={HEADS[tab]}
          items={others}
          rowHeight={112}
          keyOf={(story, place) => story.id ?? place}
          row={(story) => <Row story={story} />}
        />
        <p class="mt-6 text-[12px] text-ink-3 text-balance">
          Corvanta News reports saved events from this simulated world. It does not display real-world
          breaking news.
        </p>
      </div>
    </div>
  );
}

/**
 * Passes the key and not the story itself, as the article view is declared to take a string.
 */
const read = (story: NewsItem) => open('news-article', { story: storyKey(story) });

/**
 * The star stands beside the large button and not in it, because HTML allows no button inside
 * another. For the same reason the texts within are spans: a button may hold no headings or
 * paragraphs. A story without a body shows a hint to open it.
 */
function Feature({ story }: { story: NewsItem }) {
  return (
    <article class={css.feature}>
      <button type="button" class={css.open} onClick={() => read(story)}>
        <StoryPicture story={story} stampSize={34} class="aspect-[16/10] w-full" />
        <Meta story={story} class="mt-3" />
        <span dir="auto" class={`mt-1 line-clamp-5 text-[27px] ${css.headline}`}>
          {story.headline}
        </span>
        <span dir="auto" class="mt-2 line-clamp-4 break-words leading-normal text-[14px] text-ink-2">
          {story.body || inLanguage('Open the story for the recorded details.')}
        </span>
      </button>
      <SaveButton story={story} />
    </article>
  );
}

/**
 * The list is told that each row is 112 high. The picture has a fixed size and the headline is cut
 * after four lines, so check `rowHeight` when changing either.
 */
function Row({ story }: { story: NewsItem }) {
  return (
    <article class={css.row}>
      <StoryPicture story={story} stampSize={16} class="size-[84px]" />
      <RowText onClick={() => read(story)}>
        <Meta story={story} />
        <span dir="auto" class={`mt-0.5 line-clamp-4 text-[17px] ${css.headline}`}>
          {story.headline}
        </span>
      </RowText>
      <SaveButton story={story} />
    </article>
  );
}

/**
 * Empty values count as missing here, and so does week 0: a story with neither source nor week
 * reads “Corvanta News · Latest”.
 */
export function Meta({ story: { source, week }, class: classes = '' }: { story: NewsItem; class?: string }) {
  return (
    <span class={`block truncate ${css.meta} ${classes}`}>
      {source || 'Corvanta News'} · {week || 'Latest'}
    </span>
  );
}

/**
 * The star itself is hidden from screen readers, which get the words instead. The headline goes
 * with them, since otherwise the buttons of all rows would sound alike; `bdi` keeps its writing
 * direction from disturbing the text around it.
 */
function SaveButton({ story }: { story: NewsItem }) {
  // Read from the state at each draw and not kept in the component, so the star can't differ from
  // the saved keys after a redraw.
  const saved = isSaved(story);
  return (
    <button type="button" class={css.star} aria-pressed={saved} onClick={() => toggleSaved(story)}>
      <span aria-hidden="true">{saved ? '★' : '☆'}</span>
      <span class="sr-only">{saved ? 'Remove saved article' : 'Save article'}</span>
      <About>
        <bdi>{story.headline}</bdi>
      </About>
    </button>
  );
}
