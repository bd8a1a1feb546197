import type { ComponentProps } from 'preact';
import { NumberInput } from './number-input';
import { FIELD } from './text-field';

type NumberFieldProps = Omit<ComponentProps<typeof NumberInput>, 'class'> & { label: string };

/** A number with its name above it, like a `TextField`. */
export const NumberField = ({ label, ...number }: NumberFieldProps) => (
  <label class="block min-w-0 flex-1">
    <span class="small">{label}</span>
    <NumberInput {...number} class={FIELD} />
  </label>
);
