import { state } from '../../core/state';

/** Under newer videos the whole conversation stands. */
const WITH_ALL_COMMENTS = 12;
const COMMENTS = 4;

/**
 * What others said under older videos takes memory that nobody reads. The player's own videos, clips, pictures and words
 * stay, however many.
 */
export function trimHeavyCollections(): void {
  for (const video of state.videos.slice(WITH_ALL_COMMENTS)) {
    if (video.comments.length > COMMENTS) {
      video.comments = video.comments.filter(({ user }, place) => place < COMMENTS || user === state.name);
    }
  }
}
