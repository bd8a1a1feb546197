import { formatCompact } from '../../core/format';
import { closeKeyboard } from '../../ui/growing-field';
import css from './industry.module.css';

interface FieldProps {
  label: string;
  value: string;
  /** Called after every letter. */
  onInput: (value: string) => void;
  /** Called when the field loses the focus, if its value has changed. */
  onLeave?: () => void;
  isNumber?: boolean;
  placeholder?: string;
}

export function Field({ label, value, onInput, onLeave, isNumber, placeholder }: FieldProps) {
  return (
    <label class={css.field}>
      <span class="flex items-center justify-between gap-2">
        <span class="label">{label}</span>
        {isNumber && Number(value) >= 1_000 && (
          <span class="small text-label">{formatCompact(Number(value))}</span>
        )}
      </span>
      <input
        type="text"
        inputMode={isNumber ? 'decimal' : 'text'}
        dir="auto"
        maxLength={isNumber ? 13 : 60}
        placeholder={placeholder}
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
}
