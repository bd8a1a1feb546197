/*
 * Follows a tour from the empty plan through its checks and bookings to the launch, and on to
 * dates that are added while it runs. Each test starts with the same career in week 10 and a ready
 * plan for clubs, and changes only what it is about. Drafts must cost nothing until the launch,
 * while dates of a running tour are paid at once. Most expectations therefore compare the cash
 * with a quote or with the cost kept on the tour.
 */
import { beforeEach, expect, it } from 'vitest';
import { career, type PageRecord, recordPage, song, useCareer } from '../../../../testing/careers';
import { plannedTour } from '../../../../testing/planned-tour';
import type { Tour } from '../../../core/record/tour';
import { state } from '../../../core/state';
import { batch, beginBatch, chooseRoute, confirmBatch, previewRoute } from '../booking/batch';
import { bookNight, dropNight } from '../booking/book-night';
import { CHECKS, checkLaunch } from '../draft/checks';
import { changePlan, STEPS, type TourDraft } from '../draft/draft';
import { launchTour } from '../draft/launch';
import { quote } from '../draft/quote';
import { acceptOffer, makeOffer } from '../lineup/offers';
import { conflicts } from '../route/route';
import { venueWithId } from '../venues/venue-catalogue';
import { checkArtwork } from './artwork';
import { chooseFormat, planTour } from './begin';
import { planner } from './planner';

let page: PageRecord;
/**
 * Read anew at each call, because planning and launching replace the objects in the state.
 */
const plan = (): TourDraft => state.tourDraft!;
const tour = (): Tour => state.tour as Tour;

// Six released songs are one more than a tour needs. The 60,000 in cash is the amount that later
// tests expect to find untouched.
beforeEach(() => {
  page = recordPage();
  const songs = [1, 2, 3, 4, 5, 6].map((streams) => song({ streams }));
  useCareer(career({ week: 10, cash: 60_000, fans: 4_000, buzz: 40, country: 'UK', songs }));
  state.tourDraft = plannedTour({ type: 'club' });
});

/**
 * Books the full house unless a number of seats is given.
 */
const book = (id: string, week: number, seats?: number) => {
  const venue = venueWithId(id)!;
  bookNight('draft', { venue, week, seats: seats ?? venue.cap });
};

it('opens an empty plan, with the rehearsals that were paid for the last one', () => {
  changePlan({ rehearsalCost: 5_000, rehearsalLevel: 1, rehearsedWeek: 10 });
  planTour('residency');
  // The title is empty again, which shows that a new plan replaced the fixture, but all three
  // rehearsal fields were carried over.
  expect(plan()).toMatchObject({
    ...{ title: '', format: 'residency', reach: 'regional', scale: 'small', transport: 'bus', saleWeeks: 2 },
    ...{ setlistOrder: [], stops: [], merchItemIds: [], step: 1 },
    ...{ rehearsalCost: 5_000, rehearsalLevel: 1, rehearsedWeek: 10 },
  });
  expect(() => CHECKS.show(plan())).toThrow('Give your tour a name.');
});

// `planTour` keeps a draft only if its `openedWeek` is the current week. Closing the planner
// clears that field, and a new week no longer matches it, so both lead to an empty title.
it.each<[string, () => void, string]>([
  ['goes on with a plan after a phone has left the game for a link', () => {}, 'Nights'],
  ['forgets a plan that the player closes', planner.stepBack, ''],
  ['forgets a plan that was left behind in another week', () => state.week++, ''],
])('%s', (_, leave, title) => {
  planTour();
  changePlan({ title: 'Nights' });
  leave();
  planTour();
  expect(plan().title).toBe(title);
});

it('begins with the first step again for another role', () => {
  planTour();
  changePlan({ title: 'Nights', step: 3 });
  // Asking for a role in the same week changes the open plan instead of replacing it, so the title
  // stays while the step goes back from 3 to 1.
  planTour('support');
  expect(plan()).toMatchObject({ title: 'Nights', format: 'support', step: 1 });
});

it('leads through every step, and pays only after the review', () => {
  // Quoted first, since no draft is left to quote once the last step is done.
  const { total } = quote(plan());
  const seen = STEPS.map(() => {
    // The name has to be read before `goOn`, which moves to the next step or, at the end, drops
    // the plan. The cash is read afterwards, so it shows what that step took.
    const { name } = planner.at(plan());
    planner.goOn();
    return [name, state.cash];
  });
  expect(seen).toEqual(STEPS.map((name) => [name, name === 'review' ? 60_000 - total : 60_000]));
  expect([state.tourDraft, page.opened]).toEqual([null, [['world'], ['touring']]]);
});

it('puts a plan on sale', () => {
  const { total } = quote(plan());
  launchTour();
  expect([state.cash, state.tourDraft]).toEqual([60_000 - total, null]);
  expect(tour()).toMatchObject({
    phase: 'selling',
    launchWeek: 10,
    schemaVersion: 3,
    upfrontCost: total,
    playerGateShare: 1,
    region: { id: 'EU' },
  });
  const { inventory, venueCapacity, calendar } = tour().schedule[0]!;
  // The sections together may miss a little of the house, but less than 2 percent: of 1,000 seats,
  // more than 980 must belong to a section.
  expect(inventory!.lines.reduce((seats, line) => seats + line.capacity, 0)).toBeGreaterThan(
    venueCapacity! * 0.98,
  );
  expect(calendar).toBeDefined();
  expect(page.toasts.at(-1)).toMatchObject({ title: 'Tour Launched' });
});

// Each change breaks one rule of a plan that is otherwise ready. A title of one space counts as
// none.
it.each<[string, Partial<TourDraft>]>([
  ['Give your tour a name.', { title: ' ' }],
  ['Select at least five released songs.', { setlistOrder: [1, 2, 3, 4] }],
  ['Name the artist sharing the bill.', { format: 'support' }],
  ['Book at least one date.', { stops: [] }],
  ['A world tour needs dates in at least two countries.', { reach: 'world' }],
  ['Move early dates after the selling period.', { saleWeeks: 3 }],
])('says "%s"', (message, change) => {
  changePlan(change);
  expect(() => checkLaunch(plan())).toThrow(message);
  // The launch has to refuse with the same message, and before it takes any cash or starts the
  // tour.
  expect(launchTour).toThrow(message);
  expect([state.cash, state.tour.active]).toEqual([60_000, false]);
});

it('takes nothing from whoever lacks a dollar, and all from whoever has just enough', () => {
  const { total } = quote(plan());
  state.cash = total - 1;
  expect(launchTour).toThrow('Not enough cash for the prepaid setup.');
  state.cash = total;
  launchTour();
  expect(state.cash).toBe(0);
  // With a tour under way, `planTour` opens that tour and returns before its checks, so no new
  // draft appears.
  expect(() => planTour()).not.toThrow();
  expect(state.tourDraft).toBeNull();
});

it.each([
  [60, 40, true],
  [60, 39.9, false],
])('sells %d% and %d% of the seats', (one, other, isFine) => {
  // Only enabled sections count towards the total, so all but the first two are switched off. Then
  // 60 and 40 pass, while 60 and 39.9 make 99.9 and are refused.
  const [ga, floor, ...rest] = plan().ticketTiers;
  changePlan({
    ticketTiers: [
      { ...ga!, pct: one },
      { ...floor!, pct: other },
      ...rest.map((section) => ({ ...section, enabled: false })),
    ],
  });
  const check = () => CHECKS.route(plan());
  if (isFine) expect(check).not.toThrow();
  else expect(check).toThrow('Enabled ticket sections must total 100%.');
});

it('takes artwork of up to 4 MB', () => {
  // That is 4,194,304 bytes. The limit itself is still allowed, and one byte more is not.
  const size = 4 * 1024 * 1024;
  expect(() => checkArtwork({ size })).not.toThrow();
  expect(() => checkArtwork({ size: size + 1 })).toThrow('Choose an image under 4 MB.');
});

it('books nights where the plan has room for them', () => {
  changePlan({ stops: [], reach: 'regional', saleWeeks: 2 });
  // Selling for 2 weeks from week 10 makes week 12 the first that can be booked.
  expect(() => book('olympia', 11)).toThrow('Choose a week after the remaining selling period.');
  expect(() => book('olympia', 12, 2_001)).toThrow('Open capacity must fit this venue.');
  book('olympia', 12);
  book('wembley', 12, 500);
  // The last venue decides, and removing it changes nothing.
  expect(plan().scale).toBe('stadium');
  dropNight(plan().stops[1]!.id);
  expect(plan().scale).toBe('stadium');
  // Fills week 12 with two shows again, or the next booking would not be refused.
  book('wembley', 12, 500);
  expect(() => book('olympia', 12)).toThrow('At most two shows per game week.');
  expect(() => book('tokyo_dome', 20)).toThrow('A regional tour stays in its original region.');
  changePlan({ reach: 'national' });
  expect(() => book('wembley', 20)).toThrow('A single-country run stays in France.');
  changePlan({ format: 'residency' });
  expect(() => book('paradiso', 20)).toThrow('A single-country run stays in France.');
  // Nights in a draft are not paid when they are booked.
  expect(state.cash).toBe(60_000);
});

it('books a night of a running tour at once, the longer way included', () => {
  launchTour();
  const nights = tour().schedule.length;
  Object.assign(state, { cash: 400_000 });
  const venue = venueWithId('tokyo_dome')!;
  // Set on the tour directly, because a date in Tokyo lies outside the region of the tour.
  tour().reach = 'world';
  const before = tour().upfrontCost;
  bookNight('active', { venue, week: 30, seats: 9_000 });
  const paid = 400_000 - state.cash;
  // The venue, basic lights, the bus, and the way to another region.
  expect(paid).toBe(220_000 + 1_000 + 5_000 + 20_000);
  expect(tour().upfrontCost - before).toBe(paid);
  expect(tour().schedule.at(-1)).toMatchObject({ bookingCost: paid, addedWeek: 10, maxCapacity: 9_000 });
  // The first night took 246,000 and left 154,000, which doesn't even cover the 220,000 for the
  // venue.
  expect(() => bookNight('active', { venue, week: 31, seats: 9_000 })).toThrow('Not enough cash');
  expect(tour().schedule).toHaveLength(nights + 1);
});

it('builds twenty dates on two continents, with an act that shares the bill', () => {
  changePlan({ stops: [], reach: 'world' });
  chooseFormat('coheadline');
  makeOffer({ name: 'Juno', totalFans: 0, buzz: 0 } as never, 'headline');
  acceptOffer();
  expect(plan().partner).toBe('Juno');
  beginBatch('draft');
  chooseRoute({ count: 20, countries: ['FR', 'JP'], type: 'club' });
  previewRoute();
  // A preview must leave the plan alone. The dates go into it when the batch is confirmed, which
  // also clears the batch.
  expect(plan().stops).toHaveLength(0);
  expect(confirmBatch()).toBe(true);
  expect(batch.value).toBeNull();
  expect(conflicts(plan().stops, plan().lineup)).toEqual([]);
  // The twenty dates were planned with only 60,000 in cash. Money matters at the launch.
  state.cash = 10_000_000;
  launchTour();
  expect(tour()).toMatchObject({ totalStops: 20, playerGateShare: 0.5, opener: { name: 'Juno' } });
});

it('books all nights of a residency at its venue', () => {
  changePlan({ stops: [], reach: 'regional', format: 'residency' });
  // This first night settles the venue. The batch then asks for arenas, yet each of its dates must
  // stay at the same place.
  book('paradiso', 12);
  beginBatch('draft');
  chooseRoute({ countries: ['FR'], type: 'arena' });
  previewRoute();
  expect(new Set(batch.value!.dates.map(({ venueId }) => venueId))).toEqual(new Set(['paradiso']));
});

it('adds a batch to a running tour, paid to the dollar', () => {
  launchTour();
  const nights = tour().schedule.length;
  state.cash = 200_000;
  const before = tour().upfrontCost;
  beginBatch('active');
  chooseRoute({ countries: ['GB'], startWeek: 20 });
  previewRoute();
  confirmBatch();
  const added = tour().schedule.slice(nights);
  // No count was chosen, so this is the usual size of a batch.
  expect(added).toHaveLength(10);
  // The costs of the single dates must add up to exactly what was taken, with no dollar lost when
  // shared costs are split.
  expect(added.reduce((sum, { bookingCost }) => sum + bookingCost!, 0)).toBe(200_000 - state.cash);
  expect(tour().upfrontCost - before).toBe(200_000 - state.cash);
  expect(added.every(({ inventory }) => inventory)).toBe(true);
});
