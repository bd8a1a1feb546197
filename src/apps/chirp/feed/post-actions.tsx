import { useLayoutEffect, useReducer } from 'preact/hooks';
import { formatCompact } from '../../../core/format';
import { sameId } from '../../../core/ids';
import type { ChirpPost } from '../../../core/record/chirp';
import { ChirpIcon } from '../pieces/chirp-icon';
import type { ChirpIconName } from '../pieces/icons.data';
import css from './post.module.css';
import { changedPost, chirpInteract, toggleChirpBookmark } from './react';

interface PostActionsProps {
  post: ChirpPost;
  onReply: () => void;
  /** Replaces the count of views on pages that show it elsewhere. */
  onShare?: () => void;
}

/** The buttons below a post, with how often others have used them. */
export function PostActions({ post, onReply, onShare }: PostActionsProps) {
  useReactions(post);
  const { id, stats, likedByPlayer } = post;
  return (
    <div class={css.actions}>
      <Action icon="comment" label="Reply" count={stats.comments} onClick={onReply} />
      <Action
        icon="repost"
        label="Repost"
        count={stats.reposts}
        onClick={() => chirpInteract('repost', id)}
      />
      <Action
        icon="heart"
        label="Like"
        count={stats.likes}
        isOn={likedByPlayer === true}
        onClick={() => chirpInteract('like', id)}
      />
      {!onShare && <Action icon="views" label="Views" count={stats.views} onClick={onReply} />}
      <Action icon="bookmark" label="Bookmark" onClick={() => toggleChirpBookmark(id)} />
      {onShare && <Action icon="share" label="Share" onClick={onShare} />}
    </div>
  );
}

interface ActionProps {
  icon: ChirpIconName;
  label: string;
  count?: number;
  /** Only for actions that can be undone: whether the player has done it. */
  isOn?: boolean;
  onClick: () => void;
}

const Action = ({ icon, label, count, isOn, onClick }: ActionProps) => (
  <button
    type="button"
    aria-label={nameOf(label, count)}
    aria-pressed={isOn}
    class={isOn ? css.liked : ''}
    onClick={onClick}
  >
    <ChirpIcon name={icon} size={18} filled={isOn} />
    {count !== undefined && formatCompact(count)}
  </button>
);

const nameOf = (label: string, count?: number): string =>
  count === undefined ? label : `${label}, ${formatCompact(count)}`;

/** Draws a component again when anybody reacts to this post. */
function useReactions({ id }: ChirpPost): void {
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  useLayoutEffect(
    () => changedPost.subscribe(() => sameId(changedPost.value?.id, id) && redraw(undefined)),
    [id],
  );
}
