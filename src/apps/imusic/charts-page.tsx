import { useState } from 'preact/hooks';
import { titleWithGuests } from '../../common/credits';
import { formatCompact } from '../../core/format';
import { WayToRelease } from '../../music/catalog/way-on';
import { type StoreRow as Row, storeRanking, TOP } from '../../music/downloads/store-chart';
import { LongList } from '../../ui/long-list';
import { SegmentedTabs } from '../../ui/segmented-tabs';
import { StoreHeader } from './frame/store-header';
import css from './imusic.module.css';
import { follow } from './item';
import { type OwnPlace, ownPlaces } from './own-place';
import { Heading } from './pieces/heading';
import { OwnBestSeller } from './pieces/own-best-seller';
import { ROW_HEIGHT, StoreRow } from './pieces/store-row';
import { iMusicSongPrice, priceOfOthers } from './song-facts';

const CHARTS = [
  ['all', 'Top 50'],
  ['singles', 'Hot Singles'],
] as const;
const TITLES = { all: 'iMusic Weekly Top 50 — All Genres', singles: 'Hot Singles' };

const HOT = 25;

/** What sells best this week, and where the player stands. */
export function ChartsPage() {
  const [chart, turnTo] = useState<keyof typeof TITLES>('all');
  const ranking = storeRanking();
  const rows =
    chart === 'all'
      ? ranking.slice(0, TOP)
      : ranking.filter(({ song }) => !song || song.project === null).slice(0, HOT);
  const own = ownPlaces(ranking);
  const next = own.find(({ missing }) => missing > 0);
  return (
    <>
      <StoreHeader title="Charts" isChart />
      {own.length > 0 ? <OwnBestSeller ranking={ranking} /> : <NothingYet />}
      <div class="px-edge pt-3">
        <SegmentedTabs label="Charts" tabs={CHARTS} current={chart} onChange={turnTo} />
      </div>
      <Heading>{TITLES[chart]}</Heading>
      <LongList
        items={rows}
        rowHeight={ROW_HEIGHT}
        above={120}
        grows={1.35}
        label={TITLES[chart]}
        keyOf={({ id }) => id}
        row={(row, place) => <ChartRow row={row} rank={place + 1} />}
      />
      {next && <BelowTheChart next={next} />}
    </>
  );
}

const ChartRow = ({ row, rank }: { row: Row; rank: number }) => {
  const { song, title, artist, cover, isMine, weeklyStreams, copies } = row;
  return (
    <StoreRow
      rank={rank}
      title={song ? titleWithGuests(song) : title}
      line={artist}
      figures={`${formatCompact(copies)} sold · ${formatCompact(weeklyStreams)} streams`}
      cover={cover}
      isExplicit={song?.explicit}
      isMine={isMine}
      price={song ? iMusicSongPrice(song) : priceOfOthers(row)}
      onClick={() => follow({ to: song ? { song: song.id } : { artist } })}
    />
  );
};

/** The player's best song that isn't on the chart. */
const BelowTheChart = ({ next: { row, place, missing } }: { next: OwnPlace }) => (
  <section class={css.below}>
    <Heading>Closest to the Top 50</Heading>
    <ChartRow row={row} rank={place} />
    <p class="small px-edge pt-1">{formatCompact(missing)} more weekly streams and it's in the Top 50.</p>
  </section>
);

/** Stands where the player's best seller will be. */
const NothingYet = () => (
  <section class={css.first}>
    <b class="title">Your first single will show up here</b>
    <WayToRelease />
  </section>
);
