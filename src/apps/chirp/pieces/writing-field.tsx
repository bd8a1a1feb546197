import type { RefObject } from 'preact';
import { useLayoutEffect, useRef } from 'preact/hooks';
import { GrowsWithText } from '../../../ui/growing-field';
import css from './writing.module.css';

interface WritingFieldProps {
  value: string;
  onChange: (value: string) => void;
  label: string;
  placeholder: string;
  longest?: number;
  /** The height of the empty field in lines. */
  rows?: number;
  id?: string;
}

/** A text field that is focused at once, with the cursor after the text that is already there. */
export function WritingField({
  value,
  onChange,
  label,
  placeholder,
  longest,
  rows = 6,
  id,
}: WritingFieldProps) {
  return (
    <GrowsWithText text={value} placeholder={placeholder} class={css.field} style={{ '--rows': rows }}>
      <textarea
        ref={useCaret()}
        id={id}
        rows={1}
        dir="auto"
        aria-label={label}
        placeholder={placeholder}
        maxLength={longest}
        value={value}
        onInput={({ currentTarget }) => onChange(currentTarget.value)}
      />
    </GrowsWithText>
  );
}

/** For the main text field of a screen: puts the cursor after the text that is already there. */
export function useCaret(): RefObject<HTMLTextAreaElement | null> {
  const field = useRef<HTMLTextAreaElement>(null);
  useLayoutEffect(() => {
    const { current } = field;
    current!.focus({ preventScroll: true });
    current!.setSelectionRange(current!.value.length, current!.value.length);
  }, []);
  return field;
}
