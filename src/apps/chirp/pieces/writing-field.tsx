import { useCaret } from './use-caret';
import css from './writing.module.css';

interface WritingFieldProps {
  value: string;
  onChange: (value: string) => void;
  label: string;
  placeholder: string;
  longest?: number;
  id?: string;
}

/** A text field that is focused at once, with the cursor after the text that is already there. */
export function WritingField({ value, onChange, label, longest, ...rest }: WritingFieldProps) {
  return (
    <textarea
      ref={useCaret()}
      rows={6}
      dir="auto"
      aria-label={label}
      maxLength={longest}
      class={css.field}
      value={value}
      onInput={({ currentTarget }) => onChange(currentTarget.value)}
      {...rest}
    />
  );
}
