import { useId } from 'preact/hooks';
import { closeKeyboard } from '../../ui/growing-field';
import css from './industry.module.css';

interface FieldProps {
  label: string;
  value: string;
  /** The label stands in the empty field, not above it. */
  isBare?: boolean;
  /** For numbers of any size, also below 0. */
  isNumber?: boolean;
  /** Called after every letter. */
  onInput: (value: string) => void;
  /** Called when the player has changed the field and leaves it. */
  onLeave?: () => void;
}

export function Field({ label, value, isBare, isNumber, onInput, onLeave }: FieldProps) {
  const id = useId();
  const field = {
    id,
    placeholder: isBare ? label : undefined,
    autocomplete: 'off',
    enterkeyhint: 'done',
    value,
    onInput: ({ currentTarget }: { currentTarget: HTMLInputElement }) => onInput(currentTarget.value),
    onChange: onLeave,
    onKeyDown: closeKeyboard,
  } as const;
  return (
    <label for={id} class={css.field}>
      <span class={isBare ? 'sr-only' : 'label'}>{label}</span>
      {isNumber ? (
        <input type="number" step="any" {...field} />
      ) : (
        <input type="text" dir="auto" spellcheck={false} {...field} />
      )}
    </label>
  );
}
