import { clipTokFollowers } from '../../../common/clip-followers';
import { subscribersShown } from '../../../common/video-channel';
import { formatCompact } from '../../../core/format';
import { within } from '../../../core/numbers';
import { showToast, updateUI } from '../../../core/page';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { getSoundifyListenerCap } from '../../../sim/model/monthly-listeners';

export type ReachStat =
  'fans' | 'listeners' | 'chirpFollowers' | 'instapicFollowers' | 'ytSubscribers' | 'cliptokFollowers';

interface Reach {
  stat: ReachStat;
  name: string;
  colour: string;
  most: number;
}

/** The audience figures that can be set, each with its limit. */
export const REACH: readonly Reach[] = [
  { stat: 'fans', name: 'Fans', colour: 'var(--color-violet-light)', most: 50_000_000 },
  { stat: 'listeners', name: 'Monthly Listeners', colour: 'var(--color-app-soundify)', most: 30_000_000 },
  { stat: 'chirpFollowers', name: 'Chirp Followers', colour: 'var(--color-app-chirp)', most: 20_000_000 },
  {
    stat: 'instapicFollowers',
    name: 'Instapic Followers',
    colour: 'var(--color-app-instapic)',
    most: 20_000_000,
  },
  { stat: 'ytSubscribers', name: 'VidTube Subs', colour: 'var(--color-app-vidtube)', most: 15_000_000 },
  {
    stat: 'cliptokFollowers',
    name: 'ClipTok Followers',
    colour: 'var(--color-app-cliptok)',
    most: 25_000_000,
  },
];

/** As the apps show it. */
export function reachOf(stat: ReachStat): number {
  if (stat === 'cliptokFollowers') return Math.floor(clipTokFollowers());
  return stat === 'ytSubscribers' ? subscribersShown() : Math.floor(state[stat]);
}

/** Sets the figures that the player has changed; an empty field is a zero. All others stay, even above their limit. */
export function applyGlobalReachEdit(changes: Partial<Record<ReachStat, number | null>>): void {
  for (const { stat, most } of REACH) {
    const wanted = changes[stat];
    if (wanted === undefined || wanted === reachOf(stat)) continue;
    state[stat] = within(0, Math.floor(wanted ?? 0), most);
  }
  updateUI();
  // A known artist can have more listeners. The next refresh removes those above the limit.
  const mostListeners = getSoundifyListenerCap();
  const result =
    changes.listeners !== undefined && state.listeners > mostListeners
      ? sentence`Stats applied. Monthly Listeners: ${formatCompact(mostListeners)}`
      : 'Global reach stats applied.';
  showToast('✅ Updated', result, 'success');
}
