import { open } from './page';

const said = new Set<string>();

/**
 * Stands in for an operation that nobody has built yet, so that its callers can already be finished. Search the source
 * for this name to see what is missing.
 */
export function notBuilt(name: string): (...args: unknown[]) => undefined;
export function notBuilt<Answer>(name: string, answer: Answer): (...args: unknown[]) => Answer;
export function notBuilt(name: string, answer?: unknown): (...args: unknown[]) => unknown {
  return () => {
    if (!said.has(name)) {
      said.add(name);
      console.info(`Not built yet: ${name}`);
    }
    return answer;
  };
}

/** The same for something the player taps: they see that it is under construction instead of nothing. */
export function notBuiltScreen(title: string): (...args: unknown[]) => void {
  return () => open('underConstruction', { title });
}
