/*
 * Carries an artist's account over to a new handle in posts, replies, quotes, stored lists of
 * handles and relations. Handles are compared by account key, and those of other accounts stay as
 * they are.
 */
import { accountKey, canonicalChirpHandle } from '../../common/accounts';
import { valueLists } from '../../core/record/career-lists';
import { state } from '../../core/state';

/**
 * Renames the Chirp account of an artist in all posts and in everything the player has stored about it, such as
 * follows.
 */
export function renameAccount(oldName: string, newName: string): void {
  const oldKey = accountKey(oldName);
  const newHandle = canonicalChirpHandle(newName);
  const renamed = (handle: string): string => (accountKey(handle) === oldKey ? newHandle : handle);

  // The player's own posts keep their handle, but the account they reply to is still renamed.
  for (const post of state.posts) {
    const { quotedPost, replyToHandle } = post;
    if (!post.isPlayer) post.handle = renamed(post.handle);
    if (replyToHandle) post.replyToHandle = renamed(replyToHandle);
    if (quotedPost?.handle && !quotedPost.isPlayer) quotedPost.handle = renamed(quotedPost.handle);
  }
  for (const { rules, read, write } of valueLists) {
    if (rules.holds === 'handles')
      write(
        state,
        read(state).map((handle) => renamed(String(handle))),
      );
  }
  // If the new handle already has a relation, the later of the two entries replaces the earlier.
  state.chirpRelations = Object.fromEntries(
    Object.entries(state.chirpRelations).map(([handle, relation]) => [renamed(handle), relation]),
  );
}
