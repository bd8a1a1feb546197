import { weigh } from './launcher-weight.mjs';

const KINDS = { scripts: 'javascript', styles: 'css', fonts: 'font', pictures: 'image/' };

/**
 * Bytes that a new player has to fetch until the dashboard of their first career stands, by kind. Leaves out whatever the
 * game fetches ahead without need.
 */
export async function dashboardWeight(browser, url) {
  const page = await browser.newPage();
  // A script is read before it is imported, which the browser answers from its cache.
  const files = new Map();
  page.on('response', (response) => files.set(response.url(), response));
  await page.addInitScript(() => {
    Object.defineProperty(navigator, 'connection', { value: { saveData: true } });
  });

  await page.goto(url, { waitUntil: 'networkidle' });
  await page.getByRole('button', { name: 'New Career' }).click();
  await page.getByRole('textbox', { name: 'Artist name' }).fill('Ida Marlow');
  for (const step of ['Continue to Origins', 'Next', 'Launch Career'])
    await page.getByRole('button', { name: step, exact: true }).click();
  for (let slide = 0; slide < 6; slide++) await page.getByRole('button', { name: 'Tap to continue' }).click();
  await page.locator('#view-dashboard').waitFor();
  await page.waitForLoadState('networkidle');
  const weights = await Promise.all([...files.values()].map(weigh));
  await page.close();

  const all = weights.reduce((bytes, { size }) => bytes + size, 0);
  const sum = (kind) =>
    weights.filter(({ type }) => type.includes(kind)).reduce((bytes, { size }) => bytes + size, 0);
  return { all, ...Object.fromEntries(Object.entries(KINDS).map(([name, kind]) => [name, sum(kind)])) };
}
