import { clipTokFollowers } from '../../../common/clip-followers';
import { within } from '../../../core/numbers';
import { showToast, updateUI } from '../../../core/page';
import { state } from '../../../core/state';
import { getSoundifyListenerCap } from '../../../sim/model/monthly-listeners';

export type ReachStat =
  'fans' | 'listeners' | 'chirpFollowers' | 'instapicFollowers' | 'ytSubscribers' | 'cliptokFollowers';

interface Reach {
  stat: ReachStat;
  name: string;
  colour: string;
  most: number;
  /** The career isn't big enough yet for the usual limit. */
  isForNow?: boolean;
}

const REACH: readonly Reach[] = [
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

/** The audience figures that can be set, each with its limit. More monthly listeners than Soundify has would leave at once. */
export const reachToEdit = (): readonly Reach[] => {
  const cap = Math.floor(getSoundifyListenerCap());
  return REACH.map((reach) =>
    reach.stat === 'listeners' && cap < reach.most ? { ...reach, most: cap, isForNow: true } : reach,
  );
};

export const reachOf = (stat: ReachStat): number =>
  Math.floor(stat === 'cliptokFollowers' ? clipTokFollowers() : state[stat]);

/** Sets the figures that the player has changed. All others stay, even above their limit. */
export function applyGlobalReachEdit(changes: Partial<Record<ReachStat, number | null>>): void {
  for (const { stat, most } of reachToEdit()) {
    const wanted = changes[stat];
    if (wanted === undefined || wanted === null || wanted === reachOf(stat)) continue;
    state[stat] = within(0, Math.floor(wanted), most);
  }
  updateUI();
  showToast('✅ Updated', 'Global reach stats applied.', 'success');
}
