/*
 * Draws one post of a list: author, text, media, quoted post, poll results and the buttons for
 * reactions. The post is normalised first, because that changes the post itself and the count of
 * comments is read from it further down in the same draw. Taps either visit the author, open the
 * options or the thread, or go to the handlers of the parts inside.
 */
import { open } from '../../../core/page';
import type { ChirpPost } from '../../../core/record/chirp';
import { SignButton } from '../../../ui/sign-button';
import { normalizeChirpLowSignalPost } from '../comments/low-signal-post';
import { AccountPicture } from '../pieces/account-picture';
import { ChirpIcon } from '../pieces/chirp-icon';
import { Tick } from '../pieces/tick';
import { authorOf, chirpPostAvatar, wordsOf } from '../post-author';
import { tickOf } from '../ticks';
import { visitProfile } from '../way';
import { PollResults } from './poll-results';
import css from './post.module.css';
import { PostActions } from './post-actions';
import { postAge } from './post-age';
import { PostMedia } from './post-media';
import { PostText } from './post-text';
import { QuotedPost } from './quoted-post';

/** A post in a list. A tap next to its buttons opens its thread. */
export function PostCard({ post }: { post: ChirpPost }) {
  // The weeks add comments to every post. Its thread would correct the count too, but only after a tap.
  normalizeChirpLowSignalPost(post);
  // The name and handle to show come from authorOf and not straight from the post, since an outlet
  // can have changed its name. Visiting the profile uses the same handle.
  const { name, handle } = authorOf(post);
  const { id, quotedPost, pollData } = post;
  const tick = tickOf(post);
  const visitAuthor = () => visitProfile(handle);
  // Passes only the id, so the thread has to look up the post itself. The Reply button and the
  // count of views use the same function.
  const openThread = () => open('cvtOpenChirpComments', { id });
  const tapBeside = ({ target }: MouseEvent) => {
    // Clicks bubble up to the article, so without this check a tap on Like would also open the
    // thread. `closest` is needed because the target is often an icon or a text inside the button.
    // Mentions, quoted posts and the veil of a teaser are buttons too, so they are covered.
    // Anything tappable that is added to the card has to be a button, or stop the event itself.
    if (!(target as Element).closest('button')) openThread();
  };
  return (
    // biome-ignore lint/a11y/useKeyWithClickEvents: the reply button does the same for the keyboard
    <article aria-label={`${name}, ${postAge(post)}`} class={css.card} onClick={tapBeside}>
      {post.pinned && (
        <p class={css.pinned}>
          <ChirpIcon name="pin" size={13} /> Pinned
        </p>
      )}
      <button type="button" aria-label={`Profile of ${name}`} class={css.face} onClick={visitAuthor}>
        <AccountPicture name={name || handle} picture={chirpPostAvatar(post)} tick={tick} />
      </button>
      <div class="min-w-0">
        <header class={css.head}>
          <button type="button" class={css.author} onClick={visitAuthor}>
            <b dir="auto" class="truncate">
              {name}
            </b>
            <Tick kind={tick} />
            <span class={`truncate ${css.handle}`}>@{handle}</span>
            <span class={css.quiet}>· {postAge(post)}</span>
          </button>
          <SignButton
            icon={<ChirpIcon name="more" size={18} />}
            label="More"
            class={css.more}
            onClick={() => open('openPostOptions', { id })}
          />
        </header>
        {post.replyToHandle && <p class={css.quiet}>Replying to @{post.replyToHandle}</p>}
        <PostText text={wordsOf(post)} />
        {post.disclosed && (
          <p class={`chirp-disclosure ${css.disclosure}`}>
            <ChirpIcon name="info" size={13} /> Promotional content
          </p>
        )}
        <PostMedia post={post} />
        {quotedPost && <QuotedPost quote={quotedPost} />}
        {post.isPoll && pollData && <PollResults poll={pollData} />}
        <PostActions post={post} onReply={openThread} />
      </div>
    </article>
  );
}
