import { Updated } from '../platform/parts';
import { showToast, type ToastKind } from './page';
import { wait } from './wait';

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

/** A part of the game's script isn't there yet. The next tap asks for it again. */
export class NotLoaded extends Refusal {
  /** The server has a newer game by now. */
  isGone = false;

  /** How soon to ask for it again, in milliseconds. After an update, it hardly ever comes. */
  get againIn(): number {
    return this.isGone ? 30_000 : 5_000;
  }
}

/** On a slow network, a part may still arrive after this time. The next tap finds it there. */
const PATIENCE_MS = 20_000;

/**
 * Refuses a tap if a part of the game's script doesn't come. While a career is open, use `fetched`, which also asks whether
 * it still is.
 */
export async function orRefuse<Part>(part: Promise<Part>): Promise<Part> {
  const isLate = wait(PATIENCE_MS).then(() => Promise.reject(new Error('It has not come yet')));
  try {
    return await Promise.race([part, isLate]);
  } catch (fault) {
    console.error('A part of the game was not fetched', fault);
    const isGone = fault instanceof Updated;
    const advice = isGone ? 'Close the game and open it again.' : "The game didn't load. Please try again.";
    throw Object.assign(new NotLoaded('Load Failed', advice), { isGone });
  }
}

/** Thrown to stop work that was begun for a career which has been closed since. Nobody needs to see it. */
export class CareerLeft extends Error {
  override name = 'CareerLeft';
}

/** Thrown to stop a tap that came before the player could read what it does. Its button blinks, so no notice is needed. */
class Unread extends Error {}

/** Whether the player could read what a tap does. `costs` says that it takes something from them. */
type IsRead = (costs: boolean) => boolean;

/** The tap that is being answered, and how what it has closed comes back. */
let tap = { isRead: (() => true) as IsRead, takeBack: () => {} };

export function answerTap(isRead: IsRead = () => true): void {
  tap = { isRead, takeBack() {} };
}

export function ifUnread(takeBack: () => void): void {
  tap.takeBack = takeBack;
}

/** What can't be taken back calls this before it changes anything. `pay` does so by itself. */
export function refuseUnread(costs = true): void {
  if (tap.isRead(costs)) return;
  tap.takeBack();
  throw new Unread();
}

/** Handles errors that were thrown on purpose, such as refusals. False for a real fault, which should be reported. */
export function answerThrown(thrown: unknown): boolean {
  if (thrown instanceof Refusal) showToast(thrown.title, thrown.message, thrown.kind);
  return [Refusal, CareerLeft, Unread].some((kind) => thrown instanceof kind);
}
