interface CheckBoxProps {
  /** The name, for screen readers. */
  label: string;
  isOn: boolean;
  /** Missing if the player can't change it. */
  onChange?: () => void;
  id?: string;
}

/** A tick in a small box. At the end of a row, a tap anywhere on the row changes it. */
export const CheckBox = ({ label, isOn, onChange, id }: CheckBoxProps) => (
  <input
    type="checkbox"
    id={id}
    aria-label={label}
    checked={isOn}
    disabled={!onChange}
    class="check-box finger grid size-6 shrink-0 appearance-none place-items-center rounded-[7px] border-2 border-ink-3 font-bold text-[14px] text-white leading-none checked:border-violet checked:bg-violet checked:before:content-['✓'] disabled:opacity-50"
    onChange={onChange}
  />
);
