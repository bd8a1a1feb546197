/*
 * Turns drawn portraits into cover pictures by editing the SVG text that drawing returns,
 * engraving it into an image and, for some, sampling that image again with look for each point.
 * The exported makers, except flowers, return an async function, so nothing is drawn until that is
 * called. flowers returns bare markup, the form hidden accepts as its over argument. The edits
 * rely on the shape of the svg tag and on double-quoted attributes.
 */
import { clamp, mix, rgb, smooth } from '../kit/colour.mjs';
import { halftone } from '../kit/ink.mjs';
import { engrave, grain, look, paint } from '../kit/plate.mjs';
import { drawing } from '../kit/sitter.mjs';
import { n } from '../kit/vector.mjs';

const FRAME = '22 12 670 670';
/**
 * Paints every fill and stroke white but leaves none alone, so open outlines do not fill up:
 * fill="#c33" becomes fill="#fff". Engraved, its first channel serves as a weight for where the
 * sitter is.
 */
const silhouetteOf = (svg) => svg.replace(/(fill|stroke)="(?!none)[^"]*"/g, '$1="#fff"');
const maskOf = (sitter) => engrave(silhouetteOf(drawing(sitter)));
/**
 * The grey sheet goes in right after the opening tag, so it is painted first and lies behind the
 * sitter. It overshoots widely to cover a view that does not start at 0.
 */
const photoOf = (sitter) =>
  engrave(
    drawing(sitter).replace(
      /(<svg[^>]*>)/,
      '$1<rect x="-200" y="-200" width="1200" height="1200" fill="#b9b9b9"/>',
    ),
  );
const grey = ([r, g, b]) => 0.3 * r + 0.59 * g + 0.11 * b;

/** A photo from the paper, far too large. */
export const newsprint =
  (seed, sitter, [paper, inked], { pitch = 13, angle = 0.5 } = {}) =>
  async () => {
    const [photo, body] = await Promise.all([photoOf(sitter), maskOf(sitter)]);
    const dots = halftone(
      (x, y) => {
        const there = look(body, x, y)[0];
        // Darkens the sitter from left to right, from 1.12 down to 0.52.
        const side = 1.12 - 0.6 * smooth(0.35, 0.95, x);
        // mix works on colours, so the single tone travels in the first channel. The clamp is
        // needed because a bright grey of 0.95 on the left gives 1.064.
        return clamp(mix([0.92 - 0.3 * y, 0, 0], [grey(look(photo, x, y)) * side, 0, 0], there)[0]);
      },
      { pitch, angle },
    );
    const [a, b] = [rgb(paper), rgb(inked)];
    return grain(
      paint((x, y) => mix(a, b, dots(x, y))),
      0.018,
      seed,
    );
  };

/** Two pictures on one piece of film: a person, and the place they are thinking of. */
export const doubleExposure = (seed, sitter, scene, paper) => async () => {
  // scene is a function that is called here, so both images are made together.
  const [body, inside] = await Promise.all([maskOf(sitter), scene()]);
  const wall = rgb(paper);
  return grain(
    paint((x, y) => mix(wall, look(inside, x, y), look(body, x, y)[0])),
    0.012,
    seed,
  );
};

const flat = (sitter, { skin, hair, cloth }) =>
  drawing({ ...sitter, skin, hair, wears: ['plain', cloth] }).replace(
    /<svg[^>]*viewBox="([^"]*)"[^>]*>/,
    (_, box) => {
      // Expects four numbers parted by single spaces. The rebuilt tag nests the portrait in a 320
      // square, which fourTimes shifts into place; it also numbers the word cloth in each copy, so
      // names holding it stay distinct within one document.
      const [x, y, w, h] = box.split(' ');
      return `<svg xmlns="http://www.w3.org/2000/svg" x="0" y="0" width="320" height="320" viewBox="${x} ${y} ${w} ${h}">`;
    },
  );

/** The same face four times in different colours, as in pop art. */
export const fourTimes = (seed, sitter, sets) => async () =>
  grain(
    await engrave(
      `<svg xmlns="http://www.w3.org/2000/svg" width="640" height="640">${sets
        .map(
          ([paper, skin, hair, cloth], i) =>
            `<g transform="translate(${(i % 2) * 320} ${Math.floor(i / 2) * 320})"><rect width="320" height="320" fill="${paper}"/>${flat(sitter, { skin, hair, cloth }).replaceAll('cloth', `cloth${i}`)}</g>`,
        )
        .join('')}</svg>`,
    ),
    0.02,
    seed,
  );

/** A poster that was torn off and put back wrongly. */
export const slipped =
  (seed, sitter, [paper, skin, hair, cloth], { strips = 9 } = {}) =>
  async () => {
    const face = await engrave(
      drawing({ ...sitter, skin, hair, wears: ['plain', cloth] }).replace(
        /(<svg[^>]*>)/,
        `$1<rect x="-200" y="-200" width="1200" height="1200" fill="${paper}"/>`,
      ),
    );
    return grain(
      paint((x, y) => {
        const strip = Math.floor(y * strips);
        // At y = 0.5 with nine strips this is strip 4, moved by -0.12. The table starts again
        // after twelve strips.
        const shift = [0, 0.09, -0.05, 0.14, -0.12, 0.04, -0.16, 0.1, -0.03, 0.07, -0.08, 0.02][strip % 12];
        const edge = smooth(0.0, 0.06, (y * strips) % 1);
        // Clamping x repeats the border colour where a strip has slid away, and edge darkens the
        // top 6 percent of each strip like a shadow.
        return look(face, clamp(x + shift, 0.001, 0.999), y).map((c) => c * (0.82 + 0.18 * edge));
      }),
      0.02,
      seed,
    );
  };

/** A portrait in outlines only, with something in front of the face. */
export const hidden =
  (seed, sitter, [paper, skin, hair, cloth], over) =>
  async () =>
    grain(
      await engrave(
        drawing({ ...sitter, skin, hair, wears: ['plain', cloth], frame: sitter.frame ?? FRAME })
          .replace(/(<svg[^>]*>)/, `$1<rect x="-200" y="-200" width="1200" height="1200" fill="${paper}"/>`)
          .replace(/<\/svg>\s*$/, `${over}</svg>`),
      ),
      0.02,
      seed,
    );

/** Flowers instead of a face. */
export const flowers = (colours) =>
  [
    [400, 300, 1.25],
    [500, 250, 0.8],
    [330, 220, 0.85],
    [480, 390, 0.95],
    [350, 400, 0.8],
  ]
    .map(([x, y, size], i) => {
      // The petals reach from 6 to 86 units out, so the centre of radius 24 covers their inner
      // ends. The 17 degrees per flower keep them from looking stamped.
      const petals = Array.from(
        { length: 8 },
        (_, k) => `<ellipse cy="-46" rx="22" ry="40" transform="rotate(${k * 45 + i * 17})"/>`,
      ).join('');
      // The centre takes the next colour in the list, so at least two are needed for it to stand
      // out.
      return `<g transform="translate(${x} ${y}) scale(${n(size)})" stroke="#000" stroke-width="9"><g fill="${colours[i % colours.length]}">${petals}</g><circle r="24" fill="${colours[(i + 1) % colours.length]}"/></g>`;
    })
    .join('');
