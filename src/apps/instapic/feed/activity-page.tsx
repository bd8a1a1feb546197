/*
 * Lists the player's recent posts with their likes, and opens the insights of the one that is
 * tapped. The posts come straight from the state and keep its order. The caption is held to one
 * line, as LongList is told a fixed row height.
 */
import { timeAgo } from '../../../common/time-ago';
import { formatCompact } from '../../../core/format';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { Cover } from '../../../ui/cover';
import { EmptyState } from '../../../ui/empty-state';
import { LongList } from '../../../ui/long-list';
import { ScreenHeader } from '../../../ui/screen-header';
import { SheetRow } from '../../../ui/sheet-row';
import { photosOf } from '../post-facts';
import { way } from '../way';

/** Posts get new likes for so many weeks. */
const WEEKS_SEEN = 14;

/** The likes of the newest posts. Each leads to its insights. */
export function ActivityPage() {
  // The bound is inclusive: in week 20 a post of week 6 is still listed and one of week 5 is not.
  // likeOnInstapic stops giving likes at the same age, so change both together.
  const posts = state.instapicPosts.filter(({ week }) => state.week - week <= WEEKS_SEEN);
  return (
    <>
      <ScreenHeader title="Activity" />
      {posts.length === 0 ? (
        <EmptyState icon="heart" title="No likes lately">
          Share a photo, and you'll see here who likes it.
        </EmptyState>
      ) : (
        <div class="px-edge">
          <LongList
            items={posts}
            rowHeight={72}
            keyOf={({ id }) => id}
            row={(post) => (
              <SheetRow
                picture={<Cover src={photosOf(post)[0]} size={46} radius={4} />}
                value={sentence`${formatCompact(post.likes)} likes`}
                line={
                  <span class="line-clamp-1">
                    {timeAgo(post.week)}
                    {post.caption && (
                      <>
                        {' · '}
                        <bdi>{post.caption}</bdi>
                      </>
                    )}
                  </span>
                }
                chevron
                onClick={() => way.visit('insights', { id: post.id })}
              />
            )}
          />
        </div>
      )}
    </>
  );
}
