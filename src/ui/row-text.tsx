import type { ComponentChildren } from 'preact';

interface RowTextProps {
  children: ComponentChildren;
  onClick?: () => void;
  disabled?: boolean;
}

/**
 * The text of a row. With something to do it is a button that answers for the whole row (the nearest positioned
 * element), so that other buttons can still stand beside it.
 */
export function RowText({ children, onClick, disabled }: RowTextProps) {
  if (!onClick) return <div class="min-w-0 flex-1">{children}</div>;
  return (
    <button type="button" class="row-button min-w-0 flex-1" disabled={disabled} onClick={onClick}>
      {children}
    </button>
  );
}
