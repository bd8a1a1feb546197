import { formatCompact } from '../../core/format';
import { readNumber } from '../../core/numbers';
import { closeKeyboard } from '../../ui/growing-field';
import { NumberInput } from '../../ui/number-input';
import css from './industry.module.css';

interface FieldProps {
  label: string;
  value: string;
  /** Called after every letter. */
  onInput: (value: string) => void;
  /** Called when the player has changed the field and leaves it. */
  onLeave?: () => void;
}

export const Field = ({ label, value, onInput, onLeave }: FieldProps) => (
  <label class={css.field}>
    <span class="label">{label}</span>
    <input
      type="text"
      dir="auto"
      maxLength={60}
      autocomplete="off"
      spellcheck={false}
      enterkeyhint="done"
      value={value}
      onInput={({ currentTarget }) => onInput(currentTarget.value)}
      onChange={onLeave}
      onKeyDown={closeKeyboard}
    />
  </label>
);

interface FigureFieldProps extends FieldProps {
  placeholder?: string;
}

/** A figure, with a short form of it if it's large. */
export const FigureField = ({ label, value, onInput, onLeave, placeholder }: FigureFieldProps) => (
  <label class={css.field}>
    <span class="flex items-center justify-between gap-2">
      <span class="label">{label}</span>
      {Number(value) >= 1_000 && <span class="small text-label">{formatCompact(Number(value))}</span>}
    </span>
    <NumberInput
      placeholder={placeholder}
      value={readNumber(value)}
      onChange={(typed) => onInput(String(typed ?? ''))}
      onLeave={onLeave}
    />
  </label>
);
