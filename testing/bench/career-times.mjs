import { median, threadClock } from './thread-clock.mjs';

const ROUNDS = 9;

/**
 * Measures how long work on a veteran's career blocks the page, in milliseconds. All measurements run in several
 * rounds; the first round only warms up.
 */
export async function careerTimes(page) {
  const worked = await threadClock(page);
  const figures = (await page.evaluate('bench.names')).map((name) => ({ name, times: [] }));
  for (let round = 0; round <= ROUNDS; round++) {
    for (const [place, { times }] of figures.entries()) {
      // So that no measurement pays for the garbage of the one before it.
      await page.evaluate('gc()');
      const before = await worked();
      await page.evaluate((place) => globalThis.bench.run(place), place);
      if (round > 0) times.push((await worked()) - before);
    }
  }
  return figures.map(({ name, times }) => ({ name, milliseconds: median(times) }));
}
