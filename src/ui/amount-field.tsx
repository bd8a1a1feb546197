import type { ComponentProps } from 'preact';
import { NumberInput } from './number-input';

interface AmountFieldProps
  extends Pick<
    ComponentProps<typeof NumberInput>,
    'id' | 'value' | 'onChange' | 'most' | 'allowsParts' | 'placeholder'
  > {
  label: string;
  /** The label stands in the field. Without it, only screen readers say it, because the sheet already does. */
  isNamed?: boolean;
  /** Shown before the number. */
  sign?: string;
}

/** A large field for the one number that a sheet asks for. */
export const AmountField = ({ label, isNamed, sign = '$', ...number }: AmountFieldProps) => (
  <label
    class={`flex min-h-14 flex-wrap items-center gap-x-2 rounded-tile border border-line bg-stage px-4 ${isNamed ? 'py-2.5' : ''}`}
  >
    <span class={isNamed ? 'small w-full' : 'sr-only'}>{label}</span>
    {sign && <b class="text-[22px] text-ink-3">{sign}</b>}
    <NumberInput {...number} class="figure min-w-0 flex-1 text-[24px] outline-none" />
  </label>
);
