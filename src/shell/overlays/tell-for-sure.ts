import { nextId } from '../../core/ids';
import { keepInCareer } from '../../core/keep-in-career';
import { type Given, open, type Screens, saveGame } from '../../core/page';
import { state } from '../../core/state';
import { careerMemory, later } from '../../core/this-career';
import { openerOf } from '../features';
import { whenFree } from './modal';

interface Card {
  id: number;
  screen: string;
  props: object;
}

interface CardFields {
  /** Oldest first. */
  unreadCards: Card[];
}

declare module '../../core/record/career' {
  interface Career extends CardFields {}
}

keepInCareer<CardFields>({
  unreadCards: { least: { screen: '', props: {} }, ownIds: true, oldestFirst: true, most: 10 },
});

/** By then the card is open, even if its script had to be loaded. */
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
  state.unreadCards.push({ id: nextId(), screen, props: props ?? {} });
  tellNext();
}

export function tellUnread(): void {
  state.unreadCards = state.unreadCards.filter(({ screen }) => openerOf(screen));
  tellNext();
}

function tellNext(): void {
  const [card] = state.unreadCards;
  if (!card || isTelling.value) return;
  isTelling.set(true);
  whenFree(() => {
    // First, because a card that fails must not keep the others waiting.
    later(OPEN_MS, () => whenFree(() => forget(card.id)));
    open(card.screen as keyof Screens, card.props as never);
  });
}

function forget(read: Card['id']): void {
  state.unreadCards = state.unreadCards.filter(({ id }) => id !== read);
  isTelling.set(false);
  saveGame();
  tellNext();
}
