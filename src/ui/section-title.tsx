import type { ComponentChildren } from 'preact';

interface SectionTitleProps {
  title: string;
  /** Shown at the end of the line: a short fact or a small button. */
  aside?: ComponentChildren;
  /** It counts what the player adds below, so screen readers say it whenever it changes. */
  isCount?: boolean;
}

export function SectionTitle({ title, aside, isCount }: SectionTitleProps) {
  return (
    <div class="mt-[22px] mb-2 flex items-baseline justify-between gap-x-3 large-text:flex-wrap">
      <h2 aria-live={isCount ? 'polite' : undefined} class="title min-w-0">
        {title}
      </h2>
      {aside && <span class="small shrink-0 large-text:shrink">{aside}</span>}
    </div>
  );
}
