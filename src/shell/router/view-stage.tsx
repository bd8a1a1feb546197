import { Component, type ComponentChildren, type ComponentType } from 'preact';
import { useLive } from '../../ui/use-live';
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

/** The main views: the one the player is on, and behind it those worth keeping. */
export function ViewStage({ views }: { views: ViewTable }) {
  const current = useLive(currentView);
  const revision = useLive(displayRevision);
  if (!current) return null;

  const signature = viewSignature(current, revision);
  drawn.set(current, signature);
  for (const view of drawn.keys()) {
    if (view !== current && !views[view]?.keep) drawn.delete(view);
  }
  return [...drawn].map(([view, drawnSignature]) => {
    const entry: ViewEntry = views[view] ?? { draw: () => <NotBuiltView view={view} />, full: !isHub(view) };
    const isShown = view === current;
    return (
      <section
        key={view}
        id={`view-${view}`}
        class={`${isShown ? 'view-enters' : 'hidden'} ${entry.full ? 'absolute inset-0 z-10' : 'relative min-h-0 flex-1'}`}
      >
        <ScreenFault name={view}>
          <DrawnOnce signature={drawnSignature}>
            <entry.draw />
          </DrawnOnce>
        </ScreenFault>
      </section>
    );
  });
}

const drawn = new Map<ViewName, string>();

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
