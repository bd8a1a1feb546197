import type { ComponentChildren, VNode } from 'preact';
import { useEffect, useState } from 'preact/hooks';
import { nextFrame } from '../platform/frames';
import { whenAtRest } from './at-rest';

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

/** Content below the first view. It is drawn shortly after the screen has opened. */
export function Below({ children }: { children: ComponentChildren }) {
  const [isThere, setThere] = useState(false);
  useEffect(() => whenAtRest(() => setThere(true)), []);
  return <>{isThere && children}</>;
}
