/*
 * Renders one PNG per folder of the given pictures and returns the paths of the files written.
 * Each picture is resized twice with sharp and placed by its index in the folder; folders run one
 * after another, the pictures of a folder together.
 */
import { mkdir } from 'node:fs/promises';
import { basename, dirname } from 'node:path';
import { fileURLToPath } from 'node:url';
import sharp from 'sharp';
import { publicFile } from './develop.mjs';

const LARGE = 300;
const SMALL = 48;
const GAP = 12;
const COLUMNS = 4;

/** Lays the pictures of each folder side by side on the game's dark background, large and at list size. */
export async function contactSheet(paths) {
  const folder = fileURLToPath(new URL('../../.cache/pictures/', import.meta.url));
  await mkdir(folder, { recursive: true });
  // Where `Map.groupBy` does not exist, the reduce builds the same map, with folders and pictures
  // in input order.
  const byFolder = Map.groupBy
    ? Map.groupBy(paths, dirname)
    : paths.reduce(
        (map, path) => map.set(dirname(path), [...(map.get(dirname(path)) ?? []), path]),
        new Map(),
      );
  const sheets = [];
  for (const [name, members] of byFolder) {
    const shown = await Promise.all(
      members.map(async (path, i) => {
        // A cell is 372 wide and 312 high, so index 5 lands at left 384, top 324.
        const left = GAP + (i % COLUMNS) * (LARGE + SMALL + GAP * 2);
        const top = GAP + Math.floor(i / COLUMNS) * (LARGE + GAP);
        const large = await sharp(publicFile(path)).resize(LARGE, LARGE, { fit: 'inside' }).png().toBuffer();
        // `cover` crops to a full square, whereas `inside` above keeps the whole picture.
        const small = await sharp(publicFile(path)).resize(SMALL, SMALL, { fit: 'cover' }).png().toBuffer();
        return [
          { input: large, left, top },
          { input: small, left: left + LARGE + GAP / 2, top },
        ];
      }),
    );
    const width = GAP + Math.min(COLUMNS, members.length) * (LARGE + SMALL + GAP * 2);
    const height = GAP + Math.ceil(members.length / COLUMNS) * (LARGE + GAP);
    const file = `${folder}${name.replaceAll('/', '-') || basename(name)}.png`;
    await sharp({ create: { width, height, channels: 3, background: '#0a0a0c' } })
      .composite(shown.flat())
      .png()
      .toFile(file);
    sheets.push(file);
  }
  return sheets;
}
