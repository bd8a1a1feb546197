import { nextId } from '../../core/ids';
import { keepInCareer } from '../../core/keep-in-career';
import { type Given, open, type Screens, saveGame } from '../../core/page';
import { CareerLeft, NotLoaded } from '../../core/refusal';
import { session } from '../../core/saving/session';
import { state } from '../../core/state';
import { careerMemory, later, openByItself } from '../../core/this-career';
import { confiningView, openerOf } from '../features';
import { isUncovered, PATIENCE_MS, whenFree, whenUncovered } from './modal';

interface Card {
  id: number;
  screen: string;
  props: object;
  /** The view that confines the player and in which this is told, such as a prison cell. Others wait for freedom. */
  inside?: string;
  /** Others are told first: the week has brought it, or its script was late. */
  isOfWeek?: boolean;
}

interface CardFields {
  unreadCards: Card[];
}

declare module '../../core/record/career' {
  interface Career extends CardFields {}
}

keepInCareer<CardFields>({
  unreadCards: { least: { screen: '', props: {} }, ownIds: true, oldestFirst: true, most: 10 },
});

/** By then the card is open, even if its script had to be loaded, or it will never be. */
const OPEN_MS = 2_000;

/** Cards are told one after another: none counts as read while another is in front of it. */
const isTelling = careerMemory(() => false);

/**
 * Tells what came of something the player was waiting for: a pitch, a bribe, an appeal. `screen` opens the card, as soon
 * as nothing lies on top of the game. If the player leaves the career before they have closed it, it opens again when
 * they come back.
 */
export function tellForSure<Name extends keyof Screens>(
  screen: Name,
  ...[props]: Given<Screens[Name]>
): void {
  state.unreadCards.push({ id: nextId(), screen, props: props ?? {}, isOfWeek: session.isWeekRunning });
  tellNext();
}

/** Like `tellForSure`, but in prison, it is told there. */
export function tellInside<Name extends keyof Screens>(screen: Name, ...[props]: Given<Screens[Name]>): void {
  state.unreadCards.push({ id: nextId(), screen, props: props ?? {}, inside: confiningView() });
  tellNext();
}

/**
 * Cards count as read when nothing lies on top any more. Call this if the card leads to something that takes longer, such
 * as an award night: otherwise it would be told again after that.
 */
export function markTold(screen: keyof Screens): void {
  const told = state.unreadCards.find((card) => card.screen === screen);
  state.unreadCards = state.unreadCards.filter((card) => card !== told);
}

export function tellUnread(): void {
  // A restored backup may name any screen. The main menu would close the career each time it is opened.
  state.unreadCards = state.unreadCards.filter(({ screen }) => openerOf(screen) && screen !== 'mainMenu');
  tellNext();
}

function tellNext(): void {
  if (state.unreadCards.length === 0 || isTelling.value) return;
  isTelling.set(true);
  tell();
}

function nextCard(): Card | undefined {
  const confined = confiningView();
  const cards = state.unreadCards.filter(({ inside }) => !confined || inside === confined);
  // What answers a tap comes first.
  return cards.find(({ isOfWeek }) => !isOfWeek) ?? cards[0];
}

function tell(): void {
  const card = nextCard();
  if (!card || !isUncovered()) return void later(PATIENCE_MS, tell);
  let opening: unknown;
  try {
    opening = openByItself(
      () => open(card.screen as keyof Screens, card.props as never),
      () => isUncovered() && nextCard() === card,
      tell,
    );
  } finally {
    // Also for a card that fails, because it must not keep the others waiting.
    if (!(opening instanceof Promise)) untilRead(card, OPEN_MS);
  }
  if (opening instanceof Promise) opening.then(() => untilRead(card, OPEN_MS), tellAgain(card));
}

const tellAgain = (card: Card) => (fault: unknown) => {
  if (fault instanceof NotLoaded) {
    // The others may be there already.
    card.isOfWeek = true;
    state.unreadCards.sort((one, other) => Number(one === card) - Number(other === card));
    return void later(fault.againIn, tell);
  }
  if (!(fault instanceof CareerLeft)) untilRead(card, OPEN_MS);
  throw fault;
};

/** A card has been read when it was open and no longer is. */
function untilRead(card: Card, opensWithin: number): void {
  later(PATIENCE_MS, () => {
    if (isUncovered() && opensWithin > 0) untilRead(card, opensWithin - PATIENCE_MS);
    else (card.inside ? whenUncovered : whenFree)(() => forget(card.id));
  });
}

function forget(read: Card['id']): void {
  state.unreadCards = state.unreadCards.filter(({ id }) => id !== read);
  isTelling.set(false);
  saveGame();
  tellNext();
}
