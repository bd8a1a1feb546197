import type { VinylEntry } from '../../../core/record/merch';

type Side = VinylEntry['side'];
const SIDES: readonly Side[] = ['A', 'B', 'C', 'D'];
/** More tracks than this need a second record. */
const ONE_RECORD = 16;

export type Entry = Omit<VinylEntry, 'order'>;

/** What the tracklist says below a title. */
export const MARKS: Record<Entry['kind'], string> = {
  song: 'DIGITAL ALBUM',
  exclusive: 'VINYL EXCLUSIVE',
  alternate: 'ALTERNATE VERSION',
};

export const sidesFor = (tracks: number): readonly Side[] => SIDES.slice(0, tracks <= ONE_RECORD ? 2 : 4);

/** Spreads the tracks evenly over the sides, in their order. */
export function balanced<Track extends { side: Side }>(entries: readonly Track[]): Track[] {
  const sides = sidesFor(entries.length);
  const run = Math.ceil(entries.length / sides.length);
  return entries.map((entry, place) => ({ ...entry, side: sides[Math.floor(place / Math.max(1, run))]! }));
}

/** Adds a track to the emptiest side. If that needs another record, all tracks are spread anew. */
export function withTrack(entries: readonly Entry[], track: Omit<Entry, 'side'>): Entry[] {
  const sides = sidesFor(entries.length + 1);
  const on = (side: Side) => entries.filter((entry) => entry.side === side).length;
  const side = sides.reduce((least, each) => (on(each) < on(least) ? each : least));
  return respread(entries, [...entries, { ...track, side }]);
}

export const withoutTrack = (entries: readonly Entry[], key: string): Entry[] =>
  respread(
    entries,
    entries.filter((entry) => entry.key !== key),
  );

const respread = (before: readonly Entry[], after: Entry[]): Entry[] =>
  sidesFor(before.length).length === sidesFor(after.length).length ? after : balanced(after);

/** Swaps a track with its neighbour on the same side. At the end of a side, nothing changes. */
export function moved(entries: readonly Entry[], key: string, by: -1 | 1): Entry[] {
  const next = [...entries];
  const from = next.findIndex((entry) => entry.key === key);
  const onSide = next.flatMap(({ side }, place) => (side === next[from]?.side ? [place] : []));
  const to = onSide[onSide.indexOf(from) + by];
  if (from < 0 || to === undefined) return next;
  [next[from], next[to]] = [next[to]!, next[from]!];
  return next;
}

/** Moves a track to the next side. After the last side comes the first. */
export function turned(entries: readonly Entry[], key: string): Entry[] {
  const sides = sidesFor(entries.length);
  return entries.map((entry) =>
    entry.key === key ? { ...entry, side: sides[(sides.indexOf(entry.side) + 1) % sides.length]! } : entry,
  );
}
