/**
 * Draws an on/off button that keeps no state: a click passes the opposite of `isOn` to `onChange`,
 * and the knob slides when the caller passes the new value. It travels 18px: 46px of width less
 * 6px of padding and its own 22px.
 */
interface SwitchProps {
  isOn: boolean;
  onChange: (isOn: boolean) => void;
  /** The name of the switch, for screen readers. */
  label: string;
  disabled?: boolean;
  id?: string;
}

export function Switch({ isOn, onChange, label, disabled, id }: SwitchProps) {
  return (
    <button
      type="button"
      role="switch"
      id={id}
      aria-checked={isOn}
      aria-label={label}
      disabled={disabled}
      class={`switch finger h-7 w-[46px] shrink-0 rounded-full p-[3px] transition-colors disabled:opacity-40 ${isOn ? 'bg-violet' : 'bg-track'}`}
      onClick={() => onChange(!isOn)}
    >
      <span
        class={`block size-[22px] rounded-full bg-white shadow-sm transition-transform duration-300 ease-settle ${isOn ? 'translate-x-[18px]' : ''}`}
      />
    </button>
  );
}
