import { live } from '../../core/live';
import { way } from './way';

export type ChannelTab = 'latest' | 'popular' | 'oldest' | 'playlists';

/** Stays as it was chosen until the game is closed. */
export const channelTab = live<ChannelTab>('popular');

/** The player's channel, from wherever they are in the app. */
export function goToChannel(tab = channelTab.value): void {
  channelTab.set(tab);
  way.goToTab('channel');
}
