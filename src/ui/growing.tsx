import type { ComponentChildren, VNode } from 'preact';
import { useEffect, useState } from 'preact/hooks';
import { nextFrame } from '../platform/frames';
import { whenAtRest } from './at-rest';

interface GrowingProps {
  /** So many fill a phone. */
  onePhone: number;
  children: VNode[];
}

/** A long list that is there at once: what fills a phone comes first, and the rest piece by piece once the screen stands. */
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

/** What lies below the first view of a screen, and comes when that stands. */
export function Below({ children }: { children: ComponentChildren }) {
  const [isThere, setThere] = useState(false);
  useEffect(() => whenAtRest(() => setThere(true)), []);
  return <>{isThere && children}</>;
}
