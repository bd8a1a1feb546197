import type { ComponentChildren, CSSProperties } from 'preact';
import { inLanguage } from '../i18n/in-language';

interface GrowsProps {
  text: string;
  placeholder: string;
  class?: string;
  style?: CSSProperties;
  /** The class of the field itself. */
  field?: string;
  children: ComponentChildren;
}

/** Makes the `textarea` in it as high as its text. Letters and padding must be the same for all that stands in it. */
export const GrowsWithText = ({
  text,
  placeholder,
  class: classes = '',
  style,
  field,
  children,
}: GrowsProps) => (
  <div class={`growing-field ${classes}`} style={style}>
    {/* A hidden copy of the text, which gives the field its height. */}
    <span aria-hidden="true" dir="auto" class={field}>
      {text || inLanguage(placeholder)}{' '}
    </span>
    {children}
  </div>
);

interface GrowingFieldProps {
  value: string;
  onChange: (value: string) => void;
  /** The name of the field, for screen readers. */
  label: string;
  placeholder: string;
  /** The maximum number of letters. */
  longest?: number;
  required?: boolean;
  /** What stands there was only an idea, so typing replaces it. */
  isReplaced?: boolean;
  id?: string;
  class?: string;
  style?: CSSProperties;
}

/** A field for a name that grows in height if the name needs several lines. */
export function GrowingField(props: GrowingFieldProps) {
  const { value, onChange, label, placeholder, longest, required, isReplaced } = props;
  const { id, class: classes, style } = props;
  return (
    <GrowsWithText text={value} placeholder={placeholder} class={classes} style={style}>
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
        onFocus={({ currentTarget }) => isReplaced && selectAll(currentTarget)}
        onInput={({ currentTarget }) => onChange(inOneLine(currentTarget.value))}
        onKeyDown={closeKeyboard}
        onPaste={pasteInOneLine}
      />
    </GrowsWithText>
  );
}

/**
 * Typing replaces what stands in the field. The tap that brought the focus sets the cursor afterwards, which ends the
 * selection. By then, somebody may have typed.
 */
export function selectAll(field: HTMLTextAreaElement | HTMLInputElement): void {
  const { value } = field;
  field.select();
  setTimeout(() => field.value === value && field.select());
}

/**
 * Enter closes the keyboard, because a name has no line breaks. While a Chinese or Japanese word is being composed,
 * Enter only confirms it.
 */
export function closeKeyboard(event: KeyboardEvent): void {
  if (event.key !== 'Enter' || event.isComposing) return;
  event.preventDefault();
  (event.currentTarget as HTMLElement).blur();
}

export const inOneLine = (text: string): string => text.replace(/\s*\n\s*/g, ' ');

/** The browser can only take back what it has written itself, so it gets a name without line breaks. */
export function pasteInOneLine(event: ClipboardEvent): void {
  const text = event.clipboardData?.getData('text/plain') ?? '';
  if (!text.includes('\n')) return;
  event.preventDefault();
  document.execCommand('insertText', false, inOneLine(text));
}
