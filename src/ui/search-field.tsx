/*
 * Draws a search input whose text the caller holds: what is typed goes out through `onInput` and
 * comes back as `value`. The form around the same input doesn't run a search when submitted,
 * because the caller already has the query by then.
 */
import { leaveTextField } from '../platform/keyboard';
import { Icon } from './icon';

interface SearchFieldProps {
  /** A label such as "Search countries". */
  label: string;
  value: string;
  onInput: (query: string) => void;
  /** If the empty field shows something else than its label. */
  placeholder?: string;
  /**
   * Goes to the `input` itself, not to the label or the form around it.
   */
  id?: string;
  /**
   * In `SearchForm` this styles the form, while the field inside gets fixed classes.
   */
  class?: string;
}

export function SearchField({
  label,
  value,
  onInput,
  placeholder = label,
  id,
  class: classes = '',
}: SearchFieldProps) {
  return (
    <label
      class={`flex h-12 items-center gap-3 rounded-tile border border-line bg-riser px-4 text-ink-2 focus-within:border-violet ${classes}`}
    >
      <Icon name="magnifying-glass" class="text-[14px]" />
      <input
        id={id}
        type="search"
        dir="auto"
        placeholder={placeholder}
        aria-label={label}
        autocomplete="off"
        enterkeyhint="search"
        class="h-full min-w-0 flex-1 text-[16px] text-ink outline-none placeholder:text-ink-3"
        value={value}
        onInput={({ currentTarget }) => onInput(currentTarget.value)}
      />
    </label>
  );
}

/** The same with the button "Search", which puts the keyboard away. */
export const SearchForm = ({ class: classes, ...field }: SearchFieldProps) => (
  <form
    class={`flex items-center gap-2 ${classes ?? ''}`}
    onSubmit={(event) => {
      // Otherwise the browser would send the form itself and load a new page.
      event.preventDefault();
      leaveTextField();
    }}
  >
    <SearchField {...field} class="min-w-0 flex-1" />
    <button type="submit" class="h-12 shrink-0 px-3 font-[700] text-[14px]">
      Search
    </button>
  </form>
);
