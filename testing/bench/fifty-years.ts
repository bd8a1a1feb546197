import { mkdirSync, writeFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import { WEEKS_A_YEAR } from '../../src/core/calendar';
import { CHART_DATA } from '../../src/core/chart-world';
import { splitStateForSave } from '../../src/core/images/take-pictures-out';
import { state } from '../../src/core/state';
import { lifeOf, prepareLives } from '../lives';
import { ROADS } from '../roads';

/** Plays a steady career for fifty years by the rules of the game, and stores it after ten years and at the end. */

const folder = process.env.LIVES!;
const YEARS = 50;
const STORED = [10, YEARS];

prepareLives();
test(`${YEARS} years`, { timeout: 3_600_000 }, async () => {
  mkdirSync(folder, { recursive: true });
  const weeks = YEARS * WEEKS_A_YEAR;
  for await (const week of lifeOf(weeks, 'a', ['normal', 'Prodigy', 'US'], ROADS.steady)) {
    if (!STORED.includes(week / WEEKS_A_YEAR)) continue;
    // In prison or dead, nobody would have played on.
    expect(state.week).toBe(week + 1);
    const life = { career: splitStateForSave(state).slim, industry: CHART_DATA };
    writeFileSync(`${folder}/${week / WEEKS_A_YEAR}.json`, JSON.stringify(life));
  }
});
