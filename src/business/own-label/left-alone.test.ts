/*
 * Tests how a label fares when the player does nothing after hiring four heads of department.
 * `staffed` founds the label and fills the departments under seeded luck, and `weeks` then runs
 * the label's weeks and collects what they log. One test follows labels over ten years, the other
 * follows one that can't pay its wages.
 */
import { afterEach, expect, test } from 'vitest';
import { career, recordPage, useCareer } from '../../../testing/careers';
import { seeded, setChance } from '../../core/chance';
import { CHART_DATA } from '../../core/chart-world';
import type { OwnedLabel } from '../../core/record/own-label';
import { state } from '../../core/state';
import type { WeeklyEventLog } from '../../sim/week/week';
import { confirmFoundLabel, newFoundation } from './found';
import { hireHead } from './scouting';
import { bestValue, lblScoutStaff, slotOf, staffOf } from './staff';
import { processLabelEconomics } from './week';

afterEach(() => setChance(Math.random));

/** A new label with four heads, which may decide everything. */
function staffed(seed: string): OwnedLabel {
  recordPage();
  setChance(seeded(seed));
  useCareer(career({ name: 'Ida Marlow', cash: 120_000_000, careerLevel: 5, fans: 1_000_000 }));
  CHART_DATA.songs = [];
  confirmFoundLabel({ ...newFoundation(), name: 'Undertow', decides: false });
  const label = state.ownedLabel!;
  for (const dept of ['anr', 'ops', 'promo', 'creative'] as const) {
    lblScoutStaff(label, dept, undefined);
    hireHead(label, dept, bestValue(slotOf(label, dept).candidates)!.id);
  }
  Object.assign(label.automation, { autoSign: true, autoContracts: true });
  return label;
}

function weeks(count: number): WeeklyEventLog {
  const log: WeeklyEventLog = [];
  for (let week = 0; week < count; week++) {
    // The clock moves before the week is processed, so that each pass runs under a new week
    // number.
    state.week += 1;
    processLabelEconomics(log);
  }
  return log;
}

test('most labels that are left to their staff still release music after ten years', () => {
  const alive = ['a', 'b', 'c', 'd', 'e', 'f'].filter((seed) => {
    const label = staffed(seed);
    // Nine years pass before the releases are counted. The count must still grow in the tenth, so
    // early records alone don't make a label alive.
    weeks(468);
    const { length } = label.releases;
    weeks(52);
    return label.releases.length > length && label.bank > 0;
  });
  expect(alive.length).toBeGreaterThanOrEqual(5);
});

test('heads of department quit when nobody pays them for months, and the review says so', () => {
  const label = staffed('broke');
  label.bank = -1e9;
  // Read now, because the head is no longer among the staff when the log is checked.
  const { name } = staffOf(label)[0]!;
  weeks(1);
  // One unpaid week isn't enough to make anybody quit.
  expect(staffOf(label)).toHaveLength(4);
  const told = weeks(40).flatMap(({ parts }) => parts);
  expect(staffOf(label)).toEqual([]);
  expect(told).toContain(`${name} has left Undertow.`);
});
