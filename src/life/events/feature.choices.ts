/*
 * Lists the moves that the events feature offers in its present state. Each entry looks at the
 * evening or the parties left and returns a move with its tap, or something falsy when the move
 * makes no sense now. The gala entries each ask for a different stage, so they follow one another
 * as invitation, carpet and end.
 */
import type { Ideas } from '../../../testing/choice';
import { chance, pick } from '../../core/chance';
import { attendEvent, finishEvent, galaPrice, resolveEvent } from './gala';
import { declineInvitation, openEventHub, openInvitations } from './invitations';
import { doorMoney, executeHostedEvent, given, type Party, partiesLeft, partyPrice, planned } from './party';
import { EXTRAS, GUESTS, VENUE_OPTIONS } from './party.data';
import { tonight } from './record';

/**
 * Each extra is in or out by its own coin toss, so a party may have none or all of them.
 */
const anyParty = (): Party => ({
  venue: pick(VENUE_OPTIONS)!,
  guestList: pick(GUESTS)!.id,
  theme: 'luxury',
  extras: EXTRAS.filter(() => chance(0.5)).map(({ id }) => id),
});

export const choices: Ideas = {
  'open an invitation': () => {
    // While an evening is on, no mail is picked at all.
    const mail = !tonight() && pick(openInvitations());
    return mail && { isOnce: true, tap: () => openEventHub(mail.data?.eventId ?? '', mail.id) };
  },
  'go to a gala': () => {
    const here = tonight();
    if (here?.night.stage !== 'invited') return;
    // Drawn once and shared, so that the price announced is the price of the clothes that the tap
    // pays for.
    const style = chance(0.5) ? 'designer' : 'budget';
    return { isOnce: true, price: galaPrice(here.event, style), tap: () => attendEvent(style) };
  },
  'decline it': () =>
    tonight()?.night.stage === 'invited' && chance(0.3) && { isOnce: true, tap: declineInvitation },
  'answer on the red carpet': () =>
    tonight()?.night.stage === 'carpet' && { isOnce: true, tap: () => resolveEvent(chance(0.5)) },
  'leave the gala': () => tonight()?.night.stage === 'over' && { isOnce: true, tap: finishEvent },
  'give a party': () => {
    if (partiesLeft() < 1) return;
    // Made outside the tap for the same reason: price, earnings and the party thrown must belong
    // together.
    const party = anyParty();
    // Clearing the result afterwards takes the place of the player leaving the result page.
    const tap = () => {
      planned.set(party);
      executeHostedEvent();
      given.set(null);
    };
    return { on: party.venue.name, price: partyPrice(party), earns: doorMoney(party) > 0, tap };
  },
};
