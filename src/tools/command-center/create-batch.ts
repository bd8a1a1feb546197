import { pay } from '../../common/price';
import { nextId } from '../../core/ids';
import { showToast, updateUI } from '../../core/page';
import { state } from '../../core/state';
import { counted } from '../../music/catalog/counted';
import { refuseLiveAlbumAtHome } from '../../music/catalog/live-album';
import { guestsAmong } from './credits';
import { makeAlbum, recordSongs } from './make';
import { albumsIn, type BatchPlan, freshPlan, plan, priceOf, songsIn } from './plan';
import { PACKAGES } from './promotion';
import { refuseBeyondQuota, useQuota } from './quota';
import { freshTitles } from './titles';

/**
 * Makes everything that was planned. Pass the plan that the player saw: after it, a new one begins, so that a second tap
 * on the same button makes nothing.
 */
export function mogulCreateControlledBatch(shown: BatchPlan): void {
  if (shown !== plan.value) return;
  const { type, per, genre, low, high } = shown;
  const [count, albumCount] = [songsIn(shown), albumsIn(shown)];
  refuseBeyondQuota(count, albumCount);
  if (albumCount > 0) refuseLiveAlbumAtHome({ type });
  const credits = { ...shown.credits, collab: guestsAmong(shown.credits.collab).map(({ name }) => name) };
  pay(priceOf(shown));

  useQuota(count, albumCount);
  const batch = `mogul_${nextId()}`;
  const promotion = PACKAGES[shown.promo];
  const songs = recordSongs({
    titles: freshTitles('song', count),
    genre,
    low,
    high,
    promotion,
    credits,
    batch,
  });
  const _albums = freshTitles('album', albumCount).map((title, place) =>
    makeAlbum(songs.slice(place * per, (place + 1) * per), { title, type, genre, promotion, batch }),
  );
  if (shown.promo !== 'None') {
    const quality = songs.reduce((sum, song) => sum + song.quality, 0);
    state.buzz += Math.floor(quality / Math.max(4, songs.length));
  }
  plan.set(freshPlan());
  showToast(
    'Mogul Batch Complete',
    albumCount > 0
      ? `${counted(albumCount, 'album')} created with ${counted(count, 'attached track')}.`
      : `${counted(count, 'fully credited song')} added.`,
    'success',
  );
  updateUI();
}
