import type { RefObject } from 'preact';
import { useLayoutEffect } from 'preact/hooks';
import { showInMiddle } from './scrollers';

/**
 * Runs `work` when the element has its place, but before the player sees it. Whatever measures or scrolls goes here: any
 * earlier, the browser would have to lay out the screen twice.
 */
export function whenLaidOut(element: Element, work: () => void): () => void {
  const sizes = new ResizeObserver(() => {
    sizes.disconnect();
    work();
  });
  sizes.observe(element);
  return () => sizes.disconnect();
}

/** Scrolls a row of chips sideways until the chosen one is in the middle. The page itself stays where it is. */
export function useChosenInView(row: RefObject<HTMLElement | null>, chosen: unknown): void {
  useLayoutEffect(() => {
    const chips = row.current;
    const chip = chips?.querySelector('[aria-pressed=true]');
    if (chip) return whenLaidOut(chip, () => showInMiddle(chip, chips!));
  }, [chosen]);
}
