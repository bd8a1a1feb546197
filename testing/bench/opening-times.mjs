import { median, threadClock } from './thread-clock.mjs';

/** No screen should take longer to open, in milliseconds. */
export const MOST_MS = 100;
const ROUNDS = 5;
/** How much slower an older phone is than this machine. */
const SLOWER = 4;

/** Milliseconds that each screen takes to open on a veteran's phone, and how long the phone stays busy with it. */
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
    // Places that need more taps or a changed career open no screen of their own.
    if (place.taps || place.given) continue;
    const times = [];
    // When most rounds were fast enough, the others can't change that.
    const isFast = () => times.filter((time) => SLOWER * time <= MOST_MS).length > ROUNDS / 2;
    // The first visit isn't counted, because it fetches the script of the screen.
    for (let round = 0; round <= ROUNDS && !isFast(); round++) {
      await page.evaluate('screens.goHome()');
      const before = await worked();
      await page.evaluate((place) => globalThis.screens.visit(place), place);
      if (round > 0) times.push((await worked()) - before);
    }
    const opened = await worked();
    await page.evaluate('screens.drawnToTheEnd()');
    const busyAfter = SLOWER * ((await worked()) - opened);
    figures.push({ name: place.screen, milliseconds: SLOWER * median(times), busyAfter });
  }
  await page.close();
  return figures;
}
