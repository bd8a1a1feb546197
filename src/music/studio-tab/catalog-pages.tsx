/*
 * Puts three lists into a strip that scrolls sideways, with tabs above it. The scroll position
 * decides which page is open: a tap on a tab only scrolls the strip, and the scroll handler then
 * sets `current`. That value marks the tab and gives the open page its height. Long lists are cut,
 * but tabs and headings still show the full number.
 */
import type { ComponentChildren } from 'preact';
import { useRef, useState } from 'preact/hooks';
import { formatNumber } from '../../core/format';
import { LongList } from '../../ui/long-list';
import { SectionTitle } from '../../ui/section-title';
import { SegmentedTabs } from '../../ui/segmented-tabs';
import { SONG_ROWS } from '../../ui/song-row';
import { ProjectLine, SONG_LINES, SongLine } from './catalog-rows';
import type { SongList } from './song-list';

/** Longer lists are cut here. There is another screen with all songs. */
const MOST_SONGS = 120;
/**
 * With 95 projects, the tab says 95 and the list holds the first 80.
 */
const MOST_PROJECTS = 80;

/** Three lists side by side. The player swipes or taps a tab. */
export function CatalogPages({ list }: { list: SongList }) {
  const { top, songs, projects } = list;
  // This must stay between 0 and 2, because `pages[current]!` is read without a check.
  const [current, setCurrent] = useState(0);
  const strip = useRef<HTMLElement>(null);
  // Each page is as wide as the strip, so at a width of 360 page 2 starts at 720. Before the strip
  // is mounted, nothing happens.
  const turnTo = (page: number) =>
    strip.current?.scrollTo({ left: page * strip.current.clientWidth, behavior: 'smooth' });

  // The first entry is the page's position as text, which onChange turns back into a number. The
  // order must match that of the pages in the strip.
  const pages = [
    ['0', 'Top 10'],
    ['1', `Tracks ${formatNumber(songs.length)}`],
    ['2', `Projects ${formatNumber(projects.length)}`],
  ] as const;
  // Rounding switches the tab halfway: at a width of 360, a scroll of 500 gives page 1 and 560
  // gives page 2. The minimum of 1 prevents a division by zero while the strip has no width.
  return (
    <section class="pt-1.5">
      <SegmentedTabs
        tabs={pages}
        current={pages[current]![0]}
        onChange={(page) => turnTo(Number(page))}
        label="Master Catalog"
      />
      <section
        ref={strip}
        aria-label="Pages of the catalog"
        // biome-ignore lint/a11y/noNoninteractiveTabindex: the arrow keys move it.
        tabIndex={0}
        class="-mx-edge flex snap-x snap-mandatory items-start overflow-x-auto overflow-y-hidden overscroll-x-contain"
        onScroll={({ currentTarget: { scrollLeft, clientWidth } }) =>
          setCurrent(Math.round(scrollLeft / Math.max(1, clientWidth)))
        }
      >
        <Page title="Top 10 Tracks" count={top.length} isOpen={current === 0}>
          <LongList
            items={top}
            {...SONG_LINES}
            keyOf={({ id }) => id}
            label="Top 10 Tracks"
            row={(song, place) => <SongLine song={song} rank={place + 1} />}
          />
        </Page>
        <Page title="All Tracks (Mixed)" count={songs.length} isOpen={current === 1}>
          <LongList
            items={songs.slice(0, MOST_SONGS)}
            {...SONG_LINES}
            keyOf={({ id }) => id}
            label="ALL TRACKS"
            row={(song) => <SongLine song={song} />}
          />
        </Page>
        <Page title="All Projects (Mixed)" count={projects.length} isOpen={current === 2}>
          <LongList
            items={projects.slice(0, MOST_PROJECTS)}
            {...SONG_ROWS}
            keyOf={({ id }) => id}
            label="ALL PROJECTS"
            row={(album) => <ProjectLine album={album} />}
          />
        </Page>
      </section>
    </section>
  );
}

interface PageProps {
  title: string;
  /**
   * The full length of the list before it is cut. At 0, a short text appears above the children.
   */
  count: number;
  /**
   * A closed page loses its height but keeps its width, so the scroll positions of the others
   * don't move.
   */
  isOpen: boolean;
  children: ComponentChildren;
}

/** Only the open list counts for the height. */
const Page = ({ title, count, isOpen, children }: PageProps) => (
  <section aria-label={title} class={`w-full shrink-0 snap-start px-edge ${isOpen ? '' : 'h-0'}`}>
    <SectionTitle title={title} aside={formatNumber(count)} />
    {count === 0 && (
      <p class="rounded-card border border-ink-3 border-dashed py-9 text-center text-ink-2">
        Nothing here yet.
      </p>
    )}
    {children}
  </section>
);
