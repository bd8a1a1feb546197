/*
 * Removes the album with the given id, then reports it and updates the page; an unknown id changes
 * nothing.
 */
import { showToast, updateUI } from '../../core/page';
import { projectWith } from '../catalog/find';
import { removeProjects } from '../catalog/remove-projects';

export function deleteAlbum(id: number): void {
  const album = projectWith(id);
  if (!album) return;
  removeProjects([album]);
  showToast('Deleted', 'Project removed.', 'info');
  updateUI();
}
