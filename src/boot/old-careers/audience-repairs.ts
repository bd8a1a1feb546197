import { state } from '../../core/state';
import { compress } from './stream-repairs';

/** Lowers view counts that older versions had made far too high. */
export function deflateVideoViews(): void {
  const cap = Math.max(2_000_000, (state.fans + state.listeners) * 25);
  for (const video of state.videos) video.views = compress(video.views, cap);
  recountVideoReactions();
}

/** Adjusts likes and subscribers to the corrected views. The number of subscribers never falls. */
export function recountVideoReactions(): void {
  for (const video of state.videos) video.likes = Math.floor(video.views * 0.05);
  const views = state.videos.reduce((sum, video) => sum + video.views, 0);
  state.ytSubscribers = Math.max(state.ytSubscribers, Math.floor(views * 0.015));
}

/**
 * Older versions estimated followers from the fans while the stored number was 0. The estimate becomes the real number,
 * so that players don't seem to lose followers.
 */
export function restoreSocialCounters(): void {
  const { fans, ytAnalyticsHistory: history } = state;
  const atLeast = (followers: number, shown: number) => Math.max(followers, Math.floor(shown));
  state.instapicFollowers = atLeast(state.instapicFollowers, fans * 0.8);
  state.chirpFollowers = atLeast(state.chirpFollowers, fans * 0.6);
  state.cliptokFollowers = atLeast(state.cliptokFollowers, Math.min(fans * 1.1, 500_000_000));

  const mostSubscribers = Math.max(0, ...history.map(({ subs }) => subs));
  state.ytSubscribers = Math.max(atLeast(state.ytSubscribers, fans * 0.38), mostSubscribers);
  restoreLostViews(Math.max(0, ...history.map(({ views }) => views)));
}

/** Restores lost views: the difference to the channel's best week is divided among videos without views. */
function restoreLostViews(mostViews: number): void {
  let lost = mostViews - state.videos.reduce((sum, { views }) => sum + views, 0);
  if (lost <= 0) return;
  const damaged = state.videos.filter(({ views }) => views === 0);
  damaged.forEach((video, index) => {
    video.views = Math.floor(lost / (damaged.length - index));
    video.likes = Math.max(video.likes, Math.floor(video.views * 0.05));
    lost -= video.views;
  });
}
