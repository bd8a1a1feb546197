import type { Given } from '../../core/page';
import { ifUnread, refuseUnread } from '../../core/refusal';
import { careerMemory, later } from '../../core/this-career';
import { confiningView } from '../features';
import type { Contents, Drawn } from './contents';
import { frontmost, liesInFront } from './front';
import { LEVEL } from './levels';

export interface ModalCard extends Contents {
  title: string;
  /** It waits for an answer. Other cards wait for it, and it stays open when the view changes. */
  asks?: boolean;
  /** It belongs to an app with a light look. */
  isLight?: boolean;
  /** The typeface of the app, for the title. */
  font?: string;
  /** Runs when the player leaves the card without an answer. By default, it just closes. */
  turnAway?: () => unknown;
}

/** The open card, and the cards that wait for their turn. */
export const modal = careerMemory<ModalCard | null>(() => null);
const waiting = careerMemory<readonly ModalCard[]>(() => []);
liesInFront(() => modal.value && { level: LEVEL.modal, close: turnAway });

/** Shows details, choices or a result on a card in the middle. The newest card replaces the one before. */
export function showModal<Props extends object>(
  title: string,
  draw: Drawn<Props>,
  ...[props]: Given<Props>
): void {
  show({ title, draw, props });
}

/** Returns a `showModal` for the cards of an app that is light, or can be, and may have a typeface of its own. */
export const cardsOf =
  (isLight: () => boolean | undefined, font?: string): typeof showModal =>
  (title, draw, ...[props]) =>
    show({ title, draw, props, isLight: isLight(), font });

/**
 * Like `showModal`, for a decision that must not get lost: no other card replaces it, and it stays open when the view
 * changes.
 */
export function askModal<Props extends object>(
  title: string,
  draw: Drawn<Props>,
  ...[props]: Given<Props>
): void {
  show({ title, draw, props, asks: true });
}

/**
 * Like `askModal`, for an offer that is lost if the player leaves it. `turnAway` asks whether they really want that.
 */
export function offerModal<Props extends object>(
  title: string,
  draw: Drawn<Props>,
  props: Props,
  turnAway: () => unknown,
): void {
  show({ title, draw, props, asks: true, turnAway });
}

/** Leaves the card without an answer. */
export const turnAway = (): unknown => (modal.value?.turnAway ?? closeModal)();

/** A stray tap beside the card closes it, unless an answer or a text would be lost, or nobody could read it yet. */
export function tapBeside(overlay: ParentNode): void {
  const card = modal.value;
  if (card?.asks) return;
  const fields = overlay.querySelectorAll<HTMLInputElement>('textarea, input:is([type=text], :not([type]))');
  if ([...fields].some((field) => field.value)) return;
  refuseUnread(false);
  closeModal();
}

export const PATIENCE_MS = 400;
const readings: (() => boolean)[] = [];

/** Registers a view that the player should read undisturbed. While `isOpen` is true, `whenFree` waits. */
export function readInPeace(isOpen: () => boolean): void {
  readings.push(isOpen);
}

/**
 * For a question that comes by itself: waits until nothing lies on top of the game, and until an artist in prison is
 * free.
 */
export function whenFree(act: () => unknown): void {
  whenUncovered(act, () => !confiningView());
}

/** Nothing lies on top of the game, and the player isn't reading. */
export const isUncovered = (): boolean => !frontmost() && !readings.some((isOpen) => isOpen());

/** What `whenFree` waits for. */
export const isFree = (): boolean => isUncovered() && !confiningView();

/** Like `whenFree`, for what is told in prison. */
export function whenUncovered(act: () => unknown, isTime = () => true): void {
  if (isUncovered() && isTime()) act();
  else later(PATIENCE_MS, () => whenUncovered(act, isTime));
}

export function closeModal(): void {
  modal.set(null);
  // Anything that the answer itself opens comes first.
  queueMicrotask(showNext);
}

/**
 * Called when the player goes to another view. Cards that need a decision stay open, and so does one that tells of the
 * same tap.
 */
export function leaveModal(): void {
  if (modal.value && modal.value === newest) return;
  if (!modal.value?.asks || isAnswering) closeModal();
}

/** The card that this tap has opened. */
let newest: ModalCard | null = null;

function show(card: ModalCard): void {
  if (modal.value?.asks && !isAnswering) {
    waiting.set([...waiting.value, card]);
    return;
  }
  modal.set(card);
  newest = card;
  setTimeout(() => {
    if (newest === card) newest = null;
  });
}

function showNext(): void {
  const [next, ...rest] = waiting.value;
  if (modal.value || !next) return;
  waiting.set(rest);
  modal.set(next);
}

let isAnswering = false;

/** Called when a button of the card is pressed. Cards that open because of it are shown at once. */
export function answerModal(): void {
  isAnswering = true;
  const card = modal.value;
  ifUnread(() => modal.set(card));
  setTimeout(() => {
    isAnswering = false;
  });
}
