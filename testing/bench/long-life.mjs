import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { rm } from 'node:fs/promises';
import { join } from 'node:path';
import { median, threadClock } from './thread-clock.mjs';

const PLAYS = 'testing/bench/fifty-years.ts';
const YEARS = [10, 50];
/** The careers are opened in turns, because a busy machine would otherwise slow only one of them. */
const TURNS = 3;
const WEEKS = 5;

/** Plays a life of fifty years into this folder. That takes minutes, so it is only done again when a rule has changed. */
export async function playLongLife(folder) {
  const mark = join(folder, 'rules');
  const rules = rulesNow();
  if (existsSync(mark) && readFileSync(mark, 'utf8') === rules) return;
  console.log('Playing a life of fifty years …');
  await rm(folder, { recursive: true, force: true });
  const { startVitest } = await import('vitest/node');
  // Without the game's configuration, which has groups of tests and no place for this one.
  const options = {
    config: false,
    include: [PLAYS],
    watch: false,
    reporters: ['minimal'],
    env: { LIVES: folder },
  };
  const play = await startVitest('test', [PLAYS], options);
  await play.close();
  if (process.exitCode) throw new Error('The life was not played to its end.');
  writeFileSync(mark, rules);
}

/** Changes with every file that can change what a week does. */
function rulesNow() {
  const hash = createHash('sha256');
  for (const folder of ['src', 'testing'])
    for (const file of readdirSync(folder, { recursive: true }).sort())
      if (/(?<!\.test)\.ts$/.test(file)) hash.update(readFileSync(join(folder, file)));
  return hash.digest('hex');
}

/** How large the career is after ten years and after fifty, and how long a week and a save block the page then. */
export const lifeTimes = (page) =>
  timesOf(
    page,
    YEARS.map((years) => `openLife(${years})`),
  );

/** The same for a career with many songs, and for one with three times as many. */
export const catalogueTimes = (page) => timesOf(page, ['openCatalogue(2_000)', 'openCatalogue(6_000)']);

async function timesOf(page, careers) {
  const worked = await threadClock(page);
  const figures = careers.map((open) => ({ open, size: 0, week: [], save: [] }));
  for (let turn = 0; turn < TURNS; turn++) {
    for (const career of figures) {
      career.size = await page.evaluate(`bench.${career.open}`);
      // The first week and save only warm up: they write everything anew.
      for (let week = 0; week <= WEEKS; week++) {
        for (const name of ['week', 'save']) {
          await page.evaluate('gc()');
          const before = await worked();
          await page.evaluate((name) => globalThis.bench.life[name](), name);
          if (week > 0) career[name].push((await worked()) - before);
        }
      }
    }
  }
  return figures.map(({ size, week, save }) => ({ size, week: median(week), save: median(save) }));
}
