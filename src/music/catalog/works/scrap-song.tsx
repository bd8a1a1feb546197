import { open, showToast, updateUI } from '../../../core/page';
import { isGone } from '../../../core/record/is-it-out';
import { sentence } from '../../../i18n/sentence';
import { confirmSheet } from '../../../shell/overlays/question';
import { songWith } from '../find';
import { purgeSongsFromCareer } from './purge';

export function confirmDeleteSong(id: number): void {
  const song = songWith(id);
  if (!song) return;
  confirmSheet(
    <>
      <b class="mb-1.5 block text-ink">{sentence`Delete "${<bdi>{song.title}</bdi>}"?`}</b>
      This permanently removes the song from your catalog, charts, and videos. This cannot be undone.
    </>,
    () => executeDeleteSong(id),
    // Songs that were scrapped or taken down already are deleted; all others are scrapped.
    isGone(song)
      ? { title: 'Delete Song?', yesLabel: 'Yes, Delete It' }
      : { title: 'Scrap Song?', yesLabel: 'Yes, Scrap It' },
  );
}

function executeDeleteSong(id: number): void {
  if (purgeSongsFromCareer([id]) === 0) return;
  showToast('Deleted', 'Song removed from catalog.', 'info');
  open('songs');
  updateUI();
}
