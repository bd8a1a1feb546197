import { readdirSync, readFileSync } from 'node:fs';
import type { Plugin } from 'vite';

const JOURNEYS = 'testing/journeys';
const ADDRESS = /(?<=['"`]\/)(src|testing)\/[\w/.-]+\.tsx?(?=['"`])/g;

/**
 * `vite build --mode development` builds the game that `*.modules.spec.ts` play: in one file, with every module that a
 * journey names under its own address. So `import('/src/core/state.ts')` in a journey returns the state of the running
 * game.
 */
export const modulesByName = (): Plugin => ({
  name: 'modules-by-name',
  apply: (_config, { command, mode, isPreview }) =>
    mode === 'development' && (command === 'build' || Boolean(isPreview)),
  config: () => ({
    build: {
      outDir: '.cache/journeys',
      // Every journey loads and reads all of this, some of them often.
      minify: 'oxc',
      rolldownOptions: {
        input: { index: 'index.html', ...namedModules() },
        preserveEntrySignatures: 'strict',
        output: {
          entryFileNames: '[name].js',
          codeSplitting: { groups: [{ name: 'game', test: /^(?!.*i18n\/texts\/)/ }] },
          // A module still runs only when it is first imported.
          strictExecutionOrder: true,
        },
      },
    },
  }),
  configurePreviewServer({ middlewares }) {
    middlewares.use((request, _response, next) => {
      request.url = request.url?.replace(/^\/(src|testing)\/.*\.tsx?$/, '$&.js');
      // On one machine, packing the script takes longer than sending it.
      delete request.headers['accept-encoding'];
      next();
    });
  },
});

export function namedModules(): Record<string, string> {
  const journeys = readdirSync(JOURNEYS).map((name) => readFileSync(`${JOURNEYS}/${name}`, 'utf8'));
  return Object.fromEntries(
    journeys.flatMap((text) => text.match(ADDRESS) ?? []).map((path) => [path, path]),
  );
}
