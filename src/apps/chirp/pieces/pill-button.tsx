import css from './pieces.module.css';

interface PillButtonProps {
  children: string;
  /** The other thing to do, beside the blue one. */
  quiet?: boolean;
  /** What stands in the way, said in place of the name. */
  obstacle?: string | null;
  onClick: () => void;
}

export const PillButton = ({ children, quiet, obstacle, onClick }: PillButtonProps) => (
  <button type="button" class={quiet || obstacle ? css.outline : css.pill} onClick={onClick}>
    {obstacle ?? children}
  </button>
);
