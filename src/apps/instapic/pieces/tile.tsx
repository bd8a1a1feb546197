/*
 * Draws one post as a button for a grid: its first photo fills the button, and a click opens the
 * post's own page. Marks over the photo show that there are more photos and, where the caller asks
 * for it, how many people saw, liked and commented on the post. Photos and views come from
 * `post-facts`, so a tile leads with the same photo as the post's page.
 */
import { formatCompact } from '../../../core/format';
import { count } from '../../../core/numbers';
import type { InstapicPost } from '../../../core/record/social';
import { Cover } from '../../../ui/cover';
import { Icon } from '../../../ui/icon';
import { photosOf, seenBy } from '../post-facts';
import { way } from '../way';
import css from './tiles.module.css';

interface TileProps {
  post: InstapicPost;
  /** The name of the button: "Open post 3". */
  name: string;
  /** The player has pinned it to their profile. */
  isPinned?: boolean;
  /**
   * Without this, the tile has neither counts nor a thumbtack, and a pinned post differs only by
   * its class.
   */
  hasViews?: boolean;
}

/** A post in a grid. */
export function Tile({ post, name, isPinned, hasViews }: TileProps) {
  // Can be empty. `Cover` then gets no source.
  const photos = photosOf(post);
  return (
    <button
      type="button"
      aria-label={name}
      class={`${css.tile} ${isPinned ? css.pinned : ''}`}
      onClick={() => way.visit('post', { id: post.id })}
    >
      <Cover src={photos[0]} size="100%" radius={0} />
      {photos.length > 1 && <Icon name="clone" class={css.several} />}
      {hasViews && (
        <>
          <span class={css.seen}>
            {isPinned && <Icon name="thumbtack" />}
            <Icon name="eye" /> {formatCompact(seenBy(post))}
          </span>
          <span class={css.liked} aria-hidden="true">
            <Icon name="heart" /> {formatCompact(post.likes)}
            {count(post.comments) > 0 && (
              <>
                <Icon name="comment" /> {formatCompact(post.comments)}
              </>
            )}
          </span>
        </>
      )}
    </button>
  );
}
