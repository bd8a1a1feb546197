import { live } from '../../core/live';
import { syncAlbumPlaylists } from './playlists/album-playlists';
import { way } from './way';

export type ChannelTab = 'latest' | 'popular' | 'oldest' | 'playlists';

/** Remembered until the game is closed, also when the player leaves the app. */
export const channelTab = live<ChannelTab>('popular');

export function showTab(tab: ChannelTab): void {
  // A video may have been uploaded since the app was opened.
  if (tab === 'playlists') syncAlbumPlaylists();
  channelTab.set(tab);
}

/** Leads to the channel from any page of the app. */
export function goToChannel(tab = channelTab.value): void {
  showTab(tab);
  way.goToTab('channel');
}
