/*
 * Provides the labelled inputs for an artist's name and figures. Both share one set of props and
 * the same caption, and hold no state: the value comes from the parent, which hears of each change
 * through onInput.
 */
import { closeKeyboard } from '../../ui/growing-field';
import { NumberInput } from '../../ui/number-input';
import css from './industry.module.css';

/**
 * Value is a string for names, and a number or null for figures, where null means an empty field.
 */
interface FieldProps<Value> {
  label: string;
  value: Value;
  /** The label stands in the empty field, not above it. */
  isBare?: boolean;
  /** Called after every letter. */
  onInput: (value: Value) => void;
  /** Called when the player has changed the field and leaves it. */
  onLeave?: () => void;
}

/**
 * A bare field still gets its caption for screen readers, because a placeholder is no lasting
 * label.
 */
const Caption = ({ label, isBare }: Pick<FieldProps<unknown>, 'label' | 'isBare'>) => (
  <span class={isBare ? 'sr-only' : 'label'}>{label}</span>
);

export const NameField = ({ label, value, isBare, onInput, onLeave }: FieldProps<string>) => (
  <label class={css.field}>
    <Caption label={label} isBare={isBare} />
    <input
      dir="auto"
      spellcheck={false}
      placeholder={isBare ? label : undefined}
      autocomplete="off"
      enterkeyhint="done"
      value={value}
      onInput={({ currentTarget }) => onInput(currentTarget.value)}
      onChange={onLeave}
      onKeyDown={closeKeyboard}
    />
  </label>
);

/**
 * NumberInput reports each new value through onChange, so onInput is connected there and not to
 * onLeave.
 */
export const FigureField = ({ label, value, isBare, onInput, onLeave }: FieldProps<number | null>) => (
  <label class={css.field}>
    <Caption label={label} isBare={isBare} />
    <NumberInput
      isFree
      placeholder={isBare ? label : undefined}
      value={value}
      onChange={onInput}
      onLeave={onLeave}
    />
  </label>
);
