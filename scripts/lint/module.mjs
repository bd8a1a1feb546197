/*
 * Turns the text of one file into a small graph of names, without running it. Statements with a
 * source go to `link`, which notes where names come from; the others go to `declare`, which lets
 * `collect` gather what each declaration needs. Code that runs on loading is kept apart in
 * `atOnce`, so that a reader can follow it even if no name of the file is asked for.
 */
import { parseSync } from 'vite';

/** Reads what a file declares, exports and imports, each declaration with the names that it needs. */
export function readModule(path, text) {
  const file = {
    own: new Map(),
    imported: new Map(),
    exported: new Map(),
    /** `export * from` */
    passedOn: [],
    /** Code that runs as soon as the file is loaded. */
    atOnce: piece(),
    words: new Set(),
  };
  for (const statement of parseSync(path, text).program.body) {
    const isExported = statement.type === 'ExportNamedDeclaration';
    if (statement.source) link(file, statement);
    else if (isExported && !statement.declaration) {
      for (const { local, exported } of statement.specifiers)
        file.exported.set(exported.name, { name: local.name });
    } else declare(file, isExported ? statement.declaration : statement, isExported);
  }
  // `import { a } from './a'; export { a };` passes on an export of another file.
  for (const [shown, { name }] of file.exported)
    if (file.imported.has(name)) file.exported.set(shown, file.imported.get(name));
  return file;
}

/**
 * What a piece of code needs: names in its file, files loaded with it, files fetched by
 * `import()`, and glob patterns. `declare` copies by these keys, so they must match those of
 * `atOnce`.
 */
const piece = () => ({ names: new Set(), sources: new Set(), later: new Set(), globs: new Set() });

function link(
  { atOnce, imported, exported, passedOn },
  { type, source, specifiers = [], importKind, exportKind, ...statement },
) {
  const from = source.value;
  // A type import loads nothing, but its names are still recorded below.
  if (importKind !== 'type' && exportKind !== 'type') atOnce.sources.add(from);
  for (const { local, imported: theirs, exported: ours } of specifiers) {
    // `import { a as b }` stores `b` with the name `a`. Default and namespace imports have no name
    // on the other side, so both count as `*`, the whole file.
    if (ours) exported.set(ours.name, { source: from, name: local.name });
    else imported.set(local.name, { source: from, name: theirs?.name ?? '*' });
  }
  if (type !== 'ExportAllDeclaration') return;
  // `export * as rules` makes one name that stands for everything; a plain `export *` only notes
  // the file.
  if (statement.exported) exported.set(statement.exported.name, { source: from, name: '*' });
  else passedOn.push(from);
}

function declare(file, statement, isExported) {
  const declarations = statement.type === 'VariableDeclaration' ? statement.declarations : [statement];
  for (const declaration of declarations) {
    const needs = piece();
    collect(declaration, needs, file.words);
    const names = declaration.id?.type === 'Identifier' ? [declaration.id.name] : namesIn(declaration.id);
    for (const name of names) {
      // All names of one pattern share the same needs, so reaching one of them reaches whatever
      // the pattern needs.
      file.own.set(name, needs);
      if (isExported) file.exported.set(name, { name });
    }
    // `const a = f()` runs on loading, `const a = () => f()` waits until `a` is reached.
    // Statements without a name, such as a bare call or a default export, count as run.
    const isRun = names.length === 0 || /Call|New|Await|Tagged/.test(declaration.init?.type);
    if (isRun)
      for (const [kind, found] of Object.entries(needs)) for (const one of found) file.atOnce[kind].add(one);
  }
}

/** `const { a, b: [c] } = …` */
function namesIn(pattern) {
  if (pattern?.type === 'Identifier') return [pattern.name];
  const parts = pattern?.properties ?? pattern?.elements ?? [];
  // For `{ a, b: [c] }` this follows the values and gives `a` and `c`. A rest element is followed
  // by its argument, and a hole in an array gives nothing.
  return parts.flatMap((part) => namesIn(part?.value ?? part?.argument ?? part?.left ?? part));
}

/**
 * Collects every name that is needed below `node`. `texts.title` counts as one name, so that only `title` is needed
 * from `texts`.
 */
function collect(node, needs, words) {
  if (Array.isArray(node)) {
    for (const one of node) collect(one, needs, words);
    return;
  }
  if (!node?.type) return;
  const { type } = node;
  if (type === 'Identifier' || type === 'JSXIdentifier') {
    needs.names.add(node.name);
    words.add(node.name);
  }
  if (type === 'ImportExpression' || type === 'TSImportType') needs.later.add(node.source.value);
  if (
    type === 'CallExpression' &&
    node.callee.property?.name === 'glob' &&
    node.callee.object.type === 'MetaProperty'
  ) {
    for (const { value } of node.arguments[0].elements ?? [node.arguments[0]]) needs.globs.add(value);
  }

  const [object, member] = [node.object ?? node.left, node.property ?? node.right];
  const isMember = /MemberExpression$|^TSQualifiedName$/.test(type) && !node.computed;
  if (isMember) {
    words.add(member.name);
    // `a.b.c` needs `a.b`: the outer object has no name of its own, so it is collected in turn.
    if (object.name) needs.names.add(`${object.name}.${member.name}`);
    else collect(object, needs, words);
    // Going on would count the member as a free name and reach an unrelated declaration that is
    // called the same.
    return;
  }
  for (const [key, value] of Object.entries(node)) {
    // The `c` in `{ c: 1 }` and the `a` in `<C a={1} />` refer to no declaration. They still count
    // as words, which is how names taken from an `import()` are matched.
    const isOnlyAName = (key === 'key' && !node.computed) || (key === 'name' && type === 'JSXAttribute');
    if (isOnlyAName) words.add(value.name);
    else if (value && typeof value === 'object') collect(value, needs, words);
  }
}
