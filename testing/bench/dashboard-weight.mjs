import { weigh } from './launcher-weight.mjs';

const KINDS = { scripts: 'javascript', styles: 'css', fonts: 'font', pictures: 'image/' };

/**
 * Bytes that a new player has to fetch until the dashboard of their first career stands, by kind. Leaves out the next
 * weeks and the studio, which the game fetches in advance while nobody needs them.
 */
export async function dashboardWeight(browser, url) {
  const page = await browser.newPage();
  const files = [];
  const early = new Set();
  let hasBegun = false;
  page.on('response', (response) => files.push(response));
  await page.route(/\.(js|css)$/, async (route) => {
    if (!hasBegun && (await page.locator('#game-wrapper').count()) > 0) early.add(route.request().url());
    await route.continue();
  });

  await page.goto(url, { waitUntil: 'networkidle' });
  hasBegun = true;
  await page.getByRole('button', { name: 'New Career' }).click();
  await page.getByRole('textbox', { name: 'Artist name' }).fill('Ida Marlow');
  for (const step of ['Continue to Origins', 'Next', 'Launch Career'])
    await page.getByRole('button', { name: step, exact: true }).click();
  for (let slide = 0; slide < 6; slide++) await page.getByRole('button', { name: 'Tap to continue' }).click();
  await page.locator('#view-dashboard').waitFor();
  await page.waitForLoadState('networkidle');
  const weights = await Promise.all(files.filter((file) => !early.has(file.url())).map(weigh));
  await page.close();

  const all = weights.reduce((bytes, { size }) => bytes + size, 0);
  const sum = (kind) =>
    weights.filter(({ type }) => type.includes(kind)).reduce((bytes, { size }) => bytes + size, 0);
  return { all, ...Object.fromEntries(Object.entries(KINDS).map(([name, kind]) => [name, sum(kind)])) };
}
