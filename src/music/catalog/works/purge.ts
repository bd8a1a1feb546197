import type { GoneSongs } from '../../../common/gone-songs';
import { forgettingPictures } from '../../../core/images/forget-pictures';
import { state } from '../../../core/state';
import { steps } from '../../../core/steps';

/** Songs have left the career: every subsystem lets go of what it keeps about them. */
export const onSongsGone = steps<[GoneSongs]>('songs are gone');

/**
 * The one way in which songs leave a career: with everything that is about them, at once and for good. Answers how many
 * there were. What the player sees next, and the save, are up to the caller.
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
