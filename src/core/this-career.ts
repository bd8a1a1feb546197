import { type Live, live } from './live';
import { saveGame } from './page';
import { answerTap, CareerLeft, orRefuse } from './refusal';
import { hurrySave } from './saving/changes';
import { onCareerReplaced } from './state';
import { wait } from './wait';

export { CareerLeft };

let careersPlayed = 0;
onCareerReplaced(() => {
  careersPlayed += 1;
});

/**
 * A value in memory that belongs to the running career: an open offer, a half-made plan, the tab of an app. When
 * another career is loaded, it starts with `initial` again.
 */
export function careerMemory<T>(initial: () => T): Live<T> {
  const memory = live(initial());
  onCareerReplaced(() => memory.set(initial()));
  return memory;
}

/**
 * Waits for something that takes time, such as a picture. If another career is opened meanwhile, the waiting function
 * ends here; its `finally` blocks still run.
 */
export async function forThisCareer<T>(answer: Promise<T>): Promise<T> {
  const career = careersPlayed;
  await Promise.allSettled([answer]);
  if (career !== careersPlayed) throw new CareerLeft();
  return answer;
}

/** How many taps wait for a part of the game. */
export const partsAwaited = live(0);

/** Asked by `fetched` for what is just being opened by itself. */
let arrival: { isTime: () => boolean; again: () => unknown } | null = null;

/**
 * Opens something that nobody has tapped on. If `fetched` has to load a part for it, the player may be busy with something
 * else by then. So it only appears if `isTime` is true at that moment. If not, `again` is called.
 */
export function openByItself<Opened>(
  opening: () => Opened,
  isTime: () => boolean,
  again: () => unknown,
): Opened {
  arrival = { isTime, again };
  try {
    return opening();
  } finally {
    arrival = null;
  }
}

/**
 * Loads a part of the game's script that a tap needs: `await fetched(import('./share-song'))`. If it can't be loaded, the
 * tap is refused; if another career has been opened meanwhile, the waiting function ends here.
 */
export async function fetched<Part>(part: Promise<Part>): Promise<Part> {
  if (arrival) {
    const { isTime, again } = arrival;
    const there = await forThisCareer(orRefuse(part));
    // Others may have waited for the same part. Each has to see what the one before has opened.
    await forThisCareer(wait(0));
    if (isTime()) return there;
    again();
    // The waiting function ends here.
    return new Promise(() => {});
  }
  partsAwaited.set(partsAwaited.value + 1);
  try {
    return await forThisCareer(orRefuse(part));
  } finally {
    partsAwaited.set(partsAwaited.value - 1);
  }
}

/** Runs `act` after a delay if the same career is still open. Returns a function that cancels it. */
export function later(milliseconds: number, act: () => unknown): () => void {
  const career = careersPlayed;
  const timer = setTimeout(() => {
    if (career === careersPlayed) act();
  }, milliseconds);
  return () => clearTimeout(timer);
}

/** Things that the player has paid for but not yet received. */
const owed = new Set<() => void>();
onCareerReplaced(() => owed.clear());

/**
 * True while the player has paid for something that hasn't arrived. A save now would store the loss without the result.
 */
export const isSomethingOwed = (): boolean => owed.size > 0;

/** Like `later`, for something the player has already paid for. If the game is about to end, it happens at once. */
export function owe(milliseconds: number, act: () => unknown): void {
  const deliver = () => {
    callOff();
    if (!owed.delete(deliver)) return;
    // The tap that paid for it was read.
    answerTap();
    try {
      act();
    } finally {
      // Stores the payment and its result together, soon.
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
