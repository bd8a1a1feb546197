import { count, figure } from '../../core/figures';
import { state } from '../../core/state';
import { compress } from './compress';

/** Videos once counted views far beyond the artist's reach. */
export function deflateVideoViews(): void {
  const cap = Math.max(2_000_000, (figure(state.fans) + figure(state.listeners)) * 25);
  for (const video of state.videos) {
    video.views = compress(count(video.views), cap);
    if (!Array.isArray(video.comments)) video.comments = [];
  }
  recountVideoReactions();
}

/** Likes and subscribers follow the views again. Nobody loses subscribers by it. */
export function recountVideoReactions(): void {
  for (const video of state.videos) {
    video.views = count(video.views);
    video.likes = Math.floor(video.views * 0.05);
  }
  const views = state.videos.reduce((sum, video) => sum + video.views, 0);
  state.ytSubscribers = Math.max(figure(state.ytSubscribers), Math.floor(views * 0.015));
}
