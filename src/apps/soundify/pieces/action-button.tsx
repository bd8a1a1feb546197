import { Icon } from '../../../ui/icon';
import css from './pieces.module.css';

interface ActionButtonProps {
  label: string;
  icon: string;
  /** Some buttons only stand there, as in any music app. */
  onClick?: () => void;
}

/** A small button beside the play button. */
export const ActionButton = ({ label, icon, onClick }: ActionButtonProps) => (
  <button type="button" aria-label={label} class={css.action} onClick={onClick}>
    <Icon name={icon} />
  </button>
);
