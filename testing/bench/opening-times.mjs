import { median, threadClock } from './thread-clock.mjs';

const ROUNDS = 5;
/** Of an older phone, compared with this machine. */
const SLOWER = 4;

/** What opening each screen takes of a veteran's phone, in milliseconds. */
export async function openingTimes(browser, url) {
  const page = await browser.newPage();
  await page.setViewportSize({ width: 390, height: 844 });
  await page.emulateMedia({ reducedMotion: 'reduce' });
  page.on('pageerror', (fault) => console.error(fault));
  await page.goto(url);
  await page.waitForFunction('globalThis.screens');

  const worked = await threadClock(page);
  const figures = [];
  for (const place of await page.evaluate('screens.begin()')) {
    // What is tapped there opens no screen.
    if (place.taps || place.given) continue;
    const times = [];
    // The first visit only fetches what the screen is made of.
    for (let round = 0; round <= ROUNDS; round++) {
      await page.evaluate('screens.goHome()');
      const before = await worked();
      await page.evaluate((place) => globalThis.screens.visit(place), place);
      if (round > 0) times.push((await worked()) - before);
    }
    figures.push({ name: place.screen, milliseconds: SLOWER * median(times) });
  }
  await page.close();
  return figures;
}
