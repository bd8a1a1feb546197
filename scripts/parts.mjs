import { resolve } from 'node:path/posix';

/** What the later parts of the game begin with, in the order in which they are loaded. */
const LATER = {
  // The launcher speaks the language of the phone.
  language: 'src/shell/language/apply-language.ts',
  game: 'src/wiring/game.tsx',
  soon: 'src/wiring/soon.ts',
};

const APP = /\/src\/apps\//;

/** The files that a part needs, itself among them. The first script is there before any other. */
const resolveDependencies = (file, others, { hostType }) =>
  hostType === 'html'
    ? others
    : [file, ...others.filter((other) => other !== file && !/\/index-/.test(other))];

/**
 * Builds the game in a few parts: what the launcher needs, what every career needs at once, what most players open first,
 * the phone's apps, and the rest. Each has one script and one style sheet, so it either is there or isn't. The texts of
 * each language are a file of their own.
 */
export function inFewParts() {
  const parts = new Map();
  let page = 'index.html';
  const find = (graph) => {
    const read = (id) => graph.getModuleInfo(id) ?? { importedIds: [], dynamicallyImportedIds: [] };
    /** These files, and whatever they import at once. */
    const follow = (files) => {
      const modules = new Set(files.filter((id) => !parts.has(id)));
      for (const id of modules)
        for (const imported of read(id).importedIds) if (!parts.has(imported)) modules.add(imported);
      return modules;
    };
    for (const [part, file] of Object.entries({ first: page, ...LATER }))
      for (const id of follow([resolve(file)])) parts.set(id, part);
    // Whatever is loaded when a screen opens.
    const [inApps, others] = [new Set(), new Set()];
    for (const id of [...parts.keys()]) seek(id);
    function seek(id) {
      for (const screen of read(id).dynamicallyImportedIds) {
        const group = APP.test(screen) ? inApps : others;
        if (group.has(screen)) continue;
        for (const each of follow([screen])) {
          if (group.has(each)) continue;
          group.add(each);
          seek(each);
        }
      }
    }
    for (const id of inApps) parts.set(id, others.has(id) ? 'shared' : 'apps');
  };
  const name = (id, graph) => {
    if (parts.size === 0) find(graph);
    if (id.includes('/i18n/texts/')) return null;
    // Modules that the build itself creates have ids that begin with a zero byte.
    return parts.get(id) ?? (id.startsWith('\0') ? 'first' : 'rest');
  };
  return {
    name: 'parts',
    enforce: 'pre',
    // Most journeys play a build in one piece.
    apply: (_config, { command, mode }) => command === 'build' && mode !== 'development',
    // The benchmark builds pages of its own.
    configResolved({ build }) {
      const { input } = build.rolldownOptions;
      if (typeof input === 'string') page = input;
    },
    // In place of the build's own way to import a part.
    load: (id) =>
      id === '\0vite/preload-helper.js'
        ? `export { importPart as __vitePreload } from ${JSON.stringify(resolve('src/platform/parts.ts'))};`
        : null,
    config: () => ({
      build: {
        modulePreload: { resolveDependencies },
        rolldownOptions: {
          output: {
            codeSplitting: { includeDependenciesRecursively: false, groups: [{ name, debugName: 'parts' }] },
          },
        },
      },
    }),
  };
}
