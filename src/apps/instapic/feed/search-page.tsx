/*
 * Searches the captions of the player's posts and shows the matches as a wall of pictures.
 */
import { useState } from 'preact/hooks';
import { captionOf } from '../../../common/posts';
import { searchedBy } from '../../../common/search';
import { EmptyState } from '../../../ui/empty-state';
import { ScreenHeader } from '../../../ui/screen-header';
import { SearchField } from '../../../ui/search-field';
import { CreateButton } from '../pieces/create-button';
import { WallOf } from '../pieces/wall';
import { photosOf, shownPosts } from '../post-facts';

/** Finds older posts, which the profile no longer shows. */
export function SearchPage() {
  const [query, search] = useState('');
  // Posts without a photo are left out first, as the wall would have no picture for them.
  const posts = shownPosts().filter((post) => photosOf(post).length > 0);
  const finds = searchedBy(query);
  // The text for having no posts depends on `posts`, not on this list, so a query without matches
  // doesn't claim that nothing was shared.
  const found = posts.filter((post) => finds(() => captionOf(post)));
  return (
    <>
      <ScreenHeader title="Search" trailing={<CreateButton />} />
      <div class="px-edge pb-3">
        <SearchField label="Search your posts" value={query} onInput={search} />
      </div>
      <WallOf posts={found} />
      {posts.length === 0 && (
        <EmptyState icon="images" title="Your posts will appear here after you share one." />
      )}
    </>
  );
}
