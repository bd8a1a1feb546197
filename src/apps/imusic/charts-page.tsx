/*
 * Shows the store's weekly ranking as two charts, cut from one ranking so that a song has the same
 * rank in both. Each row works out its estimated downloads from the weekly streams and opens
 * either the player's song or the artist.
 */
import { useMemo } from 'preact/hooks';
import { titleWithGuests } from '../../common/credits';
import { formatCompact } from '../../core/format';
import { state } from '../../core/state';
import { LongList } from '../../ui/long-list';
import { follow } from './item';
import { Heading } from './pieces/heading';
import { StoreHeader } from './pieces/store-header';
import { StoreRow } from './pieces/store-row';
import { type Ranked, storeRanking } from './ranking';
import { iMusicSongPrice } from './song-facts';

/** What sells best this week. */
export function ChartsPage() {
  // The ranking is worked out again only when the week changes, not on every render.
  const ranking = useMemo(storeRanking, [state.week]);
  return (
    <>
      <StoreHeader />
      <Chart title="iMusic Weekly Top 50 — All Genres" rows={ranking.slice(0, 50)} />
      <Chart title="Hot Singles" rows={ranking.slice(0, 25)} />
    </>
  );
}

const Chart = ({ title, rows }: { title: string; rows: readonly Ranked[] }) => (
  <>
    <Heading>{title}</Heading>
    <LongList
      items={rows}
      rowHeight={104}
      above={60}
      grows={1.35}
      label={title}
      keyOf={({ key }) => key}
      row={(row, place) => <ChartRow row={row} rank={place + 1} />}
    />
  </>
);

/** One listener in 125 also buys the song. */
const copiesFor = (weeklyStreams: number): number => Math.floor(weeklyStreams * 0.008);

/**
 * A song on the row marks it as the player's own, which decides the title with guests, the price
 * and where a tap leads. For 10,000 weekly streams it says 80 downloads; below 125 it says none.
 */
const ChartRow = ({ row, rank }: { row: Ranked; rank: number }) => {
  const { song, title, artist, cover, isExplicit, weeklyStreams, price } = row;
  return (
    <StoreRow
      rank={rank}
      title={song ? titleWithGuests(song) : title}
      line={artist}
      figures={`${formatCompact(weeklyStreams)} weekly streams · ${formatCompact(copiesFor(weeklyStreams))} estimated weekly downloads`}
      cover={cover}
      isExplicit={isExplicit}
      isMine={Boolean(song)}
      price={song ? iMusicSongPrice(song) : price}
      onClick={() => follow({ to: song ? { song: song.id } : { artist } })}
    />
  );
};
