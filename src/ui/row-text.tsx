import type { ComponentChildren } from 'preact';

interface RowTextProps {
  children: ComponentChildren;
  onClick?: () => void;
  disabled?: boolean;
  /** Of a row that can be chosen. */
  isPressed?: boolean;
}

/**
 * The text of a row. With something to do it is a button that answers for the whole row (the nearest positioned
 * element), so that other buttons can still stand beside it.
 */
export function RowText({ children, onClick, disabled, isPressed }: RowTextProps) {
  // Where the row wraps, large text keeps half of it at least.
  const room = 'min-w-0 flex-1 large-text:basis-[55%]';
  if (!onClick) return <div class={room}>{children}</div>;
  return (
    <button
      type="button"
      aria-pressed={isPressed}
      class={`row-button ${room}`}
      disabled={disabled}
      onClick={onClick}
    >
      {children}
    </button>
  );
}
