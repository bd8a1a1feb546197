import type { CatalogueSource } from '../../core/record/song-credits';
import { ALBUM_GENRES } from '../album-creator/genres.data';
import type { CatalogueItem } from './catalogue-item';
import { validCoverUrl } from './cover-address';

/** What a song or album stores about its source: the address of the cover, but not the picture. */
export function sourceOf({ coverGenerated, ...item }: CatalogueItem): CatalogueSource {
  const { coverArt, coverAlternates } = item;
  return { ...item, coverArt: validCoverUrl(coverArt) ? coverArt : (coverAlternates[0] ?? '') };
}

/** The game's genre with this name, if there is one. */
export const knownGenre = ({ genre }: CatalogueItem): string | undefined =>
  ALBUM_GENRES.find((known) => known.toLowerCase() === genre.toLowerCase());
