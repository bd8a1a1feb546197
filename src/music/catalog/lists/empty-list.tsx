import type { ComponentChildren } from 'preact';

/** The text of an empty list on a page with several lists. */
export function EmptyList({ children }: { children: ComponentChildren }) {
  return (
    <div class="mt-3 flex flex-col items-center gap-3 rounded-card border border-white/15 border-dashed px-6 py-9 text-center text-[14px] text-ink-2">
      <span class="max-w-[250px] text-balance">{children}</span>
    </div>
  );
}
