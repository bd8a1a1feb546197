/*
 * Shows how one post did, from its views down to its likes, reposts and replies. The page finds
 * the post by id and hands it to two parts: a preview of the post itself, and the figures that
 * `postAnalytics` works out from its stats. Nothing here changes the post. Rates arrive as
 * finished text and bar lengths as percentages, so the components only place them.
 */
import type { ChirpPost } from '../../../core/record/chirp';
import { inSense } from '../../../i18n/in-language';
import { returnToApp } from '../../../shell/phone/open-app';
import { getChirpPostById } from '../find-post';
import { AccountPicture } from '../pieces/account-picture';
import { ChirpIcon } from '../pieces/chirp-icon';
import { ScrollingPage } from '../pieces/chirp-page';
import type { ChirpIconName } from '../pieces/icons.data';
import { PageHeader } from '../pieces/page-header';
import { authorOf, chirpPostAvatar, wordsOf } from '../post-author';
import { chirpRelevantPostImage } from '../post-picture';
import { inMillions, postAnalytics, type Response } from './analytics';
import css from './analytics.module.css';

/** The results of a post, from its views to its likes. */
export function AnalyticsView({ id }: { id: ChirpPost['id'] }) {
  const post = getChirpPostById(id);
  // The header stands outside the condition, so the player can still go back when no post has this
  // id.
  return (
    <ScrollingPage>
      <PageHeader title="Post Interactions" way={{ label: 'Back', onClick: () => returnToApp('Chirp') }} />
      {post && (
        <div class={css.page}>
          <Preview post={post} />
          <h2>Analytics</h2>
          <Figures post={post} />
        </div>
      )}
    </ScrollingPage>
  );
}

function Preview({ post }: { post: ChirpPost }) {
  const { name, handle } = authorOf(post);
  const picture = chirpRelevantPostImage(post);
  // The account picture falls back to the handle when the name is empty. The post's picture has an
  // empty `alt`, which makes screen readers pass over it.
  return (
    <article class={css.card}>
      <header class={css.author}>
        <AccountPicture name={name || handle} picture={chirpPostAvatar(post)} size={38} />
        <div class="min-w-0 flex-1">
          <b dir="auto" class="block truncate">
            {name}
          </b>
          <p class="truncate">
            @{handle} · {post.time}
          </p>
        </div>
        {post.pinned && (
          <span class={css.pinned}>
            <ChirpIcon name="pin" size={13} /> Pinned
          </span>
        )}
      </header>
      <p dir="auto" class={css.text}>
        {wordsOf(post)}
      </p>
      {picture && <img src={picture} alt="" class={css.picture} />}
    </article>
  );
}

function Figures({ post }: { post: ChirpPost }) {
  // For example, 1,000 views with 15 likes and 5 reposts give 20 engagements, a rate of 2.0% and
  // the verdict "Steady". `isGood` needs a rate of 5.
  const { engagements, likes, reposts, replies, isGood, verdict } = postAnalytics(post);
  // Views are the measure for all other figures, so their own bar is full. The verdict's tone
  // doubles as a class name, so a new tone in `VERDICTS` also needs a class in the stylesheet.
  return (
    <>
      <section class={css.card}>
        <h3>Impressions</h3>
        <p class={css.most}>{inMillions(post.stats.views)}</p>
        <small>Total times this post was seen</small>
        <Bar filled={100} />
      </section>
      <div class="grid grid-cols-2 gap-2">
        <section class={css.card}>
          <h3>Engagements</h3>
          <p class={css.figure}>{inMillions(engagements.count)}</p>
          <small>Likes, reposts &amp; replies</small>
        </section>
        <section class={css.card}>
          <h3>Eng. Rate</h3>
          <p class={`${css.figure} ${isGood ? css.strong : ''}`}>{engagements.rate}%</p>
          <small>Of impressions engaged</small>
        </section>
      </div>
      <section class={css.card}>
        <h3>Breakdown</h3>
        <Part icon="heart" name="Likes" look={css.likes} of={likes} />
        <Part icon="repost" name="Reposts" look={css.reposts} of={reposts} />
        <Part icon="comment" name="Replies" of={replies} />
      </section>
      <section class={css.card}>
        <h3>{inSense('Performance', 'results')}</h3>
        <p class={`${css.verdict} ${css[verdict.tone]}`}>{verdict.text}</p>
        <small>
          {isGood
            ? 'This post is performing well above the platform average of 2%.'
            : 'Post more consistently to improve your average engagement rate.'}
        </small>
      </section>
    </>
  );
}

interface PartProps {
  icon: ChirpIconName;
  name: string;
  /**
   * Carries the count, the rate as text and the bar length. The bar stays between 4 and 100, so
   * even a post without likes shows a short stub.
   */
  of: Response;
  /**
   * A class for the row. Replies go without one, and the empty default keeps the word "undefined"
   * out of the class list.
   */
  look?: string;
}

const Part = ({ icon, name, of, look = '' }: PartProps) => (
  <div class={`${css.part} ${look}`}>
    <ChirpIcon name={icon} size={20} />
    <b>{name}</b>
    <span>{of.rate}%</span>
    <b>{inMillions(of.count)}</b>
    <Bar filled={of.bar} />
  </div>
);

/**
 * Hands the length to the stylesheet as a custom property, percent sign included. It doesn't limit
 * the number, so callers must pass 0 to 100.
 */
const Bar = ({ filled }: { filled: number }) => <i class={css.bar} style={{ '--filled': `${filled}%` }} />;
