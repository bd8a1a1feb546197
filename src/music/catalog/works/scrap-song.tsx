/*
 * Asks before one song is deleted, then purges it, reports that and opens the song list.
 */
import { open, showToast, updateUI } from '../../../core/page';
import { sentence } from '../../../i18n/sentence';
import { songWith } from '../find';
import { askToRemove } from '../removal-card';
import { purgeSongsFromCareer } from './purge';

export function confirmDeleteSong(id: number): void {
  const song = songWith(id);
  if (!song) return;
  askToRemove('Scrap Song?', {
    heading: sentence`Delete "${<bdi>{song.title}</bdi>}"?`,
    children:
      'This permanently removes the song from your catalog, charts, and videos. This cannot be undone.',
    yes: 'Yes, Scrap It',
    onYes: () => executeDeleteSong(id),
  });
}

function executeDeleteSong(id: number): void {
  // Zero means that no song had this id any more, so nothing is reported and the player stays on
  // the current page.
  if (purgeSongsFromCareer([id]) === 0) return;
  showToast('Deleted', 'Song removed from catalog.', 'info');
  open('songs');
  updateUI();
}
