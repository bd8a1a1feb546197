/*
 * Runs the talks that bring a guest into the open session. A request is checked against the
 * player's buzz and then cash, and after a pause a draw decides it. A yes adds the guest to the
 * session, a no brings the menu back later, and both move the relation with the artist. Room is
 * checked on opening the menu and again on adding, because several requests can be waiting at
 * once.
 */
import { handleOf } from '../../../common/accounts';
import { adjustChirpRelationship, chirpRelation } from '../../../common/chirp-relations';
import { chance, pick } from '../../../core/chance';
import { formatMoney } from '../../../core/format';
import { open, showToast, updateUI } from '../../../core/page';
import { Refusal } from '../../../core/refusal';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import type { CollabCandidate } from '../../../world/artists/collab-pool';
import { MOST_GUESTS } from '../../catalog/guest-lists';
import { changeSession, laterInSession, session } from '../session';

const THINKING = 2_000;
const REASONS = [
  'schedule conflict',
  'creative differences',
  'they just released an album',
  'they want more money',
] as const;

type Terms = Pick<CollabCandidate, 'name' | 'price' | 'requiredBuzz' | 'willingness'>;

/** The answer of an artist who was asked to join a song. */
export type CollabAnswer =
  | { kind: 'ignored'; name: string; requiredBuzz: number }
  | { kind: 'accepted'; name: string; price: number }
  | { kind: 'declined'; reason: string };

export function openAdvancedCollabMenu(): void {
  if (!session.value) return;
  checkRoom();
  open('collab-menu');
}

function checkRoom(): void {
  if (session.value && session.value.collabs.length >= MOST_GUESTS) {
    throw new Refusal('Limit Reached', sentence`Max ${MOST_GUESTS} collaborators allowed.`);
  }
}

/** Asks an artist to join the song. The fee is paid when the song is recorded. */
export function attemptCollabNegotiation(terms: Terms): void {
  const { name, price, requiredBuzz } = terms;
  // Buzz equal to the requirement is enough. An ignored request ends here, with no draw and no
  // change to the relation.
  if (state.buzz < requiredBuzz) {
    open('collabAnswer', { kind: 'ignored', name, requiredBuzz });
    return;
  }
  if (price > 0 && state.cash < price) {
    throw new Refusal('Insufficient Funds', sentence`You need ${formatMoney(price)} for the feature fee.`);
  }
  showToast('Negotiating...', sentence`Talking to ${name}'s management...`, 'info');
  laterInSession(THINKING, () => decide(terms));
}

function decide(terms: Terms): void {
  const { name, price } = terms;
  const handle = handleOf(name);
  if (!chance(acceptance(terms))) {
    adjustChirpRelationship(handle, -1);
    open('collabAnswer', { kind: 'declined', reason: pick(REASONS) });
    // The song may have filled up during this second pause. Then the menu refuses to open and the
    // answer stays on the page.
    laterInSession(THINKING, openAdvancedCollabMenu);
  } else {
    // This comes first because it throws for a duplicate or a full song, and then neither the
    // relation nor the answer may follow.
    addCollabToSession(name, price);
    adjustChirpRelationship(handle, 4);
    open('collabAnswer', { kind: 'accepted', name, price });
  }
  updateUI();
}

/** How much the artist would like to work with the player, from 5 to 99. */
export function eagerness({ name, willingness }: Terms): number {
  // A willingness of 0.3 and a relation of 80 give 30 + 13.5, rounded to 44.
  const eager = Math.round(willingness * 100 + (chirpRelation(handleOf(name)) - 50) * 0.45);
  return Math.min(99, Math.max(5, eager));
}

/** The chance of a yes. */
export function acceptance({ name, requiredBuzz, willingness }: Terms): number {
  // Exactly twice the required buzz earns no bonus. The relation counts from a neutral 50, so 80
  // adds 0.2 and 0 takes away a third.
  const fame = state.buzz > 2 * requiredBuzz ? 0.3 : 0;
  const sympathy = (chirpRelation(handleOf(name)) - 50) / 150;
  return Math.min(0.95, Math.max(0.05, willingness + fame + sympathy));
}

export function addCollabToSession(name: string, price: number): void {
  const { collabs = [] } = session.value ?? {};
  // Checked before the room, so a repeated name on a full song is reported as a duplicate.
  if (collabs.some((guest) => guest.name === name)) throw new Refusal('Error', 'Artist already added!');
  checkRoom();
  changeSession({ collabs: [...collabs, { name, price }] });
}
