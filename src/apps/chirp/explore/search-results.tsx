/*
 * Shows what a search finds: people first, then posts, or a notice when there are neither.
 */
import { useMemo } from 'preact/hooks';
import { state } from '../../../core/state';
import { PostList } from '../feed/post-list';
import { Notice } from '../pieces/notice';
import { Person } from '../profile/person';
import { search } from './search';

/** The accounts and posts that fit what the player has typed. */
export function SearchResults({ query }: { query: string }) {
  // The number of posts is a dependency so that a post written or deleted meanwhile starts a new
  // search, although the query is the same.
  const { people, posts } = useMemo(() => search(query), [query, state.posts.length]);
  // An empty query ends here too, because the search then returns two empty lists.
  if (people.length + posts.length === 0)
    return <Notice title="Nothing found" line="Try an artist, a song or a hashtag." />;
  return (
    <>
      {people.length > 0 && (
        <ul aria-label="People">
          {people.map((name) => (
            <li key={name}>
              <Person spelling={name} />
            </li>
          ))}
        </ul>
      )}
      <PostList posts={posts} />
    </>
  );
}
