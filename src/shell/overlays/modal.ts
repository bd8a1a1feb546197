import type { Given } from '../../core/page';
import { careerMemory, later } from '../../core/this-career';
import type { Contents, Drawn } from './contents';
import { frontmost, liesInFront } from './front';
import { LEVEL } from './levels';

export interface ModalCard extends Contents {
  title: string;
  /** It waits for a decision: other cards wait until the player has taken it. */
  asks?: boolean;
  /** What the player does who turns away from it. It closes by itself otherwise. */
  turnAway?: () => unknown;
}

/** The one modal, while it is open, and those whose turn comes after it. */
export const modal = careerMemory<ModalCard | null>(() => null);
const waiting = careerMemory<readonly ModalCard[]>(() => []);
liesInFront(() => modal.value && { level: LEVEL.modal, close: turnAway });

/** Shows details, choices or a result on a card in front of everything; replaces what the card showed. */
export function showModal<Props extends object>(
  title: string,
  draw: Drawn<Props>,
  ...[props]: Given<Props>
): void {
  show({ title, draw, props });
}

/** The same for a decision that must not get lost: nothing else takes its place, and a view change leaves it open. */
export function askModal<Props extends object>(
  title: string,
  draw: Drawn<Props>,
  ...[props]: Given<Props>
): void {
  show({ title, draw, props, asks: true });
}

/** The same for an offer that is gone once the player turns away from it. They are asked whether they mean that. */
export function offerModal<Props extends object>(
  title: string,
  draw: Drawn<Props>,
  props: Props,
  turnAway: () => unknown,
): void {
  show({ title, draw, props, asks: true, turnAway });
}

/** The card is closed without an answer. */
export const turnAway = (): unknown => (modal.value?.turnAway ?? closeModal)();

const PATIENCE_MS = 400;

/**
 * The same for an answer that arrives by itself, to whatever the player does by then: it waits until nothing lies over
 * the game any more.
 */
export function showWhenFree<Props extends object>(
  title: string,
  draw: Drawn<Props>,
  ...props: Given<Props>
): void {
  whenFree(() => askModal(title, draw, ...props));
}

export function whenFree(act: () => unknown): void {
  if (frontmost()) later(PATIENCE_MS, () => whenFree(act));
  else act();
}

export function closeModal(): void {
  modal.set(null);
  // What the answer itself opens comes first.
  queueMicrotask(showNext);
}

/** The player goes elsewhere. */
export function leaveModal(): void {
  if (!modal.value?.asks || isAnswering) closeModal();
}

function show(card: ModalCard): void {
  if (modal.value?.asks && !isAnswering) waiting.set([...waiting.value, card]);
  else modal.set(card);
}

function showNext(): void {
  const [next, ...rest] = waiting.value;
  if (modal.value || !next) return;
  waiting.set(rest);
  modal.set(next);
}

let isAnswering = false;

/** A control of the card was used: what it opens follows from the answer and does not wait. */
export function answerModal(): void {
  isAnswering = true;
  setTimeout(() => {
    isAnswering = false;
  });
}
