import { clipTokFollowers } from '../../../common/clip-followers';
import { within } from '../../../core/numbers';
import { showToast, updateUI } from '../../../core/page';
import { state } from '../../../core/state';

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

export const reachOf = (stat: ReachStat): number =>
  Math.floor(stat === 'cliptokFollowers' ? clipTokFollowers() : state[stat]);

/** Sets the figures that the player has changed; an empty field is a zero. All others stay, even above their limit. */
export function applyGlobalReachEdit(changes: Partial<Record<ReachStat, number | null>>): void {
  for (const { stat, most } of REACH) {
    const wanted = changes[stat];
    if (wanted === undefined || wanted === reachOf(stat)) continue;
    state[stat] = within(0, Math.floor(wanted ?? 0), most);
  }
  updateUI();
  showToast('✅ Updated', 'Global reach stats applied.', 'success');
}
