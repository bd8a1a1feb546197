/*
 * Draws the searchable page of the player's music. The search field and chips write to the shared
 * songListFilter through setSongFilter, and useLive draws the page again with the new filter. One
 * songList result per drawing then feeds both the totals and the pages below, so the two cannot
 * disagree. The tiles and album buttons only lead to other screens and do not touch the filter.
 */
import { formatCompact, formatMoney, formatNumber } from '../../core/format';
import { open } from '../../core/page';
import { state } from '../../core/state';
import { inSense } from '../../i18n/in-language';
import { ActionTiles } from '../../ui/action-tiles';
import { Chip } from '../../ui/chip';
import { Figure } from '../../ui/figure';
import { Pill } from '../../ui/pill';
import { SearchField } from '../../ui/search-field';
import { SectionTitle } from '../../ui/section-title';
import { useLive } from '../../ui/use-live';
import { returnsToReleased } from '../catalog/lists/released';
import { getSeasonalTrendName } from '../studio/trends/trends';
import { CatalogPages } from './catalog-pages';
import { type SongList, type SongListFilter, setSongFilter, songList, songListFilter } from './song-list';

/**
 * Each first entry is the value stored in the filter and compared with a song's status, so only
 * the second may be reworded. The vault chip, for example, stores 'unreleased'.
 */
const STATUSES: readonly [status: SongListFilter['status'], name: string][] = [
  ['all', 'All'],
  ['released', 'Released'],
  ['unreleased', 'Vault'],
  ['scheduled', 'Scheduled'],
];
/**
 * These ids must match the keys of the sorting table in song-list.ts. The type ensures that each
 * id is a known one, but not that every order has a chip.
 */
const ORDERS: readonly [sort: SongListFilter['sort'], name: string][] = [
  ['newest', 'Newest'],
  ['streams', 'Top Streams'],
  ['az', 'A–Z'],
];

/** A searchable list of all the player's music. */
export function Catalog() {
  // Reading through useLive rather than from .value is what makes a tapped chip or typed letter
  // redraw the list.
  const filter = useLive(songListFilter);
  const { query, status, sort } = filter;
  const list = songList(filter);
  return (
    <div class="custom-scroll min-h-0 flex-1 px-edge [--ground:var(--color-night)]">
      {/* Large letters need the room for the list. */}
      <div id="track-vault-filters" class="list-top large-text:static">
        <SearchField
          label="Search tracks..."
          value={query}
          onInput={(text) => setSongFilter('query', text)}
        />
        <div class="side-scroll mt-1.5 items-center">
          {STATUSES.map(([id, name]) => (
            <Chip key={id} isOn={id === status} onClick={() => setSongFilter('status', id)}>
              {inSense(name, 'several')}
            </Chip>
          ))}
          <span class="h-5 w-px shrink-0 bg-track" />
          {ORDERS.map(([id, name]) => (
            <Chip key={id} isOn={id === sort} onClick={() => setSongFilter('sort', id)}>
              {name}
            </Chip>
          ))}
        </div>
      </div>
      <div id="song-list">
        {/* Songs on albums don't count here. */}
        <SectionTitle title="Singles" />
        <Totals list={list} />
        <Ways />
        <MasterCatalog />
        <CatalogPages list={list} />
      </div>
    </div>
  );
}

/**
 * The figures follow the search and status: if a search leaves one released song, only its streams
 * and earnings are shown.
 */
function Totals({ list: { streams, earnings, released, inVault } }: { list: SongList }) {
  return (
    <section class="card flex items-end justify-between gap-4 large-text:flex-wrap">
      <div class="min-w-0 flex-1 large-text:basis-full">
        <p class="label mb-2">Lifetime Streams</p>
        <Figure size={26}>{formatCompact(streams)}</Figure>
        <p class="small mt-2">
          {formatNumber(released)} released · {formatNumber(inVault)} in vault
        </p>
      </div>
      <div class="min-w-0 text-right large-text:text-left">
        <p class="font-[720] text-[17px]">{formatMoney(earnings)}</p>
        <p class="small">Gross Earnings</p>
      </div>
    </section>
  );
}

/**
 * The tiles are built at each drawing, so the trend name follows the month of the game's date.
 * getMonth counts from 0, so January is passed as 0.
 */
function Ways() {
  const trending = {
    icon: 'fire',
    name: 'Trending',
    line: `Hot: ${getSeasonalTrendName(state.date.getMonth())}`,
    run: () => open('openTrendingThemes'),
  };
  const skills = {
    icon: 'graduation-cap',
    name: 'Skill Lab',
    line: 'Train Vocals & Prod',
    run: () => open('skills'),
  };
  return (
    <div class="mt-2">
      <ActionTiles actions={[trending, skills]} />
    </div>
  );
}

/** A button for the full catalogue with its income. */
const MasterCatalog = () => (
  <SectionTitle
    title="Master Catalog"
    aside={
      <span class="flex gap-2">
        <Pill onClick={() => open('openFullList', { type: 'singles' })}>Songs</Pill>
        <Pill onClick={openAlbums}>Albums</Pill>
      </span>
    }
  />
);

/** Whoever has come from the released music to an album finds the way back here, once. */
function openAlbums(): void {
  // The flag is only read here. This function does not reset it, so whatever limits the way back
  // to one use must happen elsewhere.
  if (returnsToReleased.value) open('showReleasedScreen');
  else open('openFullList', { type: 'projects' });
}
