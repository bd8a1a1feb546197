import type { ComponentChildren, RefObject } from 'preact';
import { ScreenHeader, type ScreenHeaderProps } from './screen-header';

interface PageProps extends Omit<ScreenHeaderProps, 'isInside'> {
  /** Stays visible below the title, such as tabs or a search. */
  top?: ComponentChildren;
  /** The result so far, and the main button. It stays at the bottom. */
  dock?: ComponentChildren;
  /** Of the part that scrolls. */
  id?: string;
  scroller?: RefObject<HTMLElement | null>;
  /** Which of several lists is shown, such as the chosen tab. Another one begins at its top. */
  list?: string;
  children: ComponentChildren;
}

/**
 * The frame of most screens: the title stays, and what is below it scrolls, also with keys. The pages of a phone app scroll
 * by themselves: they begin with a `ScreenHeader`, and `px-edge` keeps their text from the edge.
 *
 * Whatever else stays while a page scrolls needs a ground, or text passes through it. A page that begins with a picture has
 * a `PictureBar`, a search above a list stands in a `list-top`, and the buttons of a card in a `sheet-dock`.
 */
export const Page = ({ top, dock, id, scroller, list, children, ...header }: PageProps) => (
  <div class="flex h-full flex-col">
    <ScreenHeader {...header} />
    {top && <div class="shrink-0 px-edge pb-2 empty:hidden">{top}</div>}
    <section
      key={list}
      ref={scroller}
      id={id}
      // Otherwise, a screen reader that comes here would call it by everything in it.
      aria-label={typeof header.title === 'string' ? header.title : undefined}
      // biome-ignore lint/a11y/noNoninteractiveTabindex: keys scroll it, even if nothing in it takes the focus
      tabIndex={0}
      // A button may float above its end, and must not cover what has the focus.
      class={`-outline-offset-2 relative [--ground:var(--color-night)] min-h-0 flex-1 scroll-pb-27 overflow-y-auto overflow-x-hidden px-edge ${dock ? 'pb-6' : 'pb-[max(env(safe-area-inset-bottom),24px)]'}`}
    >
      {children}
    </section>
    {dock && (
      <footer class="border-line border-t bg-stage px-edge pt-3 pb-[max(env(safe-area-inset-bottom),16px)]">
        {dock}
      </footer>
    )}
  </div>
);
