/**
 * What nothing in the game calls or loads, and why it is kept. Whoever builds what an entry waits for takes it off the
 * list. If the check reports something new, either a call was forgotten (a weekly step in `wiring/week.ts`, a button on
 * a screen) or the code can go.
 */
export const KEPT = {
  'core/chance.ts: setChance': 'for tests',
  'core/clock.ts: setClock': 'for tests',
  'i18n/english.data.ts': 'the spelling that a test holds all labels to',
  'music/release/leaked-song.ts': 'a shorter answer to a leak, for a screen that offers it',
  'platform/parts.ts: importPart': 'the built game calls it for each `import()`, see scripts/parts.mjs',
  'shell/performance/apply-perf-mode.ts: togglePerformanceMode': 'for the shells of the phone apps',
  'ui/gallery.tsx': 'a page for developers',
};
