import { defineConfig } from '@playwright/test';
import { findChromium } from './scripts/chromium.mjs';
import { otherBrowsers } from './scripts/other-browsers.mjs';

const gamePort = process.env.CORVANTA_GAME_PORT ?? '4173';
const modulesPort = process.env.CORVANTA_MODULES_PORT ?? '4174';
const gameUrl = `http://127.0.0.1:${gamePort}`;
const modulesUrl = `http://127.0.0.1:${modulesPort}`;
const vite = 'node node_modules/vite/bin/vite.js';
/** Both are served from here at once. */
const here = '--host 127.0.0.1 --strictPort --bypass-lock';

const MODULES = '**/*.modules.spec.ts';
const OTHERS = '**/other-browsers.modules.spec.ts';

/**
 * Two kinds of journeys: `*.spec.ts` play the game as players get it; `*.modules.spec.ts` play one in which they can
 * import its modules by their file names. What Chromium can't tell is played in the other browsers, and only there.
 */
export default defineConfig({
  testDir: 'testing/journeys',
  outputDir: 'test-results',
  fullyParallel: true,
  // Half of the time they wait, as players do. More of them only get into each other's way.
  workers: '100%',
  // Long enough for a busy machine: they end journeys that hang, they don't measure.
  timeout: 300_000,
  expect: { timeout: 30_000 },
  reporter: [['list']],
  use: {
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    locale: 'en-US',
    // A control that never comes ends a journey long before its time is over.
    actionTimeout: Number(process.env.CORVANTA_TAP_TIMEOUT ?? 120_000),
    isMobile: true,
    deviceScaleFactor: 2,
    // Drawing what turns and glides takes most of a machine without a graphics card.
    contextOptions: { reducedMotion: 'reduce' },
    // Each journey has an empty phone, but not a new browser tab.
    reuseContext: true,
    launchOptions: {
      executablePath: findChromium(),
      // Letters as wide as on a phone, in every Chromium. The next journey couldn't use a cache of the compiled script.
      args: ['--font-render-hinting=none', '--v8-cache-options=none'],
    },
    // The page of a journey isn't drawn otherwise.
    screenshot: { mode: 'only-on-failure', style: 'html { opacity: 1 !important; }' },
  },
  // They start in this order, files by name: the longest journey is called `a-year`.
  projects: [
    { name: 'modules', testMatch: MODULES, testIgnore: OTHERS, use: { baseURL: modulesUrl } },
    ...otherBrowsers().map((browserName) => ({
      name: browserName,
      testMatch: OTHERS,
      use: { browserName, baseURL: modulesUrl },
    })),
    { name: 'game', testIgnore: MODULES, use: { baseURL: gameUrl } },
  ],
  webServer: [
    { command: `${vite} preview --port ${gamePort} ${here}`, url: gameUrl, timeout: 300_000 },
    {
      // The build takes long on a busy machine.
      timeout: 300_000,
      command: `${vite} build --mode development --logLevel error && ${vite} preview --mode development --port ${modulesPort} ${here}`,
      url: modulesUrl,
    },
  ],
});
