/** Runs `work` before the next frame is drawn. In tests, where nothing is drawn, it runs on the next turn. */
export function nextFrame(work: () => void): void {
  if (typeof requestAnimationFrame === 'function') requestAnimationFrame(() => work());
  else setTimeout(work, 0);
}
