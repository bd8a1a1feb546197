import { useEffect, useState } from 'preact/hooks';
import { handleOf } from '../../../common/accounts';
import { seeded } from '../../../core/chance';
import { formatCompact } from '../../../core/format';
import { count } from '../../../core/numbers';
import { getPlayerPlatformAvatar } from '../../../core/player-profile';
import type { ClipTokVideo } from '../../../core/record/social';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { songWith } from '../../../music/catalog/find';
import { Avatar } from '../../../ui/avatar';
import { CountUp } from '../../../ui/count-up';
import { Icon } from '../../../ui/icon';
import { justPosted } from '../making/visit';
import { Footage } from '../pieces/footage';
import { Verified } from '../pieces/verified';
import css from './feed.module.css';

/** One clip in the feed. All clips are the player's own, so the old ones also show the name that they have now. */
export function ClipCard({ clip }: { clip: ClipTokVideo }) {
  const { handle, caption, sound, views, likes, comments, shares, songId } = clip;
  const picture = clip.pfp || getPlayerPlatformAvatar();
  const song = songId == null ? undefined : songWith(songId);
  // The views of a new clip count up once, not each time the player comes back to the feed.
  const [isNew] = useState(() => clip.id === justPosted.value);
  useEffect(() => {
    if (isNew) justPosted.set(null);
  }, []);
  return (
    <article class={css.card}>
      <Footage {...clip} words={song?.title} />
      <div class={css.actions}>
        <span class={css.artist}>
          <Avatar name={state.name} picture={picture} size={46} />
        </span>
        <Action icon="heart" what="likes" figure={likes} />
        <Action icon="comment-dots" what="comments" figure={comments} />
        <Action icon="share" what="shares" figure={shares} />
        <span class={css.disc}>
          <Avatar name={state.name} picture={picture} size={28} />
        </span>
      </div>
      <div class={css.text}>
        <p class={css.handle}>
          <bdi>@{handleOf(state.name) || handle}</bdi>
          <Verified />
        </p>
        <p dir="auto" class={css.caption}>
          {caption}
        </p>
        <p class={css.sound}>
          <Icon name="music" />
          <bdi>{sound || `Original Sound · ${state.name}`}</bdi>
        </p>
        <p class={`${css.views} ${clip.isViral ? css.viral : ''}`}>
          <Icon name={clip.isViral ? 'fire' : 'play'} />
          {isNew ? (
            <span>{sentence`${<CountUp to={count(views)} duration={1_600} />} views`}</span>
          ) : (
            sentence`${formatCompact(count(views))} views`
          )}
        </p>
      </div>
      <span class={css.progress} style={{ '--begun': begun(clip), '--length': clip.duration || 15 }} />
    </article>
  );
}

const Action = ({ icon, what, figure }: { icon: string; what: string; figure: number }) => (
  <span class={css.action}>
    <Icon name={icon} />
    {formatCompact(count(figure))}
    <span class="sr-only"> {what}</span>
  </span>
);

/** How much of the clip has already played when it is opened, from 0.2 to 0.79. */
const begun = ({ id }: ClipTokVideo): number => 0.2 + 0.59 * seeded(String(id))();
