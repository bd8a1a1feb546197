/**
 * What came after iOS 15.4 or Chrome 105, the oldest browsers for the game. The game's types leave out newer functions of
 * the language, but not those of the page, and nothing else finds a regular expression that looks behind.
 */
const TOO_NEW =
  /\(\?<[=!]|\bstatic ?\{|\bAbortSignal\.(any|timeout)\(|\.(createConicGradient|roundRect|(show|hide|toggle)Popover|startViewTransition)\(|\bnew OffscreenCanvas\(|\.userActivation\b/;

/** Fails a build that such a browser would refuse. `src/platform/older-browsers.ts` brings functions that it lacks. */
export const refuseNewerFunctions = () => ({
  name: 'older-browsers',
  apply: 'build',
  generateBundle(_options, bundle) {
    for (const { fileName, code = '' } of Object.values(bundle)) {
      const { index } = TOO_NEW.exec(code) ?? {};
      if (index === undefined) continue;
      const place = code.slice(Math.max(0, index - 60), index + 40);
      this.error(`iOS 15.4 or Chrome 105 can't read this in ${fileName}: ${place}`);
    }
  },
});
