import { sameId } from '../../core/ids';
import type { ChirpPost } from '../../core/record/chirp';
import { state } from '../../core/state';

/** The post with that id, which may have come back from the page as text. */
export const getChirpPostById = (id: ChirpPost['id']): ChirpPost | undefined =>
  state.posts.find((post) => sameId(post.id, id));
