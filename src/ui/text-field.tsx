interface TextFieldProps {
  id: string;
  label: string;
  placeholder: string;
  rows?: number;
  /** In letters. */
  longest?: number;
  value: string;
  onChange: (value: string) => void;
}

export const FIELD =
  'mt-1.5 block w-full resize-none rounded-tile border border-line bg-stage px-3.5 py-3 text-[15px] leading-snug outline-none placeholder:text-ink-3 focus:border-violet';

/** A text of some lines with its name above it. */
export function TextField(props: TextFieldProps) {
  const { id, label, placeholder, rows = 1, longest = 600, value, onChange } = props;
  return (
    <label class="block">
      <span class="small">{label}</span>
      <textarea
        id={id}
        rows={rows}
        dir="auto"
        maxLength={longest}
        placeholder={placeholder}
        class={`${FIELD} [field-sizing:content]`}
        style={{ minHeight: `calc(${rows}lh + 26px)` }}
        value={value}
        onInput={({ currentTarget }) => onChange(currentTarget.value)}
      />
    </label>
  );
}
