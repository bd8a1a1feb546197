/*
 * Tests what artists ask for and how an offer becomes a place on the bill. The first two tests
 * call artistFee directly; the others go through makeOffer, counteroffer, acceptOffer and dropAct
 * and read the result from the shared offer and the tour draft. Both live in the career, so each
 * test starts with a new one and a newly planned tour.
 */
import { beforeEach, expect, it } from 'vitest';
import { career, recordPage, song, useCareer } from '../../../../testing/careers';
import type { ChartArtist } from '../../../core/record/chart';
import { state } from '../../../core/state';
import { artistFee } from '../artist-fee';
import { changePlan } from '../draft/draft';
import { quote } from '../draft/quote';
import { planTour } from '../planning/begin';
import { nightIn } from '../route/planned-stop';
import { venueWithId } from '../venues/venue-catalogue';
import { acceptOffer, counteroffer, dropAct, makeOffer, offer } from './offers';

// The career has to be in place before planTour, which puts the draft into its state.
beforeEach(() => {
  recordPage();
  useCareer(career({ songs: [1, 2, 3, 4, 5].map(() => song()), country: 'US' }));
  planTour();
});

/**
 * The cast allows an artist with just the fields that the negotiation reads. The fixed name makes
 * two calls stand for the same act.
 */
const artist = (totalFans: number, buzz = 0) => ({ name: 'Juno', totalFans, buzz }) as ChartArtist;
const HALLS = { seats: [4_000, 6_000], expected: 1_000 };

it.each([
  [artist(0), 'headline', HALLS, 25_000],
  [artist(900_000), 'opening', HALLS, 10_000],
  [artist(100_000), 'support', { ...HALLS, seats: [20_000] }, 40_000],
  [artist(0, 5_000), 'headline', { ...HALLS, seats: [20_000] }, 300_000],
  [artist(0), 'support', { ...HALLS, seats: [] }, 6_000],
  [artist(9e9), 'opening', HALLS, 52_500],
] as const)('asks what an artist is worth', (who, role, halls, fee) => {
  expect(artistFee(who, role, halls)).toBe(fee);
});

it('plays for less with a good name on stage', () => {
  state.liveReputation = 100;
  expect(artistFee(artist(0), 'support', HALLS)).toBe(8_500);
});

// The fee of 0 is refused before it counts. 5,000 is the first low offer and is countered with
// 5,400. Meeting that is accepted but doesn't reset the count, so 5,399 is the second low offer
// and closes the talks.
it('ends the talks after two low offers, whatever came between them', () => {
  changePlan({ stops: [] });
  makeOffer(artist(0), 'support');
  expect(() => counteroffer(0)).toThrow('Enter a positive fee.');
  expect(counteroffer(5_000)).toBe('countered');
  expect(offer.value!.fee).toBe(5_400);
  expect(counteroffer(5_400)).toBe('accepted');
  expect(counteroffer(5_399)).toBe('declined');
  expect(offer.value).toBeNull();
});

// The fee is set at 300,000 while one hall is booked. Two other halls replace it later, and the
// quote is still 2 × 300,000.
it('keeps the fee that was agreed, whatever is booked later, and counts headliners too', () => {
  const nights = (...halls: string[]) => halls.map((id) => nightIn(venueWithId(id)!, 20));
  changePlan({ stops: nights('msg') });
  makeOffer(artist(2_500_000), 'headline');
  expect(offer.value!.fee).toBe(300_000);
  acceptOffer();
  changePlan({ stops: nights('wembley', 'bowery') });
  expect(quote(state.tourDraft!).support).toBe(600_000);
});

// Juno becomes the partner on joining an empty bill. Bo comes second, and as Juno is still in the
// lineup, the partner stays, although Bo is the headliner.
it('takes the first act as the partner, in any role', () => {
  planTour('opening');
  makeOffer(artist(0), 'support');
  acceptOffer();
  makeOffer({ ...artist(0), name: 'Bo' }, 'headline');
  acceptOffer();
  expect(state.tourDraft!.partner).toBe('Juno');
});

// The other role makes no difference, because acts are compared by id. With the last act gone,
// there is no first name to fall back on, so the partner becomes empty.
it('has each artist once on the bill, and nobody on it who was taken off', () => {
  makeOffer(artist(0), 'opening');
  acceptOffer();
  makeOffer(artist(0), 'support');
  expect(acceptOffer).toThrow('Each artist can appear once.');
  changePlan({ format: 'support', partner: 'Juno' });
  dropAct('Juno');
  expect(state.tourDraft).toMatchObject({ lineup: [], partner: '' });
});
