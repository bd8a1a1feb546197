import { relative } from 'node:path/posix';
import { gzipSync } from 'node:zlib';

/** In kilobytes, compressed. */
const LIMIT = 60;

/**
 * The scripts and styles between the launcher and the first screen of a career, in kilobytes. On a slow phone every 100
 * KB take half a second.
 */
const GAME_LIMIT = 500;

/** Files that know the running career, and every subsystem: the first script must not contain them. */
const GAME =
  /^src\/((?!main|wiring\/start|boot|shell|ui|common|core|platform|i18n\/in-language)|core\/state\.ts)/;

/**
 * The chunk that the launcher fetches for a career. Builds that only measure the game don't have it, so there the limit
 * doesn't apply.
 */
const isGame = ({ facadeModuleId }) => /\/src\/wiring\/game\.tsx$/.test(facadeModuleId ?? '');

/**
 * Collects the script that begins with these chunks, and everything that they import at once. `known` has been loaded
 * before.
 */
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

/** Kilobytes that a player waits for before the launcher can be used, and then before a career shows. */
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

/**
 * Fails a build whose start has outgrown its limits, or whose first script contains a part of the game, and names the
 * imports that led there.
 */
export const watchFirstScript = () => ({
  name: 'first-script',
  // Journeys play a build in one piece, which has no first script to measure.
  apply: (_config, { command, mode }) => command === 'build' && mode === 'production',
  generateBundle(_options, bundle) {
    const { first, game } = startOf(bundle);
    // Modules that the build itself creates have ids that begin with a zero byte.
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
