import type { VNode } from 'preact';
import { useEffect, useLayoutEffect, useMemo, useRef, useState } from 'preact/hooks';
import type { ClipTokVideo } from '../../../core/record/social';
import { later } from '../../../core/this-career';
import { whenAtRest } from '../../../ui/at-rest';
import { ClipCard } from './clip-card';
import css from './feed.module.css';

interface FeedProps {
  clips: readonly ClipTokVideo[];
  /** The index of the clip to begin with. */
  first?: number;
}

/** How many clips are drawn above and below the one on view, once the feed has opened. */
const READY = 2;
/** The feed counts as resting if it hasn't moved for this long. */
const REST_MS = 80;

/** Full-screen clips that snap from one to the next. Only the ones near the view are in the page. */
export function Feed(props: FeedProps) {
  const { clips, first = 0 } = props;
  const scroller = useRef<HTMLDivElement>(null);
  const [shown, setShown] = useState(first);
  const [ready, setReady] = useState(0);
  useEffect(() => whenAtRest(() => setReady(READY)), []);
  // While the player scrolls, cards that are already drawn are kept, so that the feed doesn't stutter. If the page is
  // redrawn, the career has changed: there may be a new clip, or the artist has another photo. Then all are drawn again.
  const drawn = useMemo(() => new Map<number, VNode>(), [props]);
  // Safari snaps again after each change of the page, to the place with the same number as before. So there is one for
  // each clip all the time, while the cards come and go.
  const places = useMemo(
    () => clips.map((_, place) => <i key={place} style={{ '--place': place }} />),
    [clips.length],
  );

  useLayoutEffect(() => {
    const view = scroller.current!;
    if (first > 0) view.scrollTop = first * view.clientHeight;
  }, []);

  const callOff = useRef(() => {});
  useEffect(() => () => callOff.current(), []);

  // While the finger moves, the page only scrolls. The next clip starts, and others are drawn, once it rests.
  const follow = () => {
    const { scrollTop, clientHeight } = scroller.current!;
    const place = Math.round(scrollTop / (clientHeight || 1));
    callOff.current();
    if (Math.abs(place - shown) >= READY) setShown(place);
    else callOff.current = later(REST_MS, () => setShown(place));
  };

  const card = (place: number): VNode => {
    const known = drawn.get(place) ?? <ClipCard clip={clips[place]!} />;
    drawn.set(place, known);
    return known;
  };
  const from = Math.max(0, shown - ready);
  const near = clips.slice(from, shown + ready + 1);
  return (
    <section
      ref={scroller}
      aria-label="For You"
      // biome-ignore lint/a11y/noNoninteractiveTabindex: keys scroll what they can reach
      tabIndex={0}
      class={css.feed}
      onScroll={follow}
    >
      <div aria-hidden="true" class={css.reel} style={{ '--clips': clips.length }}>
        {places}
      </div>
      <ol class={css.reel} style={{ '--clips': clips.length }}>
        {near.map((clip, index) => {
          const place = from + index;
          return (
            <li
              key={clip.id}
              data-live={place === shown}
              aria-setsize={clips.length}
              aria-posinset={place + 1}
              style={{ '--place': place }}
            >
              {card(place)}
            </li>
          );
        })}
      </ol>
    </section>
  );
}
