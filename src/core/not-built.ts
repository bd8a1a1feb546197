import { open } from './page';

/**
 * Stands in for a screen that nobody has built yet: the player sees that it is under construction. Search the source for
 * this name to see what is missing.
 */
export function notBuiltScreen(title: string): (...args: unknown[]) => void {
  return () => open('underConstruction', { title });
}
