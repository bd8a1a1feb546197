import { beforeEach, expect, it } from 'vitest';
import { career, recordPage, song, useCareer } from '../../../../testing/careers';
import { playToTheEnd } from '../../../../testing/tour-to-the-end';
import { setChance } from '../../../core/chance';
import type { ChartArtist } from '../../../core/record/chart';
import type { Tour, TourPlan } from '../../../core/record/tour';
import { state } from '../../../core/state';
import { checkStep, needsPartner } from '../draft/checks';
import { launchTour } from '../draft/launch';
import { outlook } from '../draft/outlook';
import { isLoss, onOwnTop, resultOf } from '../draft/propose';
import { quote } from '../draft/quote';
import { chooseFormat, planTour } from '../planning/begin';
import { acceptOffer, makeOffer } from './offers';

beforeEach(() => {
  recordPage();
  setChance(() => 0.5);
});

const plan = () => state.tourDraft!;

function planBeside(fans: number, format: TourPlan['format'], theirFans: number): void {
  const songs = Array.from({ length: 12 }, () => song({ streams: fans * 15, quality: 72 }));
  useCareer(career({ week: 100, fans, buzz: 5 * Math.sqrt(fans), cash: fans * 10, country: 'US', songs }));
  planTour();
  chooseFormat(format);
  makeOffer({ name: 'Juno', totalFans: theirFans, buzz: 100 } as ChartArtist, 'headline');
  acceptOffer();
}

it.each([
  [5_000, 'coheadline'],
  [200_000, 'support'],
  [200_000, 'opening'],
  [1e6, 'coheadline'],
  [20e6, 'opening'],
] as const)('brings money and more new fans beside an equal, with %i fans as %s', (fans, format) => {
  planBeside(fans, format, fans);
  const [cost, foretold] = [quote(plan()).total, outlook(plan())];
  expect(cost).toBeLessThan(foretold.net);
  expect(foretold.fans).toBeGreaterThanOrEqual(outlook(onOwnTop(plan())!).fans);
  const { cash } = state;
  launchTour();
  playToTheEnd();
  expect(Math.abs((state.cash - cash) / (foretold.net - cost) - 1)).toBeLessThan(0.15);
  expect(Math.abs((state.tour as Tour).fansGained / foretold.fans - 1)).toBeLessThan(0.15);
});

it('pays for as much of the halls as it gets of the gate, and the headliner nothing', () => {
  planBeside(200_000, 'opening', 200_000);
  const halls = plan().stops.reduce((sum, { bookingCost }) => sum + bookingCost, 0);
  expect(quote(plan())).toMatchObject({ support: 0, venues: Math.round(0.35 * halls) });
  launchTour();
  expect(state.tour.partOfGate).toBe(0.35);
});

it('leaves the crowd of a star to the star, and says that it is the role that loses', () => {
  planBeside(200_000, 'opening', 60e6);
  expect(isLoss(resultOf(plan()), quote(plan()).total)).toBe(true);
  expect(resultOf(onOwnTop(plan())!)).toBeGreaterThan(50_000);
});

it('needs a headliner for somebody who opens', () => {
  planBeside(200_000, 'headline', 200_000);
  state.tourDraft = { ...plan(), lineup: [] };
  makeOffer({ name: 'Bo', totalFans: 100, buzz: 1 } as ChartArtist, 'opening');
  acceptOffer();
  chooseFormat('support');
  expect(needsPartner(plan())).toBe(true);
  expect(() => checkStep(plan(), 1)).toThrow('Name the artist sharing the bill.');
});
