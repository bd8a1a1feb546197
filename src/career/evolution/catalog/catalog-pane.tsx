/*
 * Shows the back catalogue: totals, a filtered list of songs with their actions, and the editions
 * of old albums. The pane builds the list of songs once per render and hands it down. The songs'
 * part reads the filter itself, so a change of filter can redraw it without building the catalogue
 * again. Each row opens the analytics or the campaign planner by the song's id.
 */
import { useMemo } from 'preact/hooks';
import { formatCompact, formatMoney } from '../../../core/format';
import { sentence } from '../../../i18n/sentence';
import { earningsOf, streamsOf, weeklyStreamsOf } from '../../../music/catalog/song-totals';
import { EmptyState } from '../../../ui/empty-state';
import { FigureTile } from '../../../ui/figure-tile';
import { Growing } from '../../../ui/growing';
import { SearchField } from '../../../ui/search-field';
import { SectionTitle } from '../../../ui/section-title';
import { SongRow } from '../../../ui/song-row';
import { useLive } from '../../../ui/use-live';
import { PaneHead } from '../pane-head';
import { resurging } from '../resurgences';
import {
  backCatalogue,
  CATALOG_AGE,
  type CatalogSong,
  catalogFilter,
  ce3CatalogSet,
  filterCatalogue,
  firstInCatalogue,
  STATUSES,
} from './back-catalogue';
import { openCampaignPlanner } from './campaign-planner';
import css from './catalog.module.css';
import { asChosen, choicesFor } from './choices';
import { EditionEligibility } from './eligibility';
import { CatalogFilters } from './filters';
import { openSongAnalytics } from './song-analytics';

/**
 * The most rows in the list. The heading still counts all matches: with 75 found, it says 75
 * results above 60 rows.
 */
const SONGS = 60;
/** The songs that fill the screen. */
const ONE_PHONE = 4;

/** The back catalogue, with filters, campaigns and remasters. */
export function CatalogPane() {
  const songs = backCatalogue();
  // The totals cover the whole back catalogue, recent releases included, whatever filters are set.
  // The number of resurgences doesn't come from this list, but from the resurgences themselves.
  const works = songs.map(({ song }) => song);
  return (
    <>
      <PaneHead caption="CATALOG CONTROL" title="Your Catalog">
        Track real performance, find older releases and build a transparent resurgence campaign.
      </PaneHead>
      <div class="grid grid-cols-2 gap-2">
        <FigureTile label="Lifetime streams" figure={formatCompact(streamsOf(works))} />
        <FigureTile label="This week" figure={formatCompact(weeklyStreamsOf(works))} />
        <FigureTile label="Catalog royalties" figure={formatMoney(earningsOf(works))} />
        <FigureTile label="Active resurgences" figure={resurging().size} />
      </div>
      <Songs songs={songs} />
      <EditionEligibility />
    </>
  );
}

function Songs({ songs }: { songs: readonly CatalogSong[] }) {
  // Lasts as long as the pane passes the same array, so typing in the search field keeps it. A new
  // render of the pane brings a new array, and with it new choices.
  const choices = useMemo(() => choicesFor(songs), [songs]);
  // Replaces options that no longer exist for this render only; the stored filter stays as it was.
  // A filter left at its default doesn't make the list of its options, because chosenOf compares
  // with the default first.
  const filter = asChosen(useLive(catalogFilter), choices);
  // Kept apart from the sorted rows below, because the heading and the empty state need the number
  // of all matches.
  const found = filterCatalogue(songs, filter);
  return (
    <>
      <SearchField
        id="ce3-search"
        label="Search songs or albums"
        value={filter.query}
        onInput={(query) => ce3CatalogSet('query', query)}
        class="mt-4 mb-1"
      />
      <CatalogFilters choices={choices} />
      <SectionTitle
        title="Catalog songs"
        aside={found.length === 1 ? '1 result' : `${found.length} results`}
      />
      {found.length === 0 ? (
        <EmptyState icon="music" title="No matching songs">
          Change a filter or release more music.
        </EmptyState>
      ) : (
        <ul>
          <Growing onePhone={ONE_PHONE}>
            {firstInCatalogue(found, filter.sort, SONGS).map((each) => (
              <CatalogRow key={each.song.id} each={each} />
            ))}
          </Growing>
        </ul>
      )}
    </>
  );
}

/**
 * Takes the status as already worked out, so the row's label agrees with the status filter.
 */
function CatalogRow({ each: { song, album, age, status } }: { each: CatalogSong }) {
  const { id, title, coverArt, streams } = song;
  const { name, colour } = STATUSES[status];
  // The Campaign button is disabled by age alone. A song of 8 weeks or more that is already
  // resurging can still be pressed, and the planner then refuses it with a reason.
  return (
    <li class="border-line border-b pb-3 last:border-0">
      <SongRow
        title={title}
        cover={coverArt}
        line={
          <>
            <span class="block truncate">
              {album?.title ?? 'Single'} · {age}w · {formatCompact(streams)} streams
            </span>
            <span class="block" style={{ color: colour }}>
              {name}
            </span>
          </>
        }
      />
      <div class="mt-1 flex flex-wrap gap-2">
        <button
          type="button"
          aria-label={sentence`Analytics for ${title}`}
          class={css.way}
          onClick={() => openSongAnalytics(id)}
        >
          Analytics
        </button>
        <button
          type="button"
          aria-label={sentence`Campaign for ${title}`}
          disabled={age < CATALOG_AGE}
          class={css.way}
          onClick={() => openCampaignPlanner(id)}
        >
          Campaign
        </button>
      </div>
    </li>
  );
}
