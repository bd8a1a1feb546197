/*
 * Fills the lists of a career that have to do with money, merch, awards and events, at the lengths
 * needed for a long game. Entries are counted back from the given week, and their amounts and
 * names come from the shared dice. The result is only a part of a career, to be spread into a
 * whole one.
 */
import type { Career } from '../../src/core/record/career';
import { dateOf, dateText, idIn } from './calendar';
import type { Dice } from './dice';
import { title } from './names';
import { playerPicture } from './pictures';

/** Ten years of merch, trophies and tours. */
export function business(dice: Dice, week: number): Partial<Career> {
  // Calls the entry function in order from place 0, which keeps the draws from the dice
  // repeatable.
  const list = <T>(count: number, entry: (place: number) => T) =>
    Array.from({ length: count }, (_, place) => entry(place));
  // Most lists start with the current week and go back, but the weekly reports run from 11 weeks
  // ago up to now. Transactions come five to a week, the first of them a tax with a negative
  // amount: place 5 is the tax of last week. The week of an award is kept at 1 or later before its
  // year is taken, for a short career.
  return {
    financialHistory: list(52, () => dice.whole(400_000, 9_000_000)),
    transactions: list(50, (place) => ({
      id: idIn(week - Math.floor(place / 5), place),
      type: place % 5 === 0 ? 'Expense' : 'Income',
      category: place % 5 === 0 ? 'Income Tax' : 'Streaming Royalties',
      amount: dice.whole(1_000, 900_000) * (place % 5 === 0 ? -1 : 1),
      date: dateText(week - Math.floor(place / 5)),
      icon: 'fas fa-music',
    })),
    weeklyReportHistory: list(12, (place) => ({
      week: week - 11 + place,
      revenue: dice.whole(400_000, 9_000_000),
      fansDiff: dice.whole(10_000, 400_000),
      buzzDiff: dice.whole(-900, 900),
      events: ['New fans found you on ClipTok', 'Royalties from 17 countries arrived'],
      streams: dice.whole(40_000_000, 90_000_000),
      listeners: 61_000_000,
    })),
    merch: list(60, (place) => ({
      id: idIn(week - place * 7, 40),
      type: dice.pick(['hoodie', 'tshirt', 'vinyl', 'poster', 'cd']),
      name: `${title(dice)} Edition`,
      price: dice.whole(15, 90),
      status: 'active',
      quality: dice.whole(80, 99),
      stock: dice.whole(0, 900),
      maxStock: 5_000,
      unitCost: 9,
      revenue: dice.whole(10_000, 900_000),
      lastWeekProfit: dice.whole(100, 9_000),
      salesHistory: [120, 96, 80, 71, 64],
      previewImg: 'assets/merch/hoodie-front-v2.webp',
      designImg: place < 30 ? playerPicture(dice) : null,
    })),
    myAwards: list(120, (place) => ({
      id: dice.pick(['grammy', 'vma', 'billboard', 'bet', 'ama', 'ihart']),
      uniqueId: idIn(week - place * 4, 41),
      year: dateOf(Math.max(1, week - place * 4)).getFullYear(),
      category: 'Record of the Year',
      title: title(dice),
      img: null,
      workId: null,
      workType: 'song',
    })),
    pastEvents: list(300, (place) => ({
      id: idIn(week - Math.floor(place / 2), 43),
      name: 'Official Afterparty',
      date: dateText(week - Math.floor(place / 2)),
      year: 2024,
      outcome: 'Attended',
      fans: 50,
      buzz: 15,
    })),
  };
}
