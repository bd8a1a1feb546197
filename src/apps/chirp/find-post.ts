import { sameId } from '../../core/ids';
import type { ChirpComment, ChirpPost } from '../../core/record/chirp';
import { state } from '../../core/state';

/** The post with this id. The page may have turned the id into text. */
export const getChirpPostById = (id: ChirpPost['id']): ChirpPost | undefined =>
  state.posts.find((post) => sameId(post.id, id));

export const commentOf = (postId: ChirpPost['id'], id: ChirpComment['id']): ChirpComment | undefined =>
  getChirpPostById(postId)?.chirpComments?.find((comment) => sameId(comment.id, id));
