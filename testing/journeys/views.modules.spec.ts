import { expect, test } from '@playwright/test';
import { openCareer, openWholeGame } from './player';

const FEATURES = '/src/shell/features.ts';
const ROUTER = '/src/shell/router/switch-view.ts';
const REFRESH = '/src/shell/router/refresh.ts';
const APPS = '/src/shell/phone/open-app.ts';
const PAGE = '/src/core/page.ts';

test('a view that failed is tried again, and none is drawn behind a phone app', async ({ page }) => {
  await openWholeGame(page);
  const seen = await page.evaluate(
    async ({ FEATURES, ROUTER, REFRESH, APPS }) => {
      const { provideFeatures } = await import(FEATURES);
      const { switchView } = await import(ROUTER);
      const { updateUI } = await import(REFRESH);
      const { openApp, closeApp } = await import(APPS);
      const drawn = () => new Promise((done) => setTimeout(done, 100));
      const text = () => document.querySelector('#view-pirate-radio')?.textContent;

      let drawings = 0;
      let isBroken = true;
      const draw = () => {
        if (isBroken) throw new Error('no signal');
        drawings += 1;
        return `On air ${drawings}`;
      };
      provideFeatures([{ views: { 'pirate-radio': { draw, keep: true } } }]);
      const after = async (change: () => void) => {
        change();
        await drawn();
        return text();
      };

      const broken = await after(() => switchView('pirate-radio'));
      isBroken = false;
      await after(() => switchView('options'));
      return {
        broken,
        nextVisit: await after(() => switchView('pirate-radio')),
        whileCovered: [await after(() => void openApp('Chirp')), await after(updateUI)],
        uncovered: await after(closeApp),
      };
    },
    { FEATURES, ROUTER, REFRESH, APPS },
  );
  expect(seen).toEqual({
    broken: expect.stringContaining('Something went wrong'),
    nextVisit: 'On air 1',
    whileCovered: ['On air 1', 'On air 1'],
    uncovered: 'On air 2',
  });
});

test('a notice stands below the main button of the review, where nothing is', async ({ page }) => {
  await page.setViewportSize({ width: 360, height: 640 });
  await openCareer(page, 'Ida Marlow');
  await page.getByRole('button', { name: 'Next Week' }).tap();
  await expect(page.locator('#view-summary')).toBeVisible();
  await page.evaluate(async (PAGE) => {
    const { showToast } = await import(PAGE);
    showToast('A festival', 'Applications are open.', 'info');
  }, PAGE);
  await expect(page.locator('.cvt-toast')).toHaveCSS('opacity', '1');
  const { y, height } = (await page.getByRole('button', { name: 'Continue Career' }).boundingBox())!;
  const notices = (await page.locator('#toast-container').boundingBox())!;
  expect(notices.y).toBeGreaterThanOrEqual(y + height);
  expect(notices.y + notices.height).toBeLessThanOrEqual(640);
});
