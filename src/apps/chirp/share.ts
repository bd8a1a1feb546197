/*
 * Hands a line about an account or a post to the device's sharing and tells the player how it
 * went. Both functions wait for the outcome from shareText and show a toast for "copied", "not
 * copied" and "impossible". After any other outcome they stay silent.
 */
import { showToast } from '../../core/page';
import type { ChirpPost } from '../../core/record/chirp';
import { shareText } from '../../platform/share';
import { wordsOf } from './post-author';

/** Shares the name of an account outside the game. */
export async function shareChirpProfile(handle: string): Promise<void> {
  const outcome = await shareText(`Find @${handle} on Chirp in Corvanta Sim`);
  if (outcome === 'copied') showToast('Copied', 'Profile copied to clipboard.');
  if (outcome === 'not copied') showToast('Share unavailable', 'Could not copy the profile.');
  if (outcome === 'impossible') {
    showToast('Share unavailable', 'Sharing is not available on this device.');
  }
}

/** Shares a post outside the game. */
export async function sharePost(post: ChirpPost): Promise<void> {
  const { user, handle } = post;
  // An author with an empty name is shown by handle instead, so the text doesn't begin with a
  // blank.
  const outcome = await shareText(`${user || handle} on Chirp: ${wordsOf(post)}`);
  if (outcome === 'copied') showToast('Copied', 'Post copied to clipboard.', 'success');
  if (outcome === 'not copied') {
    showToast('Share unavailable', 'Your device could not copy this post.', 'error');
  }
  if (outcome === 'impossible') {
    showToast('Share unavailable', 'Sharing is not available on this device.', 'info');
  }
}
