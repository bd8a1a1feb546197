import { careerMemory, owe } from './this-career';

/** Remembers requests that haven't been answered, so that a second tap neither pays nor gets an answer again. */
export function underWay() {
  const sent = careerMemory<readonly string[]>(() => []);
  return {
    has: (key: string): boolean => sent.value.includes(key),
    /** Runs `act` after a delay. After that, the same request can be made again. */
    answer(key: string, milliseconds: number, act: () => unknown): void {
      sent.set([...sent.value, key]);
      owe(milliseconds, () => {
        sent.set(sent.value.filter((each) => each !== key));
        act();
      });
    },
  };
}
