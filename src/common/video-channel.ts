import { count } from '../core/numbers';
import type { MusicVideo } from '../core/record/catalogue';
import { state } from '../core/state';

/** Until the player has a VidTube channel, its subscribers are estimated as two in five fans. */
export const subscribersShown = (): number =>
  count(state.ytSubscribers) || Math.floor(count(state.fans) * 0.4);

/**
 * Adds a video to the player's VidTube channel. From the first one on, its subscribers are counted instead of
 * estimated.
 */
export function uploadVideo(video: MusicVideo): void {
  state.ytSubscribers = subscribersShown();
  state.videos.unshift(video);
}
