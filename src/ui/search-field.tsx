import { Icon } from './icon';

interface SearchFieldProps {
  /** A label such as "Search countries". */
  label: string;
  value: string;
  onInput: (query: string) => void;
  /** If the empty field shows something else than its label. */
  placeholder?: string;
  id?: string;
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
