import type { ChartArtist } from '../../core/record/chart';
import { state } from '../../core/state';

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
