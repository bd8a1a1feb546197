import { useEffect, useRef, useState } from 'preact/hooks';

/** Long enough for everything here to leave the screen. */
const FAREWELL = 400;

/** What is on show, and for a moment after it was taken away still that, so that it can be seen leaving. */
export function useLingering<T>(shown: T | null): T | null {
  const [last, remember] = useState(shown);
  useEffect(() => {
    if (shown) {
      remember(() => shown);
      return;
    }
    const timer = setTimeout(() => remember(null), FAREWELL);
    return () => clearTimeout(timer);
  }, [shown]);
  return shown ?? last;
}

/** A key that changes with what is shown: whatever replaces it starts afresh, with nothing of the one before. */
export function useKeyOf(shown: unknown): number {
  const seen = useRef({ shown, key: 0 });
  if (seen.current.shown !== shown) seen.current = { shown, key: seen.current.key + 1 };
  return seen.current.key;
}
