import { relative } from 'node:path/posix';
import { gzipSync } from 'node:zlib';

/** Kilobytes, compressed. */
const LIMIT = 60;

/**
 * What comes between the launcher and the first screen of a career, its style included. On a slow phone every 100 KB are
 * half a second.
 */
const GAME_LIMIT = 500;

/** Whatever knows the running career, and every subsystem. */
const GAME = /^src\/((?!main|wiring\/start|boot|shell|ui|common|core|platform)|core\/state\.ts)/;

/** What measures the game fetches it with pieces of its own. */
const isGame = ({ facadeModuleId }) => /\/src\/wiring\/game\.tsx$/.test(facadeModuleId ?? '');

/** The script that begins with these, and everything that it imports at once. `known` is there already. */
function scriptFrom(beginnings, files, known = new Set()) {
  const found = new Set(beginnings);
  for (const { imports } of found) {
    for (const name of imports)
      if (files[name]?.type === 'chunk' && !known.has(files[name])) found.add(files[name]);
  }
  return found;
}

const weigh = (contents) => gzipSync(contents).length / 1000;
const sum = (figures) => figures.reduce((all, each) => all + each, 0);

/** What a player waits for before the launcher can be used, and then before they see a career, in kilobytes. */
export function startOf(files) {
  const chunks = Object.values(files).filter(({ type }) => type === 'chunk');
  const first = scriptFrom(
    chunks.filter(({ isEntry }) => isEntry),
    files,
  );
  const game = scriptFrom(chunks.filter(isGame), files, first);
  const styles = new Set([...game].flatMap(({ viteMetadata }) => [...(viteMetadata?.importedCss ?? [])]));
  return {
    first: { kilobytes: sum([...first].map(({ code }) => weigh(code))), modules: modulesOf(first) },
    game: {
      kilobytes: sum(
        [...[...game].map(({ code }) => code), ...[...styles].map((name) => files[name].source)].map(weigh),
      ),
      modules: modulesOf(game),
    },
  };
}

const modulesOf = (chunks) =>
  [...chunks].flatMap(({ modules }) =>
    Object.entries(modules).map(([id, { renderedLength }]) => ({ id, length: renderedLength })),
  );

/** Refuses a build whose start has outgrown its limits, or whose first script holds a piece of the game, and says how it got there. */
export const watchFirstScript = () => ({
  name: 'first-script',
  // Not while the game is built for journeys, in one piece.
  apply: (_config, { command, mode }) => command === 'build' && mode === 'production',
  generateBundle(_options, bundle) {
    const { first, game } = startOf(bundle);
    // Modules that the build makes itself begin with a zero byte.
    const name = (id) => relative(process.cwd(), id.replace('\0', '/'));
    const list = (shown, { modules }) => {
      const isThere = new Set(modules.map(({ id }) => id));
      return shown
        .toSorted((a, b) => b.length - a.length)
        .slice(0, 25)
        .map(({ id, length }) => {
          const importers =
            this.getModuleInfo(id)?.importers.filter((importer) => isThere.has(importer)) ?? [];
          return `  ${(length / 1000).toFixed(1).padStart(6)}  ${name(id)}  < ${importers.map(name).join(', ')}`;
        })
        .join('\n');
    };

    const strays = first.modules.filter(({ id }) => GAME.test(name(id)));
    if (first.kilobytes > LIMIT || strays.length > 0) {
      this.error(
        `The launcher waits for ${first.kilobytes.toFixed(1)} KB of script; ${LIMIT} are allowed, and nothing of the game. What it does not need is fetched with wiring/game.tsx. ${strays.length > 0 ? 'Of the game' : 'The largest modules'}, in KB before compression, with who imports them:\n${list(strays.length > 0 ? strays : first.modules, first)}`,
      );
    }
    if (game.kilobytes > GAME_LIMIT) {
      this.error(
        `A career waits for ${game.kilobytes.toFixed(1)} KB of script and style behind the launcher; ${GAME_LIMIT} are allowed. A screen that few open at once is fetched with \`onDemand\`. The largest modules, in KB before compression, with who imports them:\n${list(game.modules, game)}`,
      );
    }
  },
});
