import '../../wiring/week';
import { expect, test, vi } from 'vitest';
import { recordPage, song, useCareer } from '../../../testing/careers';
import { newCareer } from '../../../testing/showcase';
import { seededChance, setChance } from '../../core/chance';
import { emptyChartWorld, replaceChartWorld } from '../../core/chart-world';
import { state } from '../../core/state';
import { processNextWeek } from '../../sim/week/play-week';
import { hire } from './contract';
import { MANAGER_CATEGORIES, type ManagerMode } from './record';
import { setFocus } from './work/plan';

const SALARY = 3_200_000;

interface Plan {
  hires?: boolean;
  cash?: number;
  mode?: ManagerMode;
  /** Changes the random numbers of the year. */
  luck?: number;
}

/**
 * Plays a year in which a young artist releases six singles. The player does nothing except tell the manager which one
 * is next.
 */
function playYear({ hires = true, cash = 90_000_000, mode = 'auto', luck = 0 }: Plan) {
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
  for (const category of MANAGER_CATEGORIES) state.management.modes[category] = mode;

  for (let played = 0; played < 48; played++) {
    // Each week has its own random numbers, so that differences between two runs don't add up.
    setChance(seededChance(luck * 1_000 + played));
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
    /** The total from the texts in the log. */
    hypeInLog: log.reduce((sum, text) => sum + Number(/\+(\d+) track hype/.exec(text)?.[1] ?? 0), 0),
    salariesInLog: log.filter((text) => /month paid|salary paid/.test(text)).length,
  };
}

test('a year with a manager is another year, and the log tells why', () => {
  const alone = playYear({ hires: false });
  const managed = playYear({});
  const gains = [0, 1, 2, 3].map(
    (luck) => playYear({ luck }).streams / playYear({ luck, hires: false }).streams,
  );
  expect(gains.reduce((sum, gain) => sum + gain, 0) / gains.length).toBeGreaterThan(1.05);
  expect([alone.hype, managed.hype]).toEqual([0, managed.hypeInLog]);
  expect(managed.salariesInLog).toBe(13);
  expect(Math.round((alone.cash - managed.cash) / SALARY)).toBe(13);

  // If the manager has to ask and never gets an answer, the result is the same as without a manager.
  const asking = playYear({ mode: 'ask' });
  expect([asking.salariesInLog, asking.hype, asking.streams]).toEqual([13, 0, alone.streams]);
});

test('a manager whom nobody can pay leaves, and the weeks go on', () => {
  const { salariesInLog } = playYear({ cash: SALARY });
  expect([salariesInLog, state.management.managerId]).toEqual([1, undefined]);
});
