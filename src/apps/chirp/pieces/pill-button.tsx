import css from './pieces.module.css';

interface PillButtonProps {
  children: string;
  /** The other thing to do, beside the blue one. */
  quiet?: boolean;
  onClick: () => void;
}

export const PillButton = ({ children, quiet, onClick }: PillButtonProps) => (
  <button type="button" class={quiet ? css.outline : css.pill} onClick={onClick}>
    {children}
  </button>
);
