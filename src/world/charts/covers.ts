import { seeded } from '../../core/chance';
import { CHART_DATA } from '../../core/chart-world';
import type { ChartAlbum, ChartSong } from '../../core/record/chart';
import { state } from '../../core/state';
import { chartCover, TOTAL_CHART_IMAGES } from '../../data/pictures';
import { chartRowKey } from './standing';

type Row = Pick<ChartAlbum, 'title' | 'artist' | 'cover' | 'isPlayer'>;

/** More rows than any phone shows at once. */
const SCREEN = 16;
/** When a chart is made, works with the same cover must be this many places apart. That leaves room for later moves. */
const APART = 40;

const COVERS = Array.from({ length: TOTAL_CHART_IMAGES }, (_, index) => chartCover(index + 1));
/** The stock covers of the game. */
export const SHIPPED: ReadonlySet<unknown> = new Set(COVERS);

/** Whether somebody chose the cover: for the player's own music and that of their label. */
const isChosen = (row: Row): boolean => Boolean(row.isPlayer || (row.cover && !SHIPPED.has(row.cover)));

/**
 * Gives the works of the industry, best first, covers that no neighbour has. A work only changes its cover if one
 * before it has the same. New works start from a cover that depends on title and artist.
 */
export function tellCoversApart(rows: readonly Row[], apart = APART): void {
  const wearers = new Map<string, number[]>();
  const wear = (cover: string, place: number) => wearers.set(cover, [...(wearers.get(cover) ?? []), place]);
  const gap = (cover: string, place: number): number =>
    (wearers.get(cover) ?? []).reduce(
      (least, other) => Math.min(least, Math.abs(other - place)),
      Number.POSITIVE_INFINITY,
    );

  for (const [place, row] of rows.entries()) if (isChosen(row) && row.cover) wear(row.cover, place);
  const bare: [place: number, row: Row][] = [];
  for (const [place, row] of rows.entries()) {
    if (isChosen(row)) continue;
    if (row.cover && gap(row.cover, place) >= apart) wear(row.cover, place);
    else bare.push([place, row]);
  }
  for (const [place, row] of bare) {
    const first = firstChoice(row);
    let best = { cover: COVERS[first]!, gap: 0 };
    for (let step = 0; step < COVERS.length && best.gap < Number.POSITIVE_INFINITY; step++) {
      const cover = COVERS[(first + step) % COVERS.length]!;
      const free = gap(cover, place);
      if (free > best.gap) best = { cover, gap: free };
    }
    row.cover = best.cover;
    wear(best.cover, place);
  }
}

const firstChoice = ({ title, artist }: Row): number =>
  Math.floor(seeded(`${title}|${artist}`)() * COVERS.length);

/**
 * Older careers had only 32 covers. Gives works new ones so that they don't repeat. A work has the same cover on all
 * stored charts.
 */
export function tellOlderCoversApart(): void {
  const { hot100, top200 } = state.chartHistory;
  for (const [industry, weeks] of [
    [CHART_DATA.songs, hot100],
    [CHART_DATA.albums, top200],
  ] as const) {
    const covers = new Map<string, string | null>();
    for (const rows of [industry, ...weeks.toReversed()] as (ChartSong | ChartAlbum)[][]) {
      const others = rows.filter((row) => row && !row.isPlayer);
      for (const row of others) row.cover = covers.get(chartRowKey(row)) ?? row.cover;
      tellCoversApart(rows.filter(Boolean), rows === industry ? APART : SCREEN);
      for (const row of others) covers.set(chartRowKey(row), row.cover);
    }
  }
}
