import type { ComponentChildren } from 'preact';
import { ScreenHeader } from '../../../ui/screen-header';
import { pageColor } from '../appearance';

interface StorePageProps {
  title: string;
  trailing?: ComponentChildren;
  /** Buttons at the bottom of the page. */
  dock?: ComponentChildren;
  children: ComponentChildren;
}

/** The frame of all pages of the store, in the colour that the player has chosen. */
export const StorePage = ({ title, trailing, dock, children }: StorePageProps) => (
  <div
    data-theme="light"
    class="on-paper flex h-full flex-col bg-night [--color-stage:rgb(255_255_255/0.62)]"
    style={{ '--color-night': pageColor() }}
  >
    <ScreenHeader title={title} trailing={trailing} />
    {/* biome-ignore lint/a11y/noNoninteractiveTabindex: the figures of an empty store have nothing that takes the focus. */}
    <div tabIndex={0} class="custom-scroll min-h-0 flex-1 px-edge pt-1 pb-10 -outline-offset-2">
      {children}
    </div>
    {dock && (
      <footer class="border-line border-t px-edge pt-3 pb-[max(env(safe-area-inset-bottom),16px)]">
        {dock}
      </footer>
    )}
  </div>
);
