import { FIELD } from '../../ui/text-field';

interface AmountFieldProps {
  id: string;
  label: string;
  /** 0 for an empty field. */
  value: number;
  onChange: (value: number) => void;
  /** In digits. */
  longest?: number;
}

/** A whole number that is typed: nothing else gets in. */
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
