import { dirname, join } from 'node:path/posix';
import { KEPT } from './kept.mjs';
import { readModule } from './module.mjs';

/**
 * Returns everything that nothing in the game calls or loads, unless `kept` lists it, and entries of `kept` that are
 * called by now.
 */
export function forgotten(files, kept = KEPT) {
  const missed = unreached(
    files.filter(({ path }) => /(?<!\.(test|looks|choices|d))\.tsx?$/.test(path)),
    ['main.tsx'],
  );
  return [
    ...missed.filter((name) => !kept[name]).map((name) => `src/${name}: nothing in the game calls it`),
    ...Object.keys(kept)
      .filter((name) => !missed.includes(name))
      .map((name) => `src/${name}: is called, or gone: take it off the list in scripts/lint/kept.mjs`),
  ];
}

/**
 * Returns everything that the game can't reach from its first files, as `file: name`, or only the file if nothing loads
 * it. `files` leaves the tests out, so what only tests call is reported too.
 */
export function unreached(files, starts) {
  const modules = new Map(files.map(({ path, text }) => [path, readModule(path, text)]));
  const loaded = new Set();
  const reached = new Set();
  const waiting = [];

  const fileOf = (from, source) => {
    const to = join(dirname(from), source);
    const isOurs = source.startsWith('.');
    return isOurs ? [to, `${to}.ts`, `${to}.tsx`].find((path) => modules.has(path)) : undefined;
  };
  const load = (path) => {
    if (!path || loaded.has(path)) return;
    loaded.add(path);
    waiting.push([path, modules.get(path).atOnce]);
  };
  /** `written` is a name in the file: one of its own, or an imported one. */
  const reach = (path, written) => {
    const [name, member] = written.split('.');
    const { own, imported } = modules.get(path);
    const from = imported.get(name);
    if (from) take(path, from.name === '*' && member ? { ...from, name: member } : from);
    else if (own.has(name) && !reached.has(`${path}: ${name}`)) {
      reached.add(`${path}: ${name}`);
      waiting.push([path, own.get(name)]);
    }
  };
  /** Marks what a file imports from another one as reached; `*` means everything. */
  const take = (from, { source, name }) => {
    const path = fileOf(from, source);
    if (!path) return;
    load(path);
    const { exported, passedOn } = modules.get(path);
    for (const [known, theirs] of exported) {
      if (name !== known && name !== '*') continue;
      if (theirs.source) take(path, theirs);
      else reach(path, theirs.name);
    }
    if (!exported.has(name)) for (const source of passedOn) take(path, { source, name });
  };

  for (const start of starts) load(start);
  while (waiting.length > 0) {
    const [path, { names, sources, later, globs }] = waiting.pop();
    for (const source of sources) load(fileOf(path, source));
    for (const name of names) reach(path, name);
    // What `await import()` loads is used by name somewhere in the same file.
    for (const source of later) for (const name of modules.get(path).words) take(path, { source, name });
    for (const pattern of globs) {
      const isMeant = asTest(join(dirname(path), pattern));
      for (const to of modules.keys()) if (isMeant(to)) take('', { source: `./${to}`, name: '*' });
    }
  }

  return files.flatMap(({ path }) => {
    const own = [...modules.get(path).exported].filter(([, { source }]) => !source);
    const missed = own
      .filter(([, { name }]) => !reached.has(`${path}: ${name}`))
      .map(([name]) => `${path}: ${name}`);
    return missed.length === own.length && !loaded.has(path) ? [path] : missed;
  });
}

/** `**` matches any folders, `*` any part of a name. */
function asTest(pattern) {
  const plain = pattern
    .replace(/[.+^$()|[\]\\]/g, '\\$&')
    .replace(/\{(.*?)\}/g, (_, all) => `(${all.replaceAll(',', '|')})`);
  const form = new RegExp(
    `^${plain.replace(/\*\*\/|\*/g, (stars) => (stars === '*' ? '[^/]*' : '(.*/)?'))}$`,
  );
  return (path) => form.test(path);
}
