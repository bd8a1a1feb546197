import { readFileSync } from 'node:fs';
import { readFile } from 'node:fs/promises';
import { expect, type Page, test } from '@playwright/test';
import {
  choosePhotos,
  createCareer,
  cutPhoto,
  dismissToast,
  enjoyCelebrations,
  everythingWritten,
  leaveApp,
  openGame,
  playWeek,
  returnTo,
} from './player';

async function choosePicture(page: Page): Promise<void> {
  await choosePhotos(page, () => page.getByRole('button', { name: 'Change your picture' }).tap(), {
    name: 'me.jpg',
    mimeType: 'image/jpeg',
    buffer: readFileSync('public/assets/artists/artist(3).jpg'),
  });
  await cutPhoto(page);
  await expect(page.getByText('Avatar updated and saved!')).toBeVisible();
  await dismissToast(page);
}

test('a career that was left is found as it was, with its pictures', async ({ page }) => {
  await openGame(page);
  await createCareer(page, 'Bo Lind');

  await choosePicture(page);
  const face = page.locator('#header-avatar-img');
  const picture = await face.getAttribute('src');
  expect(picture).toMatch(/^data:image\/jpeg/);

  // Nothing but leaving the app saves this one.
  await clearNotifications(page);
  await leaveApp(page);

  await returnTo(page, 'Bo Lind');
  await dismissToast(page);
  await expect(face).toHaveAttribute('src', picture!);
  await page.getByRole('button', { name: 'Notifications' }).tap();
  await expect(page.locator('#alerts-content').getByText('Welcome Back')).toBeVisible();
  await expect(page.locator('#alerts-content').getByText('Career Launched')).toBeHidden();
});

test('what was changed a moment before a reload is there', async ({ page }) => {
  await openGame(page);
  await createCareer(page, 'Bo Lind');
  await clearNotifications(page);
  await returnTo(page, 'Bo Lind');
  await expect(page.locator('.cvt-toast')).toBeHidden();
  await page.getByRole('button', { name: 'Notifications' }).tap();
  await expect(page.locator('#alerts-content').getByText('Career Launched')).toBeHidden();
});

/** Refuses whatever is to be written, as a browser does on a full device. Answers how to make room. */
async function fillDevice(page: Page): Promise<() => Promise<void>> {
  await page.evaluate(() => {
    const { put } = IDBObjectStore.prototype;
    IDBObjectStore.prototype.put = () => {
      throw new DOMException('The device is full', 'QuotaExceededError');
    };
    Object.assign(globalThis, {
      makeRoom() {
        IDBObjectStore.prototype.put = put;
      },
    });
  });
  return () => page.evaluate('makeRoom()');
}

test('on a full device the player is told, can take the career along, and loses nothing', async ({
  page,
}) => {
  await enjoyCelebrations(page);
  await openGame(page);
  await createCareer(page, 'Bo Lind');
  await playWeek(page, 2);
  await everythingWritten(page);
  const makeRoom = await fillDevice(page);
  await playWeek(page, 3);
  await playWeek(page, 4);

  const notice = page.getByRole('alert');
  await expect(notice).toContainText(/Not saved since week [12]/);
  await expect(notice).toContainText('This device is full.');
  const [download] = await Promise.all([
    page.waitForEvent('download'),
    notice.getByRole('button', { name: 'Export a backup' }).tap(),
  ]);
  const backup = JSON.parse(await readFile(await download.path(), 'utf8'));
  expect(backup.state).toMatchObject({ name: 'Bo Lind', week: 4 });

  const [question] = await Promise.all([page.waitForEvent('dialog'), page.close({ runBeforeUnload: true })]);
  expect(question.type()).toBe('beforeunload');
  await question.dismiss();

  await playWeek(page, 5);
  await expect(notice).toBeVisible();
  await makeRoom();
  await expect(notice).toBeHidden();
  await returnTo(page, 'Bo Lind');
  await playWeek(page, 6);
});

test('a browser that keeps nothing says so before a career is begun', async ({ page }) => {
  await page.addInitScript(() => {
    IDBFactory.prototype.open = () => {
      throw new DOMException('Not in this window', 'SecurityError');
    };
  });
  await openGame(page);
  const notice = page.getByRole('alert');
  await expect(notice).toContainText('Nothing will be saved');
  await expect(notice).toContainText('This browser keeps no data.');
  await createCareer(page, 'Bo Lind');
  await expect(notice).toContainText('Not saved since week 1');
});

test('pictures and all come back after the browser was cleared while the game was open', async ({ page }) => {
  await openGame(page);
  await createCareer(page, 'Bo Lind');
  await choosePicture(page);
  const face = page.locator('#header-avatar-img');
  const picture = await face.getAttribute('src');
  await everythingWritten(page);

  const devtools = await page.context().newCDPSession(page);
  const { origin } = new URL(page.url());
  await devtools.send('Storage.clearDataForOrigin', { origin, storageTypes: 'all' });
  await clearNotifications(page);
  await leaveApp(page);
  await returnTo(page, 'Bo Lind');
  await expect(face).toHaveAttribute('src', picture!);
});

test('a page that crashes in a brisk evening loses two weeks at most', async ({ page, context }) => {
  await enjoyCelebrations(page);
  await openGame(page);
  await createCareer(page, 'Bo Lind');
  const weeks = 9;
  for (let week = 2; week <= weeks; week++) await playWeek(page, week);

  const devtools = await context.newCDPSession(page);
  const crash = page.waitForEvent('crash');
  devtools.send('Page.crash').catch(() => {});
  await crash;
  await page.close();

  const next = await context.newPage();
  await openGame(next);
  await next
    .getByRole('button', { name: /Bo Lind/ })
    .first()
    .tap();
  await next.getByRole('button', { name: 'Next Week' }).tap();
  const begins = Number(await next.locator('#summary-week-num').textContent());
  expect(begins).toBeGreaterThanOrEqual(weeks + 1 - 2);
});

/** As tabs are that sleep, and as browsers make it that refuse pages to speak to each other. */
async function makeDeaf(page: Page): Promise<void> {
  await page.addInitScript(() => {
    globalThis.BroadcastChannel = class {
      constructor() {
        throw new DOMException('Not here', 'SecurityError');
      }
    } as never;
  });
}

for (const [others, isDeaf] of [
  ['no other one', false],
  ['not even one that never heard of it', true],
] as const) {
  test(`the tab that was opened last has the game, and ${others} saves over it`, async ({
    page,
    context,
  }) => {
    if (isDeaf) await makeDeaf(page);
    await openGame(page);
    await createCareer(page, 'Bo Lind');
    await leaveApp(page);

    const later = await context.newPage();
    await openGame(later);
    if (!isDeaf) await expect(page.getByText('Only one tab can play at a time.')).toBeVisible();
    await returnTo(later, 'Bo Lind');
    await expect(later.locator('.cvt-toast')).toBeHidden();
    await clearNotifications(later);
    await leaveApp(later);
    await leaveApp(page);
    await expect(page.getByText('Only one tab can play at a time.')).toBeVisible();

    await returnTo(later, 'Bo Lind');
    await expect(later.locator('.cvt-toast')).toBeHidden();
    await later.getByRole('button', { name: 'Notifications' }).tap();
    await expect(later.locator('#alerts-content').getByText('Career Launched')).toBeHidden();
  });
}

async function clearNotifications(page: Page): Promise<void> {
  await page.getByRole('button', { name: 'Notifications' }).tap();
  await page.locator('#view-alerts').getByRole('button', { name: 'Clear All' }).tap();
  await page.getByRole('alertdialog').getByRole('button', { name: 'Clear All' }).tap();
}
