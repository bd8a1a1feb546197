import { SearchField } from '../../../ui/search-field';

/** Fewer are seen at a glance. */
const EASY_TO_SEE = 8;

interface ListSearchProps {
  /** "Search singles". */
  label: string;
  /** How many there are to be found. */
  among: number;
  query: string;
  onSearch: (query: string) => void;
}

/** Finds a work as its name is typed, where there are many. */
export const ListSearch = ({ label, among, query, onSearch }: ListSearchProps) =>
  among > EASY_TO_SEE ? (
    <SearchField label={label} value={query} onInput={onSearch} class="mx-edge mt-1 mb-2" />
  ) : null;
