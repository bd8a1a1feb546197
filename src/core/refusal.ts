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

/** A part of the game's script didn't arrive. */
export class NotLoaded extends Refusal {}

/**
 * Refuses a tap if a part of the game's script can't be loaded for it. While a career is open, use `fetched`, which also
 * asks whether it still is.
 */
export async function orRefuse<Part>(part: Promise<Part>): Promise<Part> {
  try {
    return await part;
  } catch (fault) {
    console.error('A part of the game was not fetched', fault);
    throw new NotLoaded('Load Failed', "The game didn't load. Please try again.");
  }
}

/** Thrown to stop work that was begun for a career which has been closed since. Nobody needs to see it. */
export class CareerLeft extends Error {
  override name = 'CareerLeft';
}

/** Handles errors that were thrown on purpose, such as refusals. False for a real fault, which should be reported. */
export function answerThrown(thrown: unknown): boolean {
  if (thrown instanceof Refusal) showToast(thrown.title, thrown.message, thrown.kind);
  return thrown instanceof Refusal || thrown instanceof CareerLeft;
}
