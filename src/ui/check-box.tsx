interface CheckBoxProps {
  /** The name, for screen readers. */
  label: string;
  isOn: boolean;
  onChange: () => void;
  id?: string;
}

export const CheckBox = ({ label, isOn, onChange, id }: CheckBoxProps) => (
  <input
    type="checkbox"
    id={id}
    aria-label={label}
    checked={isOn}
    class="finger grid size-6 shrink-0 appearance-none place-items-center rounded-[7px] border-2 border-ink-3 font-bold text-[14px] text-white leading-none checked:border-violet checked:bg-violet checked:before:content-['✓']"
    onChange={onChange}
  />
);
