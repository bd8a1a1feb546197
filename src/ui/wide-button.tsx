import type { ComponentChildren } from 'preact';
import { Icon } from './icon';

export interface WideButtonProps {
  children: ComponentChildren;
  onClick: () => void;
  /** Shown after the text. */
  icon?: string;
  disabled?: boolean;
  /** The reason why the action can't be done. It replaces the text of the button. A tap still explains more. */
  obstacle?: string | null;
  id?: string;
}

/** In a button of two lines, the sign between two facts ends the first line instead of beginning the second. */
const unbroken = (text: ComponentChildren): ComponentChildren =>
  typeof text === 'string' ? text.replaceAll(' · ', '\u00a0· ') : text;

/** The common part of `MainButton` and `PlainButton`. */
export function WideButton({ children, icon, look, obstacle, ...rest }: WideButtonProps & { look: string }) {
  return (
    <button type="button" class={`wide-button ${look} ${obstacle ? 'waits' : ''}`} {...rest}>
      {unbroken(obstacle ?? children)}
      {icon && !obstacle && <Icon name={icon} />}
    </button>
  );
}
