/*
 * Registers a view that can be made to fail, and follows what it shows through visits, a covering
 * phone app and a refresh. The view counts its successful drawings and prints the number, so its
 * text tells whether it was drawn again. All steps run inside the page, and their results come
 * back as one object.
 */
import { expect, test } from './journey';
import { openWholeGame } from './player';

const FEATURES = '/src/shell/features.ts';
const ROUTER = '/src/shell/router/switch-view.ts';
const REFRESH = '/src/shell/router/refresh.ts';
const APPS = '/src/shell/phone/open-app.ts';
const _PAGE = '/src/core/page.ts';

test('a view that failed is tried again, and none is drawn behind a phone app', async ({ page }) => {
  await openWholeGame(page);
  const seen = await page.evaluate(
    async ({ FEATURES, ROUTER, REFRESH, APPS }) => {
      const { provideFeatures } = await import(FEATURES);
      const { switchView } = await import(ROUTER);
      const { updateUI } = await import(REFRESH);
      const { openApp, closeApp } = await import(APPS);
      // Drawing doesn't happen at once, so each step waits a moment before the text is read.
      const drawn = () => new Promise((done) => setTimeout(done, 100));
      const text = () => document.querySelector('#view-pirate-radio')?.textContent;

      let drawings = 0;
      let isBroken = true;
      // A failed attempt throws before the count goes up, so the first success reads 'On air 1'.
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
      // Leaves the view, so that coming back is a new visit.
      await after(() => switchView('options'));
      // The fields are worked out in the order written, each waiting for the one before. Moving
      // them would change the course of the test.
      return {
        broken,
        nextVisit: await after(() => switchView('pirate-radio')),
        whileCovered: [await after(() => void openApp('Chirp')), await after(updateUI)],
        uncovered: await after(closeApp),
      };
    },
    { FEATURES, ROUTER, REFRESH, APPS },
  );
  // The number stays at 1 under the app even when a refresh is asked for, and closing the app
  // brings the drawing that was held back.
  expect(seen).toEqual({
    broken: expect.stringContaining('Something went wrong'),
    nextVisit: 'On air 1',
    whileCovered: ['On air 1', 'On air 1'],
    uncovered: 'On air 2',
  });
});
