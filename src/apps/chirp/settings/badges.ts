import { accountKey } from '../../../common/accounts';
import { canPay, inDollars, type Price, pay } from '../../../common/price';
import { formatCompact, formatNumber } from '../../../core/format';
import { count } from '../../../core/numbers';
import { showToast, updateUI } from '../../../core/page';
import type { ChirpPost } from '../../../core/record/chirp';
import { Refusal } from '../../../core/refusal';
import { releasedSongs } from '../../../core/released-songs';
import { state } from '../../../core/state';
import { followersMissing } from '../followers';

export const BLUE_TICK = {
  price: {
    cash: 50_000,
    bookedAs: 'exchange',
    tooPoor: ['Insufficient Funds', 'Need $50,000 to get verified.'],
  } as Price,
  followers: 500_000,
};
export const GOLD_TICK = { followers: 30_000_000 };
const SILVER_TICK = { streams: 1_000_000, posts: 30 };

/** Buys the blue tick, which stays forever. */
export function purchaseChirpVerification(): void {
  if (state.chirpVerified) return;
  if (followersMissing(BLUE_TICK.followers) > 0) {
    throw new Refusal('Not Eligible', 'Need 500K Chirp followers.');
  }
  pay(BLUE_TICK.price);
  state.chirpVerified = true;
  updateUI();
  showToast("You're Verified! ✓", 'Your verified badge is now live on Chirp.', 'success');
}

/** Why the blue tick can't be bought now, as text for the offer. Null if it can. */
export function whyNotVerified(): string | null {
  const missing = followersMissing(BLUE_TICK.followers);
  if (missing > 0) return `Need ${formatNumber(missing)} more followers`;
  return canPay(BLUE_TICK.price) ? null : `Need ${inDollars(BLUE_TICK.price)}`;
}

export function claimChirpGoldTick(): void {
  if (followersMissing(GOLD_TICK.followers) > 0) {
    throw new Refusal('Not Eligible', 'Gold Tick requires 30M followers on Chirp.');
  }
  state.chirpGold = true;
  state.chirpVerified = true;
  updateUI();
  showToast(
    'Gold Tick Unlocked ✦',
    'You are now a Chirp Legend. Your profile picture is now squared.',
    'success',
  );
}

/** Takes the gold tick away when the player no longer has enough followers for it. */
export function checkChirpGold(): void {
  if (state.chirpGold && followersMissing(GOLD_TICK.followers) > 0) state.chirpGold = false;
}

export function claimChirpSilverVerify(): void {
  state.chirpSilver = true;
  state.chirpVerified = true;
  updateUI();
  showToast('Silver Verified', 'Your artist verification badge is now active.', 'success');
}

/** What the player still needs for the silver tick, as text for the settings. Empty if they can have it. */
export function missingForSilver(): string[] {
  const streams = SILVER_TICK.streams - releasedStreams();
  const posts = SILVER_TICK.posts - postsByPlayer();
  const missing: string[] = [];
  if (streams > 0) missing.push(`${formatCompact(streams)} more streams needed`);
  if (posts > 0) missing.push(`${posts} more posts needed`);
  return missing;
}

const releasedStreams = (): number => releasedSongs().reduce((sum, { streams }) => sum + count(streams), 0);

/** Posts under the player's name count too, even from other accounts. */
function postsByPlayer(): number {
  const own = { key: accountKey(state.name), name: plain(state.name) };
  const isOwn = ({ isPlayer, handle, user }: ChirpPost) =>
    isPlayer || accountKey(handle) === own.key || plain(user) === own.name;
  return state.posts.filter(isOwn).length;
}

const plain = (name: string): string => name.trim().toLowerCase();
