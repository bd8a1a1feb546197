import { spawn } from 'node:child_process';

/** What can be checked in seconds, without playing the game. */
export const QUICK = {
  types: ['node_modules/typescript/bin/tsc', '--noEmit'],
  lint: [
    'node_modules/@biomejs/biome/bin/biome',
    'ci',
    '--error-on-warnings',
    `--colors=${process.stdout.isTTY ? 'force' : 'off'}`,
  ],
  floors: ['scripts/lint/floors.mjs'],
  // Names the texts that wait for a translation.
  texts: ['scripts/texts.mjs'],
};

/** Runs these checks side by side and ends the program if one of them fails. */
export async function pass(checks, env = process.env) {
  const names = Object.keys(checks);
  const results = await Promise.all(names.map((name) => isFine(name, checks[name], env)));
  const failed = names.filter((_, place) => !results[place]);
  if (failed.length > 0) {
    console.error(`\nFailed: ${failed.join(', ')}`);
    if (failed.includes('lint')) console.error('`npm run fix` mends the format and the order of imports.');
    process.exit(1);
  }
}

/** Prints the output of a check in one piece when it ends, because several run at once. */
export function isFine(name, command, env) {
  const started = performance.now();
  const check = spawn(process.execPath, command, { env, stdio: ['ignore', 'pipe', 'pipe'] });
  let said = '';
  for (const output of [check.stdout, check.stderr]) {
    output.setEncoding('utf8').on('data', (text) => {
      said += text;
    });
  }
  return new Promise((resolve) => {
    check.on('close', (status, signal) => {
      const seconds = ((performance.now() - started) / 1000).toFixed(1);
      console.log(
        `\n— ${name}: ${status === 0 ? 'fine' : (signal ?? 'failed')}, ${seconds} s\n${said.trim()}`,
      );
      resolve(status === 0);
    });
  });
}
