import { live } from '../../core/live';
import type { NoProps } from '../../core/page';
import { appWay } from '../../shell/phone/app-way';
import { syncAlbumPlaylists } from './playlists/album-playlists';

export interface Pages {
  channel: NoProps;
  analytics: NoProps;
  playlist: { id: string };
  watch: { id: number };
  /** Has no props: the video that is being made is stored in the career. */
  creator: NoProps;
}

export const way = appWay<Pages>('channel');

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
