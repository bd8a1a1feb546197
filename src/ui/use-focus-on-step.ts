import type { RefObject } from 'preact';
import { useEffect, useRef } from 'preact/hooks';
import { enterStep } from './focus';

/**
 * For the part of a screen that shows one step after the other. Whoever plays by ear or with a keyboard begins each step at
 * its title, because everything that is new stands above the button that led there.
 */
export function useFocusOnStep(step: number | undefined): RefObject<HTMLDivElement | null> {
  const panel = useRef<HTMLDivElement>(null);
  const title = useRef<string>(undefined);
  useEffect(() => {
    title.current = panel.current ? enterStep(panel.current, title.current) : undefined;
  }, [step]);
  return panel;
}
