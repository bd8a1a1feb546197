import type { ComponentChildren } from 'preact';
import { Page } from '../../../ui/page';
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
    class="on-paper h-full bg-night [--color-stage:rgb(255_255_255/0.62)]"
    style={{ '--color-night': pageColor() }}
  >
    <Page title={title} trailing={trailing} dock={dock}>
      {children}
    </Page>
  </div>
);
