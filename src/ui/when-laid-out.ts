import type { RefObject } from 'preact';
import { useLayoutEffect } from 'preact/hooks';
import { whereFocusIs } from './focus';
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

/**
 * Scrolls a row of chips sideways until the chosen one is in the middle, when the row opens or something else has chosen. One
 * that is tapped moves there by itself, as in every row.
 */
export function useChosenInView(row: RefObject<HTMLElement | null>, chosen: unknown): void {
  useLayoutEffect(() => {
    const chips = row.current;
    const chip = chips?.querySelector('[aria-pressed=true]');
    const isTapped = chip === whereFocusIs()[0]?.element;
    if (chip && !isTapped) return whenLaidOut(chip, () => showInMiddle(chip, chips!));
  }, [chosen]);
}
