import { spawnSync } from 'node:child_process';
import { pass, QUICK } from './checks.mjs';
import { ensureInstalled } from './install.mjs';
import { missingPackages } from './other-browsers.mjs';
import { placeForJourneys } from './place-for-journeys.mjs';

const BUILD = ['node_modules/vite/bin/vite.js', 'build', '--logLevel', 'warn'];
const RULES = ['node_modules/vitest/vitest.mjs', 'run'];
const JOURNEYS = ['node_modules/@playwright/test/cli.js', 'test'];

ensureInstalled();
const wanted = process.argv.slice(2);
if (wanted.length > 0) await testOnly(wanted);
else await testAll();

/**
 * The slow checks start when the quick ones have passed. Texts that wait for a translation are named last, and nothing
 * fails because of them: players read them in English.
 */
async function testAll() {
  const env = await settings();
  const { texts, ...quick } = QUICK;
  await pass({ ...quick, build: BUILD }, env);
  const rules = (group) => [...RULES, `--project=${group}`, '--reporter=minimal'];
  const journeys = [...JOURNEYS, '--reporter=dot'];
  await pass({ rules: rules('together'), 'long rules': rules('alone*'), journeys }, env);
  await pass({ texts }, env);
}

/** `npm test -- src/life/jobs` tests the rules in one folder, `npm test -- testing/journeys/jobs` some journeys. */
async function testOnly(places) {
  const isJourney = places.some((place) => place.includes('journeys'));
  if (isJourney) await pass({ build: BUILD });
  // Whoever waits for it learns soon that a tap finds nothing.
  const env = isJourney ? { ...(await settings()), CORVANTA_TAP_TIMEOUT: '30000' } : process.env;
  const { status } = spawnSync(process.execPath, [...(isJourney ? JOURNEYS : RULES), ...places], {
    stdio: 'inherit',
    env,
  });
  process.exitCode = status ?? 1;
}

async function settings() {
  const missing = missingPackages();
  if (missing.length > 0) {
    console.log(`The game is not tested in every browser. On Debian, install ${missing.join(', ')}.`);
  }
  return { ...process.env, ...(await placeForJourneys()) };
}
