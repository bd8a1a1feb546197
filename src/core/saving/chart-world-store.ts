import { isRecord } from '../../platform/store/json';
import type { Written } from '../../platform/store/persistence';
import { loadPatiently, persistence } from '../../platform/store/store';
import { CHART_DATA, emptyChartWorld } from '../chart-world';
import { isDataImage } from '../images/picture';
import type { ChartArtist, ChartWorld } from '../record/chart';
import { slotClearing } from '../slots/career-store';
import { growth, store } from './room';
import { giveWay } from './timeline';

/** The industry around each career, as the store keeps it apart from the career. */

const worldKey = (slot: number): string => `chartData_slot_${slot}`;
/** A second copy of the artists alone, from the player's last edit. It is used if the chart world itself is lost. */
const artistsKey = (slot: number): string => `chartArtists_slot_${slot}`;

export const chartWorldKeys = (slot: number): string[] => [worldKey(slot), artistsKey(slot)];

const PAUSES = [200, 200];
/** What can't be read for as long as this is damaged. Then a new industry takes its place. */
const LONG_PAUSES = [200, 600, 1_200, 2_000, 2_000];

export async function readChartWorld(slot: number): Promise<ChartWorld> {
  const stored = await loadPatiently(worldKey(slot), LONG_PAUSES);
  const world = { ...emptyChartWorld(), ...(isRecord(stored) ? stored : {}) } as ChartWorld;
  for (const list of ['songs', 'albums', 'artists'] as const) {
    if (!Array.isArray(world[list])) world[list] = [];
  }
  if (world.artists.length === 0) {
    const artists = await loadPatiently(artistsKey(slot), PAUSES);
    if (Array.isArray(artists)) world.artists = artists as ChartArtist[];
  }
  return world;
}

/** The last text that was stored. The whole text is compared, because anything shorter can miss a change. */
let sent = { slot: 0, json: '' };
let lastWrite: Promise<Written> = Promise.resolve(true);

/** In characters. */
export const chartWorldSize = (): number => sent.json.length;

export const chartWorldWritten = (): Promise<Written> => lastWrite;

/** Call this when another career is opened, or when the records of a slot have been removed. */
export function forgetWrittenChartWorld(): void {
  sent = { slot: 0, json: '' };
}

/** Stores the chart world as it is now, unless the store already has the same. */
export function writeChartWorld(slot: number): void {
  const world = { slot, json: JSON.stringify(withoutPictures(CHART_DATA)) };
  if (world.slot === sent.slot && world.json === sent.json) return;
  sent = world;
  lastWrite = write(world).then((answer) => {
    if (answer !== true && sent === world) forgetWrittenChartWorld();
    return answer;
  });
}

/** Stores the second copy of the artists, for when the chart world can't be read. */
export async function writeArtistsAlone(slot: number): Promise<void> {
  const { artists } = withoutPictures(CHART_DATA);
  const clearing = slotClearing(slot);
  if (clearing) await clearing;
  await persistence.save(artistsKey(slot), artists);
}

async function write(world: typeof sent): Promise<Written> {
  const { slot, json } = world;
  const clearing = slotClearing(slot);
  if (clearing) await clearing;
  // As a list it is stored in blocks, like the career. A longer text may not arrive if the page closes right then.
  const send = () => store(slot, worldKey(slot), [json], json.length);
  const answer = await send();
  if (answer !== false || sent !== world || persistence.trouble(worldKey(slot)) !== 'full') return answer;
  const isRoomMade = await giveWay(await growth(json, persistence.load(worldKey(slot))));
  return isRoomMade && sent === world ? send() : answer;
}

/** Pictures that the player gave to artists are stored with the pictures of the career. */
export function withoutPictures(world: ChartWorld): ChartWorld {
  return { ...world, artists: world.artists.map(withoutPicture) };
}

function withoutPicture(artist: ChartArtist): ChartArtist {
  if (!isDataImage(artist.pic) && !isDataImage(artist.img)) return artist;
  const copy: Record<string, unknown> = { ...artist };
  for (const field of ['pic', 'img']) if (isDataImage(copy[field])) copy[field] = null;
  return copy as unknown as ChartArtist;
}
