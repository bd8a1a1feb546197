import { CHART_DATA } from '../../core/chart-world';
import type { LabelMate } from '../../core/record/business';
import type { ChartArtist, NpcEdit } from '../../core/record/chart';
import { state } from '../../core/state';
import { FAKE_ARTISTS, replaceArtistPool } from './pool';

/**
 * Repeats everything that the player changed about invented artists: on the chart world, the pool of names and the
 * mates at the player's label. Call it after building any of them anew.
 */
export function applyNpcEdits(): void {
  if (!state.npcEdits) return;
  const artists = [...(CHART_DATA.artists ?? [])];
  const pool = [...FAKE_ARTISTS];
  try {
    for (const [key, edit] of Object.entries(state.npcEdits)) {
      if (!edit) continue;
      if (edit.deleted) remove(key, edit, artists, pool);
      else change(key, edit, artists, pool);
    }
  } catch (error) {
    console.warn('[NPC edits] the rest is applied next time', error);
  }
  CHART_DATA.artists = artists;
  replaceArtistPool(pool);
}

/** Whether an artist is the one that an edit speaks of. */
function matches(artist: ChartArtist | LabelMate, key: string, edit: NpcEdit): boolean {
  return (
    artist._orig === key ||
    artist.name === key ||
    (Boolean(edit.name) && artist.name === edit.name) ||
    (Boolean(edit.id) && artist.id === edit.id)
  );
}

function remove(key: string, edit: NpcEdit, artists: ChartArtist[], pool: string[]): void {
  drop(
    artists,
    artists.findIndex((artist) => artist && matches(artist, key, edit)),
  );
  for (const name of [edit.name, key]) if (name) drop(pool, pool.indexOf(name));
}

function drop(list: unknown[], index: number): void {
  if (index >= 0) list.splice(index, 1);
}

function change(key: string, edit: NpcEdit, artists: ChartArtist[], pool: string[]): void {
  if (edit.created && edit.obj) {
    if (!artists.some((artist) => artist && matches(artist, key, edit))) {
      artists.unshift({ ...edit.obj, _orig: key });
    }
    if (edit.name && !pool.includes(edit.name)) pool.unshift(edit.name);
  }

  const artist = artists.find((artist) => artist && matches(artist, key, edit));
  if (artist) {
    artist._orig ||= key;
    if (edit.name) artist.name = edit.name;
    if (edit.pic) artist.pic = edit.pic;
    if (typeof edit.buzz === 'number') artist.buzz = edit.buzz;
    if (typeof edit.fans === 'number') artist.totalFans = edit.fans;
  }

  const old = pool.indexOf(key);
  if (edit.name && old >= 0) pool[old] = edit.name;

  for (const mate of state.label?.mates ?? []) {
    if (!mate || !matches(mate, key, edit)) continue;
    mate._orig ||= key;
    if (edit.name) mate.name = edit.name;
    if (edit.pic) mate.img = edit.pic;
  }
}
