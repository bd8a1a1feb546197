import css from './pieces.module.css';

interface PillButtonProps {
  children: string;
  onClick?: () => void;
  isOn?: boolean;
}

/** A button with a thin border, for secondary actions. */
export const PillButton = ({ children, onClick, isOn }: PillButtonProps) => (
  <button
    type="button"
    aria-pressed={isOn}
    class={`finger ${css.pillButton} ${isOn ? css.pillOn : ''}`}
    onClick={onClick}
  >
    {children}
  </button>
);
