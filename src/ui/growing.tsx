import type { VNode } from 'preact';
import { useEffect, useState } from 'preact/hooks';
import { nextFrame } from '../platform/frames';

interface GrowingProps {
  /** So many fill a phone. */
  onePhone: number;
  children: VNode[];
}

/** A long list that is there at once: what fills a phone comes first, as much again in each of the moments after. */
export function Growing({ onePhone, children }: GrowingProps) {
  const [count, setCount] = useState(onePhone);
  const most = children.length;
  useEffect(
    () => (count < most ? nextFrame(() => setCount(count + onePhone)) : undefined),
    [count, most, onePhone],
  );
  return <>{children.slice(0, count)}</>;
}
