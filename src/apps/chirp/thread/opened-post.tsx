/*
 * Draws the opened post from author to actions, with the media, quote, poll and promotional note
 * that it has. Author, words and tick are worked out from the post by helpers, and replying is
 * left to the parent through onReply. Clicking the author leads to the profile of that handle.
 */
import { formatCompact } from '../../../core/format';
import type { ChirpPost } from '../../../core/record/chirp';
import { state } from '../../../core/state';
import { PollResults } from '../feed/poll-results';
import { PostActions } from '../feed/post-actions';
import { postAge } from '../feed/post-age';
import { PostMedia } from '../feed/post-media';
import { PostText } from '../feed/post-text';
import { QuotedPost } from '../feed/quoted-post';
import { AccountPicture } from '../pieces/account-picture';
import { ChirpIcon } from '../pieces/chirp-icon';
import { Tick } from '../pieces/tick';
import { authorOf, chirpPostAvatar, wordsOf } from '../post-author';
import { sharePost } from '../share';
import { tickOf } from '../ticks';
import { visitProfile } from '../way';
import css from './thread.module.css';

/** The post at the top of its thread, larger than in the feed. */
export function OpenedPost({ post, onReply }: { post: ChirpPost; onReply: () => void }) {
  // The name can be empty. The heading then shows the player's present name, and the picture goes
  // by the handle.
  const { name, handle } = authorOf(post);
  // A post without a stored week counts as written in the current one. The default applies only to
  // undefined, so a stored week 0 is shown as "Week 0".
  const { week = state.week, stats, quotedPost, pollData } = post;
  // Worked out once and used twice, so that the picture and the name carry the same tick.
  const tick = tickOf(post);
  return (
    <article aria-label={`Post by ${name}`} class={css.post}>
      <button type="button" class={css.author} onClick={() => visitProfile(handle)}>
        <AccountPicture name={name || handle} picture={chirpPostAvatar(post)} tick={tick} size={46} />
        <span class="min-w-0">
          <span class="flex items-center gap-1">
            <b dir="auto" class="truncate">
              {name || state.name}
            </b>
            <Tick kind={tick} />
          </span>
          <span class="block truncate">@{handle}</span>
        </span>
      </button>
      <div class={css.said}>
        <PostText text={wordsOf(post)} />
      </div>
      {post.disclosed && (
        <p class={css.disclosure}>
          <ChirpIcon name="info" size={14} /> Promotional content
        </p>
      )}
      <PostMedia post={post} />
      {quotedPost && <QuotedPost quote={quotedPost} />}
      {post.isPoll && pollData && <PollResults poll={pollData} />}
      <p class={css.facts}>
        <span>{postAge(post)}</span> · Week {week} · <b>{formatCompact(stats.views)}</b> Views
      </p>
      <PostActions post={post} onReply={onReply} onShare={() => sharePost(post)} />
    </article>
  );
}
