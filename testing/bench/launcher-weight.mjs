import { gzipSync } from 'node:zlib';

/**
 * Bytes that a new player has to fetch before the launcher answers a tap. Scripts that the first script requests don't
 * arrive until then and aren't needed for it, so they don't count.
 */
export async function launcherWeight(browser, url) {
  const page = await browser.newPage();
  const files = new Map();
  page.on('response', (response) => files.set(response.url(), weigh(response)));

  let answered;
  const answer = new Promise((resolve) => {
    answered = resolve;
  });
  await page.route(/\.js$/, async (route) => {
    if ((await page.locator('#page').count()) > 0) await answer;
    await route.continue();
  });

  await page.goto(url);
  await page.getByRole('button', { name: 'Career tools' }).click();
  await page.getByRole('dialog', { name: 'Save tools' }).waitFor();
  await page.waitForFunction(() => [...document.images].every(({ complete }) => complete));
  const weights = await Promise.all(files.values());
  answered();
  await page.close();

  const sum = (kind) =>
    weights.filter(({ type }) => type.includes(kind)).reduce((bytes, { size }) => bytes + size, 0);
  return { scripts: sum('javascript'), pictures: sum('image/') };
}

/** What servers send compressed. Fonts and pictures already are. */
const PACKED = /javascript|css|html|json|svg/;

export async function weigh(response) {
  const type = (await response.headerValue('content-type')) ?? '';
  const body = await response.body();
  return { type, size: PACKED.test(type) ? gzipSync(body).length : body.length };
}
