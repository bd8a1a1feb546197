/*
 * Plays an owned label through ten game years on each difficulty and checks that its bank can be
 * explained to the dollar every week. `found` makes the career and the label in the shared
 * `state`, `lead` plays the owner's part, and then the week is settled on the same label object.
 * The owner has to act before the bank is noted, so that the sum covers only what the week itself
 * did. The checks after the loop look at growth: releases, chart entries, size of the record and
 * streams.
 */
import { afterEach, expect, test } from 'vitest';
import { career, useCareer } from '../../../testing/careers';
import { seeded, setChance } from '../../core/chance';
import { CHART_DATA } from '../../core/chart-world';
import type { Difficulty } from '../../core/record/identity';
import type { OwnedLabel } from '../../core/record/own-label';
import { state } from '../../core/state';
import { updateCharts } from '../../world/charts/weekly-charts';
import { confirmFoundLabel, newFoundation } from './found';
import { HUSH_MONEY, lblResolve } from './inbox';
import { lblReleaseProject, lblStartProject, projectOf } from './projects';
import { formatOf } from './releases';
import { lblSignFromShortlist } from './scouting';
import {
  deptOf,
  lblHireStaff,
  lblScoutStaff,
  lblScoutStaffCost,
  lblStaff,
  signingFee,
  slotOf,
} from './staff';
import { type DeptKey, LBL_FORMATS } from './tables.data';
import { processLabelEconomics } from './week';

// The generator is shared by the whole module, so a seeded one would otherwise stay in place for
// the next test.
afterEach(() => setChance(Math.random));

const YEARS = 10;
const WEEKS = 52;
const ROSTER = 6;
/** Printing charts takes longer than everything else here. */
const CHARTED = 2 * WEEKS;

test.each<Difficulty>(['easy', 'normal', 'hard', 'extreme'])('ten years of a label on %s', (difficulty) => {
  const label = found(difficulty);
  for (let week = 1; week <= YEARS * WEEKS; week++) {
    lead(label);
    // Read after `lead`, whose signings, hires and projects have already been paid for.
    const { bank } = label;
    // Projects missing from this set after the week were started by the week itself. Their cost
    // leaves the bank without being part of `net`.
    const begun = new Set(label.projects);
    state.week += 1;
    if (week <= CHARTED) updateCharts();
    processLabelEconomics();
    const { net } = label.history.at(-1)!;
    const spent = label.projects
      .filter((project) => !begun.has(project))
      .map(({ format }) => formatOf(format));
    // With 1,000,000 in the bank, a net of 50,000 and one new project for 200,000, exactly 850,000
    // must be left.
    expect(label.bank).toBe(bank + net - inAll(spent, 'cost'));
  }
  // The charts drop old records, and were left out of the last years.
  updateCharts();
  expect(label.releases.length).toBeGreaterThan(YEARS);
  const { length: inCharts } = CHART_DATA.songs.filter(({ labelRelId }) => labelRelId);
  expect(inCharts).toBeLessThan(200);
  expect(label.lifetimeRev).toBeGreaterThan(0);
  // Guards against lists in the record that grow with every week played.
  expect(JSON.stringify(label).length).toBeLessThan(2_000_000);
  for (const { weeklyStreams, totalStreams, trackList } of label.releases) {
    expect(weeklyStreams).toBeGreaterThan(0);
    expect(totalStreams).toBeGreaterThanOrEqual(weeklyStreams);
    expect(trackList.every(({ streams }) => streams > 0)).toBe(true);
  }
});

function found(difficulty: Difficulty): OwnedLabel {
  // The difficulty is part of the seed, so each case has its own sequence and repeats it on every
  // run.
  setChance(seeded(`label ${difficulty}`));
  useCareer(career({ name: 'Ida Marlow', difficulty, cash: 200_000_000, careerLevel: 12, fans: 20_000_000 }));
  confirmFoundLabel({ ...newFoundation(), name: 'Undertow', deposit: 20_000_000 });
  // Of the 200,000,000 in cash, 20,000,000 is the deposit and another 100,000,000 goes on the
  // founding, the same on every difficulty.
  expect(state.cash).toBe(80_000_000);
  return state.ownedLabel!;
}

/**
 * A careful owner: six heads, the best artists, a single whenever there is money for three, and everybody who can be
 * kept stays.
 */
function lead(label: OwnedLabel): void {
  for (const key of ['anr', 'promo', 'creative', 'dist', 'finance', 'ops'] satisfies DeptKey[])
    hire(label, key);
  // A copy, because an answer may take its card out of the inbox during the loop.
  for (const decision of [...label.inbox]) {
    if (decision.kind === 'shortlist') {
      const best = decision.list.toSorted((one, other) => other.talent - one.talent)[0];
      // An empty shortlist has no best artist, which makes this falsy and skips the signing.
      const canPay = best && label.bank > best.advance * 3;
      if (canPay && label.roster.length < ROSTER) {
        lblSignFromShortlist(label, decision.id, best.name, best.interest);
      }
    } else {
      // Cards without a fee count as free, and are accepted as long as the bank is above zero.
      const fee = decision.kind === 'heat' ? HUSH_MONEY : (decision.fee ?? 0);
      if (fee < label.bank / 4) lblResolve(label, decision.id, 'a');
    }
  }
  for (const project of label.projects) lblReleaseProject(label, project.id);
  for (const artist of label.roster) {
    const [{ id, cost }] = LBL_FORMATS;
    // The bank is read again for each artist, so a project begun a moment ago counts against the
    // next one.
    const canPay = label.bank > cost * 3;
    if (canPay && !projectOf(label, artist.name)) lblStartProject(label, artist.name, id);
  }
}

function hire(label: OwnedLabel, key: DeptKey): void {
  if (lblStaff(label, key) || label.bank < lblScoutStaffCost(key) * 4) return;
  const slot = slotOf(label, key);
  lblScoutStaff(label, key, slot.candidates[0]?.id);
  const affordable = slot.candidates.find(({ salary }) => salary < deptOf(key).base * 3);
  if (affordable && signingFee(affordable) < label.bank) lblHireStaff(label, key, affordable.id);
}

const inAll = <Name extends string>(records: readonly Record<Name, number>[], name: Name): number =>
  records.reduce((sum, record) => sum + record[name], 0);
