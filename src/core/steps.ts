export type Step<Args extends unknown[]> = readonly [name: string, run: (...args: Args) => unknown];

/**
 * A moment of the game at which many subsystems act. Whoever owns the moment calls `run`; the list itself
 * stands in wiring/, in the order in which things happen. A step that fails is logged and the rest still run.
 */
export function steps<Args extends unknown[] = []>(moment: string) {
  let list: readonly Step<Args>[] = [];
  const report = (name: string, error: unknown) => console.error(`[${moment}] "${name}" failed`, error);

  return {
    set(steps: readonly Step<Args>[]): void {
      list = steps;
    },
    run(...args: Args): void {
      for (const [name, run] of list) {
        try {
          run(...args);
        } catch (error) {
          report(name, error);
        }
      }
    },
    /** Like `run`, for moments whose steps wait for something: each starts when the one before has settled. */
    async runInTurn(...args: Args): Promise<void> {
      for (const [name, run] of list) {
        try {
          await run(...args);
        } catch (error) {
          report(name, error);
        }
      }
    },
  };
}
