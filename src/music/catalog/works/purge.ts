import type { GoneSongs } from '../../../common/gone-songs';
import { forgettingPictures } from '../../../core/images/forget-pictures';
import { state } from '../../../core/state';
import { steps } from '../../../core/steps';

/** Runs after songs were deleted, so that every subsystem can remove its data about them. */
export const onSongsGone = steps<[GoneSongs]>('songs are gone');

/**
 * The only way to delete songs. Everything about them is deleted, too. Returns how many there were. The caller has to
 * redraw and save.
 */
export function purgeSongsFromCareer(songIds: readonly (number | string)[]): number {
  const ids = new Set(songIds.map(String));
  const gone = state.songs.filter(({ id }) => ids.has(String(id)));
  if (gone.length === 0) return 0;
  forgettingPictures(() => {
    state.songs = state.songs.filter(({ id }) => !ids.has(String(id)));
    const titles = new Set(gone.map(({ title }) => title));
    for (const { title } of state.songs) titles.delete(title);
    titles.delete('');
    onSongsGone.run({ ids: new Set(gone.map(({ id }) => String(id))), titles });
  });
  return gone.length;
}
