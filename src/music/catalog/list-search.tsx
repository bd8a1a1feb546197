import { SearchField } from '../../ui/search-field';

/** Through so many entries, anybody can scroll to the one they want. */
const EASY_TO_SCROLL = 20;

interface ListSearchProps {
  /** A label such as "Search singles". */
  label: string;
  /** The number of entries in the list. */
  among: number;
  query: string;
  onSearch: (query: string) => void;
}

/** A search field that is only shown above long lists, and as long as something is searched. */
export const ListSearch = ({ label, among, query, onSearch }: ListSearchProps) =>
  query || among > EASY_TO_SCROLL ? <SearchField label={label} value={query} onInput={onSearch} /> : null;
