import { Icon } from '../../../ui/icon';
import css from './round-button.module.css';

interface RoundButtonProps {
  label: string;
  icon: string;
  /** Missing where a button only belongs to the look. */
  onClick?: () => void;
  /** For buttons that stay pressed. */
  isPressed?: boolean;
}

/** A dark round button that can lie on any picture. */
export const RoundButton = ({ label, icon, onClick, isPressed }: RoundButtonProps) => (
  <button type="button" aria-label={label} aria-pressed={isPressed} class={css.round} onClick={onClick}>
    <Icon name={icon} />
  </button>
);
