/*
 * Looks up one post by its id and shows it above its comments, or a notice if the lookup finds
 * nothing. The comment being answered is state of the inner component: the comment list sets it
 * through a callback, and the answer bar receives it together with its setter. Sending an answer
 * clears that choice and hands the id of the new comment back to the list.
 */
import { useRef, useState } from 'preact/hooks';
import { isPlayerPost } from '../../../common/posts';
import { open } from '../../../core/page';
import type { ChirpComment, ChirpPost } from '../../../core/record/chirp';
import { inSense } from '../../../i18n/in-language';
import { goBack } from '../../../shell/router/path';
import { commentOf, getChirpPostById } from '../find-post';
import { ChirpIcon } from '../pieces/chirp-icon';
import { ChirpPage } from '../pieces/chirp-page';
import { Notice } from '../pieces/notice';
import { PageHeader } from '../pieces/page-header';
import { AnswerBar } from './answer-bar';
import { Comments } from './comments';
import { takesComments } from './moderate';
import { OpenedPost } from './opened-post';
import { isShown } from './shown-comments';
import css from './thread.module.css';

/** A post with its comments. */
export function ThreadView({ id }: { id: ChirpPost['id'] }) {
  const post = getChirpPostById(id);
  const more = (
    <button type="button" aria-label="More" onClick={() => open('openPostOptions', { id })}>
      <ChirpIcon name="more" size={20} />
    </button>
  );
  return (
    <ChirpPage>
      <PageHeader
        title={inSense('Post', 'on Chirp')}
        way={{ label: 'Back', onClick: goBack }}
        end={post && more}
      />
      {post ? <Thread post={post} /> : <Notice title="Nothing here" line="This post was deleted." />}
    </ChirpPage>
  );
}

/** Below their own posts, the player answers with comments. Posts of others are answered with a post. */
function Thread({ post }: { post: ChirpPost }) {
  const { id } = post;
  const [chosen, setTarget] = useState<ChirpComment | null>(null);
  // The chosen comment is looked up again on each render. Once isShown turns down its current
  // record, the target falls back to null, even though the state still holds the old object.
  const target = chosen && isShown(commentOf(id, chosen.id)) ? chosen : null;
  const [latest, setLatest] = useState<ChirpComment['id'] | null>(null);
  const field = useRef<HTMLTextAreaElement>(null);
  const isOwn = isPlayerPost(post);
  const isOpen = takesComments(post);

  const answer = (comment: ChirpComment | null) => {
    // The answer bar, and with it the text field, is only rendered if both flags are true. In all
    // other cases there is nothing to focus, so the reply dialog opens instead.
    if (!isOwn || !isOpen) return open('openChirpReply', { id });
    setTarget(comment);
    field.current?.focus();
  };
  const showSent = (answer: ChirpComment['id']) => {
    setTarget(null);
    setLatest(answer);
  };
  return (
    <>
      <div class={css.scroller}>
        <OpenedPost post={post} onReply={() => answer(target)} />
        <Comments post={post} isOwn={isOwn} latest={latest} onAnswer={answer} />
      </div>
      {isOpen && isOwn && (
        <AnswerBar post={id} target={target} onTarget={setTarget} onSent={showSent} field={field} />
      )}
      {isOpen && !isOwn && (
        <footer class={css.foot}>
          <button type="button" class={css.invitation} onClick={() => answer(null)}>
            Post your reply
          </button>
        </footer>
      )}
    </>
  );
}
