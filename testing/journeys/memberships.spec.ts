/*
 * Walks through the Mogul tools of a new career: contract tools, career level, and the look of the
 * game. Each visit to a tool ends with Back, which has to lead to the tab it was opened from. In
 * between, the app goes to the background and comes back without being opened anew. The chosen
 * level is checked on the dashboard after play has gone on.
 */
import { expect, test } from './journey';
import { enjoyCelebrations, leaveApp, openCareer, playWeek } from './player';

test('a newcomer is a legend for a week, and every tool leads back to the others', async ({ page }) => {
  await enjoyCelebrations(page);
  await openCareer(page, 'Nia Frost');
  const menu = page.getByRole('navigation', { name: 'Main' });
  await menu.getByRole('button', { name: 'Settings' }).tap();
  await page.getByRole('button', { name: 'Memberships' }).tap();
  await page.getByRole('tab', { name: 'Mogul tools' }).tap();

  await page.getByRole('button', { name: 'Contract tools' }).tap();
  await expect(page.getByRole('button', { name: 'Leave without a penalty' })).toBeVisible();
  await page.getByRole('button', { name: 'Back', exact: true }).tap();
  await page.getByRole('button', { name: 'Career level' }).tap();

  // Whoever looks at another app for a moment finds the game, not the choices of a tool that is gone.
  await page.getByRole('button', { name: /Tap to choose any career tier/ }).tap();
  await leaveApp(page);
  await page.evaluate(() => {
    // A `hidden` set on the document itself covers the one of the browser. Once it is deleted, the
    // browser's answer shows through again, and the event tells the game to look.
    Reflect.deleteProperty(document, 'hidden');
    document.dispatchEvent(new Event('visibilitychange'));
  });
  // The picker is gone and the game stands at the settings, so the way to the level is walked
  // again from Memberships.
  await expect(page.getByRole('button', { name: 'Done' })).toBeHidden();
  await page.getByRole('button', { name: 'Memberships' }).tap();
  await page.getByRole('tab', { name: 'Mogul tools' }).tap();
  await page.getByRole('button', { name: 'Career level' }).tap();
  await page.getByRole('button', { name: /Tap to choose any career tier/ }).tap();
  await page.getByRole('button', { name: 'Level 14 · Hall of Famer' }).tap();
  await page.getByRole('button', { name: 'Done' }).tap();
  await page.getByRole('button', { name: 'Apply this level' }).tap();
  await page.getByRole('button', { name: 'Back', exact: true }).tap();
  // Back must restore the tab as well as the screen; otherwise the other tools would be out of
  // sight.
  await expect(page.getByRole('tab', { name: 'Mogul tools' })).toHaveAttribute('aria-selected', 'true');
  await expect(page.getByText('You stay at level 14.')).toBeVisible();

  const shine = page.getByRole('switch', { name: 'Platinum look' });
  await shine.tap();
  // The switch has to start on, since one tap turns it off.
  await expect(shine).not.toBeChecked();
  const colors = page.getByRole('button', { name: 'Colors' });
  await colors.tap();
  await page.getByRole('button', { name: 'Cotton' }).tap();
  await expect(colors).toContainText('Cotton');
  await page.getByRole('button', { name: 'Back', exact: true }).tap();
  await menu.getByRole('button', { name: 'Home' }).tap();
  await playWeek(page, 2);
  await expect(page.locator('#current-level-name')).toHaveText('Hall of Famer');
  // Hall of Famer has a level above it, so the dashboard must name the next one too.
  await expect(page.locator('#next-level-name')).toHaveText('Next: Retired Mogul');
});
