import type { ComponentChildren, VNode } from 'preact';
import { useEffect, useRef, useState } from 'preact/hooks';
import { nextFrame } from '../platform/frames';
import { whenAtRest } from './at-rest';
import { scrollerOf } from './long-list';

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

/** How far ahead of the player a list is drawn, in screens. */
const AHEAD = '0px 0px 300%';

/**
 * A list at the end of a page, for thousands of entries of different heights. It only grows while the player comes near
 * its end: drawing all of it would keep an older phone busy for minutes.
 */
export function Unrolling({ onePhone, children }: GrowingProps) {
  const [count, setCount] = useState(onePhone);
  const end = useRef<HTMLTemplateElement>(null);
  const isWhole = count >= children.length;
  useEffect(() => {
    if (isWhole) return;
    let near: IntersectionObserver | undefined;
    const follow = () => {
      const grow = (seen: IntersectionObserverEntry[]) =>
        seen.some(({ isIntersecting }) => isIntersecting) && setCount(count + onePhone);
      near = new IntersectionObserver(grow, { root: scrollerOf(end.current!), rootMargin: AHEAD });
      near.observe(end.current!);
    };
    const forget = count > onePhone ? follow() : whenAtRest(follow);
    return () => {
      forget?.();
      near?.disconnect();
    };
  }, [count, isWhole, onePhone]);
  return (
    <>
      {children.slice(0, count)}
      {/* No other element without a meaning may stand among the entries of any list. */}
      {!isWhole && <template ref={end} class="block" />}
    </>
  );
}

/** Content below the first view. It is drawn shortly after the screen has opened. */
export function Below({ children }: { children: ComponentChildren }) {
  const [isThere, setThere] = useState(false);
  useEffect(() => whenAtRest(() => setThere(true)), []);
  return <>{isThere && children}</>;
}
