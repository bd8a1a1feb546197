import type { Project } from '../../core/record/project';
import { playingOrder } from '../catalog/tracks';
import { iMusicAlbumPrice } from './price';

/** What an album costs on iMusic, in dollars. */
export const priceOfAlbum = (album: Project): number => iMusicAlbumPrice(playingOrder(album));
