import { count } from '../core/numbers';
import type { MusicVideo } from '../core/record/catalogue';
import { state } from '../core/state';

/** Until the channel counts for itself, two in five fans are subscribers. */
export const subscribersShown = (): number =>
  count(state.ytSubscribers) || Math.floor(count(state.fans) * 0.4);

/** Everything that the artist has filmed comes out here. With the first video the channel begins to count. */
export function uploadVideo(video: MusicVideo): void {
  state.ytSubscribers = subscribersShown();
  state.videos.unshift(video);
}
