import type { VNode } from 'preact';
import { useEffect, useState } from 'preact/hooks';
import { nextFrame } from '../platform/frames';

interface GrowingProps {
  /** So many fill a phone. */
  onePhone: number;
  children: VNode[];
}

/** As long a screen takes to come to rest. Nobody has scrolled through a whole phone by then. */
const REST_MS = 250;

/** A long list that is there at once: what fills a phone comes first, and the rest piece by piece once the screen stands. */
export function Growing({ onePhone, children }: GrowingProps) {
  const [count, setCount] = useState(onePhone);
  const most = children.length;
  useEffect(() => {
    if (count >= most) return;
    const grow = () => setCount(count + onePhone);
    if (count > onePhone) return nextFrame(grow);
    const timer = setTimeout(grow, REST_MS);
    return () => clearTimeout(timer);
  }, [count, most, onePhone]);
  return <>{children.slice(0, count)}</>;
}
