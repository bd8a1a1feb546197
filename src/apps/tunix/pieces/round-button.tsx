import type { ComponentChildren } from 'preact';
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

/** The way back from a page that begins with a picture, and what else belongs to its top. */
export const PictureBar = ({ onBack, children }: { onBack: () => void; children?: ComponentChildren }) => (
  <div class={css.bar}>
    <RoundButton label="Back" icon="chevron-left" onClick={onBack} />
    {children}
  </div>
);
