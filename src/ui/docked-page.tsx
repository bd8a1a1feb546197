import type { ComponentChildren } from 'preact';
import { ScreenHeader } from './screen-header';

interface DockedPageProps {
  title: ComponentChildren;
  line?: ComponentChildren;
  /** Shown at the right of the title. */
  trailing?: ComponentChildren;
  /** Stays visible above the part that scrolls. */
  top?: ComponentChildren;
  /** The result so far, and the main button. It stays at the bottom. */
  dock?: ComponentChildren;
  children: ComponentChildren;
}

/** A page that scrolls between its title and its main button. */
export const DockedPage = ({ title, line, trailing, top, dock, children }: DockedPageProps) => (
  <div class="flex h-full flex-col">
    <ScreenHeader title={title} line={line} trailing={trailing} />
    {top && <div class="shrink-0 px-edge pb-2">{top}</div>}
    <div class="relative min-h-0 flex-1 overflow-y-auto overscroll-contain px-edge pb-6">{children}</div>
    {dock && (
      <footer class="border-line border-t bg-stage px-edge pt-3 pb-[max(env(safe-area-inset-bottom),16px)]">
        {dock}
      </footer>
    )}
  </div>
);
