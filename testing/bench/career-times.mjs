import { median, threadClock } from './thread-clock.mjs';

const ROUNDS = 9;

/**
 * What a veteran's career takes of the player's thread, each measure in milliseconds. Round after round through all of
 * them; the first one only warms up.
 */
export async function careerTimes(page) {
  const worked = await threadClock(page);
  const figures = (await page.evaluate('bench.names')).map((name) => ({ name, times: [] }));
  for (let round = 0; round <= ROUNDS; round++) {
    for (const [place, { times }] of figures.entries()) {
      // So that no measure pays for what the one before it has left behind.
      await page.evaluate('gc()');
      const before = await worked();
      await page.evaluate((place) => globalThis.bench.run(place), place);
      if (round > 0) times.push((await worked()) - before);
    }
  }
  return figures.map(({ name, times }) => ({ name, milliseconds: median(times) }));
}
