import { beforeEach, expect, it } from 'vitest';
import { career, recordPage, song, useCareer } from '../../../../testing/careers';
import type { ChartArtist } from '../../../core/record/chart';
import type { TourLineupAct } from '../../../core/record/tour';
import { state } from '../../../core/state';
import { planTour } from '../planning/begin';
import { changePlan } from '../planning/plan';
import { quote } from '../planning/quote';
import { nightIn } from '../route/planned-stop';
import { venueWithId } from '../venues/venue-catalogue';
import { artistFee } from './artist-fee';
import { acceptOffer, counteroffer, dropAct, makeOffer, offer } from './offers';

beforeEach(() => {
  recordPage();
  useCareer(career({ songs: [1, 2, 3, 4, 5].map(() => song()), country: 'US' }));
  planTour();
});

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

it('holds up to the largest hall that it was made for; for a larger one the act asks what is fair there', () => {
  const star = artist(40e6);
  const fair = (seats: number) => artistFee(star, 'support', { seats: [seats], expected: 0 });
  const support = (...halls: string[]) =>
    quote({ ...state.tourDraft!, stops: halls.map((id) => nightIn(venueWithId(id)!, 20)) }).support;
  changePlan({ stops: [], scale: 'small' });
  makeOffer(star, 'support');
  acceptOffer();
  const [{ fee, largestHall }] = state.tourDraft!.lineup as [TourLineupAct];
  expect([fee, largestHall]).toEqual([fair(1_000), 1_000]);
  expect(support('wembley', 'wembley')).toBe(2 * fair(90_000));
  expect(fair(90_000)).toBeGreaterThan(5 * fee);

  dropAct('Juno');
  changePlan({ stops: ['ovo_hydro', 'olympia'].map((id) => nightIn(venueWithId(id)!, 20)) });
  makeOffer(star, 'support');
  acceptOffer();
  const [{ fee: agreed }] = state.tourDraft!.lineup as [TourLineupAct];
  expect(support('ovo_hydro', 'ovo_hydro', 'wembley')).toBe(2 * agreed + fair(90_000));
  // Older careers have contracts that say nothing of halls.
  changePlan({ lineup: state.tourDraft!.lineup.map(({ largestHall: _, ...act }) => act) });
  expect(support('wembley')).toBe(agreed);
});

it('has each artist once on the bill, and nobody on it who was taken off', () => {
  makeOffer(artist(0), 'opening');
  acceptOffer();
  makeOffer(artist(0), 'support');
  expect(acceptOffer).toThrow('Each artist can appear once.');
  changePlan({ format: 'support', partner: 'Juno' });
  dropAct('Juno');
  expect(state.tourDraft).toMatchObject({ lineup: [], partner: '' });
});
