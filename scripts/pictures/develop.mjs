import { mkdir, writeFile } from 'node:fs/promises';
import { dirname, extname } from 'node:path';
import { fileURLToPath } from 'node:url';
import sharp from 'sharp';
import { toImage } from './kit/plate.mjs';

export const publicFile = (path) => fileURLToPath(new URL(`../../public/${path}`, import.meta.url));

/** Writes a plate or a vector drawing in the format that its path asks for. */
export async function develop(path, picture) {
  const file = publicFile(path);
  await mkdir(dirname(file), { recursive: true });
  if (path.endsWith('.svg')) {
    await writeFile(file, `${picture}\n`);
    return;
  }
  const isDrawing = typeof picture === 'string';
  const image = isDrawing ? sharp(Buffer.from(picture)) : toImage(picture);
  // The app's icon is also the first thing that the page shows, so it is kept small: 256 colours are enough.
  const hasFewColours = isDrawing || /^(icons|assets\/awards)\//.test(path);
  await inFormat(image, path, hasFewColours).toFile(file);
  if (LISTED.test(path)) await forRows(path);
}

/** Pictures that are shown in the rows of long lists. */
const LISTED = /^assets\/(charts|artists)\//;
/** The size of these pictures in a list on the sharpest phones. */
const ROW = 144;

export const rowFile = (path) => publicFile(path.replace(LISTED, 'assets/rows/').replace(/\.\w+$/, '.webp'));

async function forRows(path) {
  const file = rowFile(path);
  await mkdir(dirname(file), { recursive: true });
  await sharp(publicFile(path))
    .resize(ROW)
    .webp({ quality: 66, effort: 6, smartSubsample: true })
    .toFile(file);
}

const DARK = { background: '#0a0a0c' };
const WIDTHS = { charts: 480, letters: 480, artists: 400, people: 192 };

function inFormat(image, path, hasFewColours) {
  switch (extname(path)) {
    case '.png':
      return image.png({ palette: hasFewColours, dither: 0.6, compressionLevel: 9 });
    case '.webp':
      // Merch and people are shown on different backgrounds, so these pictures are transparent.
      if (/^assets\/(merch|executives\/executive|interviewers)/.test(path))
        return image.webp({ quality: 82, alphaQuality: 90, effort: 6 });
      return image.flatten(DARK).resize(WIDTHS[path.split('/')[1]]).webp({ quality: 60, effort: 6 });
    default:
      return image.flatten(DARK).jpeg({ quality: 80, mozjpeg: true });
  }
}
