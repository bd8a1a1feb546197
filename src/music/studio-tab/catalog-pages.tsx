import type { ComponentChildren } from 'preact';
import { useLayoutEffect, useRef, useState } from 'preact/hooks';
import { formatNumber } from '../../core/format';
import { state } from '../../core/state';
import { EmptyState } from '../../ui/empty-state';
import { LongList } from '../../ui/long-list';
import { SegmentedTabs } from '../../ui/segmented-tabs';
import { SONG_ROWS } from '../../ui/song-row';
import { RecordSong } from '../catalog/way-on';
import { ProjectLine, SongLine } from './catalog-rows';
import type { SongList } from './song-list';

/** Longer lists are cut here. There is another screen with all songs. */
const MOST_SONGS = 120;
const MOST_PROJECTS = 80;

/** Three lists side by side. The player swipes or taps a tab. */
export function CatalogPages({ list, isSearching }: { list: SongList; isSearching: boolean }) {
  const { top, songs, projects } = list;
  const [current, setCurrent] = useState(0);
  const strip = useRef<HTMLElement>(null);
  const turnTo = (page: number, behavior: ScrollBehavior) =>
    strip.current?.scrollTo({ left: page * strip.current.clientWidth, behavior });

  // During a search, switch from the top ten to the full list.
  useLayoutEffect(() => {
    if (isSearching) turnTo(1, 'instant');
  }, [isSearching]);

  const pages = [
    ['0', 'Top 10'],
    ['1', `Tracks ${formatNumber(songs.length)}`],
    ['2', `Projects ${formatNumber(projects.length)}`],
  ] as const;
  const noSongs = isSearching ? 'No songs found' : undefined;
  return (
    <section class="pt-1.5">
      <SegmentedTabs
        tabs={pages}
        current={pages[current]![0]}
        onChange={(page) => turnTo(Number(page), 'smooth')}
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
        <Page title="Top 10 Tracks" count={top.length} isOpen={current === 0} empty={noSongs}>
          <LongList
            items={top}
            {...SONG_ROWS}
            keyOf={({ id }) => id}
            label="Top 10 Tracks"
            row={(song, place) => <SongLine song={song} rank={place + 1} />}
          />
        </Page>
        <Page title="All Tracks (Mixed)" count={songs.length} isOpen={current === 1} empty={noSongs}>
          <LongList
            items={songs.slice(0, MOST_SONGS)}
            {...SONG_ROWS}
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
  count: number;
  isOpen: boolean;
  empty?: string;
  children: ComponentChildren;
}

/** Only the open list counts for the height. */
const Page = ({ title, count, isOpen, empty = 'Nothing here yet.', children }: PageProps) => (
  <section aria-label={title} class={`w-full shrink-0 snap-start px-edge ${isOpen ? '' : 'h-0'}`}>
    {/* For screen readers only, because the tab shows the same text. */}
    <h2 class="sr-only">{title}</h2>
    {count === 0 && (
      <EmptyState icon="music" title={empty}>
        {state.songs.length === 0 && <RecordSong />}
      </EmptyState>
    )}
    {children}
  </section>
);
