import { mkdir, writeFile } from 'node:fs/promises';
import { dirname } from 'node:path';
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
  await (path.endsWith('.png')
    ? image.png({ palette: isDrawing, dither: 0.6, compressionLevel: 9 })
    : image.flatten({ background: '#0a0a0c' }).jpeg({ quality: 80, mozjpeg: true })
  ).toFile(file);
}
