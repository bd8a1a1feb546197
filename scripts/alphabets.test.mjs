/*
 * Sends one declaration at a time through Vite's Lightning CSS step with the visitor, and compares
 * the value that comes out.
 */
import { preprocessCSS, resolveConfig } from 'vite';
import { expect, test } from 'vitest';
import { suitAlphabets } from './alphabets.mjs';

// Negative and `normal` spacing come out unchanged, and so does a line height of 1.5, which isn't
// below 1.3.
test.each([
  ['letter-spacing: .09em', 'calc(.09em * var(--letter-spread))'],
  ['letter-spacing: -.02em', '-.02em'],
  ['letter-spacing: var(--tracking-wide)', 'calc(var(--tracking-wide) * var(--letter-spread))'],
  ['letter-spacing: normal', 'normal'],
  ['line-height: .9', 'max(.9, var(--least-line))'],
  ['line-height: var(--leading-tight)', 'max(var(--leading-tight), var(--least-line))'],
  ['line-height: 1.5', '1.5'],
])('every language can change the spacing of letters and lines: %s', async (written, spacing) => {
  const lightningcss = { visitor: { Declaration: suitAlphabets } };
  const config = await resolveConfig(
    { configFile: false, css: { transformer: 'lightningcss', lightningcss } },
    'build',
  );
  const { code } = await preprocessCSS(`.a { ${written} }`, '/a.css', config);
  // Takes what stands between the colon and the last semicolon of that line. Without a match it is
  // undefined, and the test fails.
  expect(code.match(/: (.*);/)?.[1]).toBe(spacing);
});
