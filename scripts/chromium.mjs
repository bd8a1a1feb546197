import { spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { chromium } from '@playwright/test';
import { findApt } from './apt.mjs';

/** `chromium-headless-shell` is first because it draws no window around each page, which saves a fifth of the work. */
const NAMES = [
  'chromium-headless-shell',
  'chromium',
  'chromium-browser',
  'google-chrome',
  'google-chrome-stable',
  'chrome',
];

/** Where Chrome lies on a Mac and on Windows, which don't put it on the PATH. Then the browser that Playwright installs. */
const PLACES = [
  '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
  ...['PROGRAMFILES', 'PROGRAMFILES(X86)', 'LOCALAPPDATA'].map(
    (folder) => `${process.env[folder]}\\Google\\Chrome\\Application\\chrome.exe`,
  ),
  chromium.executablePath(),
];

/** Returns the path of a Chromium that starts. Ends the program and says what to install when there is none. */
export function findChromium() {
  const set = process.env.CORVANTA_CHROMIUM;
  if (set) return pathOf(set) ?? giveUp(`CORVANTA_CHROMIUM is set to "${set}", which starts no browser.`);
  return (
    onPath() ??
    PLACES.find((place) => existsSync(place)) ??
    (installed() ? onPath() : undefined) ??
    giveUp('No Chromium was found on this machine.')
  );
}

function onPath() {
  if (process.platform === 'win32') return;
  for (const name of NAMES) {
    const path = pathOf(name);
    if (path) return path;
  }
}

/**
 * Some systems have a placeholder under these names that only says where to get the browser, so the command must really
 * run.
 */
function pathOf(command) {
  // On Windows, Chrome doesn't say its version but opens a window.
  if (process.platform === 'win32') return existsSync(command) ? command : undefined;
  if (spawnSync(command, ['--version'], { timeout: 20_000 }).status !== 0) return undefined;
  return spawnSync('sh', ['-c', 'command -v "$0"', command], { encoding: 'utf8' }).stdout.trim() || command;
}

/** Installs Chromium with the system's package manager if this program is allowed to use it. */
function installed() {
  const apt = findApt();
  if (!apt) return false;

  console.log('Installing Chromium with the package manager of this system …');
  const attempts = [apt.refresh()];
  for (const name of NAMES.slice(0, 2)) {
    attempts.push(apt.install(name));
    if (attempts.at(-1).status === 0) return true;
  }
  console.error(attempts.map(({ stdout, stderr }) => stdout + stderr).join(''));
  return false;
}

function giveUp(reason) {
  console.error(`
${reason}
The tests and the bench need one. Install Chrome or Chromium, or the browser that Playwright brings:

  npx playwright install chromium

Or set CORVANTA_CHROMIUM to the path of yours.
`);
  process.exit(1);
}
