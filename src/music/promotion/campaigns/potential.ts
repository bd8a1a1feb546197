/*
 * Estimates how well a campaign could do from the song, the player's skills, the audience and the
 * buzz. The five weights add up to 1, and a dance gets 3 points on top.
 */
import { count, within } from '../../../core/numbers';
import type { DanceChallenge, SnippetCampaign } from '../../../core/record/campaigns';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';

export type CampaignKind = (SnippetCampaign | DanceChallenge)['type'];

/** Everybody who could see a campaign. */
export const audience = (): number => count(state.fans) + followers();

export const followers = (): number =>
  count(state.cliptokFollowers) + count(state.instapicFollowers) + count(state.chirpFollowers);

/** The expected score of a campaign before any choices, from 8 to 94. */
export function potential(song: Song, kind: CampaignKind): number {
  const isDance = kind === 'dance';
  const strength = (value: number) => (isDance ? Math.min(100, count(value)) : count(value));
  // The logarithm makes each tenfold growth worth 12 points before weighting: 99,990 people give
  // 60. Adding 10 keeps the logarithm defined for an audience of 0, which gives 12.
  const reach = within(0, Math.log10(audience() + 10) * 12, 84);
  const buzz = within(0, Math.log10(count(state.buzz) + 10) * 8, 55);
  const base =
    strength(song.quality) * 0.42 +
    strength(state.skills.performance) * 0.17 +
    strength(state.skills.charisma) * 0.13 +
    reach * 0.18 +
    buzz * 0.1 +
    (isDance ? 3 : 0);
  // With quality 80, performance 50, charisma 40, reach 60 and buzz 16, the base is 33.6 + 8.5 +
  // 5.2 + 10.8 + 1.6 = 59.7, so a snippet gets 60 and a dance 63.
  return within(8, Math.round(base), 94);
}
