import { live } from '../../core/live';
import { syncAlbumPlaylists } from './playlists/album-playlists';
import { way } from './way';

export type ChannelTab = 'latest' | 'popular' | 'oldest' | 'playlists';

/** Remembered until the game is closed, also when the player leaves the app. */
export const channelTab = live<ChannelTab>('popular');

export function showTab(tab: ChannelTab): void {
  // A video may have been uploaded since the app was opened.
  syncAlbumPlaylists();
  channelTab.set(tab);
}

/** The app's back step: every page leads to the channel, wherever it was opened. */
export function stepBack(): boolean {
  const here = way.pages.value.at(-1)?.name;
  if (here === 'channel') return false;
  goToChannel(here === 'playlist' ? 'playlists' : undefined);
  return true;
}

/** Leads to the channel from any page of the app. */
export function goToChannel(tab = channelTab.value): void {
  showTab(tab);
  way.goToTab('channel');
}
