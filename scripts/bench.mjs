/*
 * Measures built pages of the game in Chromium and prints tables of times, sizes and memory. The
 * steps depend on their order: the long lives are prepared under `.cache/bench`, three builds go
 * into folders beside them, and one server offers that whole directory. A browser without a past
 * weighs the launcher and the dashboard. A second one, with its profile on disk, takes the other
 * measurements, and the print functions turn the figures into aligned lines.
 */
import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import { careerTimes } from '../testing/bench/career-times.mjs';
import { dashboardWeight } from '../testing/bench/dashboard-weight.mjs';
import { launcherWeight } from '../testing/bench/launcher-weight.mjs';
import { catalogueTimes, lifeTimes, playLongLife } from '../testing/bench/long-life.mjs';
import { memoryInOneSitting } from '../testing/bench/one-sitting.mjs';
import { MOST_MS, openingTimes } from '../testing/bench/opening-times.mjs';
import { median } from '../testing/bench/thread-clock.mjs';
import { ensureInstalled } from './install.mjs';

ensureInstalled();
/**
 * A static import would be loaded before `ensureInstalled` could run, and would fail where these
 * packages aren't there yet.
 */
const { build, preview } = await import('vite');
const { chromium } = await import('@playwright/test');
const { findChromium } = await import('./chromium.mjs');

const pages = resolve('.cache/bench');
await playLongLife(join(pages, 'lives'));
await buildPage('game', {});
// The relative base lets the page find its scripts below `/measures/`.
await buildPage('measures', { configFile: false, root: 'testing/bench', base: './' });
/**
 * Uses the game's own configuration with another root. Vite resolves `publicDir` against the root,
 * so the path is made absolute here.
 */
const whole = { configFile: resolve('vite.config.ts'), root: 'testing/bench', publicDir: resolve('public') };
await buildPage('screens', whole, 'opening.html');
// A fixed address, so that the game finds the career that the measurements leave in the store.
const server = await preview({
  configFile: false,
  appType: 'mpa',
  build: { outDir: pages },
  preview: { host: '127.0.0.1', port: 0 },
});
const [address] = server.resolvedUrls.local;

const newcomer = await chromium.launch({ executablePath: findChromium() });
const launcher = await launcherWeight(newcomer, `${address}game/`);
const dashboard = await dashboardWeight(newcomer, `${address}game/`);
await newcomer.close();

// A profile on disk, because an ordinary test page keeps its database in memory only.
const profile = await mkdtemp(join(tmpdir(), 'corvanta-bench-'));
/**
 * Scripts in the pages get a global `gc()` from this flag.
 */
const browser = await chromium.launchPersistentContext(profile, {
  executablePath: findChromium(),
  args: ['--js-flags=--expose-gc'],
});
// On a busy machine a veteran's career takes long to load.
browser.setDefaultTimeout(180_000);
try {
  const page = await browser.newPage();
  // Errors thrown in the page would otherwise not show in this terminal.
  page.on('pageerror', (fault) => console.error(fault));
  await page.goto(`${address}measures/`);
  // Playwright evaluates the string in the page again and again until it is truthy, so nothing is
  // measured before the page's script has set `bench`.
  await page.waitForFunction('globalThis.bench');
  printTimes(await careerTimes(page));
  // Kept for the last table, because this page is closed by then.
  const drawings = await page.evaluate('bench.drawingsWithoutChange()');
  printLives('A steady career after ten years, and after fifty', await lifeTimes(page));
  printLives('A career with 2,000 songs, and with 6,000', await catalogueTimes(page));
  await page.close();

  printOpenings(await openingTimes(browser, `${address}screens/opening.html`));

  const [early, late] = await memoryInOneSitting(browser, `${address}game/`, [20, 200]);
  printLines('The game', [
    ['script before the launcher can be used, compressed', kilobytes(launcher.scripts)],
    ['pictures fetched until then', kilobytes(launcher.pictures)],
    ['everything until the dashboard stands, compressed', kilobytes(dashboard.all)],
    ...['scripts', 'styles', 'fonts', 'pictures'].map((kind) => [`    ${kind}`, kilobytes(dashboard[kind])]),
    ['views drawn while going back and forth without a change', drawings],
    ['memory after 20 weeks in one sitting', kilobytes(early)],
    [
      'memory after 200 weeks in one sitting',
      `${kilobytes(late)}  ${(late / early).toFixed(2)} × that after 20`,
    ],
  ]);
} finally {
  // The browser goes first, since it uses the server and keeps files open in the profile, which is
  // deleted last. All of this also happens when a measurement throws.
  await browser.close();
  await server.close();
  await rm(profile, { recursive: true, force: true });
}

/** Builds the game as players get it, or the page that measures it. */
function buildPage(name, config, page = 'index.html') {
  // Without a root the input lies in the working directory; for `screens` it is
  // `testing/bench/opening.html`. Emptying touches only the folder of this name, so the lives and
  // the other builds stay. These options replace any `build` in `config`.
  const options = {
    outDir: join(pages, name),
    emptyOutDir: true,
    target: 'es2022',
    rolldownOptions: { input: resolve(config.root ?? '.', page) },
  };
  return build({ logLevel: 'warn', ...config, build: options });
}

function printOpenings(figures) {
  // A screen that takes exactly `MOST_MS` isn't listed. The filter returns a new array, so sorting
  // it leaves `figures` alone.
  const slow = figures.filter(({ milliseconds }) => milliseconds > MOST_MS);
  // The median tells how busy the machine is: then all screens take longer.
  const usual = median(figures.map(({ milliseconds }) => milliseconds)).toFixed(0);
  printLines(
    `Opening ${figures.length} screens on a phone four times slower: usually ${usual} ms, ${slow.length} take more than ${MOST_MS}`,
    slow
      .sort((a, b) => b.milliseconds - a.milliseconds)
      .map(({ name, milliseconds }) => [name, `${milliseconds.toFixed(0).padStart(5)} ms`]),
  );
  const LONGEST = 5;
  // This sort reorders the array that was passed in, so whatever depends on its first order has to
  // come before.
  printLines(
    'The phone stays busy longest after opening',
    figures
      .sort((a, b) => b.busyAfter - a.busyAfter)
      .slice(0, LONGEST)
      .map(({ name, busyAfter }) => [name, `${busyAfter.toFixed(0).padStart(5)} ms`]),
  );
}

function printTimes(figures) {
  // The first figure is the unit for the others: after a first one of 4 ms, 10 ms is shown as 2.50
  // ×.
  const yardstick = figures[0].milliseconds;
  printLines(
    'What a veteran’s career takes of the player’s thread',
    figures.map(({ name, milliseconds }) => [
      name,
      `${milliseconds.toFixed(1).padStart(8)} ms  ${(milliseconds / yardstick).toFixed(2).padStart(6)} × the first`,
    ]),
  );
}

function printLives(title, [short, long]) {
  // `figure` picks the same value from both lives. The ratio uses the unrounded values: 12 ms and
  // 18 ms give 1.50 ×.
  const line = (name, unit, figure) => [
    name,
    `${figure(short).toFixed(1).padStart(6)} ${unit}  ${figure(long).toFixed(1).padStart(6)} ${unit}  ${(figure(long) / figure(short)).toFixed(2)} ×`,
  ];
  printLines(title, [
    line('size when stored', 'MB', ({ size }) => size / 1e6),
    line('one week', 'ms', ({ week }) => week),
    line('a whole save', 'ms', ({ save }) => save),
  ]);
}

function printLines(title, lines) {
  // With no lines, as when no screen is slow, this is -Infinity, but then nothing is padded and
  // only the title appears.
  const width = Math.max(...lines.map(([name]) => name.length));
  console.log(`\n${title}\n`);
  for (const [name, figure] of lines) console.log(`${name.padEnd(width)}  ${figure}`);
}

function kilobytes(bytes) {
  // Counts 1000 bytes to a kilobyte, as `first-script.mjs` does: 61,440 bytes are 61.4 KB.
  return `${(bytes / 1000).toFixed(1)} KB`;
}
