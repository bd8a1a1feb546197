import { fileURLToPath } from 'node:url';
import * as fontkit from 'fontkit';
import { n } from './vector.mjs';

const font = (file) =>
  fontkit.openSync(fileURLToPath(new URL(`../../../node_modules/${file}`, import.meta.url)));
const archivo = (wght, wdth) =>
  font('@fontsource-variable/archivo/files/archivo-latin-standard-normal.woff2').getVariation({ wght, wdth });
const face = (name, weight = 400) => font(`@fontsource/${name}/files/${name}-latin-${weight}-normal.woff2`);

/** The fonts of the covers. Pictures contain outlines, so that no fonts are needed to see them. */
export const type = {
  wide: archivo(860, 125),
  thin: archivo(300, 125),
  narrow: archivo(800, 62),
  serif: face('dm-serif-display'),
  slab: face('alfa-slab-one'),
  script: face('pacifico'),
  marker: face('permanent-marker'),
  neon: face('monoton'),
  mono: face('space-mono', 700),
  gothic: face('unifrakturcook', 700),
  poster: face('shrikhand'),
};

/**
 * Sets one line of text as a path. `y` is the baseline, `size` the units to the em; the text starts at `x`, is centred
 * on it or ends there. With `width` the letters are as large as fits.
 */
export function set(
  text,
  { as = type.wide, x = 0, y = 0, size = 100, width, from = 'left', gap = 0, tall = 1 },
) {
  const { glyphs, positions } = as.layout(text);
  const em = as.unitsPerEm;
  const long = positions.reduce((sum, { xAdvance }) => sum + xAdvance / em + gap, -gap);
  const scale = (width ? width / long : size) / em;
  let pen = x - { left: 0, middle: 0.5, right: 1 }[from] * long * scale * em;
  return glyphs
    .map(({ path }, i) => {
      const at = pen;
      pen += (positions[i].xAdvance + gap * em) * scale;
      return path.commands
        .map(({ command, args }) => {
          const sign = {
            moveTo: 'M',
            lineTo: 'L',
            quadraticCurveTo: 'Q',
            bezierCurveTo: 'C',
            closePath: 'Z',
          }[command];
          return (
            sign + args.map((value, c) => n(c % 2 ? y - value * scale * tall : at + value * scale)).join(' ')
          );
        })
        .join('');
    })
    .join('');
}
