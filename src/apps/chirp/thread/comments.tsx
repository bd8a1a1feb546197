/*
 * Draws the replies of a post: a header with the order and the count, then the list, or a sentence
 * if the list is empty or comments are turned off. The order is stored on the post itself, and
 * shownComments reads it at each drawing to sort and filter. The remaining props pass through
 * Listed to each Comment unchanged.
 */
import { formatCompact } from '../../../core/format';
import { updateUI } from '../../../core/page';
import type { ChirpComment, ChirpPost } from '../../../core/record/chirp';
import { inSense } from '../../../i18n/in-language';
import { drawn } from '../../../i18n/sentence';
import { Icon } from '../../../ui/icon';
import { Comment } from './comment';
import { takesComments } from './moderate';
import { shownComments } from './shown-comments';
import css from './thread.module.css';

interface CommentsProps {
  post: ChirpPost;
  /**
   * Whether the post is the player's own, which gives each comment its button for moderation.
   */
  isOwn: boolean;
  /** The comment that the player has just written, which is scrolled into view. */
  latest: ChirpComment['id'] | null;
  onAnswer: (comment: ChirpComment) => void;
}

export function Comments(props: CommentsProps) {
  const { post } = props;
  // Comes from the stats and not from the list, so it can be higher than the number of comments
  // shown, for instance when some are hidden.
  const { comments: count } = post.stats;
  const order = inSense(post._chirpSortNewest ? 'Newest' : 'Relevant', 'of replies');
  // The flag is a plain field of the post, not component state, so nothing is drawn again without
  // updateUI. Each post keeps its own order.
  const turnOver = () => {
    post._chirpSortNewest = !post._chirpSortNewest;
    updateUI();
  };
  return (
    <section aria-label="Replies">
      <header class={css.order}>
        <button type="button" aria-label={drawn`Order: ${order}`} onClick={turnOver}>
          {order} <Icon name="chevron-down" class="text-[10px]" />
        </button>
        <span>
          {formatCompact(count)} {count === 1 ? 'reply' : 'replies'}
        </span>
      </header>
      {takesComments(post) ? (
        <Listed comments={shownComments(post)} {...props} />
      ) : (
        <Silence>Replies are turned off for this post.</Silence>
      )}
    </section>
  );
}

/**
 * Here rest holds the props of Comments, which are also what Comment needs besides the comment
 * itself.
 */
const Listed = ({ comments, ...rest }: CommentsProps & { comments: readonly ChirpComment[] }) => {
  if (comments.length > 0) {
    return (
      <ol>
        {comments.map((comment) => (
          <Comment key={comment.id} comment={comment} {...rest} />
        ))}
      </ol>
    );
  }
  // For posts of others the game only has the number of answers, not their texts.
  return rest.post.stats.comments > 0 ? (
    <Silence>No one you follow has replied yet.</Silence>
  ) : (
    <Silence>No replies yet. Be the first to respond.</Silence>
  );
};

const Silence = ({ children }: { children: string }) => <p class={css.silence}>{children}</p>;
