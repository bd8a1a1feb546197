/*
 * Wraps a native select in a label, so the visible text also names it for screen readers. The
 * caller holds the choice: `onChange` reports the picked value, which comes back as `value`.
 */
import { inLanguage } from '../i18n/in-language';
import { Icon } from './icon';
import { FIELD } from './text-field';

interface SelectFieldProps {
  id?: string;
  label: string;
  /**
   * The value is also the key of its option, so it must be unique. Only the name goes through
   * `inLanguage`.
   */
  options: readonly (readonly [value: string, name: string])[];
  value: string;
  onChange: (value: string) => void;
}

/** One of many, from the phone's own list, with its name above it. */
export const SelectField = ({ id, label, options, value, onChange }: SelectFieldProps) => (
  <label class="block min-w-0 flex-1">
    <span class="small">{label}</span>
    <span class="relative block">
      <select
        id={id}
        class={`${FIELD} min-h-12 appearance-none truncate pr-10`}
        value={value}
        onChange={({ currentTarget }) => onChange(currentTarget.value)}
      >
        {options.map(([option, name]) => (
          <option key={option} value={option}>
            {inLanguage(name)}
          </option>
        ))}
      </select>
      <Icon
        name="chevron-down"
        class="-translate-y-1/2 pointer-events-none absolute top-1/2 right-4 text-ink-3 text-small"
      />
    </span>
  </label>
);
