import { Icon } from './icon';

interface CloseButtonProps {
  /** What it closes, where that has a name of its own. */
  label?: string;
  onClick: () => void;
}

/** The cross of whatever lies over the game. What is stepped back from has the frame's arrow instead. */
export const CloseButton = ({ label = 'Close', onClick }: CloseButtonProps) => (
  <button type="button" aria-label={label} class="round-button finger" onClick={onClick}>
    <Icon name="xmark" />
  </button>
);
