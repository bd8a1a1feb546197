import { sameId } from '../../../core/ids';
import { generateChartImage } from '../../../imaging/cards/chart-poster';
import { projectWith } from '../../../music/catalog/find';
import { ownSongs } from '../../../music/catalog/ownership';
import type { ChartRow } from './chart-rows';

type Chart = 'hot100' | 'top200';

/** Posts only store whose cover they show, because uploaded covers are large. */
const MARK = 'own cover:';

/** The picture of a post about a chart: the player's own cover if they lead it, or else a poster of the top ten. */
export function chartPicture(chart: Chart, rows: readonly ChartRow[]): string {
  const leader = rows[0];
  const ownCover = leader?.isPlayer && coverOf(chart, String(leader.id));
  return ownCover ? `${MARK}${chart}:${leader.id}` : generateChartImage(chart, rows as never);
}

function coverOf(chart: string, id: string): string | null {
  const work = chart === 'hot100' ? ownSongs().find((song) => sameId(song.id, id)) : projectWith(id);
  return work?.coverArt || null;
}

/** The cover that a post stands for. Undefined if it has another picture, and null if the music is gone. */
export function ownCoverIn(picture: string): string | null | undefined {
  if (!picture.startsWith(MARK)) return undefined;
  const [chart = '', id = ''] = picture.slice(MARK.length).split(':');
  return coverOf(chart, id);
}
