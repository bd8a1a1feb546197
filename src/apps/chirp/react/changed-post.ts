import { live } from '../../../core/live';
import type { ChirpPost } from '../../../core/record/chirp';

/**
 * The post whose figures have just changed, while everything else on the screen stands as it did: the cards of that post
 * alone are drawn again.
 */
export const changedPost = live<{ id: ChirpPost['id'] } | null>(null);

export const showReaction = ({ id }: ChirpPost): void => changedPost.set({ id });
