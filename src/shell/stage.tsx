import { Component, type ComponentChildren } from 'preact';
import { useLayoutEffect, useRef } from 'preact/hooks';
import { useFocusInside } from '../ui/use-focus-inside';
import { useLive } from '../ui/use-live';
import { viewOf } from './features';
import { WayBack } from './header/way-back';
import { AppScreen } from './phone/app-screen';
import { displayRevision } from './revision';
import { isView, type Place, path } from './router/path';
import { viewSignature } from './router/view-signature';
import { isHub } from './router/views';
import { ScreenFault } from './screen-fault';
import { AtPlace } from './stand-in';

/** A place that has been drawn, and the signature of the career at that time. */
interface Drawn {
  place: Place;
  signature: string;
}

/** Whether the view brings its own header and covers the one of the game. */
export function coversHeader(view: string): boolean {
  const entry = viewOf(view);
  return entry ? entry.full === true : !isHub(view);
}

/**
 * Draws the place where the player is. The places behind it stay hidden in the page, so that going back finds them
 * unchanged, and keep their size: only `checkVisibility()` tells whether something can be seen. Only the visible one is
 * redrawn when the career changes.
 */
export function Stage() {
  const way = useLive(path);
  const revision = useLive(displayRevision);
  const { current: drawn } = useRef(new Map<string, Drawn>());
  const here = way.at(-1);
  const shown = useFocusInside(here?.key);
  const left = usePrevious(here?.key);
  useLayoutEffect(() => {
    if (!shown.current) return;
    keepFromTaps(shown.current);
    showAgain(shown.current);
  }, [here?.key]);
  if (!here) return null;

  const signature = isView(here) ? viewSignature(here.view, revision) : String(revision);
  drawn.set(here.key, { place: here, signature });
  for (const [key, { place }] of drawn) {
    const isKept = isView(place) && viewOf(place.view)?.keep;
    if (!isKept && !way.some((each) => each.key === key)) drawn.delete(key);
  }
  return [...drawn].map(([key, { place, signature }]) => {
    const isShown = key === here.key;
    const isUnderTopBar = isView(place) && !coversHeader(place.view);
    const leaves = isView(place) && isHub(place.view) ? 'view-leaves hub-leaves' : 'view-leaves';
    return (
      <section
        key={key}
        ref={isShown ? shown : undefined}
        tabIndex={-1}
        class={`outline-none ${isShown ? 'view-enters' : key === left ? leaves : 'view-behind'} ${isUnderTopBar ? 'relative min-h-0 flex-1' : 'covers-game leads-back'}`}
        {...lookOf(place, isShown)}
      >
        {!isUnderTopBar && <WayBack />}
        <AtPlace.Provider value={key}>
          <ScreenFault name={key} attempt={isShown && signature}>
            <DrawnOnce signature={signature}>
              <Contents place={place} />
            </DrawnOnce>
          </ScreenFault>
        </AtPlace.Provider>
      </section>
    );
  });
}

/**
 * What was there before still shows until the new place has been fetched, but it's only a picture by then. What is hidden
 * isn't marked, because the browser would have to style all of it again on the way back.
 */
function keepFromTaps(entered: HTMLElement): void {
  const isAwaited = entered.querySelector(':scope > .awaited') !== null;
  const covered = entered.matches('.covers-game') ? '.view-leaves, header' : '.view-leaves';
  for (const beside of entered.parentElement!.children as HTMLCollectionOf<HTMLElement>)
    beside.inert = isAwaited && beside.matches(covered);
}

/**
 * Chromium sometimes forgets to style a place again that was hidden, and the player would come back to a black screen. It
 * remembers once all places have been hidden together. They keep what was scrolled.
 */
function showAgain(entered: HTMLElement): void {
  const places = entered.parentElement!;
  const isHidden = () => getComputedStyle(entered).contentVisibility === 'hidden';
  if (!isHidden()) return;
  places.style.contentVisibility = 'hidden';
  isHidden();
  places.style.contentVisibility = '';
}

/** The key before the last change. */
function usePrevious(key: string | undefined): string | undefined {
  const keys = useRef([key, key]);
  if (keys.current[0] !== key) keys.current = [key, keys.current[0]];
  return keys.current[1] === key ? undefined : keys.current[1];
}

/** The id and look of a place's element. If two places show the same view, only the one in front gets the id. */
function lookOf(place: Place, isShown: boolean) {
  if (isView(place)) {
    const isOnly = path.value.findLast((each) => isView(each) && each.view === place.view);
    return { id: isShown || !isOnly || isOnly === place ? `view-${place.view}` : undefined };
  }
  return {
    id: isShown ? 'app-overlay' : undefined,
    'aria-label': place.app?.row?.name ?? 'Phone app',
    style: place.app?.colour && { '--app': place.app.colour },
  };
}

function Contents({ place }: { place: Place }) {
  if (!isView(place)) return <AppScreen page={place.page} />;
  const View = viewOf(place.view)!.draw;
  return <View {...place.props} />;
}

/** How often any place has been drawn since the page was loaded. */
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
