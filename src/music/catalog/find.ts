import { sameId } from '../../core/ids';
import { canComeOut, isGone } from '../../core/record/is-it-out';
import type { Project } from '../../core/record/project';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';

export const songWith = (id: number | string): Song | undefined =>
  state.songs.find((song) => sameId(song.id, id));

/** Like `songWith`, but leaves out songs that were taken down or refused for good: those can't be promoted. */
export function livingSong(id: number | string): Song | undefined {
  const song = songWith(id);
  return song && !isGone(song) ? song : undefined;
}

export const projectWith = (id: number | string): Project | undefined =>
  state.projects.find((project) => sameId(project.id, id));

/** The album if it can still come out. Only such an album can be prepared and announced. */
export function albumAhead(id: number | string): Project | undefined {
  const album = projectWith(id);
  return album && canComeOut(album) ? album : undefined;
}
