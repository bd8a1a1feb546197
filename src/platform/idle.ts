/** Runs `work` when the page has nothing better to do, `latest` milliseconds from now at the latest. */
export function whenPageIsIdle(work: () => void, latest: number): () => void {
  if (typeof requestIdleCallback !== 'function') {
    work();
    return () => {};
  }
  const handle = requestIdleCallback(() => work(), { timeout: latest });
  return () => cancelIdleCallback(handle);
}
