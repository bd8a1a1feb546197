/*
 * Switches ad income on and off, and works out the engagement figure for a list of posts. Both
 * rest on the follower count in the shared state. The switch also stores its result there, then
 * refreshes the page, shows the creator studio and confirms with a toast.
 */
import { isPlayerPost } from '../../../common/posts';
import { count } from '../../../core/numbers';
import { open, showToast, updateUI } from '../../../core/page';
import type { ChirpPost } from '../../../core/record/chirp';
import { Refusal } from '../../../core/refusal';
import { state } from '../../../core/state';
import { followersMissing } from '../followers';

/** Ads only pay with at least this many followers. */
export const FOLLOWERS_FOR_ADS = 10_000;

export function toggleChirpMonetization(enable: boolean): void {
  // Both conditions apply only to switching on, so ads can be turned off with few followers or
  // while suspended.
  if (enable && followersMissing(FOLLOWERS_FOR_ADS) > 0) {
    throw new Refusal('Not Eligible', 'Need 10,000 followers to enable monetization.');
  }
  if (enable && state.chirpBanned) {
    throw new Refusal('Account Suspended', 'Cannot enable monetization while suspended.');
  }
  state.chirpMonetized = enable;
  updateUI();
  open('renderChirpCreatorStudio');
  if (enable) showToast('Monetization Enabled', 'You will earn ad revenue each week.', 'success');
  else showToast('Monetization Disabled', 'Ad revenue has been turned off.', 'info');
}

const HIGHEST_RATE = 15;

/** Likes of an average post for every hundred followers, with one decimal. */
export function engagementRate(posts: readonly ChirpPost[]): string {
  const followers = count(state.chirpFollowers);
  const likes = posts.reduce((sum, { stats }) => sum + stats.likes, 0);
  // Three followers and 900 likes on two posts give 100 * 900 / 2 / 3 = 15,000, which the next
  // line cuts to 15.0. An empty list counts as one post, so it gives 0.0 instead of NaN.
  const rate = followers > 0 ? (100 * likes) / Math.max(1, posts.length) / Math.max(1, followers) : 0;
  return Math.min(HIGHEST_RATE, rate).toFixed(1);
}

export const playerPosts = (): ChirpPost[] => state.posts.filter(isPlayerPost);
