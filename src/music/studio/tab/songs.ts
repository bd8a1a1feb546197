import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';
import { isOwn } from '../../catalog/ownership';

/** The player's own songs, newest first: what waits in the vault, and what the world can hear. */
export function ownSongs(): { vault: Song[]; released: Song[] } {
  const own = state.songs.filter(isOwn);
  const isWaiting = ({ status }: Song) => status === 'unreleased' || status === 'scheduled';
  return { vault: own.filter(isWaiting), released: own.filter((song) => song.status === 'released') };
}
