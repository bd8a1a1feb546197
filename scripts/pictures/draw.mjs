/**
 * Draws every picture the game ships into public/.
 *   npm run pictures                 all of them
 *   npm run pictures -- playlists    those with "playlists" in their path
 * A contact sheet with every picture large and at list size comes out in .cache/pictures.
 */
import { fork } from 'node:child_process';
import { availableParallelism } from 'node:os';
import { fileURLToPath } from 'node:url';
import { contactSheet } from './contact-sheet.mjs';
import { develop } from './develop.mjs';
import { pictures } from './pictures.mjs';
import { writeTones } from './tones.mjs';

if (process.send) {
  process.on('message', async (path) => {
    await develop(path, await pictures[path]());
    process.send(path);
  });
} else {
  const wanted = process.argv[2] ?? '';
  const paths = Object.keys(pictures).filter((path) => path.includes(wanted));
  const waiting = [...paths];
  const work = () =>
    new Promise((resolve, reject) => {
      const helper = fork(fileURLToPath(import.meta.url));
      const next = () => (waiting.length > 0 ? helper.send(waiting.shift()) : helper.disconnect());
      helper.on('message', next);
      helper.on('exit', (code) =>
        code === 0 ? resolve() : reject(new Error(`Drawing stopped with code ${code}`)),
      );
      next();
    });
  await Promise.all(Array.from({ length: Math.min(availableParallelism(), paths.length, 8) }, work));
  await writeTones(pictures);
  console.log(`${paths.length} pictures drawn. Contact sheets:\n${(await contactSheet(paths)).join('\n')}`);
}
