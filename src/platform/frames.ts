/** Runs `work` before the page is drawn next. Where nothing is drawn (tests), at the next turn. */
export function nextFrame(work: () => void): void {
  if (typeof requestAnimationFrame === 'function') requestAnimationFrame(() => work());
  else setTimeout(work, 0);
}
