import { useId } from 'preact/hooks';
import { closeKeyboard } from '../../ui/growing-field';
import { plainDigits } from '../../ui/typed-amount';
import css from './industry.module.css';

interface FieldProps {
  label: string;
  value: string;
  /** The label stands in the empty field, not above it. */
  isBare?: boolean;
  /** For figures of any size, also below 0. */
  isNumber?: boolean;
  /** Called after every letter. */
  onInput: (value: string) => void;
  /** Called when the player has changed the field and leaves it. */
  onLeave?: () => void;
}

export function Field({ label, value, isBare, isNumber, onInput, onLeave }: FieldProps) {
  const id = useId();
  const clean = (text: string) => (isNumber ? plainDigits(text).replace(/[^\d.,e+-]/gi, '') : text);
  return (
    <label for={id} class={css.field}>
      <span class={isBare ? 'sr-only' : 'label'}>{label}</span>
      <input
        id={id}
        type="text"
        inputMode={isNumber ? 'decimal' : undefined}
        dir="auto"
        spellcheck={false}
        placeholder={isBare ? label : undefined}
        autocomplete="off"
        enterkeyhint="done"
        value={value}
        onInput={({ currentTarget }) => {
          const text = clean(currentTarget.value);
          if (text !== currentTarget.value) currentTarget.value = text;
          onInput(text);
        }}
        onChange={onLeave}
        onKeyDown={closeKeyboard}
      />
    </label>
  );
}
