import {
  type ComponentChildren,
  type ComponentType,
  createContext,
  createElement,
  type RefObject,
  type VNode,
} from 'preact';
import { useContext, useLayoutEffect, useRef } from 'preact/hooks';
import { useBackToTop } from '../../ui/use-back-to-top';
import { useFocusInside } from '../../ui/use-focus-inside';
import { useLive } from '../../ui/use-live';
import { stepOut } from '../router/path';
import css from './app-pages.module.css';
import type { AppWay, OpenPage } from './app-way';

interface PageEntry<Props> {
  draw: ComponentType<Props>;
  /** The page fills the screen, without the tabs. */
  full?: boolean;
  /** Part of the page scrolls, above a bar of its own. */
  hasDock?: boolean;
}

/** How to draw each page of an app. Pages scroll by themselves, and go back with `goBack`. */
export type PageEntries<Pages> = { [Name in keyof Pages]: PageEntry<Pages[Name]> };

interface AppPagesProps<Pages> {
  way: AppWay<Pages>;
  pages: PageEntries<Pages>;
  /** The app's own colours and letters. */
  class?: string;
  /** Drawn on top of the pages, such as `AppTabs` or a floating button. */
  children?: ComponentChildren;
}

const Way = createContext<Pick<AppWay<never>, 'stepBack'> | null>(null);
const Scroller = createContext<RefObject<HTMLElement | null> | null>(null);

/** Draws the pages of a phone app. Pages that are covered keep their state. */
export function AppPages<Pages extends object>({ way, pages, class: look, children }: AppPagesProps<Pages>) {
  const open = useLive(way.pages);
  const here = open.at(-1)!;
  const hasTabs = (page: OpenPage<Pages>) => Boolean(children) && !pages[page.name].full;
  const isOnTab = here.isTab || open.length === 1;
  return (
    <Way.Provider value={way}>
      <div class={`${css.app} ${look ?? ''}`}>
        {open.map((page) => (
          <Layer
            key={page.visit}
            page={page}
            draw={pages[page.name].draw as ComponentType<object>}
            isShown={page === here}
            hasTabs={hasTabs(page)}
            hasDock={pages[page.name].hasDock}
          />
        ))}
        {hasTabs(here) && children}
        {/* From tab to tab, both halves of a double tap hit the same tab, so players can switch as fast as they like. */}
        <i key={isOnTab ? 'on a tab' : here.visit} class="tap-shield below-top z-15" />
      </div>
    </Way.Provider>
  );
}

interface LayerProps {
  page: Pick<OpenPage<object>, 'visit' | 'props'>;
  draw: ComponentType<object>;
  isShown: boolean;
  hasTabs: boolean;
  hasDock?: boolean;
}

/** Only the visible page is redrawn when the career changes. */
function Layer({ page: { visit, props }, draw, isShown, hasTabs, hasDock }: LayerProps) {
  const drawn = useRef<VNode | null>(null);
  const scroller = useFocusInside<HTMLDivElement>(isShown ? visit : undefined);
  if (isShown) drawn.current = createElement(draw, props);
  return (
    <div
      ref={scroller}
      tabIndex={-1}
      class={`app-page ${isShown ? `app-page-here ${css.page}` : 'hidden'} ${hasTabs ? css.aboveTabs : hasDock ? css.withDock : ''}`}
    >
      <Scroller.Provider value={scroller}>{drawn.current}</Scroller.Provider>
    </div>
  );
}

/** Scrolls to the top when the page shows another list. */
export const useTopOf = (list: unknown): void => useBackToTop(useContext(Scroller), list);

/** Goes back if the subject of the page has left the career while other pages were open above it. */
export function useLeaveIfGone(subject: unknown): void {
  const way = useContext(Way);
  const isGone = !subject;
  useLayoutEffect(() => {
    if (isGone && !way?.stepBack()) stepOut();
  }, [isGone]);
}
