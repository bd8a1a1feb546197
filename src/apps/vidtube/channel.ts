import { live } from '../../core/live';
import { count } from '../../core/numbers';
import { state } from '../../core/state';
import { percentOfFans } from '../../shell/social/figures';
import { way } from './way';

export type ChannelTab = 'latest' | 'popular' | 'oldest' | 'playlists';

/** Stays as it was chosen until the game is closed. */
export const channelTab = live<ChannelTab>('popular');

/** The player's channel, from wherever they are in the app. */
export function goToChannel(tab = channelTab.value): void {
  channelTab.set(tab);
  way.goToTab('channel');
}

/** Two in five fans subscribe, until the channel counts for itself. */
export const subscribersShown = (): number => count(state.ytSubscribers) || percentOfFans(40);
