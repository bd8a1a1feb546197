import { useEffect, useReducer, useRef } from 'preact/hooks';

/** Long enough for every closing animation here. */
const FAREWELL = 400;

/** Returns what is shown. After it is closed, returns it for a moment longer, so that it can animate out. */
export function useLingering<T>(shown: T | null): T | null {
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  const last = useRef(shown);
  if (shown) last.current = shown;
  useEffect(() => {
    if (shown || !last.current) return;
    const timer = setTimeout(() => {
      last.current = null;
      redraw(undefined);
    }, FAREWELL);
    return () => clearTimeout(timer);
  }, [shown]);
  return last.current;
}

/** A key that changes with the contents, so that new contents don't inherit the state of the old ones. */
export function useKeyOf(shown: unknown): number {
  const seen = useRef({ shown, key: 0 });
  if (seen.current.shown !== shown) seen.current = { shown, key: seen.current.key + 1 };
  return seen.current.key;
}
