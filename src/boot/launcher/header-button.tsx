/*
 * Draws a launcher header button with its icon above a short text.
 */
import type { ComponentChildren } from 'preact';
import { Icon } from '../../ui/icon';
import css from './launcher.module.css';

interface HeaderButtonProps {
  /** The text below the icon. */
  children: ComponentChildren;
  /**
   * Screen readers announce this instead of the visible text.
   */
  label: string;
  icon: string;
  /**
   * Left out, there is no `aria-pressed` and the button isn't announced as a toggle.
   */
  isOn?: boolean;
  onClick: () => void;
}

export function HeaderButton({ children, label, icon, isOn, onClick }: HeaderButtonProps) {
  return (
    <button type="button" aria-label={label} aria-pressed={isOn} class={css.button} onClick={onClick}>
      <span>
        <Icon name={icon} />
      </span>
      {children}
    </button>
  );
}
