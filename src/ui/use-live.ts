import { useLayoutEffect, useReducer } from 'preact/hooks';
import type { Watched } from '../core/live';

/** Returns the value, and redraws the component whenever it changes. */
export function useLive<T>(source: Watched<T>): T {
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  const { value } = source;
  useLayoutEffect(() => {
    const follow = () => redraw(undefined);
    // The value may have changed since the component was drawn.
    if (!Object.is(source.value, value)) follow();
    return source.subscribe(follow);
  }, [source]);
  return value;
}
