import type { Song } from '../../core/record/song';
import { type StoreRow, storeRanking, TOP } from '../../music/downloads/store-chart';

export interface OwnPlace {
  row: StoreRow & { song: Song };
  /** Among all songs of the store, from 1. */
  place: number;
  /** The weekly streams that the song still needs for the chart. 0 if it is there. */
  missing: number;
}

/** Where the player's songs stand this week, the best-selling one first. */
export function ownPlaces(ranking: readonly StoreRow[] = storeRanking()): OwnPlace[] {
  const least = ranking[TOP - 1]?.weeklyStreams ?? 0;
  return ranking.flatMap((row, index): OwnPlace[] => {
    if (!row.isMine) return [];
    const missing = index < TOP ? 0 : least - row.weeklyStreams + 1;
    return [{ row: row as OwnPlace['row'], place: index + 1, missing }];
  });
}

/** The place of one song on the store's chart, or undefined if it isn't there. */
export function placeOf({ id }: Song): number | undefined {
  const index = storeRanking().findIndex(({ song }) => song?.id === id);
  return index >= 0 && index < TOP ? index + 1 : undefined;
}

/** The news of the app: “Low Water” is #38. */
export function chartNews(): string {
  const best = ownPlaces()[0];
  return best && best.missing === 0 && best.row.weeklyStreams > 0
    ? `“${best.row.title}” is #${best.place}`
    : '';
}
