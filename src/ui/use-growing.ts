import { useEffect, useState } from 'preact/hooks';
import { nextFrame } from '../platform/frames';

/** How much of a list is drawn: what fills a phone first, as much again in each of the moments after. */
export function useGrowing(most: number, onePhone: number): number {
  const [count, setCount] = useState(onePhone);
  useEffect(
    () => (count < most ? nextFrame(() => setCount(count + onePhone)) : undefined),
    [count, most, onePhone],
  );
  return count;
}
