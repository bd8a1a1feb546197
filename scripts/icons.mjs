import { mkdirSync, readdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { relative, resolve } from 'node:path';
import { create } from 'fontkit';
import subsetFont from 'subset-font';

const PACKAGE = resolve(import.meta.dirname, '../node_modules/@fortawesome/fontawesome-free');
const GAME = resolve(import.meta.dirname, '../src');
const SUBSETS = resolve(import.meta.dirname, '../.cache/icons');
const FONTS = { solid: 'fa-solid-900.woff2', regular: 'fa-regular-400.woff2' };
const WEIGHTS = { solid: 900, regular: 400 };

/** The character of each icon name in the font. Many icons have several names. */
const SIGNS = new Map(
  [
    ...readFileSync(`${PACKAGE}/css/fontawesome.css`, 'utf8').matchAll(/([^{}]+)\{\s*--fa: "([^"]+)"/g),
  ].flatMap(([, names, sign]) => names.match(/(?<=\.fa-)[\w-]+/g).map((name) => [name, sign])),
);
/** Most characters are written as a code: "\f0e7". */
function signOf(name) {
  const [, number, letter] = /^\\?(?:([\da-f]{2,}) ?|(.))$/.exec(SIGNS.get(name));
  return letter ?? String.fromCodePoint(Number.parseInt(number, 16));
}

const fonts = Object.fromEntries(
  Object.entries(FONTS).map(([style, file]) => [style, readFileSync(`${PACKAGE}/webfonts/${file}`)]),
);
const drawn = Object.fromEntries(
  Object.entries(fonts).map(([style, font]) => [style, new Set(create(font).characterSet)]),
);
const isDrawn = (style, name) => SIGNS.has(name) && drawn[style].has(signOf(name).codePointAt(0));

/**
 * The icons that a file of the game may draw: every text in the file that is the name of an icon, so that tables and
 * conditions count too. `unknown` lists names that stand where only an icon can stand but aren't in the font.
 */
export function iconsIn(code, { drawsItsOwn = false } = {}) {
  const found = { solid: new Set(), regular: new Set(), unknown: new Set() };
  const add = (style, name, isIcon) => {
    if (isDrawn(style, name)) found[style].add(name);
    else if (isIcon) found.unknown.add(name);
  };
  for (const [, style, name] of code.matchAll(/\bfa([sr]) fa-([\w-]+)/g)) {
    add(style === 's' ? 'solid' : 'regular', name, true);
  }
  for (const [, , name] of code.matchAll(/(['"`])(?:fa-)?([a-z][\w-]+)\1/g)) add('solid', name, false);
  for (const [, drawing, value] of code.matchAll(ICON_PLACES)) {
    if (drawsItsOwn && !drawing) continue;
    // Names that are put together at run time can't be found here, so they have to be written out.
    if (/^\{?`/.test(value)) found.unknown.add(value);
    for (const [, , , name] of value.matchAll(/(^\{?|[?:] )(['"])(?:fa-)?([a-z][\w-]*)\2/g))
      add('solid', name, true);
  }
  return found;
}

/** `<Icon name="bolt" />`, `icon={isOn ? 'check' : 'plus'}`, `icon: 'bolt'`. */
const ICON_PLACES = /(?:(<Icon\s+name=)|\bicon(?:=|: ))(\{[^}]*\}?|"[^"]*"|'[^']*')/g;

/** Icons that any file of the game names. */
function namedIcons() {
  const found = { solid: new Set(), regular: new Set(), unknown: [] };
  for (const file of readdirSync(GAME, { recursive: true })) {
    if (!/\.tsx?$/.test(file) || /\.test\.tsx?$/.test(file)) continue;
    // Chirp has icons of its own, which it also passes as `icon`.
    const drawsItsOwn = /^apps.chirp/.test(file);
    const { solid, regular, unknown } = iconsIn(readFileSync(`${GAME}/${file}`, 'utf8'), { drawsItsOwn });
    for (const name of solid) found.solid.add(name);
    for (const name of regular) found.regular.add(name);
    for (const name of unknown) found.unknown.push(`  ${name}  in ${file}`);
  }
  return found;
}

/**
 * Adds the icon font to `ui/icons.css`. The whole font has two thousand icons; players only fetch those that the game
 * names. During development all of them are available.
 */
export function bringIcons() {
  let isBuilt = false;
  return {
    name: 'icons',
    enforce: 'pre',
    configResolved({ command }) {
      isBuilt = command === 'build';
    },
    async transform(code, id) {
      if (!id.endsWith('/ui/icons.css')) return null;
      if (!isBuilt)
        return code + styles(new Set(SIGNS.keys()), (style) => `${PACKAGE}/webfonts/${FONTS[style]}`);

      const { unknown, ...named } = namedIcons();
      if (unknown.length > 0) {
        this.error(
          `The icon font doesn't have these, or can't know them before they are put together:\n${unknown.join('\n')}`,
        );
      }
      // Stored careers may name an icon that no longer exists. A dot is shown instead.
      named.solid.add('circle');
      await Promise.all(Object.entries(named).map(([style, names]) => writeSubset(style, names)));
      return code + styles(new Set([...named.solid, ...named.regular]), subsetOf);
    },
  };
}

const subsetOf = (style) => `${SUBSETS}/${style}.woff2`;

/** Written to another file and renamed, because another build may be reading the font. */
async function writeSubset(style, names) {
  const font = await subsetFont(fonts[style], [...names].map(signOf).join(''), { targetFormat: 'woff2' });
  const draft = `${subsetOf(style)}.${process.pid}`;
  mkdirSync(SUBSETS, { recursive: true });
  writeFileSync(draft, font);
  renameSync(draft, subsetOf(style));
}

/** As `ui/icons.css` sees a file. The whole path may hold letters that mean something else in a style sheet. */
const fromStyles = (file) => relative(`${GAME}/ui`, file).replaceAll('\\', '/');

const styles = (names, fileOf) => `
${Object.entries(WEIGHTS)
  .map(
    ([style, weight]) =>
      `@font-face { font-family: Icons; font-weight: ${weight}; font-display: block; src: url("${fromStyles(fileOf(style))}") format("woff2"); }`,
  )
  .join('\n')}
@layer icons { ${[...names].map((name) => `.fa-${name} { --fa: "${SIGNS.get(name)}" }`).join('\n')} }
`;
