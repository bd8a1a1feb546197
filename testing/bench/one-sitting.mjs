/**
 * Opens the veteran's career, plays without a pause and visits screens on the way. Returns the memory in use at each of
 * these weeks, in bytes, after garbage collection.
 */
export async function memoryInOneSitting(browser, url, weeks) {
  const page = await browser.newPage();
  await page.goto(url);
  await page.getByRole('button', { name: /Juniper Vale/ }).click();
  // The measurements before have played a week and left its review unread.
  const review = page.getByRole('button', { name: 'Continue Career' });
  await page.locator('#view-dashboard').or(review).first().waitFor();
  if (await review.isVisible()) await review.click();
  await page.locator('#view-dashboard').waitFor();

  const session = await browser.newCDPSession(page);
  await session.send('Performance.enable');
  const memory = [];
  for (const [place, week] of weeks.entries()) {
    await page.evaluate(play, { from: weeks[place - 1] ?? 0, to: week });
    memory.push(await memoryAtRest(page, session));
  }
  await page.close();
  return memory;
}

/** The lowest value within ten seconds, because a career that is being saved is in memory a second time, as text. */
async function memoryAtRest(page, session) {
  const readings = [];
  for (let second = 0; second < 10; second++) {
    await page.waitForTimeout(1_000);
    await session.send('HeapProfiler.collectGarbage');
    const { metrics } = await session.send('Performance.getMetrics');
    readings.push(metrics.find(({ name }) => name === 'JSHeapUsedSize').value);
  }
  return Math.min(...readings);
}

/** Runs in the page, because two hundred weeks of real taps would take far longer than the weeks themselves. */
async function play({ from, to }) {
  const HUBS = ['Studio', 'World', 'Social'];
  const isShown = (button) => button.checkVisibility();
  const buttons = (where) => [...document.querySelectorAll(`${where} button`)].filter(isShown);
  const pause = () => new Promise((go) => setTimeout(go, 16));
  const goBack = () =>
    document.dispatchEvent(new KeyboardEvent('keydown', { key: 'Escape', bubbles: true, cancelable: true }));

  async function tap(name, where = '') {
    for (let tries = 1; tries < 2_000; tries++) {
      const button = buttons(where).find(({ textContent }) => textContent.trim().startsWith(name));
      if (button) return button.click();
      // Questions and celebrations can appear at any time, and some need an answer.
      if (tries % 30 === 0) goBack();
      if (tries % 100 === 0) (buttons('[role="dialog"]').at(-1) ?? buttons('nav')[0])?.click();
      await pause();
    }
    throw new Error(`"${name}" never came. The screen says: ${document.body.textContent.slice(0, 500)}`);
  }

  for (let week = from; week < to; week++) {
    await tap('Next Week');
    await tap('Continue Career');
    await tap(HUBS[week % HUBS.length], 'nav');
    await pause();
    const rows = buttons('#game-wrapper').filter((button) => !button.closest('nav'));
    rows[Math.floor(week / HUBS.length) % rows.length].click();
    for (let frames = 0; frames < 5; frames++) await pause();
    goBack();
    await tap('Home', 'nav');
  }
}
