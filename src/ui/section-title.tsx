import type { ComponentChildren } from 'preact';

interface SectionTitleProps {
  title: string;
  /** Shown at the end of the line: a short fact or a small button. */
  aside?: ComponentChildren;
}

export function SectionTitle({ title, aside }: SectionTitleProps) {
  return (
    <div class="mt-[22px] mb-2 flex items-baseline justify-between gap-x-3 large-text:flex-wrap">
      <h2 class="title min-w-0">{title}</h2>
      {aside && <span class="small shrink-0 large-text:shrink">{aside}</span>}
    </div>
  );
}
