import { useLayoutEffect, useRef } from 'preact/hooks';
import css from './writing.module.css';

interface WritingFieldProps {
  value: string;
  onChange: (value: string) => void;
  label: string;
  placeholder: string;
  longest?: number;
  id?: string;
}

/** Ready to write in, behind what stands there already. */
export function WritingField({ value, onChange, label, longest, ...rest }: WritingFieldProps) {
  const field = useRef<HTMLTextAreaElement>(null);
  useLayoutEffect(() => {
    const { current } = field;
    current!.focus({ preventScroll: true });
    current!.setSelectionRange(current!.value.length, current!.value.length);
  }, []);
  return (
    <textarea
      ref={field}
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
