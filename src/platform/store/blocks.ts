import type { Texts } from './database';
import type { Json, Packed } from './json';

/**
 * A long career is stored in blocks. When it is saved again, only those that have changed are written. Pieces that begin
 * with a new line change every time, so they have blocks of their own, and a new line stands in their place.
 */
export interface Blocks {
  calm: readonly Block[];
  restless: readonly Block[];
}

interface Block {
  id: number;
  pieces: readonly string[];
}

export const noBlocks = (): Blocks => ({ calm: [], restless: [] });

/** Browsers store texts of up to 64 KB several times as fast as longer ones. */
const LONGEST = 60_000;
const USUAL = 30_000;
const LOTS = 64;

/**
 * Texts get new pieces in their middle. So that the later blocks stay the same, a block ends after certain pieces, and
 * not at certain places: the longer a piece, the more likely.
 */
const endsBlock = ({ length }: string): boolean => length % LOTS < (length / USUAL) * LOTS;

const isRestless = (piece: string): boolean => piece.startsWith('\n');

/** The text in blocks. Those that are still the same are those from before, and new ones take the place of the others. */
export function inBlocks(text: readonly string[], before: Blocks): Blocks {
  const known = new Map(before.calm.map((block) => [longest(block.pieces), block]));
  const same = (pieces: readonly string[]): Block | null => {
    const block = known.get(longest(pieces));
    const isSame =
      block?.pieces.length === pieces.length && pieces.every((piece, at) => piece === block.pieces[at]);
    return isSame ? block : null;
  };
  const calm = grouped(text.map((piece) => (isRestless(piece) ? '\n' : piece)));
  const kept = calm.map(same);
  const taken = new Set(kept.map((block) => block?.id));
  let id = 0;
  const added = (pieces: readonly string[]): Block => {
    do id++;
    while (taken.has(id));
    return { id, pieces };
  };
  return {
    calm: calm.map((pieces, at) => kept[at] ?? added(pieces)),
    restless: grouped(text.filter(isRestless)).map(added),
  };
}

const all = ({ calm, restless }: Blocks): readonly Block[] => [...calm, ...restless];

const longest = (pieces: readonly string[]): string =>
  pieces.reduce((most, piece) => (piece.length > most.length ? piece : most), '');

function grouped(text: readonly string[]): string[][] {
  const groups: string[][] = [];
  let room = 0;
  for (const piece of text.flatMap(inSlices)) {
    if (groups.length === 0 || piece.length > room) {
      groups.push([]);
      room = LONGEST;
    }
    groups.at(-1)!.push(piece);
    room = endsBlock(piece) ? 0 : room - piece.length;
  }
  return groups;
}

function inSlices(piece: string): string | string[] {
  if (piece.length <= LONGEST) return piece;
  const count = Math.ceil(piece.length / LONGEST);
  return Array.from({ length: count }, (_, at) => piece.slice(at * LONGEST, (at + 1) * LONGEST));
}

type Place = [key: string, place: 0 | 1];

/**
 * Stores a text in place of the one before, and only writes: if the player leaves the page meanwhile, WebKit may carry out
 * what a transaction deletes and lose what it writes. Blocks that are left over do no harm.
 */
export function putText(
  texts: Texts<'readwrite'>,
  place: Place,
  json: Json | Packed,
  before: Blocks,
  now: Blocks,
) {
  const old = new Set(all(before));
  const added = new Set(all(now).filter((block) => !old.has(block)));
  const ids = (list: readonly Block[]) => list.map(({ id }) => id);
  const whole = typeof json === 'string' ? json : 'bytes' in json ? json.bytes : null;
  return Promise.all([
    ...[...added].map(({ id, pieces }) => texts.put(pieces.join(''), [...place, id])),
    texts.put(whole ?? { calm: ids(now.calm), restless: ids(now.restless) }, place),
  ]);
}

/** Whether blocks of the text before are left over. If that isn't known, there may be some. */
export function leavesBlocks(before: Blocks, now: Blocks): boolean {
  const named = new Set(all(now).map(({ id }) => id));
  const old = all(before);
  return old.length === 0 || old.some(({ id }) => !named.has(id));
}

/** Removes the blocks that the text doesn't name. */
export async function sweep(texts: Texts<'readwrite'>, place: Place): Promise<void> {
  const blocks = IDBKeyRange.bound([...place, 0], [...place, Number.POSITIVE_INFINITY]);
  const [text, keys] = await Promise.all([texts.get(place), texts.getAllKeys(blocks)]);
  const named = new Set(typeof text === 'object' && 'calm' in text ? [...text.calm, ...text.restless] : []);
  await Promise.all(keys.filter(([, , id]) => !named.has(id!)).map((key) => texts.delete(key)));
}

/** Undefined if a part of the text is missing, bytes if it is compressed. */
export async function getText<Mode extends IDBTransactionMode>(
  texts: Texts<Mode>,
  place: Place,
): Promise<string | ArrayBuffer | undefined> {
  const text = await texts.get(place);
  if (typeof text !== 'object' || text instanceof ArrayBuffer) return text;
  const read = async (ids: readonly number[]) => {
    const blocks = await Promise.all(ids.map((id) => texts.get([...place, id])));
    return blocks.every((block) => typeof block === 'string') ? blocks.join('').split('\n') : null;
  };
  const [calm, restless] = await Promise.all([read(text.calm), read(text.restless)]);
  if (!calm || !restless) return undefined;
  return calm.map((piece, at) => (at > 0 ? `\n${restless[at]}${piece}` : piece)).join('');
}
