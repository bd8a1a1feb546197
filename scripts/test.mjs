import { spawnSync } from 'node:child_process';
import { ensureInstalled } from './install.mjs';
import { placeForJourneys } from './place-for-journeys.mjs';

ensureInstalled();
const env = { ...process.env, ...(await placeForJourneys()) };

const checks = [
  ['types', 'tsc', '--noEmit'],
  ['lint', 'biome', 'ci', '--error-on-warnings'],
  ['floors', 'floors'],
  ['rules', 'vitest', 'run'],
  ['build', 'vite', 'build', '--logLevel', 'warn'],
  ['journeys', 'playwright', 'test'],
];

for (const [name, tool, ...args] of checks) {
  const started = performance.now();
  console.log(`\n— ${name}`);
  const { status } = spawnSync(process.execPath, [binary(tool), ...args], { stdio: 'inherit', env });
  if (status !== 0) {
    console.error(`\n${name}: failed`);
    process.exit(status || 1);
  }
  console.log(`${name}: fine, ${((performance.now() - started) / 1000).toFixed(1)} s`);
}

function binary(tool) {
  const places = {
    tsc: 'node_modules/typescript/bin/tsc',
    biome: 'node_modules/@biomejs/biome/bin/biome',
    floors: 'scripts/lint/floors.mjs',
    vitest: 'node_modules/vitest/vitest.mjs',
    vite: 'node_modules/vite/bin/vite.js',
    playwright: 'node_modules/@playwright/test/cli.js',
  };
  return places[tool];
}
