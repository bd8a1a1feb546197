import { ButtonText, type ButtonTextProps } from '../../../ui/button-text';
import css from './pieces.module.css';

interface PillButtonProps extends ButtonTextProps {
  /** A plain button for the second choice, beside the blue one. */
  quiet?: boolean;
  onClick: () => void;
}

export const PillButton = ({ quiet, onClick, ...text }: PillButtonProps) => (
  <button type="button" class={quiet ? css.outline : css.pill} onClick={onClick}>
    <ButtonText {...text} />
  </button>
);
