/*
 * Runs small style sheets through the project's own Vite configuration and compares the CSS that
 * comes out. So the light look is tested together with the other style plugins, not alone.
 */
import { preprocessCSS, resolveConfig } from 'vite';
import { expect, test } from 'vitest';

/** What the game's build makes of a style sheet, a line for each rule. */
async function built(css, file = '/a.css') {
  const { code } = await preprocessCSS(css, file, await resolveConfig({}, 'build'));
  // Splits after a closing brace unless another one follows, so a media query stays on one line
  // with the rule inside it.
  return code
    .trim()
    .replace(/\s+/g, ' ')
    .split(/(?<=\}) (?!\})/);
}

test('the light look has no glow, and its animations are over at once', async () => {
  const isOver = 'animation-duration: .01ms !important; animation-iteration-count: 1 !important;';
  const rules =
    '.a { color: red } .b { color: red; box-shadow: 0 0 9px red; &::after { animation: turns var(--time) } }';
  expect(await built(rules)).toEqual([
    '.a { color: red; }',
    '.b { color: red; box-shadow: 0 0 9px red; }',
    '.b:after { animation: turns var(--time); }',
    `body:is(.perf-mode, .perf-lite) .b:after { ${isOver} animation-delay: 0s !important; }`,
    `@media (prefers-reduced-motion: reduce) { .b:after { ${isOver} } }`,
    'body:is(.perf-mode, .perf-lite) .b { box-shadow: none !important; }',
  ]);
});

test('a rule with effects still gets what other plugins change', async () => {
  // The rule itself comes first, before those added for the light look and for little movement.
  expect((await built('.a { font-size: 12px; animation: turns 1s }'))[0]).toContain('--cvt-text-size');
});

test('style modules know the light look by its real name', async () => {
  // The name of the file turns on style modules: `.a` gets a new name ending in `_a`, while the
  // two classes of the body must stay.
  const [, light] = await built('.a { text-shadow: 0 0 9px red }', '/a.module.css');
  expect(light).toMatch(/^body:is\(\.perf-mode, \.perf-lite\) \.\S+_a \{ text-shadow: none !important; \}$/);
});
