import { live } from '../../core/live';
import { syncAlbumPlaylists } from './playlists/album-playlists';
import { way } from './way';

export type ChannelTab = 'latest' | 'popular' | 'oldest' | 'playlists';

/** Stays as it was chosen until the game is closed. */
export const channelTab = live<ChannelTab>('popular');

export function showTab(tab: ChannelTab): void {
  // Something may have been uploaded since the player came.
  if (tab === 'playlists') syncAlbumPlaylists();
  channelTab.set(tab);
}

/** The player's channel, from wherever they are in the app. */
export function goToChannel(tab = channelTab.value): void {
  showTab(tab);
  way.goToTab('channel');
}
