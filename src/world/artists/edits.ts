import type { ChartArtist, NpcEdit } from '../../core/record/chart';
import { state } from '../../core/state';
import { isRecord } from '../../platform/store/json';
import { identityKey } from './artist-name';

/** An artist, or a record that speaks of one. `_orig` is the name before any other. */
type Somebody = Pick<Partial<ChartArtist>, 'id' | 'name' | '_orig'>;

const isCreatedId = (id: unknown): id is string => String(id).startsWith('custom_');

/** As the tables call an artist; the id of one whom the player created. */
export const originalOf = ({ id, name, _orig }: Somebody): string =>
  (isCreatedId(id) ? id : _orig || name) ?? '';

/**
 * Who somebody is, whatever the player calls them. Names change hands, and an industry that is built anew gives new ids
 * to those who were on no chart.
 */
export function personOf(somebody: Somebody): string {
  const original = originalOf(somebody);
  return isCreatedId(original) ? original : identityKey(original);
}

/** By which ids people are known on the newest Artist 100: whoever is in a new industry too goes on with their weeks. */
export const idsOnArtistChart = (): ReadonlyMap<string, ChartArtist['id']> =>
  new Map(state.chartHistory.artists.at(-1)?.map((row) => [personOf(row), row.id]));

/** What the player changed about invented artists, all records about one of them taken together. */
export interface NpcEdits {
  byPerson: ReadonlyMap<string, NpcEdit>;
  /** By the name that the player gave last. */
  byName: ReadonlyMap<string, NpcEdit>;
  /** People and names that are not to come back. */
  gone: ReadonlySet<string>;
}

export function readNpcEdits(): NpcEdits {
  const records = Object.entries(state.npcEdits ?? {}).filter(
    (entry): entry is [string, NpcEdit] => Boolean(entry[1]) && isReadable(...entry),
  );
  const byPerson = new Map<string, NpcEdit>();
  // Later changes of a created artist may stand under a name that was there before.
  for (const [key, edit] of [
    ...records.filter(isCreation),
    ...records.filter((record) => !isCreation(record)),
  ]) {
    const person = personOf({ id: edit.id, name: key });
    byPerson.set(person, { ...byPerson.get(person), ...edit, orig: key });
  }
  const byName = new Map<string, NpcEdit>();
  const gone = new Set<string>();
  for (const [person, edit] of byPerson) {
    if (edit.deleted) gone.add(person).add(identityKey(edit.name));
    else if (edit.name) byName.set(identityKey(edit.name), edit);
  }
  return { byPerson, byName, gone };
}

const isCreation = ([, { created, obj }]: [string, NpcEdit]): boolean => Boolean(created && obj);

function isReadable(key: string, edit: unknown): boolean {
  const isTextOrNothing = (value: unknown) => value == null || typeof value === 'string';
  const isSound =
    isRecord(edit) &&
    isTextOrNothing(edit.name) &&
    isTextOrNothing(edit.pic) &&
    (!edit.obj || isRecord(edit.obj));
  if (!isSound) console.warn('[NPC edits] a record makes no sense and is passed over:', key);
  return isSound;
}

/** Whether the player deleted this very artist: another one may have the same name. */
export function isDeleted(artist: ChartArtist, { byPerson }: NpcEdits): boolean {
  const edit = byPerson.get(personOf(artist));
  return Boolean(edit?.deleted) && (edit?.id === undefined || String(edit.id) === String(artist.id));
}

/** Under which key the player's changes of an artist are kept. */
export function editKey(artist: ChartArtist, edits = readNpcEdits()): string {
  const known = edits.byPerson.get(personOf(artist))?.orig;
  return known || originalOf(artist);
}

/** Remembers how the player left an invented artist. One with a new name needs the first one in `_orig`. */
export function recordNpcEdit(artist: ChartArtist, edits?: NpcEdits): void {
  const orig = editKey(artist, edits);
  if (!orig) return;
  artist._orig = orig;
  state.npcEdits ??= {};
  const { deleted: _, ...before }: NpcEdit = state.npcEdits[orig] ?? { orig };
  const { id, name, pic, buzz, totalFans } = artist;
  state.npcEdits[orig] = { ...before, id, name, pic: pic || before.pic, buzz, fans: totalFans };
}

/** Remembers an artist whom the player invented. All later changes join this record. */
export function recordNpcCreate(artist: ChartArtist & { id: string }): void {
  artist._orig = artist.id;
  state.npcEdits ??= {};
  state.npcEdits[artist.id] = { orig: artist.id, created: true, obj: { ...artist } };
  recordNpcEdit(artist);
}

/**
 * Remembers that the player deleted an invented artist, so that they stay away when the industry is built anew. `key`
 * is the name they had before any other.
 */
export function recordNpcDelete(key: string, name: string, artist?: ChartArtist): void {
  const orig = key || name;
  if (!orig) return;
  state.npcEdits ??= {};
  state.npcEdits[orig] = { orig, name, ...(artist && { id: artist.id }), deleted: true };
}
