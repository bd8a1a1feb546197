/** Ways in which the player goes back: a key, the browser's button, a swipe from the edge. */

export function onBackKey(goBack: () => unknown): void {
  addEventListener('keydown', (event) => {
    if (event.key !== 'Escape' || event.defaultPrevented || event.isComposing) return;
    event.preventDefault();
    goBack();
  });
}

const STEPS_AHEAD = 10;
const stepOf = (state: unknown): number => Number((state as { step?: number } | null)?.step ?? 0);

/**
 * Makes the browser's back button go back in the game. If `goBack` returns false, the page is left. Browsers skip
 * history entries that a page adds by itself, so they are added while the player touches the game.
 */
export function onBrowserBack(goBack: () => boolean): void {
  let step = stepOf(history.state);
  const layOut = () => {
    while (step < STEPS_AHEAD) history.pushState({ step: ++step }, '');
  };
  for (const touch of ['pointerup', 'keyup'])
    addEventListener(touch, layOut, { capture: true, passive: true });
  addEventListener('popstate', ({ state }) => {
    const next = stepOf(state);
    const isBack = next < step;
    step = next;
    // First to where the page began, and from there to the page before, if there is one.
    if (isBack && !goBack()) history.go(-step || -1);
  });
}
