import { useLayoutEffect, useReducer } from 'preact/hooks';
import type { Watched } from '../core/live';

/** The value now; the component is drawn again whenever it is replaced. */
export function useLive<T>(source: Watched<T>): T {
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  const { value } = source;
  useLayoutEffect(() => {
    const follow = () => redraw(undefined);
    // It may have changed between the drawing and this moment.
    if (!Object.is(source.value, value)) follow();
    return source.subscribe(follow);
  }, [source]);
  return value;
}
