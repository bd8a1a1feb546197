import { spawn } from 'node:child_process';
import { ensureInstalled } from './install.mjs';
import { placeForJourneys } from './place-for-journeys.mjs';

ensureInstalled();
const env = { ...process.env, ...(await placeForJourneys()) };

/**
 * The checks of one group run side by side. The next group has the slow checks and starts when the first one has
 * passed.
 */
const CHECKS = [
  {
    types: ['node_modules/typescript/bin/tsc', '--noEmit'],
    lint: ['node_modules/@biomejs/biome/bin/biome', 'ci', '--error-on-warnings'],
    floors: ['scripts/lint/floors.mjs'],
    build: ['node_modules/vite/bin/vite.js', 'build', '--logLevel', 'warn'],
  },
  {
    rules: ['node_modules/vitest/vitest.mjs', 'run', '--reporter=minimal'],
    journeys: ['node_modules/@playwright/test/cli.js', 'test', '--reporter=dot'],
  },
];

for (const together of CHECKS) {
  const names = Object.keys(together);
  const results = await Promise.all(names.map((name) => isFine(name, together[name])));
  const failed = names.filter((_, place) => !results[place]);
  if (failed.length > 0) {
    console.error(`\nFailed: ${failed.join(', ')}`);
    process.exit(1);
  }
}

/** Prints the output of a check in one piece when it ends, because several run at once. */
function isFine(name, command) {
  const started = performance.now();
  const check = spawn(process.execPath, command, { env, stdio: ['ignore', 'pipe', 'pipe'] });
  let said = '';
  for (const output of [check.stdout, check.stderr]) {
    output.setEncoding('utf8').on('data', (text) => {
      said += text;
    });
  }
  return new Promise((resolve) => {
    check.on('close', (status) => {
      const seconds = ((performance.now() - started) / 1000).toFixed(1);
      console.log(`\n— ${name}: ${status === 0 ? 'fine' : 'failed'}, ${seconds} s\n${said.trim()}`);
      resolve(status === 0);
    });
  });
}
