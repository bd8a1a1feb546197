/*
 * Cuts a list of posts into rows of three and hands the rows to `LongList`, which takes a row as
 * its unit and not a post. The posts keep the order in which the caller gives them.
 */
import type { InstapicPost } from '../../../core/record/social';
import { LongList } from '../../../ui/long-list';
import css from '../instapic.module.css';
import { Tile } from './tile';

const ACROSS = 3;

/** A grid of posts that stays fast with thousands of them. */
export function WallOf({ posts }: { posts: readonly InstapicPost[] }) {
  // Seven posts make three rows, the last with one post. No row is ever empty, so `keyOf` can rely
  // on a first post.
  const rows = Array.from({ length: Math.ceil(posts.length / ACROSS) }, (_, row) =>
    posts.slice(row * ACROSS, (row + 1) * ACROSS),
  );
  return (
    <div class={css.wall}>
      <LongList
        items={rows}
        rowHeight={122}
        exactHeight="calc((100cqw + 2px) / 3)"
        keyOf={([first]) => first!.id}
        row={(row) => (
          <div class={css.tiles}>
            {row.map((post) => (
              <Tile key={post.id} post={post} name="Open post" />
            ))}
          </div>
        )}
      />
    </div>
  );
}
