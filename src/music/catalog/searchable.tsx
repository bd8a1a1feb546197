import type { ComponentChildren } from 'preact';
import { useState } from 'preact/hooks';
import { worksBy } from '../../common/search';
import { sentence } from '../../i18n/sentence';
import { ListSearch } from './list-search';

interface SearchableProps<Work> {
  works: readonly Work[];
  /** A label such as "Search your releases". */
  label: string;
  /** For pages of phone apps, whose text needs an edge of its own. */
  class?: string;
  /** Draws what was found. */
  children: (found: readonly Work[]) => ComponentChildren;
}

/** A list to choose from. Once a career is long, a search stands above it. */
export function Searchable<Work extends { title: string; genre?: string }>({
  works,
  label,
  class: classes = '',
  children,
}: SearchableProps<Work>) {
  const [query, search] = useState('');
  const found = works.filter(worksBy(query));
  const isMissing = query !== '' && found.length === 0;
  return (
    <>
      <div class={`py-2 empty:hidden ${classes}`}>
        <ListSearch label={label} among={works.length} query={query} onSearch={search} />
        {isMissing && <p class="pt-4 text-ink-2">{sentence`Nothing matches “${query}”`}</p>}
      </div>
      {!isMissing && children(found)}
    </>
  );
}
