/*
 * Checks that a buyout offer is still open after the phone has closed the game. The business and
 * the offer are placed in the running game through its own modules, then the game is left and
 * entered again. The dialog has to appear on return without any further tap, and must go away once
 * it is answered.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './journey';
import { dismissToast, leaveApp, openCareer, returnTo } from './player';

const ARTIST = 'Nova Reyes';

/** The player is called away, and the phone closes the game. */
async function comeBack(page: Page): Promise<void> {
  await leaveApp(page);
  await returnTo(page, ARTIST);
  await dismissToast(page);
}

/** Changes the career inside the running game. */
const beforehand = (page: Page, fields: object, works: object = {}) =>
  page.evaluate(
    async ([fields, works]) => {
      const { state } = await import('/src/core/state.ts' as string);
      const { makeSong } = await import('/src/core/record/song.ts' as string);
      const { makeProject } = await import('/src/core/record/project.ts' as string);
      const { updateUI } = await import('/src/core/page.ts' as string);
      // `label` and `settings` are taken out because they are merged into the objects already
      // there. Assigned along with the other fields, they would replace them and lose what isn't
      // named. If one is missing, `Object.assign` simply skips it.
      const { label, settings, ...others } = fields as Record<string, object>;
      Object.assign(state, others);
      Object.assign(state.label, label);
      Object.assign(state.settings, settings);
      const { song, album } = works as Record<string, object>;
      // Spread first, so that fields given for a song or an album win over these. The artist is
      // read after the fields are assigned, and so follows a changed name.
      const common = { artist: state.name, quality: 60, genre: 'Pop', coverArt: null };
      if (song) state.songs.unshift(makeSong({ ...common, ...song }));
      if (album) state.projects.unshift(makeProject({ type: 'Studio Album', ...common, ...album }));
      updateUI();
    },
    [fields, works] as const,
  );

test('an offer for a business waits where the phone has cut it off', async ({ page }) => {
  await openCareer(page, ARTIST);
  const shop = { id: 71, type: 'club', name: 'Velvet Hour', balance: 9_000, availableProfit: 0, level: 1 };
  await beforehand(page, {
    cash: 900_000,
    investments: [{ ...shop, weeklyChange: 0, lifetimeProfit: 90_000, history: [] }],
  });
  await page.evaluate(async () => {
    const { pending } = await import('/src/business/ventures/decisions.ts' as string);
    // The offer refers to the business by its id, 71, so the business has to be in the state
    // first.
    pending.set({ what: 'buyout', business: 71, offer: 380_000 });
  });
  await comeBack(page);
  const offer = page.getByRole('dialog', { name: 'Buyout Offer' });
  await expect(offer).toContainText('Velvet Hour');
  await offer.getByRole('button', { name: 'Keep it' }).tap();
  await expect(offer).toBeHidden();
});
