/*
 * Draws the page of released music with its three tabs: tracks, projects and debuts. The tab and
 * the order come from the shared releasedScreenFilter, and the query is kept in the page. TABS
 * holds everything in which the tabs differ, so the page itself only asks the open tab for its
 * rows and draws them in one common list. A click on a row opens the details through
 * openDetailFromReleasedScreen.
 */
import type { VNode } from 'preact';
import { useState } from 'preact/hooks';
import { counted } from '../../../common/counted';
import { searchedBy, worksBy } from '../../../common/search';
import type { Project } from '../../../core/record/project';
import type { Song } from '../../../core/record/song';
import { sentence } from '../../../i18n/sentence';
import { openSheet } from '../../../shell/overlays/sheet';
import { computeAlbumPerformance } from '../../../sim/model/album-performance';
import { songPerformancePrimaryLabel } from '../../../sim/model/song-performance';
import { EmptyState } from '../../../ui/empty-state';
import { Icon } from '../../../ui/icon';
import { LongList } from '../../../ui/long-list';
import { RowFigure, SONG_ROWS, SongRow } from '../../../ui/song-row';
import { useLive } from '../../../ui/use-live';
import { ListSearch } from '../list-search';
import { kindAndGenre, OwnSong } from '../own-song';
import { projectAllTracks } from '../tracks';
import { WayToRelease } from '../way-on';
import {
  type DebutRecord,
  debutRecords,
  openDetailFromReleasedScreen,
  type ReleasedSort,
  type ReleasedTab,
  releasedProjects,
  releasedScreenFilter,
  releasedTracks,
  setReleasedTab,
} from './released';
import css from './released.module.css';
import { ReleasedSortChoice } from './released-sort';

interface Tab {
  name: string;
  icon: string;
  colour: string;
  heading: string;
  empty: string;
  /**
   * Gives the rows in their final order, already searched; the page neither sorts nor filters them
   * again.
   */
  rows: (sort: ReleasedSort, query: string) => Row[];
}

/**
 * One entry in a form that is the same for songs, albums and debuts, so that a single list can
 * show them all.
 */
interface Row {
  /**
   * Contains the kind as well as the id, because the debuts mix kinds and a song and an album may
   * have the same number.
   */
  key: string;
  /**
   * A function, so that a row is only built when the list asks for it and not for each entry at
   * every drawing.
   */
  draw: () => VNode;
}

/**
 * The tabs appear in the order of these keys. The type demands an entry for each ReleasedTab, so a
 * new tab doesn't compile until it is described here.
 */
const TABS: Readonly<Record<ReleasedTab, Tab>> = {
  tracks: {
    name: 'Tracks',
    icon: 'music',
    colour: 'var(--color-violet)',
    heading: 'ALL TRACKS',
    empty: 'No released tracks yet',
    rows(sort, query) {
      // Sorting comes first and filtering keeps the order, so matches stand in the same sequence
      // as in the whole list.
      const tracks = releasedTracks(sort).filter(worksBy(query));
      return tracks.map((song) => ({
        key: `song ${song.id}`,
        draw: () => <TrackRow song={song} />,
      }));
    },
  },
  projects: {
    name: 'Projects',
    icon: 'compact-disc',
    colour: '#3b82f6',
    heading: 'ALL PROJECTS',
    empty: 'No released projects yet',
    rows(sort, query) {
      const albums = releasedProjects(sort).filter(worksBy(query));
      return albums.map((album) => ({ key: `album ${album.id}`, draw: () => <ProjectRow album={album} /> }));
    },
  },
  debuts: {
    name: 'Debuts',
    icon: 'rocket',
    colour: '#f97316',
    heading: 'DEBUT RECORDS',
    empty: 'Release a single or album to begin your debut record book.',
    rows(sort, query) {
      // Debut records are neither songs nor albums, so the search is made once as a test for text
      // and applied to their titles.
      const finds = searchedBy(query);
      const records = debutRecords(sort).filter(({ title }) => finds(title));
      return records.map((record) => ({
        key: `${record.kind} ${record.id}`,
        draw: () => <DebutRow record={record} />,
      }));
    },
  },
};

/** All released music, with the streams of its first week. */
export function ReleasedView() {
  const { tab, sort } = useLive(releasedScreenFilter);
  // Stays when the player changes the tab or the order, because the page itself remains. Only the
  // list below is drawn afresh then, as its key consists of tab and order. Typing doesn't change
  // that key.
  const [query, search] = useState('');
  const { name, icon, colour, heading, empty, rows } = TABS[tab];
  // Holds only the matches, and the count beside the heading follows it. The search field gets the
  // same number but also stays as long as there is a query: when 30 tracks shrink to 2, it doesn't
  // vanish while the player types. If nothing is left, the query decides between "Nothing matches"
  // and the tab's own text with a way to release something.
  const shown = rows(sort, query);
  return (
    <div id="released-fullscreen" class={`way-back-room ${css.page}`} style={{ '--tint': colour }}>
      <PrintedSleeve />
      <div role="tablist" aria-label="Released music" class="grid grid-cols-3 gap-2 px-edge pb-2">
        {(Object.keys(TABS) as ReleasedTab[]).map((id) => (
          <TabButton key={id} id={id} isOpen={id === tab} />
        ))}
      </div>
      <div class="px-edge pt-1 pb-2 empty:hidden">
        <ListSearch
          label={`Search ${name.toLowerCase()}`}
          among={shown.length}
          query={query}
          onSearch={search}
        />
      </div>
      <div class="flex min-h-11 flex-wrap items-center gap-2 px-edge">
        <i class="size-2 rounded-full bg-(--tint)" />
        <h2 id="rs-section-label" class="label text-ink">
          {heading}
        </h2>
        <span
          id="rs-section-count"
          class="rounded-full bg-riser px-2 py-0.5 font-[680] text-label text-ink-2"
        >
          {shown.length}
        </span>
        <button
          type="button"
          class="finger ml-auto whitespace-nowrap font-[640] text-[13px] text-ink-2 active:text-ink"
          onClick={() => openSheet('Sort By', ReleasedSortChoice)}
        >
          Sort By <Icon name="bars-staggered" class="ml-1" />
        </button>
      </div>
      {/* Scrolls to the top when the order changes. */}
      <div key={`${tab} ${sort}`} id="released-screen-list" class="custom-scroll min-h-0 flex-1 px-edge">
        {shown.length > 0 ? (
          <LongList
            items={shown}
            {...SONG_ROWS}
            above={150}
            keyOf={({ key }) => key}
            label={name}
            row={({ draw }) => draw()}
          />
        ) : (
          <EmptyState isFramed icon={icon} title={query ? sentence`Nothing matches “${query}”` : empty}>
            {!query && <WayToRelease />}
          </EmptyState>
        )}
      </div>
    </div>
  );
}

/** A sleeve with the record sticking out. The facts that all entries share are printed on it. */
const PrintedSleeve = () => (
  <div class={css.record} aria-hidden="true">
    <span class={`vinyl ${css.disc}`} />
    <span class={css.sleeve}>
      <Icon name="music" />
      RELEASED
    </span>
  </div>
);

/**
 * Only sets the shared tab. The page reads it from the filter and hands isOpen back in.
 */
function TabButton({ id, isOpen }: { id: ReleasedTab; isOpen: boolean }) {
  const { name, icon, colour } = TABS[id];
  return (
    <button
      id={`rs-tab-${id}`}
      type="button"
      role="tab"
      aria-selected={isOpen}
      class={css.tab}
      style={{ '--tab': colour }}
      onClick={() => setReleasedTab(id)}
    >
      <Icon name={icon} />
      {name}
    </button>
  );
}

const LINE = 'text-[11px] uppercase [font-stretch:84%]';
const LABEL = 'text-[#fb923c]';

function TrackRow({ song }: { song: Song }) {
  const { id } = song;
  return (
    <OwnSong
      song={song}
      line={
        <span class={LINE}>
          {kindAndGenre(song)} · <span class={LABEL}>{songPerformancePrimaryLabel(song)}</span>
        </span>
      }
      onClick={() => openDetailFromReleasedScreen('song', id)}
    />
  );
}

function ProjectRow({ album }: { album: Project }) {
  const { id, title, coverArt, type } = album;
  // The same tracks serve for the count and for the performance, so both figures speak of the same
  // album.
  const tracks = projectAllTracks(album);
  const { label, streams } = computeAlbumPerformance(album, tracks);
  return (
    <SongRow
      title={title}
      cover={coverArt}
      line={
        <span class={LINE}>
          {type || 'Album'} · {counted(tracks.length, 'track')} · <span class={LABEL}>{label}</span>
        </span>
      }
      trailing={<RowFigure figure={streams} unit="streams" />}
      onClick={() => openDetailFromReleasedScreen('project', id)}
    />
  );
}

/**
 * Handles songs and albums alike, since the record brings its own kind for opening the right
 * details.
 */
function DebutRow({ record }: { record: DebutRecord }) {
  const { kind, id, title, cover, sub, isJustOut, exact, debut } = record;
  // An exact figure goes first: a record that is exact and just out reads "Official record".
  // "Legacy record" is left for those that are neither.
  const told = exact ? 'Official record' : isJustOut ? 'Out this week' : 'Legacy record';
  // A debut that is null or undefined is shown as a dash, while a debut of 0 remains a 0.
  return (
    <SongRow
      title={title}
      cover={cover}
      line={<span class={LINE}>{`${sub} · ${told}`}</span>}
      chevron
      trailing={<RowFigure figure={debut ?? '—'} unit="First week" tone={LABEL} />}
      onClick={() => openDetailFromReleasedScreen(kind, id)}
    />
  );
}
