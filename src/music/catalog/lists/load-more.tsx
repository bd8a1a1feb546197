/*
 * Draws a button that raises the limit of one list, and tells how many entries are still hidden.
 */
import { PlainButton } from '../../../ui/plain-button';
import { type FullListType, loadMoreCatalog } from './full-list';

interface LoadMoreProps {
  type: FullListType;
  remaining: number;
}

export function LoadMore({ type, remaining }: LoadMoreProps) {
  // Negative if the list is shorter than its limit: 10 entries with a limit of 48 give -38.
  if (remaining <= 0) return null;
  return (
    <div class="pt-4">
      <PlainButton onClick={() => loadMoreCatalog(type)}>Load more · {remaining} remaining</PlainButton>
    </div>
  );
}
