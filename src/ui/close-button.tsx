import { Icon } from './icon';

interface CloseButtonProps {
  /** The name of what it closes, if it has one. */
  label?: string;
  onClick: () => void;
}

/** The cross that closes something on top of the game. Full screens have the frame's back arrow instead. */
export const CloseButton = ({ label = 'Close', onClick }: CloseButtonProps) => (
  <button type="button" aria-label={label} class="round-button finger" onClick={onClick}>
    <Icon name="xmark" />
  </button>
);
