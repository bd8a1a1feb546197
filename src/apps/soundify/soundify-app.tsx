import { type ComponentType, createElement, type VNode } from 'preact';
import { useRef } from 'preact/hooks';
import { useFocusInside } from '../../ui/use-focus-inside';
import { useLive } from '../../ui/use-live';
import { PAGES } from './pages';
import css from './soundify.module.css';
import { TabBar } from './tab-bar';
import { type Page, way } from './way';

/** The streaming app, in which the player sees themselves as fans do. */
export function SoundifyApp() {
  const pages = useLive(way);
  const here = pages.at(-1)!;
  return (
    <div class={`${css.look} ${css.app}`}>
      {pages.map((page) => (
        <Layer key={page.visit} page={page} isShown={page === here} />
      ))}
      {!PAGES[here.name].full && <TabBar />}
    </div>
  );
}

/** A page that lies beneath stays as it was left. Only what the player sees follows the career. */
function Layer({ page, isShown }: { page: Page; isShown: boolean }) {
  const drawn = useRef<VNode | null>(null);
  const shown = useFocusInside<HTMLDivElement>(isShown ? page.visit : undefined);
  if (isShown) drawn.current = createElement(PAGES[page.name].draw as ComponentType<object>, page.props);
  return (
    <div
      ref={isShown ? shown : undefined}
      tabIndex={-1}
      class={`${isShown ? css.page : 'hidden'} ${PAGES[page.name].full ? '' : css.aboveTabs}`}
    >
      {drawn.current}
    </div>
  );
}
