import { Icon } from './icon';

interface SearchFieldProps {
  /** What can be searched for. */
  hint: string;
  value: string;
  onChange: (value: string) => void;
}

/** Narrows a list while it is typed in. */
export function SearchField({ hint, value, onChange }: SearchFieldProps) {
  return (
    <label class="flex h-12 items-center gap-3 rounded-tile border border-line bg-riser px-4 text-ink-2">
      <Icon name="magnifying-glass" class="text-[14px]" />
      <input
        type="search"
        placeholder={hint}
        aria-label={hint}
        autocomplete="off"
        enterkeyhint="search"
        class="h-full min-w-0 flex-1 text-[16px] text-ink outline-none placeholder:text-ink-3"
        value={value}
        onInput={({ currentTarget }) => onChange(currentTarget.value)}
      />
    </label>
  );
}
