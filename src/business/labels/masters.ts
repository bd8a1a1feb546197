import { isReleased } from '../../core/record/is-it-out';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import { releaseLabelOf } from '../../music/catalog/release-label';

/** The recordings that the label keeps if the player breaks the contract: those with its other artists. */
export const songsOfLabel = (): Song[] =>
  state.label.ownsMasters
    ? []
    : state.songs.filter((song) => song.labelCollab && isReleased(song) && !song.rightsLost);

/** The label keeps its recordings, and pays nothing for them anymore. */
export function loseMasters(): void {
  for (const song of songsOfLabel()) song.rightsLost = true;
}

/** Former labels with the number of recordings that they own. */
export function formerOwners(): [name: string, recordings: number][] {
  const owners = new Map<string, number>();
  for (const song of state.songs) {
    if (!song.rightsLost) continue;
    const owner = song.releaseLabelName || releaseLabelOf(song);
    owners.set(owner, (owners.get(owner) ?? 0) + 1);
  }
  return [...owners];
}
