import { createAvatar } from '@dicebear/core';
import * as openPeeps from '@dicebear/open-peeps';

const CLOTH = 'c10751';

/** Fabrics that people wear on stage, as a fill for the plain shirt of the drawing. */
const weaves = {
  plain: ([a]) => `<rect width="80" height="80" fill="${a}"/>`,
  stripes: ([a, b]) =>
    `<rect width="80" height="80" fill="${a}"/><path d="M0 14H80M0 54H80" stroke="${b}" stroke-width="17"/>`,
  pins: ([a, b]) =>
    `<rect width="80" height="80" fill="${a}"/><path d="M20 0V80M60 0V80" stroke="${b}" stroke-width="5"/>`,
  check: ([a, b]) =>
    `<rect width="80" height="80" fill="${a}"/><path d="M0 0H40V80H0Z M0 0H80V40H0Z" fill="${b}" fill-opacity=".5"/>`,
  dots: ([a, b]) =>
    `<rect width="80" height="80" fill="${a}"/><g fill="${b}"><circle cx="20" cy="20" r="10"/><circle cx="60" cy="60" r="10"/></g>`,
  leaves: ([a, b]) =>
    `<rect width="80" height="80" fill="${a}"/><g fill="${b}"><path d="M8 36Q10 6 40 4Q38 34 8 36Z"/><path d="M44 44Q74 46 76 76Q46 74 44 44Z"/></g>`,
};

/** A person as a vector drawing, from the shoulders up. */
export function drawing({
  head,
  face,
  skin,
  hair = '#2c1b18',
  wears,
  beard,
  glasses,
  hasHeadphones,
  frame = '22 12 670 670',
}) {
  const [weave, ...colours] = wears;
  const svg = createAvatar(openPeeps, {
    seed: 'sitter',
    head: [head],
    // Without a face here, the screen that shows the picture lays one over it.
    face: face ? [face] : [],
    skinColor: [skin.slice(1)],
    headContrastColor: [hair.slice(1)],
    clothingColor: [CLOTH],
    facialHair: beard ? [beard] : [],
    facialHairProbability: beard ? 100 : 0,
    accessories: glasses ? [glasses] : [],
    accessoriesProbability: glasses ? 100 : 0,
    maskProbability: 0,
  }).toString();
  const pattern = `<defs><pattern id="cloth" width="80" height="80" patternUnits="userSpaceOnUse" patternTransform="rotate(-4)">${weaves[weave](colours)}</pattern></defs>`;
  return svg
    .replaceAll(new RegExp(`#${CLOTH}`, 'gi'), 'url(#cloth)')
    .replace(/viewBox="[^"]*"/, `viewBox="${frame}"`)
    .replace(/mask="url\(#viewboxMask\)"/, '')
    .replace(/(<svg[^>]*>)/, `$1${pattern}`)
    .replace(/<\/svg>\s*$/, `${hasHeadphones ? HEADPHONES : ''}</svg>`);
}

/** One cup on the ear that can be seen, and the band over the head. */
const HEADPHONES =
  '<path d="M264 400C226 190 322 96 420 104C500 112 540 170 540 226" fill="none" stroke="#15151c" stroke-width="22" stroke-linecap="round"/><ellipse cx="262" cy="420" rx="40" ry="58" fill="#15151c"/><ellipse cx="256" cy="420" rx="21" ry="37" fill="#f3efe6"/>';

/** Eyes, nose and mouth alone, placed so that they fit everybody who is drawn in the usual frame. */
export function faceAlone(face) {
  const whole = drawing({ face, head: 'noHair1', skin: '#000000', wears: ['plain', '#000'] });
  const [, lines] = /(<g transform="translate\(315 248\)">.*?)<g transform="translate\(279 400\)">/s.exec(
    whole,
  );
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="22 12 670 670">${lines}</svg>`;
}

const ROOM = 700;

/**
 * Several people in one picture. `at` gives the place of each from the top left, and their size as its third number.
 */
export function groupDrawing(members) {
  const drawn = members.map(({ at: [x, y, size], isMirrored, ...sitter }, i) => {
    const wide = ROOM * size;
    const flip = isMirrored ? `translate(${ROOM * x * 2 + wide} 0) scale(-1 1)` : '';
    // People in the back row continue below the edge of their own drawing, so that they don't look cut off.
    return `<g transform="${flip}">${drawing({ ...sitter, frame: '0 0 704 704' })
      .replaceAll('cloth', `cloth${i}`)
      .replace(
        /<svg([^>]*)>/,
        `<svg$1 x="${ROOM * x}" y="${ROOM * y}" width="${wide}" height="${wide}" overflow="visible">`,
      )}</g>`;
  });
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${ROOM} ${ROOM}">${drawn.join('')}</svg>`;
}
