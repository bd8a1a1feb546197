import type { ComponentChildren } from 'preact';
import { Icon } from './icon';

interface PillProps {
  children: ComponentChildren;
  /** Shows a dot of this colour before the text. */
  dot?: string;
  icon?: string;
  /** An icon after the text, such as "chevron-down" for a choice. */
  trailingIcon?: string;
  onClick?: () => void;
  id?: string;
  class?: string;
}

/** A short fact, or a small button if `onClick` is set. */
export function Pill({ children, dot, icon, trailingIcon, onClick, id, class: classes = '' }: PillProps) {
  const look = `inline-flex min-h-7 max-w-full items-center gap-1.5 rounded-full bg-riser px-[11px] text-small font-[640] text-ink ${classes}`;
  const content = (
    <>
      {dot && <i class="size-[7px] shrink-0 rounded-full" style={{ background: dot }} />}
      {icon && <Icon name={icon} />}
      <span class="truncate large-text:whitespace-normal">{children}</span>
      {trailingIcon && <Icon name={trailingIcon} class="text-[10px]" />}
    </>
  );
  if (!onClick)
    return (
      <span id={id} class={look}>
        {content}
      </span>
    );
  return (
    <button type="button" id={id} class={`finger active:opacity-60 ${look}`} onClick={onClick}>
      {content}
    </button>
  );
}
