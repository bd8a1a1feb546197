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

function planAlone(fans: number): void {
  const songs = Array.from({ length: 12 }, () => song({ streams: fans * 15, quality: 72 }));
  useCareer(career({ week: 100, fans, buzz: 5 * Math.sqrt(fans), cash: fans * 10, country: 'US', songs }));
  planTour();
}

function planBeside(fans: number, format: TourPlan['format'], theirFans: number): void {
  planAlone(fans);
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

it.each([3_000, 200_000, 20e6])(
  'pays nobody more for support than for sharing the top, with %i fans',
  (fans) => {
    const as = (format: TourPlan['format']) => {
      planBeside(fans, format, fans);
      return resultOf(plan());
    };
    expect(as('support')).toBeLessThanOrEqual(as('coheadline'));
  },
);

it('pays for as much of the halls as it gets of the gate, and the headliner nothing', () => {
  planBeside(200_000, 'opening', 200_000);
  const halls = plan().stops.reduce((sum, { bookingCost }) => sum + bookingCost, 0);
  expect(quote(plan())).toMatchObject({ support: 0, venues: Math.round(0.35 * halls) });
  launchTour();
  expect(state.tour.partOfGate).toBe(0.35);
});

it.each([
  [5_000, 500_000],
  [1e6, 60e6],
])('brings %i fans less money and more new fans beside a star with %i', (fans, theirs) => {
  const beside = (theirFans: number) => {
    planBeside(fans, 'opening', theirFans);
    return { money: resultOf(plan()), fans: outlook(plan()).fans };
  };
  const [equal, star] = [beside(fans), beside(theirs)];
  expect(star.money).toBeLessThan(equal.money / 2);
  expect(star.money).toBeGreaterThan(0);
  expect(star.fans).toBeGreaterThan(equal.fans);
});

it('pays nobody twice for opening for two', () => {
  planBeside(200_000, 'opening', 1e6);
  const [star] = plan().lineup;
  const two = { ...plan(), lineup: [star!, { ...star!, artistId: 2 }] };
  expect(resultOf(two)).toBeLessThan(resultOf(plan()) * 1.2);
});

it('knows when it is the role that loses', () => {
  planAlone(1e6);
  // With only a share of the ticket income, a production planned for a solo tour is too expensive.
  const alone = { ...plan(), transport: 'luxury', production: 'pyro', isProposed: false };
  const star = { ...{ name: 'Juno', artistId: 1, fans: 60e6, buzz: 0, fee: 0 }, unavailableWeeks: [] };
  const opening = { ...alone, format: 'opening' as const, lineup: [{ ...star, role: 'headline' as const }] };
  expect(isLoss(resultOf(opening), quote(opening).total)).toBe(true);
  expect(resultOf(onOwnTop(opening)!)).toBeGreaterThan(50_000);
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
