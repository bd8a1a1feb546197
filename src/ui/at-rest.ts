/** The time until a new screen has settled. Nobody can scroll past the first view that fast. */
const REST_MS = 250;

/**
 * Runs `work` shortly after a screen has opened. Use it for whatever lies further down, so that the visible part
 * appears sooner.
 */
export function whenAtRest(work: () => void): () => void {
  const timer = setTimeout(work, REST_MS);
  return () => clearTimeout(timer);
}
