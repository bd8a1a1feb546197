/*
 * Draws the list of alerts for the chosen tab. `chirpNews` works out notices and mentions from the
 * feed at each drawing, and an empty result shows a hint instead. Notices about likes and reposts
 * come first and are plain rows, while mentions are buttons that lead to the author's profile.
 * Both kinds share one layout for picture, name, sentence and excerpt.
 */
import type { ComponentChildren } from 'preact';
import { formatCompact } from '../../../core/format';
import { useTopOf } from '../../../shell/phone/app-pages';
import { Growing } from '../../../ui/growing';
import { chirpAccountImage } from '../../../world/artists/account-picture';
import { AccountPicture } from '../pieces/account-picture';
import { ChirpIcon } from '../pieces/chirp-icon';
import { Notice } from '../pieces/notice';
import { authorOf, chirpPostAvatar } from '../post-author';
import { visitProfile, xState } from '../way';
import { type ChirpNotice, chirpNews, excerptOf, type Mention } from './notices';
import css from './notices.module.css';

/** Likes, reposts and mentions that concern the player. */
export function NoticesView() {
  const { notifTab } = xState.value;
  useTopOf(notifTab);
  const { notices, mentions } = chirpNews(notifTab);
  // Both lists count, because a tab other than "all" has no notices but may well have mentions.
  if (notices.length + mentions.length === 0) {
    return (
      <Notice
        sign={<ChirpIcon name="bell" size={56} />}
        title="Nothing yet"
        line="When someone mentions, likes, or reposts you, it'll show up here."
      />
    );
  }
  // One post can bring both a like and a repost notice, so those keys join type and id. A post
  // brings at most one mention, so there the id is enough.
  return (
    <ul>
      {notices.map((notice) => (
        <li key={`${notice.type} ${notice.post.id}`}>
          <NoticeRow {...notice} />
        </li>
      ))}
      <Growing onePhone={8}>
        {mentions.map((mention) => (
          <li key={mention.post.id}>
            <MentionRow {...mention} />
          </li>
        ))}
      </Growing>
    </ul>
  );
}

function NoticeRow({ type, user, post }: ChirpNotice) {
  // There are only two types, so whatever isn't about likes is drawn as a repost.
  const isLiked = type === 'likes';
  return (
    <div class={css.row}>
      <span class={isLiked ? css.like : css.repost}>
        <ChirpIcon name={isLiked ? 'heart' : 'repost'} size={26} filled={isLiked} />
      </span>
      <Content picture={chirpAccountImage(user)} name={user} excerpt={excerptOf(post)}>
        {isLiked ? ` and ${formatCompact(post.stats.likes)} others liked your post` : ' reposted your post'}
      </Content>
    </div>
  );
}

/**
 * Passes the full text of the post, unlike `NoticeRow`, which cuts it to 80 letters. Here only the
 * two-line clamp in `Content` limits what is seen.
 */
function MentionRow({ type, post }: Mention) {
  const { name, handle } = authorOf(post);
  const isQuote = type === 'quote';
  return (
    <button type="button" class={css.row} onClick={() => visitProfile(handle)}>
      <span class={isQuote ? css.repost : css.mention}>
        {isQuote ? <ChirpIcon name="repost" size={26} /> : '@'}
      </span>
      <Content picture={chirpPostAvatar(post)} name={name} excerpt={post.text}>
        {isQuote ? ' quoted your post' : ' mentioned you'}
      </Content>
    </button>
  );
}

interface ContentProps {
  name: string;
  picture: string;
  excerpt: string;
  /**
   * The words after the name. They must bring their own leading space, since JSX drops the line
   * break between the name and them.
   */
  children: ComponentChildren;
}

/**
 * `dir="auto"` lets the browser set the direction of the excerpt by its own letters, whatever the
 * language of the app.
 */
const Content = ({ name, picture, excerpt, children }: ContentProps) => (
  <span class="min-w-0">
    <AccountPicture name={name} picture={picture} size={34} />
    <span class={css.line}>
      <b>{name}</b>
      {children}
    </span>
    <span dir="auto" class={`line-clamp-2 ${css.excerpt}`}>
      {excerpt}
    </span>
  </span>
);
