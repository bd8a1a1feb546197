import { SearchField } from '../../../ui/search-field';

/** Shorter lists don't need a search field. */
const EASY_TO_SEE = 8;

interface ListSearchProps {
  /** A label such as "Search singles". */
  label: string;
  /** The number of entries in the list. */
  among: number;
  query: string;
  onSearch: (query: string) => void;
}

/** A search field that is only shown above long lists. */
export const ListSearch = ({ label, among, query, onSearch }: ListSearchProps) =>
  among > EASY_TO_SEE ? <SearchField label={label} value={query} onInput={onSearch} /> : null;
