/*
 * Decides which albums can be essential and keeps the chosen ids in `state.tunixEssentials`.
 * Newest means the highest numeric id here.
 */
import { sameId } from '../../../core/ids';
import { updateUI } from '../../../core/page';
import type { Project } from '../../../core/record/project';
import { state } from '../../../core/state';
import { projects } from '../catalogue';
import { isAlbum } from './showcase';

/** The albums that can be called essential, the newest first. */
export const albumsToChoose = (): Project[] =>
  projects()
    .filter(isAlbum)
    .sort((one, other) => Number(other.id) - Number(one.id));

export const isEssential = ({ id }: Pick<Project, 'id'>): boolean =>
  state.tunixEssentials.some((each) => sameId(each, id));

export function tunixToggleEssential({ id }: Pick<Project, 'id'>): void {
  const others = state.tunixEssentials.filter((each) => !sameId(each, id));
  // A shorter list means the album was in it. With 3 and 5 stored, toggling 5 leaves 3, while
  // toggling 8 gives 3, 5, 8.
  state.tunixEssentials = others.length < state.tunixEssentials.length ? others : [...others, id];
  updateUI();
}
