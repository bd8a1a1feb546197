import type { Texts } from './database';
import type { Json } from './json';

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

/** The text in blocks. Those that are still the same are those from before. */
export function inBlocks(text: readonly string[], before: Blocks): Blocks {
  const known = new Map(before.calm.map((block) => [longest(block.pieces), block]));
  let lastId = Math.max(0, ...all(before).map(({ id }) => id));
  const blockOf = (pieces: readonly string[]): Block => {
    const block = known.get(longest(pieces));
    const isSame =
      block?.pieces.length === pieces.length && pieces.every((piece, at) => piece === block.pieces[at]);
    return isSame ? block : { id: ++lastId, pieces };
  };
  return {
    calm: grouped(text.map((piece) => (isRestless(piece) ? '\n' : piece))).map(blockOf),
    restless: grouped(text.filter(isRestless)).map(blockOf),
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

/** Stores a text in place of the one before. If it isn't known which blocks that had, all are removed. */
export function putText(texts: Texts<'readwrite'>, place: Place, json: Json, before: Blocks, now: Blocks) {
  const [old, blocks] = [new Set(all(before)), new Set(all(now))];
  const everything = IDBKeyRange.bound([...place, 0], [...place, Number.POSITIVE_INFINITY]);
  const gone = [...old].filter((block) => !blocks.has(block));
  const added = [...blocks].filter((block) => !old.has(block));
  const ids = (list: readonly Block[]) => list.map(({ id }) => id);
  return Promise.all([
    ...(old.size > 0 ? gone.map(({ id }) => texts.delete([...place, id])) : [texts.delete(everything)]),
    ...added.map(({ id, pieces }) => texts.put(pieces.join(''), [...place, id])),
    texts.put(typeof json === 'string' ? json : { calm: ids(now.calm), restless: ids(now.restless) }, place),
  ]);
}

/** Undefined if a part of the text is missing. */
export async function getText<Mode extends IDBTransactionMode>(
  texts: Texts<Mode>,
  place: Place,
): Promise<string | undefined> {
  const text = await texts.get(place);
  if (typeof text !== 'object') return text;
  const read = async (ids: readonly number[]) => {
    const blocks = await Promise.all(ids.map((id) => texts.get([...place, id])));
    return blocks.every((block) => typeof block === 'string') ? blocks.join('').split('\n') : null;
  };
  const [calm, restless] = await Promise.all([read(text.calm), read(text.restless)]);
  if (!calm || !restless) return undefined;
  return calm.map((piece, at) => (at > 0 ? `\n${restless[at]}${piece}` : piece)).join('');
}
