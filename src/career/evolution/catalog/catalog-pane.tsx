import { useMemo } from 'preact/hooks';
import { formatCompact, formatMoney } from '../../../core/format';
import { sentence } from '../../../i18n/sentence';
import { EmptyState } from '../../../ui/empty-state';
import { Figure } from '../../../ui/figure';
import { Icon } from '../../../ui/icon';
import { LongList } from '../../../ui/long-list';
import { SearchField } from '../../../ui/search-field';
import { RowFigure, SongRow } from '../../../ui/song-row';
import { useLive } from '../../../ui/use-live';
import { comebacksNow } from '../resurgences';
import {
  backCatalogue,
  CATALOG_AGE,
  type CatalogSong,
  type CatalogSort,
  catalogFilter,
  ce3CatalogSet,
  filterCatalogue,
  firstInCatalogue,
  STATUSES,
} from './back-catalogue';
import { openCampaignPlanner } from './campaign-planner';
import { asChosen, choicesFor } from './choices';
import { CatalogFilters } from './filters';
import { openSongAnalytics } from './song-analytics';

const SONGS = 60;

/** The back catalogue, with filters and campaigns. */
export function CatalogPane() {
  const songs = backCatalogue();
  const sum = (figureOf: (each: CatalogSong) => number) =>
    songs.reduce((total, each) => total + figureOf(each), 0);
  return (
    <>
      <section class="mt-2 mb-4">
        <h2 class="label">Lifetime streams</h2>
        <Figure size={46} class="mt-2">
          {formatCompact(sum(({ song }) => song.streams))}
        </Figure>
        <p class="small mt-2 flex flex-wrap gap-x-4 gap-y-1">
          <span>
            <b class="text-ink">{formatCompact(sum(({ song }) => song.weeklyStreams))}</b> this week
          </span>
          <span>
            <b class="text-ink">{formatMoney(sum(({ song }) => song.earnings))}</b> royalties
          </span>
          <span>
            <b class="text-ink">{comebacksNow().length}</b> back in fashion
          </span>
        </p>
      </section>
      {songs.length > 0 ? <Songs songs={songs} /> : <EmptyState icon="music" title="Nothing released yet" />}
    </>
  );
}

function Songs({ songs }: { songs: readonly CatalogSong[] }) {
  const choices = useMemo(() => choicesFor(songs), [songs]);
  const filter = asChosen(useLive(catalogFilter), choices);
  const found = filterCatalogue(songs, filter);
  return (
    <>
      <SearchField
        id="ce3-search"
        label="Search songs or albums"
        value={filter.query}
        onInput={(query) => ce3CatalogSet('query', query)}
        class="mt-3 mb-1"
      />
      <CatalogFilters choices={choices} />
      <p class="small mt-2 mb-1">
        {found.length} {found.length === 1 ? 'result' : 'results'}
        {found.length > SONGS && ` · the first ${SONGS}`}
      </p>
      {found.length === 0 ? (
        <EmptyState icon="music" title="No matching songs">
          Remove a filter or release more music.
        </EmptyState>
      ) : (
        <LongList
          items={firstInCatalogue(found, filter.sort, SONGS)}
          rowHeight={76}
          grows={1}
          keyOf={({ song }) => song.id}
          label="Catalog songs"
          above={230}
          row={(each) => <CatalogRow each={each} sort={filter.sort} />}
        />
      )}
    </>
  );
}

function CatalogRow({ each, sort }: { each: CatalogSong; sort: CatalogSort }) {
  const { song, album, age, status } = each;
  const { name, colour } = STATUSES[status];
  return (
    <SongRow
      title={song.title}
      cover={song.coverArt}
      line={
        <>
          <span class="block truncate">
            {age}w · {album?.title ?? 'Single'}
          </span>
          <span class="block truncate large-text:whitespace-normal" style={{ color: colour }}>
            {name}
          </span>
        </>
      }
      trailing={
        <span class="flex items-center gap-3">
          <span class="text-right">
            <SortedBy song={song} sort={sort} />
          </span>
          <button
            type="button"
            aria-label={sentence`Campaign for ${song.title}`}
            disabled={age < CATALOG_AGE}
            class="finger grid size-9 place-items-center rounded-full bg-riser text-[14px] text-violet-light disabled:opacity-30"
            onClick={() => openCampaignPlanner(song.id)}
          >
            <Icon name="bullhorn" />
          </button>
        </span>
      }
      onClick={() => openSongAnalytics(song.id)}
    />
  );
}

/** The figure by which the list is sorted. */
function SortedBy({ song, sort }: Pick<CatalogSong, 'song'> & { sort: CatalogSort }) {
  if (sort === 'weekly') return <RowFigure figure={song.weeklyStreams} unit="this week" />;
  if (sort === 'revenue') return <RowFigure figure={formatMoney(song.earnings)} unit="royalties" />;
  return <RowFigure figure={song.streams} unit="streams" />;
}
