import css from './pieces.module.css';

interface PillButtonProps {
  children: string;
  /** A plain button for the second choice, beside the blue one. */
  quiet?: boolean;
  /** Why the button can't be used, shown instead of its name. */
  obstacle?: string | null;
  onClick: () => void;
}

export const PillButton = ({ children, quiet, obstacle, onClick }: PillButtonProps) => (
  <button type="button" class={quiet || obstacle ? css.outline : css.pill} onClick={onClick}>
    {obstacle ?? children}
  </button>
);
