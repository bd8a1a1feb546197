/*
 * Runs a hosted party from the choice of a venue to its result. openHostingPlanner checks the
 * yearly limit and the venue fee and puts a default party into planned, which the planner page
 * then edits. executeHostedEvent charges for it, rolls the outcome, books buzz, fans and door
 * money, and records the night in pastEvents. The same history supplies the yearly count, so there
 * is no separate counter to keep in step.
 */
import { addPostToFeed } from '../../common/posts';
import { type Price, pay, receive } from '../../common/price';
import { addNewest } from '../../core/add-newest';
import { uniform } from '../../core/chance';
import { formatCompact } from '../../core/format';
import { count } from '../../core/numbers';
import { updateUI } from '../../core/page';
import { Refusal } from '../../core/refusal';
import { state } from '../../core/state';
import { careerMemory } from '../../core/this-career';
import { EXTRAS, type Extra, GUESTS, type Guests, type Theme, VENUE_OPTIONS, type Venue } from './party.data';
import { fansFromNight } from './record';

export interface Party {
  venue: Venue;
  extras: readonly Extra['id'][];
  guestList: Guests;
  theme: Theme;
}

export interface PartyResult {
  party: Party;
  buzz: number;
  fans: number;
  /** What guests paid at the door, in dollars. */
  door: number;
}

/** The party that the player is planning. */
export const planned = careerMemory<Party | null>(() => null);

/** The last party that the player gave. */
export const given = careerMemory<PartyResult | null>(() => null);

const A_YEAR = 4;
const HOSTED = 'Hosted by You';

/**
 * The outcome text is what tells a hosted party from an attended event in the history, so changing
 * HOSTED would stop older entries from counting.
 */
export const isHosted = ({ outcome }: { outcome: string }): boolean => outcome === HOSTED;

export const venueCalled = (name: string): Venue | undefined =>
  VENUE_OPTIONS.find((venue) => venue.name === name);

/**
 * Compares with the year of the game's date, so the count starts again at zero when that year
 * changes.
 */
export const partiesThisYear = (): number =>
  state.pastEvents.filter((event) => isHosted(event) && event.year === state.date.getFullYear()).length;

export const partiesLeft = (): number => Math.max(0, A_YEAR - partiesThisYear());

export function openHostingPlanner(venue: Venue): void {
  if (partiesLeft() < 1) throw new Refusal('Limit Reached', 'You can only host 4 events per year.');
  // Covers the venue fee alone; add-ons and energy come in later through partyPrice.
  if (state.cash < venue.cost) throw new Refusal('Insufficient Funds', `Need $${formatCompact(venue.cost)}`);
  planned.set(newParty(venue));
}

const newParty = (venue: Venue): Party => ({ venue, extras: [], guestList: 'mix', theme: 'luxury' });

/**
 * Goes through EXTRAS and not through the chosen ids, so an id that is listed twice is still
 * charged and counted once.
 */
const extrasOf = ({ extras }: Party): Extra[] => EXTRAS.filter(({ id }) => extras.includes(id));

export const extrasCost = (party: Party): number => extrasOf(party).reduce((sum, { cost }) => sum + cost, 0);

export const partyPrice = (party: Party): Price & { cash: number } => ({
  cash: party.venue.cost + extrasCost(party),
  energy: 20,
  bookedAs: 'nowhere',
  tooPoor: ['Error', 'Funds updated - Insufficient.'],
  tooTired: ['Tired', 'Need 20 Energy.'],
});

const A_TICKET = 20;

/** Only fans pay at the door, and no more of them come than there are. */
export const doorMoney = ({ venue, guestList }: Party): number =>
  guestList === 'fans' ? A_TICKET * Math.min(venue.capacity, Math.floor(count(state.fans))) : 0;

function howItGoes(party: Party): Omit<PartyResult, 'party'> {
  const { venue, guestList } = party;
  // The guest list's share is the starting value: VIP with DJ and media makes 0.5 + 0.2 + 0.5 =
  // 1.2, so the base is multiplied by 2.2.
  const more = extrasOf(party).reduce(
    (sum, { buzz }) => sum + buzz,
    GUESTS.find(({ id }) => id === guestList)!.buzz,
  );
  // A club with the mixed list and no add-ons starts from 50 × 0.3 = 15. The roll scales that by
  // 0.5 to 1, so the worst night brings 7 after rounding down.
  const buzz = Math.max(1, Math.floor(venue.buzzGain * 0.3 * (1 + more) * (0.5 + 0.5 * uniform(0, 1))));
  return { buzz, fans: fansFromNight(uniform(...venue.fans)), door: doorMoney(party) };
}

export function executeHostedEvent(): void {
  const party = planned.value;
  if (!party) return;
  // Comes before the roll and the bookings, so if the payment throws, no reward or memory is left
  // behind.
  pay(partyPrice(party));
  // Has to be worked out before buzz and fans change below, because fansFromNight reads state.buzz
  // and doorMoney reads state.fans. At 490 buzz the party wins no fans, even if its own reward
  // lifts the total past 500.
  const result = { party, ...howItGoes(party) };
  const { buzz, fans, door } = result;
  const { name } = party.venue;
  if (door > 0) receive({ cash: door, bookedAs: 'nowhere' });
  state.buzz += buzz;
  state.fans += fans;
  addNewest('pastEvents', {
    name,
    date: `Week ${state.week}`,
    year: state.date.getFullYear(),
    outcome: HOSTED,
    buzz,
    fans,
  });
  addPostToFeed(state.name, postOf(party));
  // With the plan gone, a second call returns at the top and doesn't charge again.
  planned.set(null);
  given.set(result);
  updateUI();
}

function postOf({ venue, guestList }: Party): string {
  // The stadium is tested first, so its text also wins for a VIP party there.
  if (venue.id === 'stadium') return 'We just filled an entire stadium. History was made tonight. #Stadium';
  if (guestList === 'vip') return 'The circle keeps getting smaller. #Exclusive #VIPOnly';
  return `Best night ever. Thanks to everyone who came out to ${venue.name}. #${venue.name.replace(/\s/g, '')}`;
}
