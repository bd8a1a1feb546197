import { FIELD } from '../../ui/text-field';

interface AmountFieldProps {
  id: string;
  label: string;
  /** 0 if the field is empty. */
  value: number;
  onChange: (value: number) => void;
  /** The maximum number of digits. */
  longest?: number;
}

/** A field for a whole number. Other characters are ignored. */
export const AmountField = ({ id, label, value, onChange, longest = 6 }: AmountFieldProps) => (
  <label class="block min-w-0 flex-1">
    <span class="small">{label}</span>
    <input
      id={id}
      inputMode="numeric"
      autocomplete="off"
      placeholder="0"
      class={FIELD}
      value={value || ''}
      onInput={({ currentTarget }) => {
        const typed = Number(currentTarget.value.replace(/\D/g, '').slice(0, longest));
        currentTarget.value = typed ? String(typed) : '';
        onChange(typed);
      }}
    />
  </label>
);
