import { relative } from 'node:path/posix';
import { gzipSync } from 'node:zlib';

/** Kilobytes, compressed. */
const LIMIT = 60;

/** Whatever knows the running career, and every subsystem. */
const GAME = /^src\/((?!main|wiring\/start|boot|shell|ui|common|core|platform)|core\/state\.ts)/;

/** What a player waits for before the launcher can be used: the page's script with everything it imports at once. */
export function firstScript(files) {
  const chunks = new Map(
    files.filter(({ type }) => type === 'chunk').map((chunk) => [chunk.fileName, chunk]),
  );
  const first = new Set([...chunks.values()].filter(({ isEntry }) => isEntry));
  for (const { imports } of first)
    for (const name of imports) if (chunks.has(name)) first.add(chunks.get(name));
  return {
    kilobytes: [...first].reduce((sum, { code }) => sum + gzipSync(code).length / 1000, 0),
    modules: [...first].flatMap(({ modules }) =>
      Object.entries(modules).map(([id, { renderedLength }]) => ({ id, length: renderedLength })),
    ),
  };
}

/** Refuses a build whose first script has outgrown its limit or holds a piece of the game, and says how it got there. */
export const watchFirstScript = () => ({
  name: 'first-script',
  // Not while the game is built for journeys, in one piece.
  apply: (_config, { command, mode }) => command === 'build' && mode === 'production',
  generateBundle(_options, bundle) {
    const { kilobytes, modules } = firstScript(Object.values(bundle));
    // Modules that the build makes itself begin with a zero byte.
    const name = (id) => relative(process.cwd(), id.replace('\0', '/'));
    const strays = modules.filter(({ id }) => GAME.test(name(id)));
    if (kilobytes <= LIMIT && strays.length === 0) return;

    const isFirst = new Set(modules.map(({ id }) => id));
    const list = (strays.length > 0 ? strays : modules)
      .sort((a, b) => b.length - a.length)
      .slice(0, 25)
      .map(({ id, length }) => {
        const importers = this.getModuleInfo(id)?.importers.filter((importer) => isFirst.has(importer)) ?? [];
        return `  ${(length / 1000).toFixed(1).padStart(6)}  ${name(id)}  < ${importers.map(name).join(', ')}`;
      });
    this.error(
      `The launcher waits for ${kilobytes.toFixed(1)} KB of script; ${LIMIT} are allowed, and nothing of the game. What it does not need is fetched with wiring/game.tsx. ${strays.length > 0 ? 'Of the game' : 'The largest modules'}, in KB before compression, with who imports them:\n${list.join('\n')}`,
    );
  },
});
