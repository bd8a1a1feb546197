import type { ComponentChildren } from 'preact';
import { untilEnd } from './at-end';

interface RowTextProps {
  children: ComponentChildren;
  onClick?: () => void;
  disabled?: boolean;
  /** For rows that can be selected. */
  isPressed?: boolean;
}

/**
 * The text of a row. With `onClick`, it becomes a button that covers the whole row (the nearest positioned element),
 * but other buttons in the row stay usable.
 */
export function RowText({ children, onClick, disabled = false, isPressed }: RowTextProps) {
  // With large text the row may wrap, so the text keeps at least half of the width.
  const room = 'min-w-0 flex-1 large-text:basis-[55%]';
  if (!onClick) return <div class={room}>{children}</div>;
  return (
    <button
      type="button"
      aria-pressed={isPressed}
      class={`row-button ${room}`}
      {...untilEnd(disabled, onClick)}
    >
      {children}
    </button>
  );
}
