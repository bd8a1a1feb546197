/** As long a screen takes to come to rest. Nobody has scrolled through a whole phone by then. */
const REST_MS = 250;

/** Runs `work` once the screen that was just opened stands: what it shows comes before what lies further down. */
export function whenAtRest(work: () => void): () => void {
  const timer = setTimeout(work, REST_MS);
  return () => clearTimeout(timer);
}
