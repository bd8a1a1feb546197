/*
 * Draws one line of a ranking, and the text for a ranking without lines. The row gets its entry
 * with rank and figures ready and works out only the movement since last week. Tapping the text
 * opens the entry's page; the figures at the right ignore the pointer.
 */
import { formatCompact, formatNumber } from '../../core/format';
import { textOrName } from '../../i18n/in-language';
import { RowText } from '../../ui/row-text';
import type { Entry, Ranking } from './catalogue';
import css from './rirezaz.module.css';
import { openEntry } from './way';

/** A row with rank, movement, name and weekly figures. Opens the page of the entry. */
export function EntryRow({ entry, ranking }: { entry: Entry; ranking: Ranking }) {
  // Without a recorded peak, the row shows the current rank as the peak. `fans` matters for
  // artists only: songs and albums show their artist in that place.
  const { name, artist, isMine, rank, peak, weeks, figure, fans } = entry;
  return (
    <div class={`${css.row} ${isMine ? css.mine : ''}`}>
      <span class="text-center font-[760] text-[17px] leading-none">
        {formatNumber(rank)}
        <Movement entry={entry} />
      </span>
      <RowText onClick={() => openEntry(ranking, entry)}>
        <span class="flex items-center gap-2">
          <span dir="auto" class="truncate font-[700]">
            {name}
          </span>
          {isMine && (
            <span class="shrink-0 rounded bg-(--app) px-1 font-[800] text-[10px] text-night leading-[1.5]">
              YOU
            </span>
          )}
        </span>
        <span dir="auto" class="small block truncate">
          {ranking === 'artists' ? textOrName(`${formatCompact(fans)} fans`) : artist}
        </span>
      </RowText>
      <span class="pointer-events-none text-right">
        <b class="block text-[14px]">{formatNumber(figure)}</b>
        <span class="small">
          peak {peak || rank} · {weeks} {weeks === 1 ? 'week' : 'weeks'}
        </span>
      </span>
    </div>
  );
}

function Movement({ entry: { rank, lastRank } }: { entry: Entry }) {
  const look = 'mt-1 block text-[10px]';
  // Must come before the subtraction: 0 stands for no place last week, and at rank 5 it would
  // otherwise read as a fall by 5.
  if (!lastRank) return <span class={`${look} text-gold`}>NEW</span>;
  if (lastRank === rank) return <span class={`${look} text-ink-3`}>—</span>;
  // Positive when the entry climbed, since smaller ranks are better: from 8 to 5 gives ▲ 3, from 5
  // to 8 gives ▼ 3.
  const gained = lastRank - rank;
  return (
    <span class={`${look} ${gained > 0 ? 'text-up' : 'text-down'}`}>
      {gained > 0 ? '▲' : '▼'} {Math.abs(gained)}
    </span>
  );
}

export const NothingFound = () => (
  <p class="py-8 text-center text-ink-2">
    No chart entries match this search yet. Release music or advance a week to build chart history.
  </p>
);
