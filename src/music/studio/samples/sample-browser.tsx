/*
 * Offers songs to sample under three tabs. The first two share one searchable list built from the
 * player's own songs and the charts, and the third shows artist cards that open a catalogue. Rows
 * do the choosing themselves, so no choice travels back up to the browser. The tab lives in the
 * outer component, while search text and the loaded songs live in the list and are dropped when
 * the tab changes.
 */
import { useState } from 'preact/hooks';
import { searchedBy } from '../../../common/search';
import { CHART_DATA } from '../../../core/chart-world';
import { formatCompact } from '../../../core/format';
import { open } from '../../../core/page';
import { getPlayerPlatformAvatar, getPlayerPlatformName } from '../../../core/player-profile';
import { sentence } from '../../../i18n/sentence';
import { Avatar } from '../../../ui/avatar';
import { EmptyState } from '../../../ui/empty-state';
import { LongList } from '../../../ui/long-list';
import { ScreenHeader } from '../../../ui/screen-header';
import { SearchField } from '../../../ui/search-field';
import { SectionTitle } from '../../../ui/section-title';
import { SegmentedTabs } from '../../../ui/segmented-tabs';
import { SAMPLE_POINTS } from '../quality';
import { SAMPLE_ROW_HEIGHT, SampleRow } from './sample-row';
import { chartSources, ownSources, type SampleSource } from './samples';

/**
 * Pairs of id and label. "as const" keeps the ids as literal types, from which the tab state below
 * takes its type, so a new tab here widens that type by itself.
 */
const TABS = [
  ['all', 'All Songs'],
  ['own', 'Your Songs'],
  ['artists', 'Browse Artists'],
] as const;

/** Lets the player choose a sample: from their own songs, from the charts, or from the songs of one artist. */
export function SampleBrowser() {
  // The key on Songs further down matters for this state: going from "all" to "own" mounts a fresh
  // list. Without it the list would keep its old search and its once-loaded sources, charts
  // included.
  const [tab, setTab] = useState<(typeof TABS)[number][0]>('all');
  return (
    <div class="flex h-full flex-col">
      <ScreenHeader title="Sample a Track" />
      <div class="shrink-0 px-edge pb-2">
        <p class="small mb-3 text-center text-balance">
          {sentence`Pick a song or browse by artist. A sample adds ${<span class="text-up">+{SAMPLE_POINTS.uncleared} quality</span>}, a cleared one ${<span class="text-up">+{SAMPLE_POINTS.cleared}</span>}.`}
        </p>
        <SegmentedTabs label="What to sample" tabs={TABS} current={tab} onChange={setTab} />
      </div>
      {tab === 'artists' ? <Artists /> : <Songs key={tab} isOwnOnly={tab === 'own'} />}
    </div>
  );
}

/**
 * With isOwnOnly the charts are never loaded, and the heading over the own songs is left out
 * because the tab already says it.
 */
function Songs({ isOwnOnly }: { isOwnOnly: boolean }) {
  const [search, setSearch] = useState('');
  // Loaded once per mount through the state initialiser. chartSources makes up a random figure for
  // a song without streams, so loading again on each keystroke would make streams and fees jump
  // while the player types.
  const [sources] = useState(() => ({ own: ownSources(), charts: isOwnOnly ? [] : chartSources() }));
  const finds = searchedBy(search);
  // Filtering leaves the loaded lists untouched, so shortening the search brings songs back with
  // the same figures.
  const matching = (songs: readonly SampleSource[]) =>
    songs.filter(({ title, artist }) => finds(title, artist));
  const own = matching(sources.own);
  const charts = matching(sources.charts);
  // The scroll box is keyed by the search text, so a changed search builds a new box that starts
  // at the top instead of somewhere down the old results. An empty result reads differently with
  // and without a search: no match, or nothing released yet.
  return (
    <>
      <div class="shrink-0 px-edge pb-2">
        <SearchField label="Search artist or title..." value={search} onInput={setSearch} />
      </div>
      <div key={search} class="custom-scroll min-h-0 flex-1 px-edge">
        {own.length + charts.length === 0 &&
          (search ? (
            <EmptyState icon="magnifying-glass" title="No songs match" />
          ) : (
            <EmptyState icon="compact-disc" title="Nothing released yet">
              Once you've released a song, you can sample it for free.
            </EmptyState>
          ))}
        {own.length > 0 && !isOwnOnly && <SectionTitle title="Your Released Songs — Free" />}
        <SampleList songs={own} label="Your released songs" />
        {own.length > 0 && charts.length > 0 && <SectionTitle title="From the charts" />}
        <SampleList songs={charts} label="Songs from the charts" />
      </div>
    </>
  );
}

interface SampleListProps {
  songs: readonly SampleSource[];
  label: string;
}

/**
 * Renders nothing for an empty list, so callers can pass both groups without checking them first.
 */
function SampleList({ songs, label }: SampleListProps) {
  if (songs.length === 0) return null;
  return (
    <LongList
      items={songs}
      rowHeight={SAMPLE_ROW_HEIGHT}
      grows={1.1}
      label={label}
      row={(song) => <SampleRow song={song} />}
    />
  );
}

/**
 * What one card shows and where it leads. The artist value is handed to the catalogue page as it
 * is, and null there selects the player's own songs.
 */
interface ArtistCard {
  /** Null for the player's own songs. */
  artist: string | null;
  name: string;
  picture: string;
  line: string;
}

/**
 * Listed artists come first, without the player's own entry and without nameless ones, and the
 * player's card is added last. An artist whose fan count is missing or 0 is shown with 500,000
 * fans.
 */
function Artists() {
  const cards: ArtistCard[] = [
    ...CHART_DATA.artists
      .filter(({ isPlayer, name }) => !isPlayer && name)
      .map(({ name, pic, totalFans }) => ({
        artist: name,
        name,
        picture: pic,
        line: `${formatCompact(totalFans || 500_000)} fans`,
      })),
    {
      artist: null,
      name: getPlayerPlatformName(),
      picture: getPlayerPlatformAvatar(),
      line: 'Your catalog — Free',
    },
  ];
  // The long list works in rows, so cards are grouped in twos. Five cards give ceil(5 / 2) = 3
  // rows, slices 0–2, 2–4 and 4–6, and the last row holds a single card.
  const pairs = Array.from({ length: Math.ceil(cards.length / 2) }, (_, row) =>
    cards.slice(2 * row, 2 * row + 2),
  );
  // Each row is told to be 168 high while its grid is 160px, which leaves 8px between rows. Change
  // the two numbers together.
  return (
    <div class="custom-scroll min-h-0 flex-1 px-edge pt-1">
      <LongList
        items={pairs}
        rowHeight={168}
        label="Artists"
        row={(pair) => (
          <div class="grid h-[160px] grid-cols-2 gap-2">
            {pair.map(({ artist, name, picture, line }) => (
              <button
                key={name}
                type="button"
                class="flex min-w-0 flex-col items-center justify-center rounded-card border border-line bg-stage px-3 active:opacity-60"
                onClick={() => open('sample-artist-catalog', { artist })}
              >
                <Avatar name={name} picture={picture} size={76} ring={artist === null} />
                <span dir="auto" class="mt-2.5 w-full truncate font-[640]">
                  {name}
                </span>
                <span class="small w-full truncate">{line}</span>
              </button>
            ))}
          </div>
        )}
      />
    </div>
  );
}
