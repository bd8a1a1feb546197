/*
 * Checks that section prices follow the hall when an arena joins a tour that was planned for a
 * club. The setup puts a draft with a single club night into the shared state and fixes chance at
 * 0.5. One test reads the draft's prices; the other plays whole tours and compares the arena's
 * income.
 */
import { beforeEach, expect, it } from 'vitest';
import { career, recordPage, song, useCareer } from '../../../../testing/careers';
import { plannedTour } from '../../../../testing/planned-tour';
import { playToTheEnd } from '../../../../testing/tour-to-the-end';
import { setChance } from '../../../core/chance';
import type { Tour } from '../../../core/record/tour';
import { state } from '../../../core/state';
import { bookNight, dropNight } from '../booking/book-night';
import { fairSections } from '../draft/choices.data';
import { launchTour } from '../draft/launch';
import { withNights } from '../draft/nights';
import { changeSection } from '../draft/sections';
import { changeHall } from '../road/change-hall';
import { nightIn, planned } from '../route/planned-stop';
import { venueWithId } from '../venues/venue-catalogue';

const tour = () => state.tour as Tour;
const msg = () => venueWithId('msg')!;
const priceOf = (id: string) => state.tourDraft!.ticketTiers.find((section) => section.id === id)!.price;

beforeEach(() => {
  recordPage();
  setChance(() => 0.5);
  const songs = Array.from({ length: 12 }, () => song({ streams: 2e7, quality: 72 }));
  useCareer(career({ week: 10, cash: 1e7, fans: 1.5e6, buzz: 6_000, country: 'US', songs }));
  const club = planned(nightIn(venueWithId('bowery')!, 20));
  state.tourDraft = { ...withNights({ ...plannedTour(), stops: [] }, [club]), reach: 'national' };
});

it('lets a price that was raised a little be a little higher in an arena, too', () => {
  expect(priceOf('vip')).toBe(65);
  changeSection('vip', { price: 70 });
  bookNight('draft', { venue: msg(), week: 22, seats: msg().cap });
  const fair = fairSections('arena');
  // A raise is kept in proportion: 70 instead of 65 becomes the arena's fair price times 70/65,
  // while the untouched section gets the fair price itself.
  expect([priceOf('ga'), priceOf('vip')]).toEqual([fair[0]!.price, Math.round((fair[2]!.price * 70) / 65)]);
  // The club is stop 0, so this drops the arena. The raised price must return to exactly 70,
  // without a rounding error.
  dropNight(state.tourDraft!.stops[1]!.id);
  expect([priceOf('ga'), priceOf('vip')]).toEqual([16, 70]);
});

/**
 * The income of an arena show on a tour that was planned for a club. The arena was planned, added later, or replaced
 * the club.
 */
function broughtByArena(how: 'planned' | 'added' | 'moved'): number {
  if (how === 'planned') bookNight('draft', { venue: msg(), week: 22, seats: msg().cap });
  launchTour();
  if (how === 'added') bookNight('active', { venue: msg(), week: 22, seats: msg().cap });
  if (how === 'moved') {
    const [{ id }] = tour().schedule as [Tour['schedule'][number]];
    changeHall(id, 'msg', msg().cap);
  }
  playToTheEnd();
  return tour().schedule.find(({ venueId }) => venueId === 'msg')!.netEarnings!;
}

it.each(['added', 'moved'] as const)('sells an arena that is %s later at the prices of an arena', (how) => {
  // Playing a tour changes the state, so the second tour needs this copy to start from the same
  // career and draft.
  const before = structuredClone(state);
  const fromTheStart = broughtByArena('planned');
  useCareer(before);
  // One digit of precision accepts a ratio less than 0.05 away from 1.
  expect(broughtByArena(how) / fromTheStart).toBeCloseTo(1, 1);
});
