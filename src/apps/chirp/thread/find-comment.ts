/*
 * Finds a stored comment by post and comment id, or gives undefined if the post, its thread or the
 * comment is missing. Replies within comments aren't searched.
 */
import { sameId } from '../../../core/ids';
import type { ChirpComment, ChirpPost } from '../../../core/record/chirp';
import { getChirpPostById } from '../find-post';

export const commentOf = (postId: ChirpPost['id'], id: ChirpComment['id']): ChirpComment | undefined =>
  getChirpPostById(postId)?.chirpComments?.find((comment) => sameId(comment.id, id));
