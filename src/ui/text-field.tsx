import { closeKeyboard, GrowsWithText, inOneLine, pasteInOneLine, selectAll } from './growing-field';

interface TextFieldProps {
  id: string;
  label: string;
  placeholder: string;
  rows?: number;
  /** For names and titles: Enter closes the keyboard. */
  isOneLine?: boolean;
  /** The maximum number of letters. Null for no limit. */
  longest?: number | null;
  /** What stands there was only an idea, so typing replaces it. */
  isReplaced?: boolean;
  value: string;
  onChange: (value: string) => void;
}

export const FIELD =
  'mt-1.5 block w-full resize-none rounded-tile border border-line bg-stage px-3.5 py-3 text-[15px] leading-snug outline-none placeholder:text-ink-3 focus:border-violet';

/** A field for text, with its name above it. It grows with the text. */
export function TextField(props: TextFieldProps) {
  const { id, label, placeholder, rows = 1, isOneLine, longest = 600, isReplaced, value, onChange } = props;
  return (
    <div>
      <label for={id} class="small">
        {label}
      </label>
      <GrowsWithText text={value} placeholder={placeholder} field={FIELD}>
        <textarea
          id={id}
          rows={rows}
          dir="auto"
          maxLength={longest ?? undefined}
          placeholder={placeholder}
          class={FIELD}
          value={value}
          enterkeyhint={isOneLine ? 'done' : undefined}
          onFocus={({ currentTarget }) => isReplaced && selectAll(currentTarget)}
          onInput={({ currentTarget: { value: typed } }) => onChange(isOneLine ? inOneLine(typed) : typed)}
          onKeyDown={isOneLine ? closeKeyboard : undefined}
          onPaste={isOneLine ? pasteInOneLine : undefined}
        />
      </GrowsWithText>
    </div>
  );
}
