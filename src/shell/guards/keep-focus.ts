import { mendFocus, rememberFocus, setPointer, takeInHand } from '../../ui/focus';

/** Long enough for a screen that opens to take the focus itself. */
const PATIENCE = 50;

/** Whoever plays by ear or with a keyboard never loses their place when something disappears. */
export function keepFocus(page: Document): void {
  let isDue = false;
  const look = () => {
    if (isDue) return;
    isDue = true;
    setTimeout(() => {
      isDue = false;
      mendFocus(page);
    }, PATIENCE);
  };
  const remember = ({ target }: Event) => rememberFocus(target as Element);
  page.addEventListener('click', remember, { capture: true });
  // A drag ends without a click.
  page.addEventListener('pointerdown', ({ target }) => takeInHand(target as Element), { capture: true });
  page.addEventListener('focusin', remember);
  page.addEventListener('focusout', ({ relatedTarget }) => !relatedTarget && look());
  // Not every browser tells when the focused element is removed.
  new MutationObserver(look).observe(page.body, { childList: true, subtree: true });

  // After a tap, iPhones would draw a ring around what the game gives the focus to.
  page.addEventListener('pointerdown', () => setPointer(page, true), { capture: true });
  page.addEventListener('keydown', () => setPointer(page, false), { capture: true });
}
