import type { ComponentChildren } from 'preact';
import { Icon } from './icon';

export interface WideButtonProps {
  children: ComponentChildren;
  onClick: () => void;
  /** Behind the text. */
  icon?: string;
  disabled?: boolean;
  id?: string;
}

/** What `MainButton` and `PlainButton` have in common. */
export function WideButton({ children, icon, look, ...rest }: WideButtonProps & { look: string }) {
  return (
    <button type="button" class={`wide-button ${look}`} {...rest}>
      {children}
      {icon && <Icon name={icon} />}
    </button>
  );
}
