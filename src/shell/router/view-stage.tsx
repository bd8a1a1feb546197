import { Component, type ComponentChildren, type ComponentType } from 'preact';
import { useRef } from 'preact/hooks';
import { useFocusInside } from '../../ui/use-focus-inside';
import { useLive } from '../../ui/use-live';
import { appOverlay } from '../phone/app-overlay-state';
import { ScreenFault } from '../screen-fault';
import { UnderConstruction } from '../under-construction';
import { displayRevision } from './refresh';
import { currentView, switchView } from './switch-view';
import { viewSignature } from './view-signature';
import { isHub, type ViewName } from './views';

export interface ViewEntry {
  draw: ComponentType;
  /** Stays in the page when left, and is drawn again only when the career has changed. */
  keep?: boolean;
  /** Covers the top bar and brings its own header. */
  full?: boolean;
}

export type ViewTable = Partial<Record<ViewName, ViewEntry>>;

export function coversHeader(views: ViewTable, view: ViewName): boolean {
  const entry = views[view];
  return entry ? entry.full === true : !isHub(view);
}

/** The main views: the one the player is on, and behind it those worth keeping. */
export function ViewStage({ views }: { views: ViewTable }) {
  const current = useLive(currentView);
  const revision = useLive(displayRevision);
  const isCovered = useLive(appOverlay) !== null;
  const { current: drawn } = useRef(new Map<ViewName, string>());
  const shown = useFocusInside(current);
  if (!current) return null;

  // What a phone app covers is drawn again when the player is back.
  if (!isCovered || !drawn.has(current)) drawn.set(current, viewSignature(current, revision));
  for (const view of drawn.keys()) {
    if (view !== current && !views[view]?.keep) drawn.delete(view);
  }
  return [...drawn].map(([view, signature]) => {
    const Contents = views[view]?.draw;
    const isShown = view === current;
    return (
      <section
        key={view}
        ref={isShown ? shown : undefined}
        id={`view-${view}`}
        tabIndex={-1}
        class={`outline-none ${isShown ? 'view-enters' : 'hidden'} ${coversHeader(views, view) ? 'absolute inset-0 z-10' : 'relative min-h-0 flex-1'}`}
      >
        <ScreenFault name={view} attempt={isShown && signature}>
          <DrawnOnce signature={signature}>
            {Contents ? <Contents /> : <NotBuiltView view={view} />}
          </DrawnOnce>
        </ScreenFault>
      </section>
    );
  });
}

/** How often the contents of a view were drawn since the page was loaded. */
export const drawings = { count: 0 };

class DrawnOnce extends Component<{ signature: string; children?: ComponentChildren }> {
  override shouldComponentUpdate(next: { signature: string }): boolean {
    return next.signature !== this.props.signature;
  }

  override render() {
    drawings.count += 1;
    return this.props.children;
  }
}

function NotBuiltView({ view }: { view: ViewName }) {
  const title = view.replaceAll('-', ' ').replace(/^./, (first) => first.toUpperCase());
  return <UnderConstruction title={title} onBack={() => switchView('dashboard')} />;
}
