import type { CatalogueSource } from '../../core/record/song-credits';
import { ALBUM_GENRES } from '../album-creator/genres.data';
import type { CatalogueItem } from './catalogue-item';
import { validCoverUrl } from './cover-address';

/** Where a work came from, as it is remembered. The picture stays with the work: here is only its address. */
export function sourceOf({ coverGenerated, ...item }: CatalogueItem): CatalogueSource {
  const { coverArt, coverAlternates } = item;
  return { ...item, coverArt: validCoverUrl(coverArt) ? coverArt : (coverAlternates[0] ?? '') };
}

/** The game's own genre of this name. It knows fewer than the catalogue. */
export const knownGenre = ({ genre }: CatalogueItem): string | undefined =>
  ALBUM_GENRES.find((known) => known.toLowerCase() === genre.toLowerCase());
