import type { ComponentChildren } from 'preact';
import { Icon } from './icon';

export interface SignButtonProps {
  /** What it does, for screen readers. */
  label: string;
  /** Its name, or the whole icon where it has a look of its own. */
  icon: ComponentChildren;
  /** Missing where a button only belongs to the look. */
  onClick?: () => unknown;
  /** For buttons that stay pressed. */
  isPressed?: boolean;
}

/** A button without words: a sign in the middle of as much room as a finger needs. */
export const SignButton = ({
  label,
  icon,
  onClick,
  isPressed,
  class: look = '',
}: SignButtonProps & { class?: string }) => (
  <button
    type="button"
    aria-label={label}
    aria-pressed={isPressed}
    class={`sign-button ${look}`}
    onClick={onClick}
  >
    {typeof icon === 'string' ? <Icon name={icon} /> : icon}
  </button>
);
