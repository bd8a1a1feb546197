import { useState } from 'preact/hooks';
import { titleWithGuests } from '../../common/credits';
import { formatCompact } from '../../core/format';
import { type StoreRow as Row, storeRanking, TOP } from '../../music/downloads/store-chart';
import { LongList } from '../../ui/long-list';
import { SegmentedTabs } from '../../ui/segmented-tabs';
import { StoreHeader } from './frame/store-header';
import { follow } from './item';
import { Heading } from './pieces/heading';
import { ROW_HEIGHT, StoreRow } from './pieces/store-row';
import { iMusicSongPrice, priceOfOthers } from './song-facts';

const CHARTS = [
  ['all', 'Top 50'],
  ['singles', 'Hot Singles'],
] as const;
const TITLES = { all: 'iMusic Weekly Top 50 — All Genres', singles: 'Hot Singles' };

const HOT = 25;

/** What sells best this week. */
export function ChartsPage() {
  const [chart, turnTo] = useState<keyof typeof TITLES>('all');
  const ranking = storeRanking();
  const rows =
    chart === 'all'
      ? ranking.slice(0, TOP)
      : ranking.filter(({ song }) => !song || song.project === null).slice(0, HOT);
  return (
    <>
      <StoreHeader title="Charts" isChart />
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
