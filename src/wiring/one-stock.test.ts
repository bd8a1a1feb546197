/*
 * Runs a theater tour and the online shop side by side on one stock of merchandise, until no date
 * is pending. It then compares three figures that have to agree: the value of the goods that left
 * the stock, the income that both channels reported, and the income in the books.
 */
import './week';
import { beforeEach, expect, it } from 'vitest';
import { career, recordPage, song, useCareer } from '../../testing/careers';
import { tourOnSale } from '../../testing/tours';
import { merchIncome } from '../business/finance/figures';
import { sellMerch } from '../business/merch/sell-merch';
import { seededChance, setChance } from '../core/chance';
import type { MerchItem } from '../core/record/merch';
import { isPending } from '../core/record/tour-stop';
import { state } from '../core/state';
import { cvtTourAutoWeek } from '../live/tours/auto-run';
import { cvtTourSellWeek } from '../live/tours/sell-week';
import { work } from '../sim/week/life-and-work';
import { newWeek } from '../sim/week/week';

beforeEach(() => {
  recordPage();
  setChance(seededChance(5));
});

/**
 * `maxStock` starts equal to `stock`, so the difference between them is the number sold, as long
 * as nothing is restocked.
 */
const product = (id: number, type: string, price: number, stock: number): MerchItem => ({
  ...{ id, type, name: type, price, stock, maxStock: stock },
  ...{ revenue: 0, lastWeekProfit: 0, salesHistory: [] },
});

it('sells each thing once, at the stand of a tour or online, and books it once', () => {
  const merch = [product(1, 'tshirt', 30, 900), product(2, 'hoodie', 60, 250), product(3, 'cd', 15, 1e5)];
  const songs = [song({ weeklyStreams: 2e6, streams: 1e8 })];
  useCareer(career({ week: 30, cash: 1e7, fans: 400_000, buzz: 3_000, merch, songs }));
  const house = { scale: 'theater', seats: 3_000, price: 36, saleWeeks: 2 } as const;
  state.tour = tourOnSale({ ...house, dates: 8, merchItemIds: ['1', '2', '3'] });
  const { tour } = state;
  if (!tour.active) throw new Error('Nobody tours');
  let online = 0;
  // The tour goes on the road in the second week. The limit of 30 weeks ends the loop even if a
  // date stays pending.
  for (let weeks = 0; tour.schedule.some(isPending) && weeks < 30; weeks++) {
    if (weeks === 1) tour.phase = 'on_road';
    const week = newWeek();
    work(week);
    online += sellMerch();
    state.week += 1;
    cvtTourSellWeek();
    cvtTourAutoWeek(week.weeklyEventsLog);
  }
  const stand = tour.merchGross;
  // A shirt at 30 that falls from 900 to 850 adds 50 × 30 = 1,500. The sum reads the objects made
  // above, so the career has to sell from these and not from copies.
  const gone = merch.reduce((sum, { price, stock, maxStock }) => sum + price * (maxStock! - stock!), 0);
  expect(merch.map(({ stock }) => stock! >= 0)).toEqual([true, true, true]);
  // Both channels must really sell. Otherwise, the sums below could agree although one of them
  // stood idle.
  expect(Math.min(online, stand)).toBeGreaterThan(1_000);
  expect([gone, merchIncome()]).toEqual([online + stand, online + stand]);
});
