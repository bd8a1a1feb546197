/*
 * Shows the archived posts in the shared grid, from which each opens its own page, or a message
 * when there are none.
 */
import { state } from '../../../core/state';
import { EmptyState } from '../../../ui/empty-state';
import { ScreenHeader } from '../../../ui/screen-header';
import { WallOf } from '../pieces/wall';

/** The posts that the player has archived. */
export function ArchivePage() {
  // The reverse of the filter in `shownPosts`, so a post is in exactly one of the two lists.
  const away = state.instapicPosts.filter(({ igArchived }) => igArchived);
  return (
    <>
      <ScreenHeader title="Archived posts" />
      <p class="small px-edge pb-4 text-center">Only you can see these posts. Open one to restore it.</p>
      {away.length > 0 ? (
        <WallOf posts={away} />
      ) : (
        <EmptyState icon="box-archive" title="No archived posts yet." />
      )}
    </>
  );
}
