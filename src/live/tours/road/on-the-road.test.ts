/*
 * Plays through what can happen to a running tour: cancelling, moving and rehousing dates, guests,
 * prices, merchandise, the crew and the recordings. Each test builds its career with `onTour` and
 * then calls the same functions as the game, checking both the results and the refusals. Chance is
 * fixed at one half before each test, so that drawn figures can be compared exactly. Many tests
 * read `upfrontCost` first, because the tour already has costs before the test spends anything.
 */
import { beforeEach, describe, expect, it, test } from 'vitest';
import { career, type PageRecord, recordPage, song, useCareer } from '../../../../testing/careers';
import { tourOnSale } from '../../../../testing/tours';
import { setChance } from '../../../core/chance';
import { CHART_DATA } from '../../../core/chart-world';
import type { Career } from '../../../core/record/career';
import type { ChartArtist } from '../../../core/record/chart';
import type { Tour } from '../../../core/record/tour';
import { state } from '../../../core/state';
import { rehearse } from '../rehearsal';
import { bringToStand, dropFromTours } from '../tour-merch';
import type { TourVenue } from '../venues/venue';
import { cancelDate, moveDate } from './change-dates';
import { changeHall, hallsIn } from './change-hall';
import { cvtTourGuestAccept, offerGuest } from './guests';
import { createTourLiveRelease } from './live-release';
import { beginFlashSale, changePrices, promoteShow } from './ticket-controls';
import { cvtTourRest } from './tour-controls';

let page: PageRecord;
beforeEach(() => {
  page = recordPage();
  setChance(() => 0.5);
});

/** On the road in week 10, with dates before and after that. */
function onTour(fields: Partial<Career> = {}, tour: Partial<Tour> = {}): Tour {
  useCareer(career({ week: 10, cash: 50_000, fans: 10_000, buzz: 100, ...fields }));
  const running = tourOnSale({ scale: 'small', seats: 500, price: 20, saleWeeks: 2, dates: 6 });
  // `Object.assign` returns the tour it was given, so the returned tour and the one in the state
  // are the same object. Fields passed by a test win over the phase.
  state.tour = Object.assign(running, { phase: 'on_road', ...tour });
  return running;
}

describe('a date that is still to come', () => {
  it('can be called off, which fans remember', () => {
    // The rest pattern copies the tour's fields before the cancellation, so `tour.upfrontCost`
    // below is the old value to compare with.
    const { schedule, ...tour } = onTour({ buzz: 1, liveReputation: 9 });
    Object.assign(schedule[0]!.inventory!.lines[0]!, { sold: 3, gross: 60 });
    cancelDate(schedule[0]!.id);
    // The second call must do nothing: the reputation goes from 9 to 7 once, and the buzz ends at
    // 0.
    cancelDate(schedule[0]!.id);
    expect(schedule[0]).toMatchObject({
      status: 'cancelled',
      cancelledWeek: 10,
      inventory: { refunded: 60 },
    });
    expect([state.tour.currentStopIndex, state.buzz, state.liveReputation]).toEqual([1, 0, 7]);
    // The 60 for refunded tickets does not come out of the player's cash.
    expect(state.cash).toBe(50_000);
    expect(tour.upfrontCost).toBe((state.tour as Tour).upfrontCost);
  });

  it('moves to another week, with its tickets', () => {
    const { schedule } = onTour();
    const [first] = schedule;
    expect(schedule.map(({ scheduledWeek }) => scheduledWeek)).toEqual([12, 12, 13, 13, 14, 14]);
    expect(() => moveDate(first!.id, 13)).toThrow('At most two shows per game week.');
    // Week 13 still holds two shows, but one is now performed, and that leads to a different
    // refusal.
    Object.assign(schedule[2]!, { status: 'completed' });
    expect(() => moveDate(first!.id, 13)).toThrow('That week is fully booked.');
    expect(() => moveDate(first!.id, 9)).toThrow('Choose this week or a future week.');
    moveDate(first!.id, 15);
    expect(first).toMatchObject({
      scheduledWeek: 15,
      calendar: { week: 3 },
      inventory: { cancelled: false },
    });
    // Week 11 is free and in the future, so only the two weeks of selling can rule it out.
    state.tour.phase = 'selling';
    expect(() => moveDate(first!.id, 11)).toThrow('Choose a week after the remaining selling period.');
  });

  it('moves to another hall of its city, where that has room for everybody', () => {
    const [small, large] = hallsIn({ city: 'London' }).sort((one, other) => one.cap - other.cap) as [
      TourVenue,
      TourVenue,
    ];
    // Exactly the difference in cost between the halls, so the move must leave a cash of 0.
    const tour = onTour({ cash: large.extraCost - small.extraCost });
    const stop = Object.assign(tour.schedule[0]!, { city: 'London', venueId: small.id });
    stop.inventory!.lines[0]!.sold = 300;
    expect(() => changeHall(stop.id, tour.schedule[1]!.venueId ?? '', 500)).toThrow(
      'Choose an available venue',
    );
    expect(() => changeHall(stop.id, large.id, large.cap + 1)).toThrow('Capacity must fit the venue.');
    // Refused although only 300 tickets are sold: the new capacity is not just compared with the
    // total.
    expect(() => changeHall(stop.id, large.id, 400)).toThrow(
      'This capacity would remove already-sold seats.',
    );
    // None of the refused changes may have touched the stop.
    expect(stop.venueId).toBe(small.id);
    changeHall(stop.id, large.id, large.cap);
    expect(stop).toMatchObject({
      venue: large.name,
      maxCapacity: large.cap,
      inventory: { capacity: large.cap },
    });
    expect(state.cash).toBe(0);
    // Going back to the cheaper hall is allowed without cash, but gives no money back.
    changeHall(stop.id, small.id, 500);
    expect(state.cash).toBe(0);
  });

  it('has room for two guests, who are paid when the player has agreed', () => {
    CHART_DATA.artists = [1, 2, 3].map(
      (id) => ({ id, name: `Guest ${id}`, totalFans: 0, buzz: 0 }) as ChartArtist,
    );
    const tour = onTour();
    const paid = tour.upfrontCost;
    const { id } = tour.schedule[0]!;
    // The offer to guest 3 is replaced by the next one before it is answered. The id given as text
    // must still find the artist with the number 1.
    offerGuest(id, 3);
    offerGuest(id, '1');
    expect([state.cash, tour.pendingGuest]).toMatchObject([50_000, { name: 'Guest 1', index: 0 }]);
    cvtTourGuestAccept();
    // The offer was cleared by the first answer, so this must not pay or invite again.
    cvtTourGuestAccept();
    expect(() => offerGuest(id, 1)).toThrow('This artist is on the guest list.');
    offerGuest(id, 2);
    cvtTourGuestAccept();
    expect(() => offerGuest(id, 3)).toThrow('Two guests per show.');
    expect(tour.schedule[0]!.guests).toMatchObject([{ name: 'Guest 1', fee: 6_000 }, { name: 'Guest 2' }]);
    // Two fees of 6,000 leave 38,000 of the 50,000, and the same 12,000 is added to the costs of
    // the tour.
    expect([state.cash, tour.upfrontCost - paid]).toEqual([38_000, 12_000]);
  });

  it('sells for other prices, at a discount and with promotion', () => {
    const tour = onTour();
    const { id } = tour.schedule[0]!;
    const prices = { ga: 30, floor: 40, vip: 90, platinum: 300 };
    expect(() => changePrices(id, { ...prices, vip: 0 })).toThrow('Every section needs a positive price.');
    // One bad price rejects the whole set, so none of the others may be stored.
    expect(tour.schedule[0]!.priceOverrides).toBeUndefined();
    const paid = tour.upfrontCost;
    changePrices(id, prices);
    beginFlashSale(id);
    promoteShow(id);
    // Both run up to week 11, the one after the current week.
    expect(tour.schedule[0]).toMatchObject({ priceOverrides: prices, discountUntil: 11, campaignWeek: 11 });
    expect([state.cash, tour.upfrontCost - paid]).toEqual([45_000, 5_000]);
    expect(() => promoteShow(id)).toThrow('One campaign per show per week.');
    expect(() => beginFlashSale(id)).toThrow('The next weekly batch will use the discount.');
  });
});

it('sells no more of what left the store', () => {
  const { setup } = onTour({}, {});
  bringToStand(['7', '8']);
  // The stand holds ids as text while the store drops them by number; they must still match. When
  // the last item goes, the tour stops selling merchandise.
  dropFromTours(7);
  expect([setup.merchItemIds, setup.merch]).toEqual([['8'], true]);
  dropFromTours(8);
  expect([setup.merchItemIds, setup.merch]).toEqual([[], false]);
});

describe('the crew', () => {
  it('rehearses once a week, three times in all', () => {
    const act = {
      name: 'Bo',
      artistId: 1,
      buzz: 1,
      fans: 1,
      role: 'support',
      fee: 1,
      unavailableWeeks: [],
    } as const;
    // The list is given afresh because `as const` makes the one in `act` read-only, which a lineup
    // does not accept.
    const tour = onTour({}, { lineup: [{ ...act, unavailableWeeks: [] }] });
    const paid = tour.upfrontCost;
    rehearse();
    expect(tour.upfrontCost - paid).toBe(6_000);
    expect(() => rehearse()).toThrow('One rehearsal per game week.');
    // The week itself is the counter and ends at 13. So the last rehearsal falls in a new week and
    // can only be refused for the limit of three.
    for (state.week = 11; state.week < 13; state.week++) rehearse();
    expect(() => rehearse()).toThrow('Maximum three rehearsal levels.');
    expect([tour.rehearsalLevel, state.cash]).toEqual([3, 32_000]);
  });

  // Morale rises by 15 but stops at 100, so 90 gives 100 and 20 gives 35. Energy that is already
  // above 100 is not pulled down.
  it.each([
    [90, 95, 100, 100],
    [20, 120, 35, 120],
  ])('rests at a morale of %i', (morale, energy, rested, fresh) => {
    const tour = onTour({ energy }, { morale });
    cvtTourRest();
    expect([tour.morale, state.energy]).toEqual([rested, fresh]);
    expect(cvtTourRest).toThrow('You can take one crew recovery session per game week.');
  });
});

describe('a tour is recorded', () => {
  // Carries both what a live version takes over, such as credits and the sample, and what it must
  // earn itself, such as certification and chart run.
  const hit = () =>
    song({
      title: 'Tide',
      quality: 80,
      streams: 9e6,
      debutStreams: 40_000,
      writerCredits: ['Ada Quill'],
      sampleData: { songTitle: 'Reef', artistName: 'Mo Vance' } as never,
      hasUncleared: true,
      certification: 'Gold',
      peakRank: 1,
      chartRun: [{ week: 1, rank: 1 }],
    });
  // Completes the first shows of the tour, three at most, as there are three ticket figures. The
  // second and third tie at 500 to test which one counts as the fullest.
  const played = (tour: Tour, shows = 3) => {
    tour.schedule.slice(0, shows).forEach((stop, place) => {
      Object.assign(stop, { status: 'completed', ticketsSold: [300, 500, 500][place], reviewScore: 90 });
    });
    return tour;
  };

  it('as an album of new songs, which are liked like the old ones but have their own results', () => {
    const original = hit();
    const tour = played(onTour({ songs: [original] }));
    createTourLiveRelease('album');
    // Must be ignored: there is still one live song beside the original, and the cash below shows
    // one payment.
    createTourLiveRelease('album');
    const [album] = state.projects;
    expect(state.songs).toHaveLength(2);
    const live = state.songs[0]!;
    // The first of the two fullest shows.
    expect(album).toMatchObject({ title: `${tour.name} (Live)`, songs: [live.id], recordingCity: 'Bergen' });
    // Quality is 80 + 90 / 20 - 4 = 80.5, rounded up. The 1,300 visitors all count for the only
    // song and give two streams each.
    expect(live).toMatchObject({
      title: 'Tide (Live)',
      quality: 81,
      streams: 2_600,
      weeklyStreams: 988,
      debutStreams: 40_000,
      writerCredits: ['Ada Quill'],
      project: album!.id,
      trackNumber: 1,
      // Its owner may still find the sample.
      sampleData: { songTitle: 'Reef' },
      hasUncleared: true,
    });
    expect([live.certification, live.peakRank, live.chartRun, live.releaseWeek]).toEqual([
      undefined,
      undefined,
      [],
      10,
    ]);
    expect([state.cash, state.buzz, tour.liveAlbumId]).toEqual([35_000, 122, album!.id]);
    expect(state.transactions[0]).toMatchObject({
      category: 'Tour Live Album',
      amount: -15_000,
      date: 'Jan 2024',
    });
  });

  it('or as a film of its fullest night', () => {
    played(onTour());
    createTourLiveRelease('film');
    // The calculation only reaches 8,150 views, so this is the minimum.
    expect(state.videos).toMatchObject([
      { title: 'The Long Way Round: Live in Bergen', duration: '01:32:00', views: 10_000 },
    ]);
    expect(page.toasts.at(-1)).toMatchObject({ message: '10.0K premiere views.' });
  });

  // Each row breaks one rule and meets the others; the last number is how many shows were played.
  // The second is a single dollar short.
  test.each<[string, Partial<Career>, number]>([
    ['Complete at least three shows first.', {}, 2],
    ['This production costs $15.0K.', { cash: 14_999 }, 3],
    ['This tour has no songs available to record.', { songs: [] }, 3],
  ])('unless it can’t be: %s', (message, fields, shows) => {
    played(onTour({ songs: [hit()], ...fields }), shows);
    const { cash } = state;
    expect(() => createTourLiveRelease('album')).toThrow(message);
    expect([state.cash, state.projects]).toEqual([cash, []]);
  });
});
