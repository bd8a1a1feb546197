/*
 * Draws one ranking as a table with a row for each entry, or a short hint when there are no
 * entries to show. RankingTable turns an entry into seven cells: Movement draws the change of
 * place, Name the button that opens the entry's page, and the rest are plain text. HEADS supplies
 * the headings by position, so it has to stay in step with those cells.
 */
import { formatNumber } from '../../core/format';
import { inSense } from '../../i18n/in-language';
import type { Entry, Ranking } from './catalogue';
import { Table } from './pieces';
import { openEntry } from './way';

/**
 * A heading belongs to the cell at the same position in a row, so a column added or moved here
 * needs the same change in RankingTable.
 */
const HEADS: Readonly<Record<Ranking, readonly string[]>> = {
  artists: ['Pos', 'P+', 'Artist', 'Weekly streams', 'Fans', 'Peak', 'Weeks'],
  songs: ['Pos', 'P+', 'Song', 'Artist', 'Weekly streams', 'Peak', 'Weeks'],
  albums: ['Pos', 'P+', 'Album', 'Artist', 'Units', 'Peak', 'Weeks'],
};

interface RankingTableProps {
  label: string;
  ranking: Ranking;
  entries: readonly Entry[];
}

/** Each name opens the page of its entry. */
export function RankingTable({ label, ranking, entries }: RankingTableProps) {
  if (entries.length === 0) {
    return (
      <p class="py-8 text-center text-ink-2">
        No chart entries match this search yet. Release music or advance a week to build chart history.
      </p>
    );
  }
  const rows = entries.map((entry) => {
    const { id, name, artist, isMine, rank, peak, weeks, figure, fans } = entry;
    // The two cells after the name differ: artists show weekly streams and fans, while songs and
    // albums show their artist first and then the figure.
    const figures =
      ranking === 'artists' ? [formatNumber(figure), formatNumber(fans)] : [artist, formatNumber(figure)];
    // An entry whose peak is still 0 shows its present rank as the peak.
    return {
      key: `${id} ${name}`,
      isMine,
      cells: [
        formatNumber(rank),
        <Movement key="move" entry={entry} />,
        <Name key="name" entry={entry} ranking={ranking} />,
        ...figures,
        formatNumber(peak || rank),
        formatNumber(weeks),
      ],
    };
  });
  return <Table label={label} heads={HEADS[ranking]} rows={rows} />;
}

const Name = ({ entry, ranking }: { entry: Entry; ranking: Ranking }) => (
  <button
    type="button"
    class="flex min-h-11 items-center gap-2 text-left font-[700] text-(--app)"
    onClick={() => openEntry(ranking, entry)}
  >
    <bdi>{entry.name}</bdi>
    {entry.isMine && (
      <span class="shrink-0 rounded bg-(--app) px-1 font-[800] text-[10px] text-night leading-[1.5]">
        YOU
      </span>
    )}
  </button>
);

function Movement({ entry: { rank, lastRank } }: { entry: Entry }) {
  // This has to come before the subtraction: a last rank of 0 at place 4 would otherwise give -4
  // and look like a fall.
  if (!lastRank) return <span class="text-gold">{inSense('NEW', 'in a chart')}</span>;
  if (lastRank === rank) return <span class="text-ink-3">—</span>;
  // Place 1 is the best, so a climb makes the number smaller: from 5 to 2 gives 3 and ▲ 3, from 2
  // to 5 gives -3 and ▼ 3.
  const gained = lastRank - rank;
  return (
    <span class={gained > 0 ? 'text-up' : 'text-down'}>
      {gained > 0 ? '▲' : '▼'} {Math.abs(gained)}
    </span>
  );
}
