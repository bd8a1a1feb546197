import { isReleased } from '../../core/record/is-it-out';
import type { Project } from '../../core/record/project';
import { playingOrder, type TrackRow } from '../catalog/tracks';
import { iMusicAlbumPrice } from './price';

/** The tracks that people get for their money: on a deluxe edition those of the original album, too. */
export const tracksOnSale = (album: Project): TrackRow[] =>
  playingOrder(album).filter((row) => isReleased(row.song ?? row));

/** What an album costs on iMusic, in dollars. */
export const priceOfAlbum = (album: Project): number => iMusicAlbumPrice(tracksOnSale(album));
