import { relative } from 'node:path';
import { gzipSync } from 'node:zlib';
import { normalizePath } from 'vite';

/** In kilobytes, compressed. */
const LIMIT = 60;

/**
 * The scripts and styles between the launcher and the first screen of a career, in kilobytes. On a slow phone every 100
 * KB take half a second.
 */
const GAME_LIMIT = 450;

/** Files that know the running career, and every subsystem: the first script must not contain them. */
const GAME =
  /^src\/((?!main|wiring\/start|boot|shell|ui|common|core|platform|i18n\/in-language)|core\/state\.ts)/;

/**
 * The chunk that the launcher fetches for a career. Builds that only measure the game don't have it, so there the limit
 * doesn't apply.
 */
const isGame = ({ name }) => name === 'game';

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
 * How much would go if a module were fetched later: itself, and whatever nothing else brings along. The heaviest comes
 * first. A module that hardly adds anything to what it imports is left out.
 */
export function whatHangs(modules, importsOf) {
  const lengths = new Map(modules.map(({ id, length }) => [id, length]));
  const imports = new Map(modules.map(({ id }) => [id, importsOf(id).filter((each) => lengths.has(each))]));
  const imported = new Set([...imports.values()].flat());
  const beginnings = modules.map(({ id }) => id).filter((id) => !imported.has(id));
  const goneWithout = (late) => {
    const left = new Set(beginnings);
    for (const id of left) for (const each of imports.get(id)) if (each !== late) left.add(each);
    return modules.filter(({ id }) => !left.has(id));
  };
  const found = [...imported].map((id) => {
    const gone = goneWithout(id);
    return { id, length: sum(gone.map(({ length }) => length)), files: gone.length, gone };
  });
  const isNearlyAll = (one, { id, length, gone }) =>
    one.id !== id && one.length > 0.9 * length && gone.some((each) => each.id === one.id);
  return found
    .filter((whole) => !found.some((one) => isNearlyAll(one, whole)))
    .sort((one, other) => other.length - one.length);
}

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
    const name = (id) => normalizePath(relative(process.cwd(), id.replace('\0', '/')));
    const importersIn = ({ modules }, id) => {
      const isThere = new Set(modules.map((module) => module.id));
      const importers = (this.getModuleInfo(id)?.importers ?? []).filter((each) => isThere.has(each));
      const more = importers.length > 3 ? ` and ${importers.length - 3} more` : '';
      return importers.slice(0, 3).map(name).join(', ') + more;
    };
    /** The imports that cost most. Those in `wiring/` are the start itself. */
    const heaviest = (script) => {
      const share = script.kilobytes / sum(script.modules.map(({ length }) => length));
      const lines = whatHangs(script.modules, (id) => this.getModuleInfo(id)?.importedIds ?? [])
        .filter(({ id }) => !name(id).startsWith('src/wiring/'))
        .slice(0, 40)
        .map(({ id, length, files }) => {
          const size = `${(length * share).toFixed(1).padStart(6)} KB`;
          const all = files === 1 ? '' : `  (${files} files)`;
          return `${size}  ${name(id)}${all}  < ${importersIn(script, id)}`;
        });
      return `What would go if one of these were fetched later by all who import it:\n${lines.join('\n')}`;
    };

    const strays = first.modules.filter(({ id }) => GAME.test(name(id)));
    if (strays.length > 0) {
      const lines = strays.map(({ id }) => `  ${name(id)}  < ${importersIn(first, id)}`);
      this.error(
        `The launcher's script contains parts of the game, which are fetched with wiring/game.tsx:\n${lines.join('\n')}`,
      );
    }
    if (first.kilobytes > LIMIT) {
      this.error(
        `The launcher waits for ${first.kilobytes.toFixed(1)} KB of script; ${LIMIT} are allowed. What it does not need is fetched with wiring/game.tsx. ${heaviest(first)}`,
      );
    }
    if (game.kilobytes > GAME_LIMIT) {
      this.error(
        `A career waits for ${game.kilobytes.toFixed(1)} KB of script and style behind the launcher; ${GAME_LIMIT} are allowed. Fetch a screen with \`onDemand\` and what opens it with \`whenFetched\`. ${heaviest(game)}`,
      );
    }
  },
});
