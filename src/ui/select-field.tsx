import { inLanguage } from '../i18n/in-language';
import { FIELD } from './text-field';

interface SelectFieldProps {
  id?: string;
  label: string;
  options: readonly (readonly [value: string, name: string])[];
  value: string;
  onChange: (value: string) => void;
}

/** One of many, from the phone's own list, with its name above it. */
export const SelectField = ({ id, label, options, value, onChange }: SelectFieldProps) => (
  <label class="block min-w-0 flex-1">
    <span class="small">{label}</span>
    <select
      id={id}
      class={`${FIELD} truncate`}
      value={value}
      onChange={({ currentTarget }) => onChange(currentTarget.value)}
    >
      {options.map(([option, name]) => (
        <option key={option} value={option}>
          {inLanguage(name)}
        </option>
      ))}
    </select>
  </label>
);
