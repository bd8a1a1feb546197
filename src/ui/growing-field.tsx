import type { CSSProperties } from 'preact';

interface GrowingFieldProps {
  value: string;
  onChange: (value: string) => void;
  /** What is typed here. */
  label: string;
  placeholder: string;
  /** In letters. */
  longest?: number;
  required?: boolean;
  id?: string;
  class?: string;
  style?: CSSProperties;
}

/** A name, typed as it will be printed: it grows downwards where one line is not enough. */
export function GrowingField(props: GrowingFieldProps) {
  const { value, onChange, label, placeholder, longest, required, id, class: classes = '', style } = props;
  return (
    <div class={`growing-field ${classes}`} style={style}>
      {/* Gives the field its height. */}
      <span aria-hidden="true" dir="auto">
        {value || placeholder}{' '}
      </span>
      <textarea
        id={id}
        rows={1}
        required={required}
        dir="auto"
        maxLength={longest}
        placeholder={placeholder}
        aria-label={label}
        autocomplete="off"
        autocapitalize="words"
        spellcheck={false}
        enterkeyhint="done"
        value={value}
        onInput={({ currentTarget }) => onChange(currentTarget.value.replace(/\s*\n\s*/g, ' '))}
        onKeyDown={closeKeyboard}
      />
    </div>
  );
}

/** A name has one line. While a word is being composed, Enter only confirms it. */
export function closeKeyboard(event: KeyboardEvent): void {
  if (event.key !== 'Enter' || event.isComposing) return;
  event.preventDefault();
  (event.currentTarget as HTMLElement).blur();
}
