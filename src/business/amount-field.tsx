import { closeKeyboard } from '../ui/growing-field';

interface AmountFieldProps {
  label: string;
  value: string;
  onChange: (value: string) => void;
  /** For parts of a share. */
  allowsParts?: boolean;
  /** Shown before the number. */
  sign?: string;
}

/** A large field for a number, with the keypad of the phone. */
export function AmountField({ label, value, onChange, allowsParts, sign = '$' }: AmountFieldProps) {
  return (
    <label class="flex min-h-14 items-center gap-2 rounded-tile border border-line bg-stage px-4">
      <span class="sr-only">{label}</span>
      {sign && <b class="text-[22px] text-ink-3">{sign}</b>}
      <input
        inputMode={allowsParts ? 'decimal' : 'numeric'}
        enterkeyhint="done"
        placeholder="0"
        maxLength={18}
        class="figure min-w-0 flex-1 text-[24px] outline-none"
        value={value}
        onInput={({ currentTarget }) => onChange(currentTarget.value)}
        onKeyDown={closeKeyboard}
      />
    </label>
  );
}
