import { spawnSync } from 'node:child_process';
import { mkdir, readdir, rm } from 'node:fs/promises';
import { join, resolve } from 'node:path';
import { ensureInstalled } from './install.mjs';
import { placeForJourneys } from './place-for-journeys.mjs';

ensureInstalled();
const { default: sharp } = await import('sharp');

/** `npm run photos -- Chirp 2`: the screens with that in their name, with text twice as large. Both may be left out. */
const [of = '', textScale = '1'] = process.argv.slice(2);
const folder = resolve('.cache/photos');
await rm(folder, { recursive: true, force: true });

spawnSync(process.execPath, ['node_modules/@playwright/test/cli.js', 'test', 'screens.modules'], {
  stdio: 'inherit',
  env: {
    ...process.env,
    ...(await placeForJourneys()),
    PHOTOS: folder,
    PHOTOS_OF: of,
    TEXT_SCALE: textScale,
  },
});

/** Four beside each other, for whoever looks at many. */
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
