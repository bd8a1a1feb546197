import { nextId } from '../../core/ids';
import { keepInCareer } from '../../core/keep-in-career';
import { type Given, open, type Screens, saveGame } from '../../core/page';
import { state } from '../../core/state';
import { later } from '../../core/this-career';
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

/**
 * Tells what came of something the player was waiting for: a pitch, a bribe, an appeal. `screen` opens the card, as soon
 * as nothing lies on top of the game. If the player leaves the career before they have closed it, it opens again when
 * they come back.
 */
export function tellForSure<Name extends keyof Screens>(
  screen: Name,
  ...[props]: Given<Screens[Name]>
): void {
  const card = { id: nextId(), screen, props: props ?? {} };
  state.unreadCards.push(card);
  show(card);
}

export function tellUnread(): void {
  state.unreadCards = state.unreadCards.filter(({ screen }) => openerOf(screen));
  state.unreadCards.forEach(show);
}

const show = ({ id, screen, props }: Card): void =>
  whenFree(() => {
    open(screen as keyof Screens, props as never);
    later(OPEN_MS, () => whenFree(() => isRead(id)));
  });

function isRead(card: Card['id']): void {
  state.unreadCards = state.unreadCards.filter(({ id }) => id !== card);
  saveGame();
}
