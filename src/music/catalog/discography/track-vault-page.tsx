/*
 * Draws the vault: totals, filter and sort buttons, and the ranked list of songs. The buttons
 * write to vaultChoice, the page reads it back through useLive, and vaultSongs turns it into the
 * list. Each row then gets its label from healthOf and its arrow from the last two weekly figures.
 * The totals and the numbers on the buttons come from the whole career, so they stay the same
 * whichever filter is on.
 */
import { useRef } from 'preact/hooks';
import { counted } from '../../../common/counted';
import { qualityText } from '../../../common/quality-text';
import { formatCompact, formatNumber } from '../../../core/format';
import { isReleased } from '../../../core/record/is-it-out';
import type { Song } from '../../../core/record/song';
import { releasedSongs } from '../../../core/released-songs';
import { state } from '../../../core/state';
import { inSense } from '../../../i18n/in-language';
import { sentence } from '../../../i18n/sentence';
import { Chip } from '../../../ui/chip';
import { EmptyState } from '../../../ui/empty-state';
import { FigureTile } from '../../../ui/figure-tile';
import { Icon } from '../../../ui/icon';
import { LongList } from '../../../ui/long-list';
import { Page } from '../../../ui/page';
import { SONG_ROWS } from '../../../ui/song-row';
import { useLive } from '../../../ui/use-live';
import { OwnSong } from '../own-song';
import { isHit } from '../song-facts';
import { streamsOf } from '../song-totals';
import { RecordSong } from '../way-on';
import { Tag } from './shown';
import {
  healthOf,
  qualityTone,
  VAULT_FILTERS,
  VAULT_SORTS,
  type VaultChoice,
  type VaultFilter,
  vaultChoice,
  vaultSongs,
} from './track-vault';

/**
 * The other filters have no entry and fall back to the hint about the studio. The button to record
 * a song depends on the career having no songs at all, not on the filter being empty.
 */
const NOTHING: Readonly<Partial<Record<VaultFilter, string>>> = {
  hits: 'No hits yet — keep releasing music.',
  unreleased: 'All your tracks are released.',
};

/** All songs of the career, with their state. */
export function TrackVaultPage() {
  const { filter, sort } = useLive(vaultChoice);
  const scroller = useRef<HTMLDivElement>(null);
  const songs = vaultSongs({ filter, sort });
  // Counted over all songs, not the filtered list. The groups overlap, so the counts need not add
  // up to the total: a released hit is in 'all', 'released' and 'hits'.
  const counts = VAULT_FILTERS.map(([id, name, pick]) => ({ id, name, count: pick(state.songs).length }));
  const total = state.songs.length;
  // Takes released songs only, so it can be lower than the sum over the list, which also holds
  // delisted songs.
  const streams = formatCompact(streamsOf(releasedSongs()));
  // The assertion holds as long as VAULT_FILTERS has a row with the id 'hits'; without it this
  // line would throw.
  const hits = counts.find(({ id }) => id === 'hits')!.count;
  // Takes just the part that changes. Choosing 'hits' while sorted by quality gives the filter
  // 'hits' and keeps the sort 'quality'; the new part is spread last, or the old value would win.
  const choose = (choice: Partial<VaultChoice>) => {
    vaultChoice.set({ filter, sort, ...choice });
    // A new filter or order makes a different list, so reading starts at the top again. The ref is
    // null while the page is not mounted.
    scroller.current?.scrollTo(0, 0);
  };
  return (
    <Page
      title="Track Vault"
      line={sentence`${counted(total, 'track')} · ${streams} streams · ${counted(hits, 'hit')}`}
      scroller={scroller}
    >
      <div class="page-tiles [--tiles:3]">
        <FigureTile label="Total" figure={formatNumber(total)} tone="text-[#60a5fa]" />
        <FigureTile label="Streams" figure={streams} tone="text-up" />
        <FigureTile label="Hits" figure={formatNumber(hits)} tone="text-[#fb923c]" />
      </div>
      <div class="list-top pt-2 pb-1">
        <div class="side-scroll">
          {counts.map(({ id, name, count }) => (
            <button
              key={id}
              type="button"
              aria-pressed={id === filter}
              class={`finger shrink-0 whitespace-nowrap rounded-full px-3.5 py-2 font-[620] text-[13px] ${id === filter ? 'bg-ink text-night' : 'bg-riser'}`}
              onClick={() => choose({ filter: id })}
            >
              {inSense(name, 'several')} <span class="text-current/60">{count}</span>
            </button>
          ))}
        </div>
        <div class="side-scroll items-center">
          <span class="small">Sort:</span>
          {VAULT_SORTS.map(([id, name]) => (
            <Chip key={id} isOn={id === sort} onClick={() => choose({ sort: id })}>
              {name}
            </Chip>
          ))}
        </div>
      </div>
      {songs.length === 0 ? (
        <EmptyState icon="folder-open" title="No tracks here">
          {NOTHING[filter] ?? 'Head to the studio to create your first track.'}
          {total === 0 && <RecordSong />}
        </EmptyState>
      ) : (
        <LongList
          items={songs}
          {...SONG_ROWS}
          above={110}
          keyOf={({ id }) => id}
          label="Tracks"
          row={(song, place) => <VaultRow song={song} place={place + 1} />}
        />
      )}
    </Page>
  );
}

/**
 * Goes by isHit alone, without the age limit of the HIT label: a released hit of 25 weeks keeps
 * its flame while its tag says STABLE.
 */
const FLAME = { sign: 'fire', ground: 'bg-[#fb923c]' };

/**
 * The place is the rank in the list as filtered and sorted now, counted from 1, so the same song
 * can be first under one order and fifth under another.
 */
function VaultRow({ song, place }: { song: Song; place: number }) {
  const { streams, quality, genre } = song;
  const health = healthOf(song);
  return (
    <OwnSong
      song={song}
      rank={place}
      mark={isHit(song) ? FLAME : undefined}
      line={
        // Where it gets tight, the genre is cut, not the figure behind it.
        <span class="flex whitespace-pre [font-stretch:78%] large-text:block large-text:whitespace-normal">
          <span class="shrink-0">
            <Icon name={isReleased(song) ? 'play' : 'lock'} class="text-[9px]" />{' '}
            {isReleased(song) ? formatCompact(streams) : 'Unreleased'} ·{' '}
            <span class={qualityTone(quality)}>{qualityText(quality)}</span>
            {genre && ' · '}
          </span>
          {genre && <span class="truncate large-text:whitespace-normal">{genre}</span>}
          <span class="shrink-0">
            <Trend song={song} />
          </span>
        </span>
      }
      trailing={
        <>
          <Tag class={`mt-0.5 ml-auto ${health.tone}`}>{inSense(health.name, 'a song')}</Tag>
          <span class="mt-2 block text-right text-[11px] text-ink-3 leading-none">
            <Icon name="chevron-right" />
          </span>
        </>
      }
    />
  );
}

/** Compares this week with the last one. */
function Trend({ song }: { song: Song }) {
  const { weeklyStreams, prevWeeklyStreams } = song;
  // Written as a negated comparison so that a missing or NaN figure also ends here, which a test
  // for zero or less would let through. A song that fell to 0 this week therefore shows no trend
  // rather than an arrow down.
  if (!isReleased(song) || !(weeklyStreams > 0)) return null;
  // Only the direction is kept: 500 after 400 gives 1, 400 after 500 gives -1. If last week's
  // figure is missing the result is NaN, which fails both comparisons below and ends as the dash.
  const change = Math.sign(weeklyStreams - prevWeeklyStreams);
  const [sign, colour] =
    change > 0 ? ['▲', 'text-up'] : change < 0 ? ['▼', 'text-down'] : ['—', 'text-ink-3'];
  return (
    <>
      {' · '}
      <span class={colour}>{sign}</span> {formatCompact(weeklyStreams)}/wk
    </>
  );
}
