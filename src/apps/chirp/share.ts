import { showToast } from '../../core/page';
import type { ChirpPost } from '../../core/record/chirp';
import { shareText } from '../../platform/share';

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
export async function sharePost({ user, handle, text }: ChirpPost): Promise<void> {
  const outcome = await shareText(`${user || handle} on Chirp: ${text}`);
  if (outcome === 'copied') showToast('Copied', 'Post copied to clipboard.', 'success');
  if (outcome === 'not copied') {
    showToast('Share unavailable', 'Your device could not copy this post.', 'error');
  }
  if (outcome === 'impossible') {
    showToast('Share unavailable', 'Sharing is not available on this device.', 'info');
  }
}
