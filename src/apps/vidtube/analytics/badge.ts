/*
 * Holds the conditions and the price of the verification badge and carries out the purchase. The
 * two conditions are separate functions, so that the card can tick them off one by one while the
 * purchase checks them again.
 */
import { type Price, pay } from '../../../common/price';
import { subscribersShown } from '../../../common/video-channel';
import { formatCompact } from '../../../core/format';
import { showToast, updateUI } from '../../../core/page';
import { Refusal } from '../../../core/refusal';
import { state } from '../../../core/state';

const LEAST_SUBSCRIBERS = 100_000;
const LEAST_VIDEOS = 3;

const COST = 5_000;
export const BADGE: Price = {
  cash: COST,
  bookedAs: 'nowhere',
  tooPoor: ['Insufficient Funds', `Need $${formatCompact(COST)} to apply.`],
};

export const hasSubscribers = (): boolean => subscribersShown() >= LEAST_SUBSCRIBERS;
export const hasVideos = (): boolean => state.videos.length >= LEAST_VIDEOS;

/** Buys the verification badge. Refuses a second time, because two quick taps would otherwise pay twice. */
export function applyVidTubeVerification(): void {
  if (state.ytVerified) throw new Refusal('Already Verified', 'Your channel has its badge.');
  if (!hasSubscribers()) throw new Refusal('Not Eligible', 'You need 100K subscribers.');
  if (!hasVideos()) throw new Refusal('Not Eligible', 'You need at least 3 videos.');
  // Must come before the badge is granted. If the cash is too low this throws, and the channel
  // stays unverified with its cash untouched.
  pay(BADGE);
  state.ytVerified = true;
  updateUI();
  showToast('Verified!', 'Your channel now has an official VidTube verification badge.', 'success');
}
