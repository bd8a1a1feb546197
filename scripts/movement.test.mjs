/*
 * Runs the plugin through Vite's own CSS step with Lightning CSS, so the parser's real values
 * reach it, and compares the duration that comes out.
 */
import { preprocessCSS, resolveConfig } from 'vite';
import { expect, test } from 'vitest';
import { followMovement } from './movement.mjs';

const MOST = 'var(--longest-move)';

test.each([
  ['one transition', 'transition: scale .3s', `min(.3s, ${MOST})`],
  [
    'several, one with a delay',
    'transition: color 80ms .1s, scale .2s',
    `min(80ms, ${MOST}), min(.2s, ${MOST})`,
  ],
  [
    'a curve that has a name',
    'transition: scale .2s var(--settle), color 1s',
    `min(.2s, ${MOST}), min(1s, ${MOST})`,
  ],
  ['a utility class', 'transition-duration: var(--a, var(--b))', `min(var(--a, var(--b)), ${MOST})`],
  ['none', 'transition: none', undefined],
])('a transition lasts no longer than the look allows: %s', async (_name, written, duration) => {
  const lightningcss = { visitor: { Declaration: followMovement } };
  // Without a config file, only this plugin takes part.
  const config = await resolveConfig(
    { configFile: false, css: { transformer: 'lightningcss', lightningcss } },
    'build',
  );
  const { code } = await preprocessCSS(`.a { ${written} }`, '/a.css', config);
  // A style that the plugin leaves alone has no `transition-duration` line, so the match gives
  // `undefined`, as expected for `none`.
  expect(code.match(/transition-duration: (.*);/)?.[1]).toBe(duration);
});
