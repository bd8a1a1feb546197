/*
 * Turns the planned form into songs, albums, buzz and a message, in one synchronous run. The songs
 * are recorded first as one flat list, and each album then takes its own stretch of that list. A
 * new plan begins only after all of it is in the career, and the page is redrawn last.
 */
import { counted } from '../../common/counted';
import { nextId } from '../../core/ids';
import { showToast, updateUI } from '../../core/page';
import { state } from '../../core/state';
import { makeAlbum, recordSongs } from './make';
import { beginPlan, planOf } from './plan';
import { PACKAGES } from './promotion';
import { refuseBeyondQuota, useQuota } from './quota';
import { type BatchForm, form } from './record';
import { batchTitles } from './titles';

/**
 * Makes everything that was planned. Pass the form that the player saw: after it, a new one begins, so that a second tap
 * on the same button makes nothing.
 */
export function mogulCreateControlledBatch(shown: BatchForm): void {
  if (shown !== form.value) return;
  const { type, albums, per, count, genre, low, high, promo, credits } = planOf(shown);
  // Both quota calls stand before the first song is recorded.
  refuseBeyondQuota(count, albums);
  useQuota(count, albums);
  // Shared by all songs and albums of this run. Having a batch also makes makeAlbum give the
  // tracks their album's cover.
  const batch = `mogul_${nextId()}`;
  const promotion = PACKAGES[promo];
  const titles = batchTitles('song', count);
  const songs = recordSongs({ titles, genre, low, high, promotion, credits, batch });
  for (const [place, title] of batchTitles('album', albums).entries()) {
    // With 10 tracks per album, the album at place 1 takes the songs 10 to 19.
    const tracks = songs.slice(place * per, (place + 1) * per);
    makeAlbum(tracks, { title, type, genre, promotion, credits, batch });
  }
  if (promo !== 'None') {
    const quality = songs.reduce((sum, song) => sum + song.quality, 0);
    // Dividing by at least 4 keeps small batches from earning the full average: two songs of
    // quality 80 add 40, while ten of them add 80.
    state.buzz += Math.floor(quality / Math.max(4, songs.length));
  }
  beginPlan();
  showToast(
    'Mogul Batch Complete',
    albums > 0
      ? `${counted(albums, 'album')} created with ${counted(count, 'attached track')}.`
      : `${counted(count, 'fully credited song')} added.`,
    'success',
  );
  updateUI();
}
