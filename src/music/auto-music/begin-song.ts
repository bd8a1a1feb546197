import { showToast } from '../../core/page';
import { dropDraft } from '../studio/draft';
import { openSongCreator } from '../studio/enter';
import type { CatalogueItem } from './catalogue-item';
import { knownGenre, sourceOf } from './source';

/** Opens the studio with this title. An unfinished song is thrown away. */
export function beginSong(item: CatalogueItem): void {
  const { title, coverArt: cover, length } = item;
  const genre = knownGenre(item);
  dropDraft();
  openSongCreator(false, {
    title,
    cover,
    ...(genre && { genres: [genre] }),
    ...(length > 0 && { length: trackLength(length) }),
    autoMusicSource: sourceOf(item),
  });
  showToast('Auto Music', 'Cover and details added. Edit your draft before creating.', 'info');
}

/** The nearest length that the studio offers. */
export const trackLength = (milliseconds: number): string =>
  `${Math.min(10, Math.max(1, Math.round(milliseconds / 60_000)))}:00`;
