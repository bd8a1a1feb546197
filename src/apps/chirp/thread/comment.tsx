/*
 * Draws one comment of a thread with its replies, its like button and, below the player's own
 * posts, the button to manage it. Actions go out by id or through onAnswer, and the result comes
 * back with the next drawing. When latest names this comment or one of its replies, the row is
 * highlighted and scrolls into view. Replies by the player show state.name instead of the stored
 * name, so a changed name appears there too.
 */
import { useLayoutEffect, useRef } from 'preact/hooks';
import { chirpAccountAvatar } from '../../../common/accounts';
import { formatCompact } from '../../../core/format';
import { open } from '../../../core/page';
import type { ChirpComment, ChirpPost } from '../../../core/record/chirp';
import { state } from '../../../core/state';
import { About } from '../../../ui/about';
import { PostText } from '../feed/post-text';
import { AccountPicture, PlayerPicture } from '../pieces/account-picture';
import { ChirpIcon } from '../pieces/chirp-icon';
import { cvtLikeChirpComment } from './respond';
import css from './thread.module.css';

interface CommentProps {
  comment: ChirpComment;
  post: ChirpPost;
  /** The comment is below a post of the player, who can moderate it. */
  isOwn: boolean;
  /**
   * The id of what the player has just written, be it a comment or a reply within one. Null if
   * there is nothing to scroll to.
   */
  latest: ChirpComment['id'] | null;
  onAnswer: (comment: ChirpComment) => void;
}

export function Comment({ comment, post, isOwn, latest, onAnswer }: CommentProps) {
  const { id, user, handle, text, isPlayer, pinned, replies } = comment;
  // A reply has an id of its own but no row to scroll to, so its comment answers for it. If
  // comment 5 holds reply 9 and latest is 9, the row of comment 5 is the latest.
  const isLatest = latest !== null && [comment, ...replies].some((each) => each.id === latest);
  const row = useRef<HTMLLIElement>(null);
  // The list depends on latest as well, because a second reply below the same comment leaves
  // isLatest true and would otherwise not scroll again.
  useLayoutEffect(() => {
    // Layout effects run once the row is in the document, so the ref is set. With "nearest", a row
    // that is already in full view doesn't move.
    if (isLatest) row.current!.scrollIntoView({ block: 'nearest', behavior: 'smooth' });
  }, [isLatest, latest]);
  return (
    <li ref={row} class={`${css.comment} ${isLatest ? css.latest : ''}`}>
      {isPlayer ? (
        <PlayerPicture size={36} />
      ) : (
        <AccountPicture name={user} picture={chirpAccountAvatar(handle, user)} size={36} />
      )}
      <div class="min-w-0">
        <p class={css.speaker}>
          <b dir="auto" class="truncate">
            {user}
          </b>
          <span class="truncate">@{handle || 'fan'}</span>
          {pinned && (
            <em>
              <ChirpIcon name="pin" size={12} /> Pinned
            </em>
          )}
        </p>
        <PostText text={text} />
        <div class={css.tools}>
          <button type="button" onClick={() => onAnswer(comment)}>
            <ChirpIcon name="comment" size={16} /> Reply
            <About>
              <bdi>{user}</bdi>
            </About>
          </button>
          <Like post={post} comment={comment} />
          {isOwn && (
            <button
              type="button"
              aria-label={`Manage comment by ${user}`}
              onClick={() => open('cvtModerateChirpComment', { postId: post.id, id })}
            >
              <ChirpIcon name="settings" size={16} /> Manage
            </button>
          )}
        </div>
        {replies.length > 0 && (
          <ul class={css.replies}>
            {replies.map((reply) => (
              <li key={reply.id} dir="auto">
                <b dir="auto">{reply.isPlayer ? state.name : reply.user}</b> {reply.text}
              </li>
            ))}
          </ul>
        )}
      </div>
    </li>
  );
}

/**
 * Passes ids because the comment may be a copy: shownComments copies the player's comments to put
 * the present name in, and a like must reach the stored one. The field likedByPlayer can be
 * missing, so it is compared with true to give aria-pressed a definite false.
 */
const Like = ({ post, comment }: Pick<CommentProps, 'post' | 'comment'>) => (
  <button
    type="button"
    aria-label={`Like, ${formatCompact(comment.likes)}`}
    aria-pressed={comment.likedByPlayer === true}
    class={comment.likedByPlayer ? css.liked : ''}
    onClick={() => cvtLikeChirpComment(post.id, comment.id)}
  >
    <ChirpIcon name="heart" size={16} filled={comment.likedByPlayer} />
    {formatCompact(comment.likes)}
  </button>
);
