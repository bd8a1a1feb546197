import { live } from './live';
import { showToast, type ToastKind } from './page';

/**
 * Thrown by a rule that refuses what the player asked for. If a tap caused it, the player sees it as a notice.
 */
export class Refusal extends Error {
  constructor(
    readonly title: string,
    message: string,
    readonly kind: ToastKind = 'error',
    /** The reason in a few words, for a button that has no room for the title. */
    readonly onButton: string = message.replace(/\.$/, ''),
  ) {
    super(message);
    this.name = 'Refusal';
  }

  /** The id of the field or button with which the player can mend it. */
  missing?: string;

  /** Leads the player there, if it is on the screen. */
  at(id: string | undefined): this {
    this.missing = id;
    return this;
  }
}

/** The reason why `check` would refuse, to be shown on a button, or null if it wouldn't. */
export function whyNot(check: () => void): string | null {
  try {
    check();
    return null;
  } catch (thrown) {
    if (thrown instanceof Refusal) return thrown.onButton;
    throw thrown;
  }
}

/** A part of the game's script isn't there yet. */
export class NotLoaded extends Refusal {
  /** Does once more what the player wanted. */
  again?: () => unknown;
  /** Leaves the screen that waits for it. */
  leave?: () => unknown;

  constructor() {
    super('Load Failed', "The game didn't load. Please try again.");
  }
}

/** Catches what is missing, so that "Try again" does this: `fetched(part).catch(orAgain(openIt))`. */
export const orAgain =
  (again: () => unknown) =>
  (fault: unknown): never => {
    if (fault instanceof NotLoaded) fault.again = again;
    throw fault;
  };

/** What the player is told of. */
export const missed = live<NotLoaded | null>(null);

/** On a slow network, a part may still arrive after this time. The next tap finds it there. */
const PATIENCE_SECONDS = 20;

/**
 * Waits for a part of the game's script, and refuses the tap if it doesn't come. While a career is open, use `fetched`,
 * which also asks whether it still is.
 */
export async function orRefuse<Part>(part: Promise<Part>): Promise<Part> {
  let clock: ReturnType<typeof setInterval> | undefined;
  const isLate = new Promise<never>((_, giveUp) => {
    let left = PATIENCE_SECONDS;
    // Second by second, because a phone that sleeps meanwhile isn't waiting.
    clock = setInterval(() => --left === 0 && giveUp(new Error('It has not answered yet')), 1_000);
  });
  try {
    return await Promise.race([part, isLate]);
  } catch (fault) {
    console.error('A part of the game was not fetched', fault);
    throw new NotLoaded();
  } finally {
    clearInterval(clock);
  }
}

/** Thrown to stop work that was begun for a career which has been closed since. Nobody needs to see it. */
export class CareerLeft extends Error {
  override name = 'CareerLeft';
}

/** Handles errors that were thrown on purpose, such as refusals. False for a real fault, which should be reported. */
export function answerThrown(thrown: unknown): boolean {
  if (thrown instanceof NotLoaded) missed.set(thrown);
  else if (thrown instanceof Refusal) showToast(thrown.title, thrown.message, thrown.kind);
  return thrown instanceof Refusal || thrown instanceof CareerLeft;
}
