import type { ComponentChildren } from 'preact';
import { Icon } from './icon';

export interface WideButtonProps {
  children: ComponentChildren;
  onClick: () => void;
  /** Behind the text. */
  icon?: string;
  disabled?: boolean;
  /** What stands in the way, said in place of the name. A tap still tells more. */
  obstacle?: string | null;
  id?: string;
}

/** What `MainButton` and `PlainButton` have in common. */
export function WideButton({ children, icon, look, obstacle, ...rest }: WideButtonProps & { look: string }) {
  return (
    <button type="button" class={`wide-button ${look} ${obstacle ? 'waits' : ''}`} {...rest}>
      {obstacle ?? children}
      {icon && !obstacle && <Icon name={icon} />}
    </button>
  );
}
