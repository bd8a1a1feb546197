/*
 * Shows the player's masters on one page: their estimated value, totals for streams and earnings,
 * and a list to search. The totals and the songs come from one call of `masters()`, so the tiles,
 * the track count and the list describe the same songs. A search narrows just the list, while the
 * totals keep covering everything. From here the player can go on to scrapping songs, to the chart
 * or to the details of one song.
 */
import { counted } from '../../../common/counted';
import { formatCompact, formatMoney } from '../../../core/format';
import { open } from '../../../core/page';
import type { Song } from '../../../core/record/song';
import { sentence } from '../../../i18n/sentence';
import { EmptyState } from '../../../ui/empty-state';
import { Figure } from '../../../ui/figure';
import { FigureTile } from '../../../ui/figure-tile';
import { Icon } from '../../../ui/icon';
import { LongList } from '../../../ui/long-list';
import { PlainButton } from '../../../ui/plain-button';
import { SectionTitle } from '../../../ui/section-title';
import { SheetRow } from '../../../ui/sheet-row';
import { SONG_ROWS } from '../../../ui/song-row';
import { WorkPage } from '../../../ui/work-page';
import { OwnSong } from '../own-song';
import { Searchable } from '../searchable';
import { isHit } from '../song-facts';
import { WayToRelease } from '../way-on';
import { masters } from './masters';
import { openBulkCatalogScrap } from './scrap-songs';

/** The value of all released songs together. */
export function CatalogView() {
  // `songs` may be empty. The page then has no cover, and the empty state suggests how to get a
  // first release.
  const { songs, streams, weeklyStreams, earnings, value } = masters();
  // The average divides by `songs.length || 1`: 900 earned by 3 songs gives 300 a song, and with
  // neither songs nor earnings 0 / 1 gives 0, where 0 / 0 would give NaN. The search hands its
  // matches to `LongList`, which tells rows apart by song id, because positions change with what
  // is found.
  return (
    <WorkPage title="Catalog" cover={songs[0]?.coverArt} id="catalog-content">
      <PlainButton icon="trash" onClick={openBulkCatalogScrap}>
        Select songs to scrap
      </PlainButton>
      <section class="py-7 text-center">
        <h2 class="label">Estimated Catalog Value</h2>
        <Figure size={56} class="fit-page my-3">
          {formatMoney(value)}
        </Figure>
        <p class="small">Based on streaming velocity & IP rights</p>
      </section>
      <div class="page-tiles [--tile-gap:12px] [--tiles:2]">
        <FigureTile
          label="Lifetime Streams"
          figure={formatCompact(streams)}
          note={sentence`${formatCompact(weeklyStreams)} last week`}
        />
        <FigureTile
          label="Lifetime Earnings"
          figure={formatMoney(earnings)}
          note={`${formatMoney(earnings / (songs.length || 1))} a song`}
        />
      </div>
      <div class="card mt-3 py-1">
        <SheetRow
          icon="chart-simple"
          value="Visual Analytics"
          line="View performance graph"
          chevron
          onClick={() => open('discography-chart')}
        />
      </div>
      <SectionTitle title="Master Recordings" aside={counted(songs.length, 'Track')} />
      {songs.length === 0 && (
        <EmptyState icon="compact-disc" title="No masters owned. Release music first.">
          <WayToRelease />
        </EmptyState>
      )}
      <Searchable works={songs} label="Search your released songs">
        {(found) => (
          <LongList
            items={found}
            {...SONG_ROWS}
            above={340}
            keyOf={({ id }) => id}
            label="Master Recordings"
            remember="catalog"
            row={(song) => <Master song={song} />}
          />
        )}
      </Searchable>
    </WorkPage>
  );
}

/** Only the button at the end opens the song. */
const Master = ({ song }: { song: Song }) => (
  <OwnSong
    song={song}
    tag={isHit(song) && '🔥'}
    line={
      <>
        {song.releaseDate || 'Unknown Date'}{' '}
        <span class={FACT}>
          <Icon name="play" class="text-[8px]" /> {formatCompact(song.streams)}
        </span>{' '}
        <span class={FACT}>{formatMoney(song.earnings)}</span>
      </>
    }
    trailing={
      <button
        type="button"
        aria-label={`More about ${song.title}`}
        class="round-button finger"
        onClick={() => open('showSongDetails', { id: song.id })}
      >
        <Icon name="ellipsis-vertical" />
      </button>
    }
    onClick={undefined}
  />
);

/**
 * `Master` reads this only when it renders, after the whole module has loaded, so the constant may
 * stand below it. Reading it while the module loads, above this line, would throw.
 */
const FACT = 'rounded-full bg-riser px-1.5 py-0.5 font-[640] text-[11px] text-ink';
