/*
 * Plays through the ways in which a career can be lost: leaving, reloading, a full or cleared
 * device, a newer database, a crash and a second tab. The tests drive the game through its buttons
 * and break the browser underneath, mostly by replacing IndexedDB methods in the page. What was
 * kept is then judged from outside, by reopening the career or by reading an exported backup. A
 * patch made with evaluate lasts only until the page loads anew, while one made with addInitScript
 * returns with each load.
 */
import { readFileSync } from 'node:fs';
import { readFile } from 'node:fs/promises';
import type { Page } from '@playwright/test';
import { expect, test } from './journey';
import {
  choosePhotos,
  createCareer,
  cutPhoto,
  dismissToast,
  enjoyCelebrations,
  everythingWritten,
  goToMainMenu,
  hasRested,
  launcherSheet,
  leaveApp,
  openBlank,
  openCareer,
  openGame,
  playWeek,
  returnTo,
} from './player';

/**
 * Needs an open career. It ends only when the game has reported the picture as saved and that
 * toast is gone, so callers can read the new avatar at once.
 */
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
  // The picture is held in the address itself, so comparing src after the return compares the
  // whole image and not just a name.
  expect(picture).toMatch(/^data:image\/jpeg/);

  // Only leaving the app saves this career.
  await clearNotifications(page);
  await leaveApp(page);

  await returnTo(page, 'Bo Lind');
  await dismissToast(page);
  await expect(face).toHaveAttribute('src', picture!);
  await page.getByRole('button', { name: 'Notifications' }).tap();
  // This entry shows that the list has been filled, so the absence of the cleared entry below
  // isn't just that of an empty list.
  await expect(page.locator('#alerts-content').getByText('Welcome Back')).toBeVisible();
  await expect(page.locator('#alerts-content').getByText('Career Launched')).toBeHidden();
});

test('what was changed a moment before a reload is there', async ({ page }) => {
  await openGame(page);
  await createCareer(page, 'Bo Lind');
  await clearNotifications(page);
  // Unlike in the test above, leaveApp isn't called first, so the clearing done just before must
  // already be kept when the career is opened again.
  await returnTo(page, 'Bo Lind');
  await expect(page.locator('.cvt-toast')).toBeHidden();
  await page.getByRole('button', { name: 'Notifications' }).tap();
  await expect(page.locator('#alerts-content').getByText('Career Launched')).toBeHidden();
});

test('a career is there, even if the game is reloaded in the moment of its launch', async ({ page }) => {
  await openGame(page);
  const tap = (name: string | RegExp) => page.getByRole('button', { name, exact: true }).tap();
  await tap(/^New Career/);
  await page.getByRole('textbox', { name: 'Artist name' }).fill('Bo Lind');
  await tap('Continue to Origins');
  await tap('Next');
  // A click bubbles up to the window last, after the handlers of the button, and the timeout lets
  // them finish. The reload then comes in the next task, which leaves the launch hardly any time
  // for work that it does later.
  await page.evaluate(() => addEventListener('click', () => setTimeout(() => location.reload())));
  await tap('Launch Career');
  await page.getByRole('button', { name: /^Bo Lind/ }).tap();
  await expect(page.locator('#view-dashboard')).toBeVisible();
});

/** Refuses all writes, as a browser does on a full device, until a career has been removed. */
function fillDevice(): void {
  // The native methods are kept here, because put and add are restored from them and the new
  // delete still calls its own.
  const { put, add, delete: remove } = IDBObjectStore.prototype;
  // Only writes fail, and they throw at once instead of through a failed request. Reading goes on
  // as before, so careers stored earlier can still be listed and opened.
  IDBObjectStore.prototype.put = IDBObjectStore.prototype.add = () => {
    throw new DOMException('The device is full', 'QuotaExceededError');
  };
  IDBObjectStore.prototype.delete = function (key) {
    // A save removes single blocks of the one before, whose keys are lists.
    const isCareer = typeof key === 'string' && key.startsWith('gameState');
    // Writes are possible again as soon as the removal is asked for. The key 'gameState_slot_1'
    // brings them back, while 'avatar_slot_1' or a list as key leaves the device full.
    if (isCareer) Object.assign(IDBObjectStore.prototype, { put, add });
    // The native method works only on a real object store, so the receiver has to be passed on.
    return remove.call(this, key);
  };
}

test('on a full device the player is told, can take the career along, makes room, and loses nothing', async ({
  page,
}) => {
  await enjoyCelebrations(page);
  await openGame(page);
  await createCareer(page, 'Ann Old');
  await goToMainMenu(page);
  await createCareer(page, 'Bo Lind');
  await playWeek(page, 2);
  // Weeks up to 2 have to be stored before the device fills up. Weeks 3 and 4 then exist only in
  // the open page.
  await everythingWritten(page);
  await page.evaluate(fillDevice);
  await playWeek(page, 3);
  await playWeek(page, 4);

  const notice = page.getByRole('alert');
  await expect(notice).toContainText(/Not saved since week [12]/);
  await expect(notice).toContainText('This device is full.');
  // Waiting for the download starts before the tap, otherwise a quick download could be missed.
  const [download] = await Promise.all([
    page.waitForEvent('download'),
    notice.getByRole('button', { name: 'Export a backup' }).tap(),
  ]);
  const backup = JSON.parse(await readFile(await download.path(), 'utf8'));
  // The backup has week 4, which storage never accepted, so it must come from the career in
  // memory.
  expect(backup.state).toMatchObject({ name: 'Bo Lind', week: 4 });

  // Playwright skips beforeunload handlers unless told otherwise. With this option it doesn't wait
  // for the page to close, so the question can be answered below.
  const [question] = await Promise.all([page.waitForEvent('dialog'), page.close({ runBeforeUnload: true })]);
  expect(question.type()).toBe('beforeunload');
  // Dismissing the question means staying, and the rest of the test needs this same page with its
  // unsaved weeks.
  await question.dismiss();

  await playWeek(page, 5);
  await goToMainMenu(page);
  const older = page.locator('#cvt-launcher').getByRole('button', { name: /Ann Old/ });
  // Opening another career now would give up the unsaved one, so the game asks first. Keeping it
  // leaves the player in the launcher, where room can be made.
  await older.tap();
  await page
    .getByRole('dialog', { name: 'Not Saved' })
    .getByRole('button', { name: 'Keep this career' })
    .tap();
  await older.click({ button: 'right' });
  await launcherSheet(page, 'Ann Old');
  // Deleting takes a second tap to confirm. It removes a key that begins with 'gameState', which
  // ends the refusal set up by fillDevice, and the notice has to go without another week being
  // played.
  for (const tap of ['Delete', 'Tap again']) await page.getByRole('button', { name: tap }).tap();
  await expect(notice).toBeHidden();
  await returnTo(page, 'Bo Lind');
  // Week 5 was played while nothing could be written. Going on to week 6 shows that it was stored
  // after all.
  await playWeek(page, 6);
});

test('careers are there on a device that is full, and come back on one that was too full to open them', async ({
  page,
}) => {
  await openGame(page);
  await createCareer(page, 'Bo Lind');
  await leaveApp(page);

  // Runs before the game's own scripts on the next load, so the device is full from the first
  // write on. The career was stored before that.
  await page.addInitScript(fillDevice);
  await openGame(page);
  await expect(page.getByRole('alert')).toContainText('Nothing will be saved');
  await expect(page.getByRole('button', { name: /Bo Lind/ })).toBeVisible();

  // Init scripts add up, so from now on writes are refused as well as opening the database.
  await page.addInitScript(() => {
    const { open } = IDBFactory.prototype;
    IDBFactory.prototype.open = () => {
      throw new DOMException('Encountered full disk', 'QuotaExceededError');
    };
    // The native open is within reach only inside this script, so a global function lets the test
    // restore it later.
    Object.assign(globalThis, {
      makeRoom() {
        IDBFactory.prototype.open = open;
      },
    });
  });
  await openGame(page);
  await expect(page.getByText("Your careers can't be opened right now.")).toBeVisible();
  const begin = page.getByRole('button', { name: 'New Career' });
  await expect(begin).toBeDisabled();
  // The page isn't loaded again after this, so the game has to notice by itself that its database
  // can be opened.
  await page.evaluate('makeRoom()');
  await expect(page.getByRole('button', { name: /Bo Lind/ })).toBeVisible();
  await expect(begin).toBeEnabled();
});

test('careers are there after a newer version of the game, and if only that one can read them, this one says so', async ({
  page,
}) => {
  await openCareer(page, 'Bo Lind');
  await leaveApp(page);
  // Raises the database to the given version and may drop one store on the way. An upgrade has to
  // wait for other open connections, so the game is left for a blank page first.
  const openNewer = async (version: number, without?: string) => {
    await openBlank(page);
    await page.evaluate(
      ([version, without]) =>
        new Promise((resolve) => {
          const opening = indexedDB.open('corvanta', version);
          // Stores can be deleted only during an upgrade. Without a name nothing is removed and
          // just the version number grows.
          opening.onupgradeneeded = () => without && opening.result.deleteObjectStore(without);
          opening.onsuccess = resolve;
        }),
      [version, without] as const,
    );
    await openGame(page);
  };
  // At version 4 all stores are still there, so the career must open and even take a new picture.
  // At version 5 'texts' is gone, and the game must refuse instead of beginning anew.
  await openNewer(4);
  await page.getByRole('button', { name: /Bo Lind/ }).tap();
  await choosePicture(page);
  await leaveApp(page);
  await returnTo(page, 'Bo Lind');
  await expect(page.locator('#header-avatar-img')).toHaveAttribute('src', /^data:/);
  await expect(page.getByRole('alert')).toBeHidden();

  await openNewer(5, 'texts');
  await expect(page.getByRole('alert')).toContainText('The careers here belong to a newer version');
  await expect(page.getByText("Your careers can't be opened right now.")).toBeVisible();
  await expect(page.getByRole('button', { name: 'New Career' })).toBeDisabled();
});

test('weeks that only a left tab has can be taken along from there', async ({ page, context }) => {
  await enjoyCelebrations(page);
  await openGame(page);
  await createCareer(page, 'Bo Lind');
  await everythingWritten(page);
  // The patch applies to this page alone. The tab opened below has its own prototypes and finds
  // only what was written before week 2.
  await page.evaluate(fillDevice);
  await playWeek(page, 2);
  await openGame(await context.newPage());

  const notice = page.getByRole('alert');
  await expect(notice).toContainText('The game is open in another tab, and these weeks are missing there.');
  const [download] = await Promise.all([
    page.waitForEvent('download'),
    notice.getByRole('button', { name: 'Export a backup' }).tap(),
  ]);
  expect(JSON.parse(await readFile(await download.path(), 'utf8')).state).toMatchObject({ week: 2 });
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
  await expect(notice).toContainText("This browser doesn't keep any data.");
  // A career can still be played without storage, it just lives in the page alone.
  await createCareer(page, 'Bo Lind');
  await expect(notice).toContainText('Not saved since week 1');

  // This career couldn't be saved, so no other one can be played before the player gives it up.
  await goToMainMenu(page);
  await page.getByRole('button', { name: 'New Career' }).tap();
  await page.getByRole('button', { name: 'Open it anyway' }).tap();
  await expect(page.getByRole('textbox', { name: 'Artist name' })).toBeVisible();
});

/** The keys in the game's database. Never creates the database. */
const storedKeys = (page: Page): Promise<unknown[]> =>
  page.evaluate(() => {
    const look = async () => {
      // Opening a database that doesn't exist would create it, so the list is asked first.
      if ((await indexedDB.databases()).length === 0) return [];
      const database = await new Promise<IDBDatabase>((resolve) => {
        const opening = indexedDB.open('corvanta');
        // The database may vanish between the question and the opening. Aborting the upgrade keeps
        // an empty one from being created; onsuccess then never comes, and the time limit below
        // answers with an empty list.
        opening.onupgradeneeded = () => opening.transaction?.abort();
        opening.onsuccess = () => resolve(opening.result);
      });
      return new Promise<unknown[]>((resolve) => {
        const keys = database.transaction('entries').objectStore('entries').getAllKeys();
        keys.onsuccess = () => {
          // A connection left open could hold up a later upgrade or deletion.
          database.close();
          resolve(keys.result);
        };
      });
    };
    // A browser that is asked while it clears everything sometimes never answers.
    const silence = new Promise<unknown[]>((end) => setTimeout(end, 2_000, []));
    return Promise.race([look(), silence]);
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
  // Storage is emptied underneath the running game, so whatever comes back can only come from its
  // memory.
  await devtools.send('Storage.clearDataForOrigin', { origin, storageTypes: 'all' });
  // The career is saved again without any tap.
  await expect
    .poll(() => storedKeys(page))
    .toEqual(expect.arrayContaining(['avatar_slot_1', 'gameState_slot_1']));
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
  // The page dies while carrying out this command, so its failure is ignored and the crash event
  // is awaited instead.
  devtools.send('Page.crash').catch(() => {});
  await crash;
  await page.close();

  const next = await context.newPage();
  await openGame(next);
  await next
    .getByRole('button', { name: /Bo Lind/ })
    .first()
    .tap();
  const nextWeek = next.getByRole('button', { name: 'Next Week' });
  // The last save may have been made while a week's review was open. Then it opens again.
  const review = next.getByRole('button', { name: 'Continue Career' });
  // Either button may come first, depending on what the last save caught, so whichever appears
  // ends the waiting.
  await nextWeek.or(review).waitFor();
  if (await review.isVisible()) {
    await hasRested(next);
    await review.tap();
  }
  await nextWeek.tap();
  const played = Number(await next.locator('#summary-week-num').textContent());
  // Of 9 weeks at most 2 may be missing, so the summary of the week played after the crash must
  // show 7 or more.
  expect(played).toBeGreaterThanOrEqual(weeks - 2);
});

/** This page gets no messages from other tabs, as in sleeping tabs and in browsers that block such messages. */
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
    // Init scripts take effect only on a later load, so this must come before openGame. Only the
    // first tab is deaf, the later one isn't.
    if (isDeaf) await makeDeaf(page);
    await openGame(page);
    await createCareer(page, 'Bo Lind');
    await leaveApp(page);

    const later = await context.newPage();
    await openGame(later);
    // A tab that hears messages gives way as soon as the other one opens. The deaf one can find
    // out only when it is left, which is checked further down.
    if (!isDeaf) await expect(page.getByText('Only one tab can play at a time.')).toBeVisible();
    await returnTo(later, 'Bo Lind');
    await expect(later.locator('.cvt-toast')).toBeHidden();
    await clearNotifications(later);
    // The order matters: the later tab stores its cleared list first, then the older tab is left
    // and gets its chance to save over it. If it did, 'Career Launched' would be back at the end.
    await leaveApp(later);
    await leaveApp(page);
    await expect(page.getByText('Only one tab can play at a time.')).toBeVisible();

    await returnTo(later, 'Bo Lind');
    await expect(later.locator('.cvt-toast')).toBeHidden();
    await later.getByRole('button', { name: 'Notifications' }).tap();
    await expect(later.locator('#alerts-content').getByText('Career Launched')).toBeHidden();
  });
}

/**
 * Starts from a screen with the Notifications button and leaves the list open. The button and its
 * confirmation are both called 'Clear All', so each is looked up within its own part of the page.
 */
async function clearNotifications(page: Page): Promise<void> {
  await page.getByRole('button', { name: 'Notifications' }).tap();
  // Both buttons are in the same place, and two taps would be one double tap.
  await page.waitForTimeout(800);
  await page.locator('#view-alerts').getByRole('button', { name: 'Clear All' }).tap();
  await page.getByRole('alertdialog').getByRole('button', { name: 'Clear All' }).tap();
}
