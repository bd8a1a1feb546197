/*
 * Draws one of the player's clips as a card: the footage, a column of signs with figures beside
 * it, and the text at the foot. It reads the clip and the shared state while drawing and writes
 * nothing back. The feed hands the same drawn card to the page again while the player scrolls, so
 * new buzz or a new photo shows once the feed makes its cards anew.
 */
import { useState } from 'preact/hooks';
import { handleOf } from '../../../common/accounts';
import { captionOf } from '../../../common/posts';
import { whole } from '../../../core/chance';
import { formatCompact } from '../../../core/format';
import { count } from '../../../core/numbers';
import { getPlayerPlatformAvatar } from '../../../core/player-profile';
import type { ClipTokVideo } from '../../../core/record/social';
import { state } from '../../../core/state';
import { inSense } from '../../../i18n/in-language';
import { sentence } from '../../../i18n/sentence';
import { songWith } from '../../../music/catalog/find';
import { Avatar } from '../../../ui/avatar';
import { Icon } from '../../../ui/icon';
import { Footage } from '../pieces/footage';
import { Verified } from '../pieces/verified';
import css from './feed.module.css';

/** With more buzz than this, the player's clips have a tick. The profile asks for more. */
const KNOWN = 500;

/** One clip in the feed. Nothing on it answers a tap. */
export function ClipCard({ clip }: { clip: ClipTokVideo }) {
  const { handle, sound, views, likes, comments, shares, songId } = clip;
  // With `||`, an empty picture falls back to the current avatar just as a missing one does.
  const picture = clip.pfp || getPlayerPlatformAvatar();
  // The loose comparison covers null and undefined, while a song with the id 0 would still be
  // looked up.
  const song = songId == null ? undefined : songWith(songId);
  // How far the progress bar is filled, in percent. It is drawn by lot in the state's initialiser,
  // so it stays put when the card is redrawn. A card that leaves the page and is mounted again
  // gets a new number.
  const [played] = useState(() => whole(20, 79));
  return (
    <article class={css.card}>
      <Footage {...clip} song={song} />
      <div class={css.actions}>
        <span class={css.artist}>
          <Avatar name={state.name} picture={picture} size={46} />
          <Icon name="plus" class={css.plus} />
        </span>
        <Action icon="heart" what="likes" figure={likes} />
        <Action icon="comment-dots" what="comments" figure={comments} />
        <Action icon="bookmark" what="shares" figure={shares} />
        <span class={css.action}>
          <Icon name="share" />
          {inSense('Share', 'below its sign')}
        </span>
        <span class={css.disc}>
          <Avatar name={state.name} picture={picture} size={28} />
        </span>
      </div>
      <div class={css.text}>
        <p class={css.handle}>
          <bdi class="truncate">@{handle || handleOf(state.name)}</bdi>
          {count(state.buzz) > KNOWN && <Verified />}
        </p>
        <p dir="auto" class={`line-clamp-4 ${css.caption}`}>
          {captionOf(clip)}
        </p>
        <p class={css.sound}>
          <Icon name="music" />
          <bdi class="truncate">{sound || `Original Sound · ${state.name}`}</bdi>
        </p>
        <p class={css.views}>
          <Icon name="play" />
          {sentence`${formatCompact(count(views))} views`}
        </p>
      </div>
      <span class={css.progress} style={{ '--played': `${played}%` }} />
    </article>
  );
}

/**
 * A sign with its figure. The word in `what` is there for screen readers alone, as the sign tells
 * the others what is counted.
 */
const Action = ({ icon, what, figure }: { icon: string; what: string; figure: number }) => (
  <span class={css.action}>
    <Icon name={icon} class={icon === 'comment-dots' ? css.mirrored : ''} />
    {formatCompact(count(figure))}
    <span class="sr-only"> {what}</span>
  </span>
);
