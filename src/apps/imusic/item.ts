import { open } from '../../core/page';
import { way } from './way';

/** Something on a shelf. A tap leads to the player's song or album, or to the page of another artist. */
export interface Item {
  key: string;
  title: string;
  artist: string;
  cover: string | null;
  price?: string;
  badges?: string[];
  /** A dot on the cover. */
  isHit?: boolean;
  isExplicit?: boolean;
  to: { song: number } | { album: number } | { artist: string };
}

export function follow({ to }: Pick<Item, 'to'>): void {
  if ('song' in to) way.visit('song', { id: to.song });
  else if ('album' in to) way.visit('album', { id: to.album });
  else open('openSoundifyArtistProfile', { name: to.artist });
}
