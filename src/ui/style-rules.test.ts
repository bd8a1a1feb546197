import { readdirSync, readFileSync } from 'node:fs';
import { expect, test } from 'vitest';

/** The selectors of a style sheet, without comments. */
const selectorsIn = (css: string): string[] =>
  [...css.replace(/\/\*.*?\*\//gs, '').matchAll(/([^{};]+)\{/g)].map(([, selector]) => selector!.trim());

test('what follows a neighbour names it by a class', () => {
  // After `p + p`, the browser styles all paragraphs of a screen anew whenever anything is added to it.
  const files = readdirSync('src', { recursive: true, encoding: 'utf8' }).filter((file) =>
    file.endsWith('.css'),
  );
  const neighbours = files.flatMap((file) =>
    selectorsIn(readFileSync(`src/${file}`, 'utf8'))
      .filter((selector) => /(^|[\s>+~,(])[a-z*][a-z\d]*\s*[+~]\s*[^\d\s]/.test(selector))
      .map((selector) => `${file}: ${selector}`),
  );
  expect(files.length).toBeGreaterThan(100);
  expect(neighbours).toEqual([]);
});
