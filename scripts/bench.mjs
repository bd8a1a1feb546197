import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import { ensureInstalled } from './install.mjs';

ensureInstalled();
const { build, preview } = await import('vite');
const { chromium } = await import('@playwright/test');
const { findChromium } = await import('./chromium.mjs');

const config = {
  configFile: false,
  root: 'testing/bench',
  base: './',
  logLevel: 'warn',
  build: { outDir: resolve('.cache/bench'), emptyOutDir: true, target: 'es2022' },
  preview: { host: '127.0.0.1', port: 0 },
};

await build(config);
const server = await preview(config);
// With a profile on the disk: an ordinary test page keeps its database in memory only.
const profile = await mkdtemp(join(tmpdir(), 'corvanta-bench-'));
const browser = await chromium.launchPersistentContext(profile, {
  executablePath: findChromium(),
  args: ['--js-flags=--expose-gc'],
});
try {
  const page = await browser.newPage();
  page.on('pageerror', (fault) => console.error(fault));
  await page.goto(server.resolvedUrls.local[0]);
  await page.waitForFunction('globalThis.measureAll');
  print(await page.evaluate('measureAll()'));
  const drawings = await page.evaluate('drawingsWithoutChange()');
  console.log(`\nViews drawn while going back and forth without a change: ${drawings}`);
} finally {
  await browser.close();
  await server.close();
  await rm(profile, { recursive: true, force: true });
}

function print(figures) {
  const yardstick = figures[0].milliseconds;
  const width = Math.max(...figures.map(({ name }) => name.length));
  console.log(`\n${'A veteran’s career'.padEnd(width)}        ms   × the first\n`);
  for (const { name, milliseconds } of figures) {
    const times = (milliseconds / yardstick).toFixed(2);
    console.log(`${name.padEnd(width)}  ${milliseconds.toFixed(1).padStart(8)}  ${times.padStart(12)}`);
  }
}
