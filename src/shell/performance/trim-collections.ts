import { state } from '../../core/state';

/** The newest videos keep all their comments. */
const WITH_ALL_COMMENTS = 12;
const COMMENTS = 4;

/**
 * Removes comments by others under older videos, which nobody reads. Everything that the player made or wrote stays.
 */
export function trimHeavyCollections(): void {
  for (const video of state.videos.slice(WITH_ALL_COMMENTS)) {
    if (video.comments.length > COMMENTS) {
      video.comments = video.comments.filter(({ user }, place) => place < COMMENTS || user === state.name);
    }
  }
}
