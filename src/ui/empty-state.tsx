/*
 * Draws a centred icon and title for a place that has nothing to show, with an optional frame and
 * explanation.
 */
import type { ComponentChildren } from 'preact';
import { Icon } from './icon';

interface EmptyStateProps {
  icon: string;
  title: string;
  /** Drawn in a dashed frame. */
  isFramed?: boolean;
  /** Explains what will appear here later, and how to get there. */
  children?: ComponentChildren;
}

/**
 * Without children, the block below the title is left out along with its margin. The frame adds
 * only a border and round corners, so the padding is the same either way.
 */
export function EmptyState({ icon, title, isFramed, children }: EmptyStateProps) {
  return (
    <div
      class={`flex flex-col items-center px-6 py-9 text-center ${isFramed ? 'rounded-card border border-ink-3 border-dashed' : ''}`}
    >
      <span class="grid size-14 place-items-center rounded-full bg-riser text-[22px] text-ink-3">
        <Icon name={icon} />
      </span>
      <p class="title mt-4 text-balance text-[17px]">{title}</p>
      {children && (
        <div class="empty-way mt-2.5 flex max-w-[270px] flex-col items-center gap-3 text-balance text-[13px] text-ink-2">
          {children}
        </div>
      )}
    </div>
  );
}
