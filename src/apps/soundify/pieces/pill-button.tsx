import css from './pieces.module.css';

interface PillButtonProps {
  children: string;
  onClick: () => void;
  isOn?: boolean;
}

/** With a thin edge, for what is done beside the main thing. */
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
