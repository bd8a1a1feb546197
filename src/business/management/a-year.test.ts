import { expect, test, vi } from 'vitest';
import { recordPage, song, useCareer } from '../../../testing/careers';
import { newCareer } from '../../../testing/showcase';
import { seededChance, setChance } from '../../core/chance';
import { emptyChartWorld, replaceChartWorld } from '../../core/chart-world';
import type { ManagerMode } from '../../core/record/manager';
import { state } from '../../core/state';
import { processNextWeek } from '../../sim/week/play-week';
import { CATEGORIES } from './abilities';
import { setFocus } from './choices';
import { hire } from './contract';
import '../../wiring/week';

const SALARY = 3_200_000;

interface Plan {
  hires?: boolean;
  cash?: number;
  mode?: ManagerMode;
}

/** A young artist brings out six singles. All they do beside it is to say which one is next. */
function playYear({ hires = true, cash = 90_000_000, mode = 'auto' }: Plan) {
  recordPage();
  vi.spyOn(console, 'info').mockImplementation(() => {});
  const singles = [1, 2, 3, 4, 5, 6].map((number) => {
    const scheduledReleaseWeek = 1 + number * 7;
    const week = { scheduledReleaseWeek, releasedWeek: scheduledReleaseWeek };
    return song({ id: number, title: `Single ${number}`, quality: 70, status: 'scheduled', ...week });
  });
  replaceChartWorld(emptyChartWorld());
  useCareer({ ...newCareer(), fans: 20_000, buzz: 300, cash, songs: singles });
  if (hires) hire('growth');
  for (const category of CATEGORIES) state.management.modes[category] = mode;

  for (let played = 0; played < 48; played++) {
    // Each week has its own luck, whatever happened in the one before.
    setChance(seededChance(played));
    const next = singles.find(({ status }) => status === 'scheduled');
    if (next) setFocus(`song:${next.id}`);
    expect(processNextWeek()).toBe(true);
    expect(state.cash).toBeGreaterThanOrEqual(0);
  }
  const log = state.management.activity.map(({ text }) => text);
  return {
    streams: singles.reduce((sum, { streams }) => sum + streams, 0),
    hype: singles.reduce((sum, { promotionBudget }) => sum + promotionBudget, 0),
    cash: state.cash,
    /** As the player reads them. */
    hypeInLog: log.reduce((sum, text) => sum + Number(/\+(\d+) track hype/.exec(text)?.[1] ?? 0), 0),
    salariesInLog: log.filter((text) => /month paid|salary paid/.test(text)).length,
  };
}

test('a year with a manager is another year, and the log tells why', { timeout: 60_000 }, () => {
  const alone = playYear({ hires: false });
  const managed = playYear({});
  expect(managed.streams).toBeGreaterThan(alone.streams * 1.05);
  expect([alone.hype, managed.hype]).toEqual([0, managed.hypeInLog]);
  expect(managed.salariesInLog).toBe(13);
  const paid = alone.cash - managed.cash;
  expect(Math.round(paid / SALARY)).toBe(13);
});

test.each<[who: string, plan: Plan, salaries: number]>([
  ['who may do nothing alone costs the salary', { mode: 'ask' }, 13],
  ['whom nobody can pay costs the first month', { cash: SALARY }, 1],
])('a manager %s and changes nothing', { timeout: 60_000 }, (_who, plan, salaries) => {
  const alone = playYear({ hires: false, ...plan });
  const managed = playYear(plan);
  expect(managed.salariesInLog).toBe(salaries);
  expect(Math.round((alone.cash - managed.cash) / SALARY)).toBe(salaries);
  if (plan.mode === 'ask') expect([managed.hype, managed.streams]).toEqual([0, alone.streams]);
});
