import { live } from '../../../core/live';
import type { ChirpPost } from '../../../core/record/chirp';

/**
 * The post whose figures have just changed. Only the cards of this post are drawn again, because everything else on the
 * screen is unchanged.
 */
export const changedPost = live<{ id: ChirpPost['id'] } | null>(null);

export const showReaction = ({ id }: ChirpPost): void => changedPost.set({ id });
