/*
 * Draws a button with the player's best-placed song of the week, which opens that song's page. It
 * draws nothing if the ranking holds no song of theirs.
 */
import { formatNumber } from '../../../core/format';
import { type StoreRow, storeRanking } from '../../../music/downloads/store-chart';
import { Cover } from '../../../ui/cover';
import { ownPlaces } from '../own-place';
import { visit } from '../way';
import css from './pieces.module.css';

/** The way to the player's own figures. */
export function OwnBestSeller({ ranking = storeRanking() }: { ranking?: readonly StoreRow[] }) {
  // `ownPlaces` keeps the order of the ranking, so the first is the best. It can still be outside
  // the chart; `missing` is then above 0 and the place gets another style.
  const best = ownPlaces(ranking)[0];
  if (!best) return null;
  const { row, place, missing } = best;
  const { id } = row.song;
  return (
    <button type="button" class={css.own} onClick={() => visit('song', { id })}>
      <Cover src={row.cover} size={56} radius={4} />
      <span class="min-w-0 flex-1">
        <span class="label block">Your best seller</span>
        <b dir="auto" class={css.ownTitle}>
          {row.title}
        </b>
        <span class="small block">{formatNumber(row.copies)} sold this week</span>
      </span>
      <b class={`${css.ownPlace} ${missing > 0 ? css.isOut : ''}`}>#{formatNumber(place)}</b>
    </button>
  );
}
