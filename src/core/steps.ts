export type Step<Args extends unknown[]> = readonly [name: string, run: (...args: Args) => unknown];

/**
 * A moment of the game at which many subsystems act. Its owner calls `run`; the steps are listed in `wiring/`, in the
 * order in which they happen. If one fails, the error is logged and the others still run.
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
    /** Like `run`, for steps that take time: each one starts when the last has finished. */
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
