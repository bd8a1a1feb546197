/** The ways in which a page is asked to go back: a key, the browser's button, a swipe from the edge. */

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
 * Every step back in the browser becomes one in the game; when `goBack` answers false, the page is left. Browsers skip
 * what a page puts into their history by itself, so the steps are laid out while the player touches the game.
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
    if (isBack && !goBack()) history.go(-step - 1);
  });
}
