import {
  type ComponentChildren,
  type ComponentType,
  createContext,
  createElement,
  type RefObject,
  type VNode,
} from 'preact';
import { useContext, useLayoutEffect, useRef } from 'preact/hooks';
import { useFocusInside } from '../../ui/use-focus-inside';
import { useLive } from '../../ui/use-live';
import css from './app-pages.module.css';
import type { AppWay, OpenPage } from './app-way';

interface PageEntry<Props> {
  draw: ComponentType<Props>;
  /** Takes the whole screen: the tabs give way. */
  full?: boolean;
  /** Something inside it scrolls, above a bar of its own. */
  hasDock?: boolean;
}

/** What each page of an app looks like. It scrolls by itself, and its way back is `goBack`. */
export type PageEntries<Pages> = { [Name in keyof Pages]: PageEntry<Pages[Name]> };

interface AppPagesProps<Pages> {
  way: AppWay<Pages>;
  pages: PageEntries<Pages>;
  /** The app's own colours and letters. */
  class?: string;
  /** Stands over the pages: `AppTabs`, a button at the thumb. */
  children?: ComponentChildren;
}

const Way = createContext<Pick<AppWay<never>, 'stepBack'> | null>(null);
const Scroller = createContext<RefObject<HTMLElement | null> | null>(null);

/** The inside of a phone app. Pages that lie beneath stay as they were left. */
export function AppPages<Pages extends object>({ way, pages, class: look, children }: AppPagesProps<Pages>) {
  const open = useLive(way.pages);
  const here = open.at(-1)!;
  const hasTabs = (page: OpenPage<Pages>) => Boolean(children) && !pages[page.name].full;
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

/** Only what the player sees follows the career. */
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

/** When another list is chosen on a page, it is read from its top. */
export function useTopOf(list: unknown): void {
  const scroller = useContext(Scroller);
  const isNew = useRef(true);
  useLayoutEffect(() => {
    // A new page is at its top already, and asking for its place would have it measured now.
    if (!isNew.current && scroller?.current) scroller.current.scrollTop = 0;
    isNew.current = false;
  }, [list]);
}

/** What a page is about may have left the career while it lay beneath others. */
export function useLeaveIfGone(subject: unknown): void {
  const way = useContext(Way);
  const isGone = !subject;
  useLayoutEffect(() => {
    if (isGone) way?.stepBack();
  }, [isGone]);
}
