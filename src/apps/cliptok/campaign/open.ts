import { open } from '../../../core/page';
import { isReleased } from '../../../core/record/is-it-out';
import type { Song } from '../../../core/record/song';
import { fetched } from '../../../core/this-career';
import { livingSong } from '../../../music/catalog/find';
import { showModal } from '../../../shell/overlays/modal';
import { refuseSecond } from './campaign';

/** Opens the campaigns for a song. For a song that isn't released it opens the snippet studio instead. */
export async function openSongPitchModal(id: Song['id']): Promise<void> {
  const song = livingSong(id);
  if (!song) return;
  if (!isReleased(song)) {
    open('openSnippetStudio', { id: song.id });
    return;
  }
  refuseSecond(song, 'This song has already had a ClipTok campaign.');
  const { CampaignSheet } = await fetched(import('./campaign-sheet'));
  showModal(`Promote: ${song.title}`, CampaignSheet, { id: song.id });
}
