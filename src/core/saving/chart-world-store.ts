import type { Written } from '../../platform/store/persistence';
import { persistence } from '../../platform/store/store';
import { CHART_DATA } from '../chart-world';
import { isDataImage } from '../images/split';
import type { ChartArtist, ChartWorld } from '../record/chart';
import { slotClearing } from './slot-clearing';

/** What the stored chart world was made of; it is written again only when this changes. */
let written = '';
let lastWrite: Promise<Written> = Promise.resolve(true);

export const chartWorldWritten = (): Promise<Written> => lastWrite;

/** After a change that the signature does not show, and when another career is opened. */
export function forgetWrittenChartWorld(): void {
  written = '';
}

export function writeChartWorld(slot: number, week: number): void {
  const signature = `${slot}:${CHART_DATA.songs.length}:${week || 0}`;
  if (signature === written) return;
  written = signature;
  lastWrite = store(slot).then((answer) => {
    if (answer !== true && written === signature) forgetWrittenChartWorld();
    return answer;
  });
}

async function store(slot: number): Promise<Written> {
  const json = JSON.stringify(withoutPictures(CHART_DATA));
  const clearing = slotClearing(slot);
  if (clearing) await clearing;
  return persistence.saveSerialized(`chartData_slot_${slot}`, json);
}

/** Pictures that the player gave to artists are kept with the career's own. */
export function withoutPictures(world: ChartWorld): ChartWorld {
  return { ...world, artists: world.artists.map(withoutPicture) };
}

function withoutPicture(artist: ChartArtist): ChartArtist {
  if (!isDataImage(artist.pic) && !isDataImage(artist.img)) return artist;
  const copy: Record<string, unknown> = { ...artist };
  for (const field of ['pic', 'img']) if (isDataImage(copy[field])) copy[field] = null;
  return copy as unknown as ChartArtist;
}
