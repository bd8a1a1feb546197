import { count, within } from '../../core/numbers';
import type { Song } from '../../core/record/song';
import type { DiscoveryPush } from '../../core/record/song-promotion';
import { state } from '../../core/state';

/**
 * Promotes a released song. The streams only rise from next week on. Returns the strength of the push in streams; the
 * caller has to save.
 */
export function queuePostReleasePromo(song: Song, type: string, effort: number): number {
  const strength = strengthOf(song, effort);
  song.postReleaseCampaigns = withPush(song.postReleaseCampaigns, type, strength);
  return strength;
}

type Pushes = readonly DiscoveryPush[];

/** Combined with other promotion of the same type in the same week. */
function withPush(pushes: Pushes, type: string, strength: number): DiscoveryPush[] {
  const startWeek = state.week;
  const isJoined = (push: DiscoveryPush) => push.type === type && push.startWeek === startWeek;
  if (pushes.some(isJoined)) return pushes.map((push) => (isJoined(push) ? joined(push, strength) : push));
  const whole = { weeklyBoost: strength, rawBoost: strength, peakBoost: strength };
  return [...pushes, { type, startWeek, ...whole, actions: 1 }];
}

function strengthOf({ quality }: Song, effort: number): number {
  const raw = (count(quality) || 50) * 100 + Math.sqrt(count(state.fans)) * 42 + count(effort) * 12;
  return Math.floor(within(500, raw, 2_500_000));
}

/** Repeating the same promotion in one week has less and less effect. */
function joined(push: DiscoveryPush, strength: number): DiscoveryPush {
  const rawBoost = count(push.rawBoost ?? push.weeklyBoost) + strength;
  const peakBoost = Math.max(count(push.peakBoost), strength);
  const weeklyBoost = Math.floor(Math.sqrt(rawBoost * peakBoost));
  return { ...push, actions: (count(push.actions) || 1) + 1, rawBoost, peakBoost, weeklyBoost };
}
