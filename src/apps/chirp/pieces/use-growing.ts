import { useEffect, useState } from 'preact/hooks';
import { nextFrame } from '../../../platform/frames';

const STEP = 8;

/** How much of a list is drawn: what fills the screen first, the rest in the moments after. */
export function useGrowing(most: number): number {
  const [count, setCount] = useState(STEP);
  useEffect(() => (count < most ? nextFrame(() => setCount(count + STEP)) : undefined), [count, most]);
  return count;
}
