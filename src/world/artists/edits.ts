import type { ChartArtist, NpcEdit } from '../../core/record/chart';
import { state } from '../../core/state';
import { isRecord } from '../../platform/store/json';
import { identityKey } from './artist-name';

/** An artist, or a record that mentions one. `_orig` is the artist's first name in the game. */
type Somebody = Pick<Partial<ChartArtist>, 'id' | 'name' | '_orig'>;

const isCreatedId = (id: unknown): id is string => String(id).startsWith('custom_');

/** The artist's name in the game's tables, or the id of an artist whom the player created. */
const originalOf = ({ id, name, _orig }: Somebody): string => (isCreatedId(id) ? id : _orig || name) ?? '';

/**
 * A key for a person that stays the same when the player renames them. A name alone isn't enough, because another
 * artist may get it; neither is an id, because a rebuilt industry gives new ones to everybody who never charted.
 */
export function personOf(somebody: Somebody): string {
  const original = originalOf(somebody);
  return isCreatedId(original) ? original : identityKey(original);
}

/** The names of these artists in the game's tables, without those whom the player created. */
export const originalsOf = (artists: readonly ChartArtist[]): string[] =>
  artists
    .filter((artist) => artist && !artist.isPlayer)
    .map(originalOf)
    .filter((name) => !isCreatedId(name));

/**
 * The ids on the latest Artist 100, by person. Artists keep them when the industry is rebuilt, so that their chart
 * weeks continue.
 */
export const idsOnArtistChart = (): ReadonlyMap<string, ChartArtist['id']> =>
  new Map(state.chartHistory.artists.at(-1)?.map((row) => [personOf(row), row.id]));

/** The player's changes to invented artists. Several records about the same person are combined. */
export interface NpcEdits {
  byPerson: ReadonlyMap<string, NpcEdit>;
  /** By the name that the player gave the artist last. */
  byName: ReadonlyMap<string, NpcEdit>;
  /** People and names that the player has deleted. */
  gone: ReadonlySet<string>;
}

export function readNpcEdits(): NpcEdits {
  const records = Object.entries(state.npcEdits ?? {}).filter(
    (entry): entry is [string, NpcEdit] => Boolean(entry[1]) && isReadable(...entry),
  );
  const byPerson = new Map<string, NpcEdit>();
  // First the created artists, then changes, because later changes to a created artist may be stored under an earlier
  // name.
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

/** Whether the player deleted this artist, and not just another one with the same name. */
export function isDeleted(artist: ChartArtist, { byPerson }: NpcEdits): boolean {
  const edit = byPerson.get(personOf(artist));
  return Boolean(edit?.deleted) && (edit?.id === undefined || String(edit.id) === String(artist.id));
}

/** The key under which the player's changes to this artist are stored. */
export function editKey(artist: ChartArtist, edits = readNpcEdits()): string {
  const known = edits.byPerson.get(personOf(artist))?.orig;
  return known || originalOf(artist);
}

/**
 * Stores the current state of an artist whom the player has changed. If the name is new, `_orig` must hold the first
 * one.
 */
export function recordNpcEdit(artist: ChartArtist, edits?: NpcEdits): void {
  const orig = editKey(artist, edits);
  if (!orig) return;
  artist._orig = orig;
  state.npcEdits ??= {};
  const { deleted: _, ...before }: NpcEdit = state.npcEdits[orig] ?? { orig };
  const { id, name, pic, buzz, totalFans } = artist;
  state.npcEdits[orig] = { ...before, id, name, pic: pic || before.pic, buzz, fans: totalFans };
}

/** Stores an artist whom the player created. Later changes are added to this record. */
export function recordNpcCreate(artist: ChartArtist & { id: string }): void {
  artist._orig = artist.id;
  state.npcEdits ??= {};
  state.npcEdits[artist.id] = { orig: artist.id, created: true, obj: { ...artist } };
  recordNpcEdit(artist);
}

/**
 * Stores that the player deleted an artist, so that they don't return when the industry is rebuilt. `key` is the
 * artist's first name in the game.
 */
export function recordNpcDelete(key: string, name: string, artist?: ChartArtist): void {
  const orig = key || name;
  if (!orig) return;
  state.npcEdits ??= {};
  state.npcEdits[orig] = { orig, name, ...(artist && { id: artist.id }), deleted: true };
}
