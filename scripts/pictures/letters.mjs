/**
 * Writes the letters of src/ui/title-sleeve: pictures can't use the page's fonts, so the game's own covers contain
 * outlines. Run `node scripts/pictures/letters.mjs` when the font has changed.
 */
import { writeFile } from 'node:fs/promises';
import { type } from './kit/type.mjs';

const LETTERS = `ABCDEFGHIJKLMNOPQRSTUVWXYZ0123456789&!?.,:;'’"“”()/+-–—*#$%@…ÀÁÂÃÄÅÆÇÈÉÊËÌÍÎÏÑÒÓÔÕÖØÙÚÛÜÝ`;
/** Units to the em. */
const FINE = 500;

const units = (value) => Math.round((value * FINE) / type.wide.unitsPerEm);

function outline(letter) {
  const [glyph] = type.wide.layout(letter).glyphs;
  let [x, y] = [0, 0];
  const path = glyph.path.commands.map(({ command, args }) => {
    if (command === 'closePath') return 'z';
    const points = args.map((value, i) => (i % 2 ? -units(value) : units(value)));
    const steps = points.map((value, i) => value - (i % 2 ? y : x));
    const drawn =
      command === 'moveTo' ? `M${points.join(' ')}` : `${command === 'lineTo' ? 'l' : 'q'}${steps.join(' ')}`;
    [x, y] = points.slice(-2);
    return drawn.replaceAll(' -', '-');
  });
  return [letter, [units(glyph.advanceWidth), path.join('')]];
}

const letters = Object.fromEntries([...LETTERS].map(outline));
const file = new URL('../../src/ui/title-sleeve/letters.data.ts', import.meta.url);
await writeFile(
  file,
  `/** Written by scripts/pictures/letters.mjs: the width and the outline of each letter, ${FINE} units to the em. */
export const LETTERS: Readonly<Record<string, readonly [width: number, outline: string]>> = ${JSON.stringify(letters, null, 2)};
`,
);
