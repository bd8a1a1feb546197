import type { Song } from '../../core/record/song';
import { type StoreRow, storeRanking, TOP } from '../../music/downloads/store-chart';

export interface OwnPlace {
  row: StoreRow & { song: Song };
  /** Among all songs of the store, from 1. */
  place: number;
  /** The weekly streams that the song still needs for the chart. 0 if it is there. */
  missing: number;
}

/** Where the player's best-selling song of this week stands. */
export function bestOwnPlace(ranking: readonly StoreRow[] = storeRanking()): OwnPlace | undefined {
  const at = ranking.findIndex(({ isMine }) => isMine);
  const row = ranking[at] as OwnPlace['row'] | undefined;
  if (!row) return undefined;
  const last = ranking[TOP - 1]?.weeklyStreams ?? 0;
  return { row, place: at + 1, missing: at < TOP ? 0 : last - row.weeklyStreams + 1 };
}

/** The place of one song on the store's chart, or undefined if it isn't there. */
export function placeOf({ id }: Song): number | undefined {
  const at = storeRanking()
    .slice(0, TOP)
    .findIndex(({ song }) => song?.id === id);
  return at < 0 ? undefined : at + 1;
}

/** The news of the app: “Low Water” is #38. */
export function chartNews(): string {
  const best = bestOwnPlace();
  return best && best.missing === 0 && best.row.weeklyStreams > 0
    ? `“${best.row.title}” is #${best.place}`
    : '';
}
