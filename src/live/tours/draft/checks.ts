/*
 * Decides whether a tour plan may leave a planning step or be launched, and tells the player what
 * is missing. The simple rules are lists of conditions with a message, and check reports the first
 * one that fails. Ticket sections and venue sizes need arithmetic and are tested apart from them.
 * Each step repeats the rules of the steps before it, because a stored plan can change or grow old
 * in the meantime. The launch adds route conflicts, the real capacities and the question whether a
 * tour is already running.
 */
import { isBlank } from '../../../core/blank';
import { sumOf } from '../../../core/numbers';
import { state } from '../../../core/state';
import { refuse, titled } from '../refuse';
import { conflicts } from '../route/route';
import { createInventory } from '../tickets/inventory';
import { SHARED_FORMATS } from './choices.data';
import { type Step, saleWeeksOf, type TourDraft } from './draft';

/**
 * The message in THE_SHOW spells this number out as a word, so change both together.
 */
export const FEWEST_SONGS = 5;

/**
 * The condition is true if all is well, and the message is for when it isn't. The third entry goes
 * to refuse along with the message. Only the rules of the show have one.
 */
type Check = readonly [stands: (plan: TourDraft) => boolean, otherwise: string, missing?: string];

/**
 * Opening, support and co-headline tours need a name here. For a headline tour the answer is false
 * even if the field is blank.
 */
export const needsPartner = ({ format, partner }: TourDraft): boolean =>
  SHARED_FORMATS.includes(format) && isBlank(partner);

/**
 * The order is the order of reporting: a plan with no title and three songs is only told about the
 * title.
 */
const THE_SHOW: readonly Check[] = [
  [({ title }) => !isBlank(title), 'Give your tour a name.', 'tour-title'],
  [
    ({ setlistOrder }) => setlistOrder.length >= FEWEST_SONGS,
    'Select at least five released songs.',
    'tour-songs',
  ],
  [(plan) => !needsPartner(plan), 'Name the artist sharing the bill.', 'tour-partner'],
];

/**
 * A set, because the rules ask how many different countries there are: three dates in one country
 * count as 1.
 */
const countriesOf = ({ stops }: TourDraft): Set<string> => new Set(stops.map(({ countryId }) => countryId));
const regionsOf = ({ stops }: TourDraft): Set<string> => new Set(stops.map(({ regionId }) => regionId));

/**
 * The empty route must come first. Without dates there are 0 countries and regions, so every reach
 * would fail with a message that misses the point. The second rule counts from the current week:
 * in week 10 with 3 weeks of sale, week 13 is the earliest date allowed.
 */
const THE_ROUTE: readonly Check[] = [
  [({ stops }) => stops.length > 0, 'Book at least one date.'],
  [
    (plan) => plan.stops.every(({ scheduledWeek }) => scheduledWeek >= state.week + saleWeeksOf(plan)),
    'Move early dates after the selling period.',
  ],
  [
    (plan) => plan.reach !== 'world' || countriesOf(plan).size >= 2,
    'A world tour needs dates in at least two countries.',
  ],
  [
    (plan) => plan.reach !== 'regional' || regionsOf(plan).size === 1,
    'Choose world reach for multiple regions.',
  ],
  [
    (plan) => plan.reach !== 'national' || countriesOf(plan).size === 1,
    'A single-country run needs venues in one known country.',
  ],
];

function check(plan: TourDraft, checks: readonly Check[]): void {
  // Stops at the first rule that doesn't hold, so the player gets one thing to put right at a
  // time.
  const failed = checks.find(([stands]) => !stands(plan));
  if (failed) refuse(failed[1], failed[2]);
}

/** Refuses sections that don't add up to a venue. */
function checkSections({ ticketTiers }: TourDraft): void {
  const enabled = ticketTiers.filter((section) => section.enabled);
  // Shares can have decimals, and their sum may miss 100 by a tiny rounding error, hence the
  // tolerance. Disabled sections don't count: 70, 20 and 2 without the 8 for VIP make 92 and are
  // refused. So is a plan with no section enabled, which makes 0.
  if (Math.abs(sumOf(enabled, ({ pct }) => pct) - 100) > 0.0001) {
    refuse('Enabled ticket sections must total 100%.');
  }
  // A trial with 1,000 seats, whose result is dropped. It lets the sections be tried before any
  // date is booked.
  createInventory(1_000, ticketTiers);
}

/** Refuse if something is missing on this step of the plan. */
export const CHECKS: Record<Step, (plan: TourDraft) => void> = {
  show: (plan) => titled('Check your plan', () => check(plan, THE_SHOW)),
  // The sections have their own title, so they are checked apart from the rules. The rules of the
  // show run again, in case the title, the songs or the partner no longer hold.
  route(plan) {
    titled('Check ticket sections', () => checkSections(plan));
    titled('Check your plan', () => check(plan, [...THE_SHOW, ...THE_ROUTE]));
  },
  review: checkLaunch,
};

/** Refuses if the tour can't be launched. */
export function checkLaunch(plan: TourDraft): void {
  const { stops, lineup, ticketTiers } = plan;
  // Unlike check, this gathers all the reasons and shows them in one message, since conflicts
  // returns a list.
  const reasons = conflicts(stops, lineup);
  titled('Route conflict', () => reasons.length > 0 && refuse(reasons.join(' ')));
  titled('Check ticket setup', () => {
    checkSections(plan);
    // With no dates the loop does nothing. The first rule of THE_ROUTE catches that case further
    // down.
    for (const { maxCapacity, venueCapacity } of stops) {
      // A capacity must be a whole number no larger than the venue: in a hall of 500, 450 is fine,
      // but 449.5 and 501 are not. An empty or invalid number fails the first test.
      const isFine = Number.isInteger(maxCapacity) && maxCapacity <= venueCapacity;
      if (!isFine) refuse('Check venue capacities.');
      // The sections are tried again with the real size of each date, because 1,000 seats prove
      // little for a small room: 2% of 20 seats is not even half a seat.
      createInventory(maxCapacity, ticketTiers);
    }
  });
  titled('Cannot launch tour', () => {
    // The weeks may have moved on since the route was checked, and a date that was late enough
    // then can be too early now.
    check(plan, [...THE_SHOW, ...THE_ROUTE]);
    // Only the launch asks this. The checks of the first two steps don't, so a running tour
    // doesn't stop the player from getting through them.
    if (state.tour.active) refuse('A tour is already active.');
  });
}
