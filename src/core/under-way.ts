import { careerMemory, owe } from './this-career';

/**
 * Keeps in mind what the player has sent and nobody has answered: before the answer is there, a second tap must neither
 * be paid for nor be answered.
 */
export function underWay() {
  const sent = careerMemory<readonly string[]>(() => []);
  return {
    has: (key: string): boolean => sent.value.includes(key),
    /** `later`, after which the same can be sent again. */
    answer(key: string, milliseconds: number, act: () => unknown): void {
      sent.set([...sent.value, key]);
      owe(milliseconds, () => {
        sent.set(sent.value.filter((each) => each !== key));
        act();
      });
    },
  };
}
