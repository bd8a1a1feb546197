import { writeFile } from 'node:fs/promises';
import sharp from 'sharp';
import { rowFile } from './develop.mjs';

/** Two short colour codes for each picture: its upper and its lower half. */
async function toneOf(path) {
  const halves = await sharp(rowFile(path)).resize(1, 2, { fit: 'fill' }).removeAlpha().raw().toBuffer();
  return [...halves].map((channel) => Math.round(channel / 17).toString(16)).join('');
}

/** Writes the colours that the rows of a list show until the picture has loaded. */
export async function writeTones(pictures) {
  const table = async (folder) => {
    const paths = Object.keys(pictures).filter((path) => path.startsWith(`assets/${folder}/`));
    return (await Promise.all(paths.map(toneOf))).join('');
  };
  await writeFile(
    new URL('../../src/data/picture-tones.data.ts', import.meta.url),
    `/** Written by \`npm run pictures\`: for each picture by its number the colours of its upper and its lower half. */
export const TONES: Readonly<Record<string, string>> = {
  charts:
    '${await table('charts')}',
  artists:
    '${await table('artists')}',
};
`,
  );
}
