import { type Live, live } from './live';
import { saveGame } from './page';
import { CareerLeft } from './refusal';
import { hurrySave } from './saving/changes';
import { onCareerReplaced } from './state';

export { CareerLeft };

let careersPlayed = 0;
onCareerReplaced(() => {
  careersPlayed += 1;
});

/**
 * What a subsystem holds in memory for the running career: an open offer, a half-made plan, the tab of an app. Another
 * career starts with `initial` again.
 */
export function careerMemory<T>(initial: () => T): Live<T> {
  const memory = live(initial());
  onCareerReplaced(() => memory.set(initial()));
  return memory;
}

/**
 * Waits for what arrives later: an answer, a picture, a pause. When another career runs by then, the work that waited
 * ends here, with its `finally` blocks.
 */
export async function forThisCareer<T>(answer: Promise<T>): Promise<T> {
  const career = careersPlayed;
  await Promise.allSettled([answer]);
  if (career !== careersPlayed) throw new CareerLeft();
  return answer;
}

/** Runs `act` after this many milliseconds if the same career still runs. Returns how to call it off. */
export function later(milliseconds: number, act: () => unknown): () => void {
  const career = careersPlayed;
  const timer = setTimeout(() => {
    if (career === careersPlayed) act();
  }, milliseconds);
  return () => clearTimeout(timer);
}

/** What was promised for money or energy and hasn't come yet. */
const owed = new Set<() => void>();
onCareerReplaced(() => owed.clear());

/** Until it comes, the career holds half of a deal: the money is gone, and nothing is there for it. */
export const isSomethingOwed = (): boolean => owed.size > 0;

/** Like `later`, for what the player has already paid for: where the game may end before, it comes at once. */
export function owe(milliseconds: number, act: () => unknown): void {
  const deliver = () => {
    callOff();
    if (!owed.delete(deliver)) return;
    try {
      act();
    } finally {
      // Both halves are stored together, and at once.
      if (owed.size === 0) hurrySave();
      saveGame();
    }
  };
  const callOff = later(milliseconds, deliver);
  owed.add(deliver);
}

export function deliverWhatIsOwed(): void {
  for (const deliver of [...owed]) {
    try {
      deliver();
    } catch (fault) {
      console.error('An answer failed', fault);
    }
  }
}
