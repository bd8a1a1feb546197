import { resolve } from 'node:path';
import { join } from 'node:path/posix';
import { normalizePath } from 'vite';

/** What the later parts of the game begin with, in the order in which they are loaded. */
const LATER = {
  // The launcher speaks the language of the phone.
  language: 'src/shell/language/apply-language.ts',
  game: 'src/wiring/game.tsx',
  soon: 'src/wiring/soon.ts',
};

const IMPORT = /\bimport\((["'`])(.+?)\1\)/;

/** As the build names its modules, on Windows too. */
const idOf = (file) => normalizePath(resolve(file));

/** The files that a script needs, itself among them. The first script is there before any other. */
function filesOf(script, bundle) {
  const needed = new Set([script]);
  for (const { imports } of needed)
    for (const name of imports) if (!bundle[name].isEntry) needed.add(bundle[name]);
  return [...needed].flatMap(({ fileName, viteMetadata }) => [fileName, ...viteMetadata.importedCss]);
}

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
      for (const id of follow([idOf(file)])) parts.set(id, part);
    // Whatever is loaded when a screen opens.
    const [inApps, others] = [new Set(), new Set()];
    for (const id of [...parts.keys()]) seek(id);
    function seek(id) {
      for (const screen of read(id).dynamicallyImportedIds) {
        const group = screen.startsWith(`${idOf('src/apps')}/`) ? inApps : others;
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
    // Later than whatever else writes an `import()`.
    enforce: 'post',
    // Most journeys play a build in one piece.
    apply: (_config, { command, mode }) => command === 'build' && mode !== 'development',
    // The benchmark builds pages of its own.
    configResolved({ build }) {
      const { input } = build.rolldownOptions;
      if (typeof input === 'string') page = input;
    },
    // Each `import()` goes through `importPart`, which hears the name of the file as soon as there is one. The build puts its
    // own loader inside, which then finds all styles there.
    transform: {
      filter: { code: IMPORT },
      handler: (code) =>
        `import { importPart } from ${JSON.stringify(idOf('src/platform/parts.ts'))};
        ${code.replaceAll(new RegExp(IMPORT, 'g'), 'importPart(__PART__, () => $&)')}`,
    },
    renderChunk(code, { fileName }) {
      const [start, ...calls] = code.split('__PART__');
      const named = calls.map((call) => {
        const address = IMPORT.exec(call)?.[2];
        // What isn't in another file is in this one.
        return JSON.stringify(address ? join(fileName, '..', address) : fileName) + call;
      });
      return start + named.join('');
    },
    // The page lists what each file needs.
    transformIndexHtml: {
      order: 'post',
      handler(_page, { bundle }) {
        const scripts = Object.values(bundle).filter(({ type }) => type === 'chunk');
        const needs = Object.fromEntries(scripts.map((script) => [script.fileName, filesOf(script, bundle)]));
        const attrs = { type: 'application/json', id: 'parts' };
        return [{ tag: 'script', attrs, children: JSON.stringify(needs), injectTo: 'head' }];
      },
    },
    config: () => ({
      // Otherwise each text would also be exported by a name of its own.
      json: { namedExports: false },
      build: {
        modulePreload: false,
        rolldownOptions: {
          output: {
            codeSplitting: { includeDependenciesRecursively: false, groups: [{ name, debugName: 'parts' }] },
          },
        },
      },
    }),
  };
}
