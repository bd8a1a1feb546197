import { expect, it } from 'vitest';
import { career, recordPage, song, useCareer } from '../../../testing/careers';
import { pay } from '../../common/price';
import { state } from '../../core/state';
import { processNextWeek } from '../../sim/week/play-week';
import { seriesOf } from './accounts';
import { catalogueValue, lastWeeks, lifetimeIncome, spending } from './figures';

const entry = (category: string, amount: number) => ({ category, amount }) as never;

it('spending is told apart by its words, and an album of a tour belongs to both', () => {
  expect(
    spending([
      entry('Pre-Save Campaign — Glass Tide', -10),
      entry('Pre-Save Campaign — Love Songs', -100),
      entry('Concert Film', -1_000),
      entry('Tour Live Album', -10_000),
      entry('Streaming', 50_000),
    ]),
  ).toEqual({ all: 11_110, music: 10_100, tour: 11_000, other: 0 });
});

it('music that was taken down is worth nothing, and has earned what it earned', () => {
  useCareer(
    career({
      songs: [song({ earnings: 300 }), song({ earnings: 400, status: 'delisted' })],
      videos: [{ revenue: 40 }, { revenue: 2 }] as never,
    }),
  );
  expect(catalogueValue()).toBe(750);
  expect(lifetimeIncome()).toMatchObject({ streaming: 700, social: 42, total: 742 });
});

it('histories end with their newest week, however short they are', () => {
  expect(lastWeeks([1, 2, 3], 5)).toEqual([0, 0, 1, 2, 3]);
  expect(lastWeeks([1, 2, 3], 2)).toEqual([2, 3]);
});

it('the sources make up all that the weeks have brought, and expenses are what taxes and the label took', () => {
  recordPage();
  const job = {
    id: 'cafe',
    name: 'Barista',
    wage: 900,
    weeksLeft: 2,
    totalWeeks: 2,
    earned: 0,
    isIllegal: false,
    risk: 0,
  };
  useCareer(career({ cash: 100, job, songs: [song({ weeklyStreams: 40_000 })] }));
  processNextWeek();
  pay({ cash: 70, bookedAs: 'Press Run' });
  processNextWeek();
  const { total, ...sources } = lifetimeIncome();
  expect(sources.job).toBe(1_800);
  expect(sources.streaming).toBeGreaterThan(0);
  expect(total).toBeCloseTo(Object.values(sources).reduce((sum, dollars) => sum + dollars, 0));
  expect(state.cash).toBeCloseTo(total + 30, -1);
  expect(seriesOf('expense').slice(-2)).toEqual([0, 0]);
});
