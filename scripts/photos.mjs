import { spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { mkdir, readdir, rm } from 'node:fs/promises';
import { join, resolve } from 'node:path';
import { parseArgs } from 'node:util';
import { ensureInstalled } from './install.mjs';
import { placeForJourneys } from './place-for-journeys.mjs';

/** `npm run photos -- Chirp --grand --letters sans.verdana --size 120`: the screens with "Chirp" in their name. "Chirp|Mail" asks for both. */
ensureInstalled();
const { default: sharp } = await import('sharp');

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    /** Text size that is set on the phone itself, as a factor. */
    text: { type: 'string' },
    /** The font of the career, and its text size in percent. */
    letters: { type: 'string' },
    size: { type: 'string' },
    /** Shows long names and large figures. */
    grand: { type: 'boolean' },
    /** The code of a language, such as "de". */
    language: { type: 'string' },
    /** Shows the game as weak phones do. */
    light: { type: 'boolean' },
    /** Shows each career on the phone of the other one: the rich career on the small phone. */
    swapped: { type: 'boolean' },
    /** Photographs the whole page, not only what fits on the screen. */
    whole: { type: 'boolean' },
  },
});
const folder = resolve('.cache/photos');
await rm(folder, { recursive: true, force: true });

// The journeys also need the built game.
if (!existsSync('dist'))
  spawnSync(process.execPath, ['node_modules/vite/bin/vite.js', 'build', '--logLevel', 'warn']);
// What failed in the last test run stays where it is.
const ran = ['--output', '.cache/photo-run'];
spawnSync(process.execPath, ['node_modules/@playwright/test/cli.js', 'test', 'screens.modules', ...ran], {
  stdio: 'inherit',
  env: {
    ...process.env,
    ...(await placeForJourneys()),
    PHOTOS: JSON.stringify({ ...values, folder, of: positionals.join(' ') }),
  },
});

if (!existsSync(folder)) {
  console.error(`No photo was taken. Is there a screen with "${positionals.join(' ')}" in its name?`);
  process.exit(1);
}

/** Puts four photos side by side, for quick viewing. */
const WIDTH = 390;
for (const career of await readdir(folder)) {
  const photos = (await readdir(join(folder, career))).sort();
  await mkdir(join(folder, 'sheets'), { recursive: true });
  for (let first = 0; first < photos.length; first += 4) {
    const shown = await Promise.all(
      photos.slice(first, first + 4).map((photo) =>
        sharp(join(folder, career, photo))
          .resize(WIDTH)
          .toBuffer({ resolveWithObject: true }),
      ),
    );
    const height = Math.max(...shown.map(({ info }) => info.height));
    await sharp({ create: { width: 4 * (WIDTH + 10), height, channels: 3, background: '#555' } })
      .composite(shown.map(({ data }, place) => ({ input: data, left: place * (WIDTH + 10), top: 0 })))
      .png()
      .toFile(join(folder, 'sheets', `${career} ${String(first).padStart(3, '0')}.png`));
  }
}
console.log(`They lie in ${folder}.`);
