/*
 * Tests tours on which the player shares the bill, from choosing the format and signing an act to
 * the quote, the checks and the launch. Both tests build a career sized by its fans and put a
 * ready-made plan into the shared state.
 */
import { expect, it } from 'vitest';
import { career, recordPage, song, useCareer } from '../../../../testing/careers';
import { plannedTour } from '../../../../testing/planned-tour';
import type { ChartArtist } from '../../../core/record/chart';
import { state } from '../../../core/state';
import { checkStep, needsPartner } from '../draft/checks';
import { launchTour } from '../draft/launch';
import { quote } from '../draft/quote';
import { chooseFormat } from '../planning/begin';
import { acceptOffer, makeOffer } from './offers';

/**
 * Reads the draft anew on each call, since it can be replaced between steps.
 */
const plan = () => state.tourDraft!;

function planFor(fans: number): void {
  recordPage();
  const songs = Array.from({ length: 12 }, () => song({ streams: fans * 15, quality: 72 }));
  useCareer(career({ week: 100, fans, buzz: 5 * Math.sqrt(fans), cash: fans * 10, country: 'US', songs }));
  state.tourDraft = plannedTour();
}

// As an opener, the player gets 0.35 of the gate and pays the same part of the halls: 100,000 in
// booking costs would come to 35,000.
it('pays for as much of the halls as it gets of the gate, and the headliner nothing', () => {
  planFor(200_000);
  chooseFormat('opening');
  makeOffer({ name: 'Juno', totalFans: 200_000, buzz: 100 } as ChartArtist, 'headline');
  acceptOffer();
  const halls = plan().stops.reduce((sum, { bookingCost }) => sum + bookingCost, 0);
  expect(quote(plan())).toMatchObject({ support: 0, venues: Math.round(0.35 * halls) });
  launchTour();
  expect(state.tour.partOfGate).toBe(0.35);
});

// Bo is on the bill, but only as an opener, so the support format still lacks a partner and the
// step is refused.
it('needs a headliner for somebody who opens', () => {
  planFor(200_000);
  makeOffer({ name: 'Bo', totalFans: 100, buzz: 1 } as ChartArtist, 'opening');
  acceptOffer();
  chooseFormat('support');
  expect(needsPartner(plan())).toBe(true);
  expect(() => checkStep(plan(), 1)).toThrow('Name the artist sharing the bill.');
});
