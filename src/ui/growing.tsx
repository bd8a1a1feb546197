import type { ComponentChildren, VNode } from 'preact';
import { useEffect, useRef, useState } from 'preact/hooks';
import { nextFrame } from '../platform/frames';
import { whenAtRest } from './at-rest';
import { scrollerOf } from './scrollers';

interface GrowingProps {
  /** The number of entries that fill a phone's screen. */
  onePhone: number;
  children: VNode[];
}

/** A long list that opens fast: first the entries that fill the screen, then the others bit by bit. */
export function Growing({ onePhone, children }: GrowingProps) {
  const [count, setCount] = useState(onePhone);
  const most = children.length;
  useEffect(() => {
    if (count >= most) return;
    const grow = () => setCount(count + onePhone);
    return count > onePhone ? nextFrame(grow) : whenAtRest(grow);
  }, [count, most, onePhone]);
  return <>{children.slice(0, count)}</>;
}

interface UnrollingProps<Item> extends Pick<GrowingProps, 'onePhone'> {
  items: readonly Item[];
  children: (item: Item, place: number) => VNode;
}

/** How far ahead of the player a list is drawn, in screens. */
const AHEAD = '0px 0px 300%';

/**
 * A list at the end of a page, for thousands of entries of different heights. It only grows while the player comes near
 * its end: drawing all of it would keep an older phone busy for minutes.
 */
export function Unrolling<Item>({ items, onePhone, children }: UnrollingProps<Item>) {
  const [count, setCount] = useState(onePhone);
  const end = useRef<HTMLTemplateElement>(null);
  const isWhole = count >= items.length;
  useEffect(() => {
    if (isWhole) return;
    let near: IntersectionObserver | undefined;
    const follow = () => {
      // A search has made the list shorter meanwhile.
      if (!end.current) return;
      const grow = (seen: IntersectionObserverEntry[]) =>
        seen.some(({ isIntersecting }) => isIntersecting) && setCount(count + onePhone);
      near = new IntersectionObserver(grow, { root: scrollerOf(end.current), rootMargin: AHEAD });
      near.observe(end.current);
    };
    const forget = count > onePhone ? follow() : whenAtRest(follow);
    return () => {
      forget?.();
      near?.disconnect();
    };
  }, [count, isWhole, onePhone]);
  return (
    <>
      {items.slice(0, count).map(children)}
      {/* No other element without a meaning may stand among the entries of any list. */}
      {!isWhole && <template ref={end} class="block" />}
    </>
  );
}

interface BelowProps {
  /** What stands above is so short today that the content is in the first view. */
  isNear?: boolean;
  children: ComponentChildren;
}

/** Content below the first view. It is drawn shortly after the screen has opened. */
export function Below({ isNear = false, children }: BelowProps) {
  // Only decided once, so that the content never vanishes under the player's finger.
  const [isThere, setThere] = useState(isNear);
  useEffect(() => whenAtRest(() => setThere(true)), []);
  return <>{isThere && children}</>;
}
