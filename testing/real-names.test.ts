import { readdirSync, readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import { REAL_NAMES } from './real-names';

/** One of the names is also the id of a screen. */
const names = Object.keys(REAL_NAMES).filter((name) => name !== 'billboard');
const KNOWN = new RegExp(`(?<![\\p{L}\\p{N}])(?:${names.join('|')})(?![\\p{L}\\p{N}])`, 'gu');
/** Stored home screens open apps by these keys, which no player reads. */
const KEYS = /^\s*keys: \[.*\],$|key: 'YouTube'/;

test('the game speaks of no real company', () => {
  const texts = readdirSync('src', { recursive: true, encoding: 'utf8' })
    .map((path) => `src/${path.replaceAll('\\', '/')}`)
    .filter((path) => /\.(tsx?|css)$/.test(path) && !/\.test\./.test(path));
  const told = ['index.html', ...texts].flatMap((path) =>
    readFileSync(path, 'utf8')
      .split('\n')
      .flatMap((line, place) =>
        KEYS.test(line)
          ? []
          : [...line.matchAll(KNOWN)].map(
              ([name]) => `${path}:${place + 1} says "${name}": here it is "${REAL_NAMES[name]}"`,
            ),
      ),
  );
  expect(told).toEqual([]);
});
