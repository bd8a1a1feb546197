import { beforeEach, expect, it } from 'vitest';
import { career, recordPage, song, useCareer } from '../../../../testing/careers';
import { playToTheEnd } from '../../../../testing/tour-to-the-end';
import { setChance } from '../../../core/chance';
import { CHART_DATA } from '../../../core/chart-world';
import type { ChartArtist } from '../../../core/record/chart';
import type { Tour } from '../../../core/record/tour';
import type { TourStop } from '../../../core/record/tour-stop';
import { state } from '../../../core/state';
import { type Difference, differenceFor } from '../ahead';
import { changePlan } from '../draft/draft';
import { launchTour } from '../draft/launch';
import { withNights } from '../draft/nights';
import { planTour } from '../planning/begin';
import { nightIn, planned } from '../route/planned-stop';
import { venueWithId } from '../venues/venue-catalogue';
import { awaitedGuest, cvtTourGuestAccept, guestBrings, offerGuest } from './guests';
import { beginFlashSale, onFlashSale, promoted, promoteShow } from './ticket-controls';

beforeEach(() => {
  recordPage();
  setChance(() => 0.5);
  CHART_DATA.artists = [{ id: 1, name: 'Juno', totalFans: 400_000, buzz: 100 } as ChartArtist];
});

/** A tour with a single show in six weeks. Its tickets have just gone on sale. */
function onSale(fans: number, hall: string): { tour: Tour; stop: TourStop } {
  const songs = Array.from({ length: 12 }, () => song({ streams: fans * 15, quality: 72 }));
  useCareer(career({ week: 100, fans, buzz: 5 * Math.sqrt(fans), cash: 1e8, country: 'US', songs }));
  planTour();
  const night = planned(nightIn(venueWithId(hall)!, 106));
  changePlan({ ...withNights({ ...state.tourDraft!, stops: [] }, [night]), reach: 'national' });
  launchTour();
  const tour = state.tour as Tour;
  return { tour, stop: tour.schedule[0]! };
}

/** Plays a show with and without a measure taken in the first week, and compares the difference with the forecast. */
function measure(
  fans: number,
  hall: string,
  foretell: (tour: Tour, stop: TourStop) => Difference,
  act: (id: string) => void,
) {
  onSale(fans, hall);
  const without = { net: playToTheEnd(), sold: (state.tour as Tour).schedule[0]!.ticketsSold! };
  const { tour, stop } = onSale(fans, hall);
  const foretold = foretell(tour, stop);
  act(stop.id);
  const net = playToTheEnd() - without.net;
  return { foretold, sold: stop.ticketsSold! - without.sold, net };
}

const promote = (fans: number, hall: string) =>
  measure(fans, hall, (tour, stop) => differenceFor(tour, stop, promoted(stop)), promoteShow);
const sellForLess = (fans: number, hall: string) =>
  measure(fans, hall, (tour, stop) => differenceFor(tour, stop, onFlashSale()), beginFlashSale);

it.each([
  ['a campaign for a club', () => promote(3_000, 'bowery')],
  ['a campaign for an arena', () => promote(412_000, 'msg')],
  ['a flash sale in an arena', () => sellForLess(412_000, 'msg')],
  ['a flash sale in a stadium', () => sellForLess(62e6, 'metlife')],
])('foretells what %s changes by the night of the show', (_what, play) => {
  const { foretold, sold, net } = play();
  if (process.env.PRINT) console.table({ [_what]: { sold, net: Math.round(net) } });
  expect(foretold.sold).toBe(sold);
  expect(foretold.net).toBeCloseTo(net, 0);
});

it('brings people to an arena who would not have come, and is not sold for a full stadium', () => {
  expect(promote(412_000, 'msg')).toMatchObject({
    net: expect.toSatisfy((dollars: number) => dollars > 5_000),
  });
  const { stop } = onSale(62e6, 'metlife');
  const { cash } = state;
  expect(() => promoteShow(stop.id)).toThrow('Everyone who wants to be there will have a ticket anyway.');
  expect(state.cash).toBe(cash);
});

it('begins neither for a show that is due', () => {
  const { stop } = onSale(412_000, 'msg');
  state.week = stop.scheduledWeek;
  expect(() => beginFlashSale(stop.id)).toThrow("It's due this week.");
  expect(() => promoteShow(stop.id)).toThrow("It's due this week.");
});

it('never fills an arena by promotion alone', () => {
  const { tour, stop } = onSale(412_000, 'msg');
  const much = (campaigns: number) => differenceFor(tour, stop, { campaigns }).sold;
  expect(much(100)).toBeLessThan(much(1) * 2.2);
});

it('sells tickets for a guest, as acts on the bill do', () => {
  const { foretold, sold, net } = measure(
    412_000,
    'msg',
    (_tour, stop) => {
      offerGuest(stop.id, 1);
      const awaited = awaitedGuest()!;
      const brings = guestBrings(awaited);
      return { ...brings, net: brings.net + awaited.offer.fee };
    },
    cvtTourGuestAccept,
  );
  expect(sold).toBeGreaterThan(500);
  expect([foretold.sold, Math.round(foretold.net)]).toEqual([sold, Math.round(net)]);
});
