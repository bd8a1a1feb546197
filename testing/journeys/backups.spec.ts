/*
 * Takes careers out of the game as files and brings them back, through the launcher and through a
 * career's own settings. Most files are made from the showcase career in memory, some with broken,
 * hostile or oversized content, and one is a real export that is read from disk and fed in again.
 * A restore has to be confirmed before it counts, and questions and greetings wait until the
 * career is opened.
 */
import { readFile } from 'node:fs/promises';
import type { Page } from '@playwright/test';
import sharp from 'sharp';
import type { Song } from '../../src/core/record/song';
import { richCareer } from '../showcase';
import { expect, test } from './journey';
import { dismissToast, keepNotices, launcherSheet } from './player';

/**
 * Closes a quoted attribute and its tag first, then tries two ways to run a script. Either one
 * would leave a mark on the window, which the test looks for.
 */
const HOSTILE = '"><img src=x onerror="window.ran = true"><script>window.ran = true</script>';

const STRANGER = 'https://stranger.example/';

const isOut = ({ status }: Song) => status === 'released';

async function chooseBackup(page: Page, text: string): Promise<void> {
  await page.getByRole('button', { name: 'Career tools' }).click();
  await launcherSheet(page, 'Save tools');
  // The wait for the chooser starts before the click. The other way round, the event could pass
  // before anyone listens.
  const [chooser] = await Promise.all([
    page.waitForEvent('filechooser'),
    page.getByRole('button', { name: 'Restore current slot' }).click(),
  ]);
  await chooser.setFiles({ name: 'backup.json', mimeType: 'application/json', buffer: Buffer.from(text) });
}

test('a career comes to a new phone as a file, and nothing in it runs or asks a stranger for pictures', async ({
  page,
}) => {
  const asked: string[] = [];
  // Set up before the first page loads. Each request to this host is noted and stopped, so the
  // list shows even attempts that would have failed.
  await page.route(`${STRANGER}**`, (route) => {
    asked.push(route.request().url());
    return route.abort();
  });
  const { songs, ...rest } = richCareer();
  // The markup goes where the game shows text and where it puts addresses into attributes. The
  // portrait claims to be a page instead of a picture.
  const career = {
    ...rest,
    name: `Nova ${HOSTILE}`,
    genre: HOSTILE,
    avatar: `data:text/html,${HOSTILE.repeat(9)}`,
    songs: songs.map((song) => ({
      ...song,
      title: song.title + HOSTILE,
      coverArt: `${STRANGER}x" onerror="window.ran = true`,
    })),
  };
  await page.goto('/');
  // Without its last nine characters the text is no longer JSON, so it must be refused before
  // anything is restored.
  await chooseBackup(page, JSON.stringify(career).slice(0, -9));
  await expect(page.getByText('That file is not a valid backup.')).toBeVisible();

  await chooseBackup(page, JSON.stringify(career));
  // The exact name is needed, as "Restore current slot" contains the same word.
  await page.getByRole('button', { name: 'Restore', exact: true }).click();
  await expect(page.getByText('Backup Restored')).toBeVisible();
  await page.locator('#cvt-launcher-list').getByText('Nova').first().click();
  // The career has to be usable and not merely harmless, so a song that is out must show on the
  // dashboard with its readable title.
  await expect(page.locator('#view-dashboard')).toContainText(songs.find(isOut)!.title);
  expect(await page.evaluate(() => 'ran' in window)).toBe(false);
  expect(asked).toEqual([]);
});

test('the exported file brings the same career back', async ({ page }) => {
  await page.goto('/');
  await chooseBackup(page, JSON.stringify(richCareer()));
  await page.getByRole('button', { name: 'Restore', exact: true }).click();
  await expect(page.getByText('Backup Restored')).toBeVisible();
  await dismissToast(page);

  const exported = async () => {
    await page.getByRole('button', { name: 'Career tools' }).click();
    await launcherSheet(page, 'Save tools');
    const [download] = await Promise.all([
      page.waitForEvent('download'),
      page.getByRole('button', { name: 'Backup current slot' }).click(),
    ]);
    // The name carries the artist, with an underscore for the space, and the week of the career.
    expect(download.suggestedFilename()).toBe('CVT_backup_Nova_Reyes_wk96.json');
    return readFile(await download.path(), 'utf8');
  };
  const first = await exported();
  // Two exports are compared with each other and not with the showcase career, because the first
  // restore may already adapt what it reads.
  await chooseBackup(page, first);
  await expect(page.getByText('Verified career backup')).toBeVisible();
  await page.getByRole('button', { name: 'Restore', exact: true }).click();
  await expect(page.getByText('Backup Restored')).toBeVisible();
  await dismissToast(page);
  // Greetings, credits and covers that the industry draws anew change with every load and save, so they aren't
  // compared.
  const kept = (file: string) => {
    const { name, week, cash, songs, projects, posts } = JSON.parse(file).state;
    const works = songs.map(({ id, title, streams, earnings, coverArt }: Song) => [
      id,
      title,
      streams,
      earnings,
      coverArt,
    ]);
    return { name, week, cash, works, projects, posts };
  };
  expect(kept(await exported())).toEqual(kept(first));
});

test('a career that is restored from its own settings asks its questions only when it is opened', async ({
  page,
}) => {
  const file = {
    name: 'backup.json',
    mimeType: 'application/json',
    buffer: Buffer.from(JSON.stringify(richCareer())),
  };
  await page.goto('/');
  await keepNotices(page);
  await chooseBackup(page, file.buffer.toString());
  await page.getByRole('button', { name: 'Restore', exact: true }).click();
  await expect(page.getByText('Backup Restored')).toBeVisible();
  const greeting = page.locator('.cvt-toast', { hasText: 'Welcome Back' });
  // The restore is done but the career isn't open, so it is too early for a greeting.
  await expect(greeting).toHaveCount(0);

  const card = page.locator('#cvt-launcher-list').getByText('Nova');
  const leak = page.getByRole('dialog', { name: /leaked$/ });
  await card.click();
  await expect(leak).toBeVisible();
  // It would lie on the cross of the question.
  await expect(greeting).toHaveCount(0);
  // Puts the question away, so that the settings behind it can be reached.
  await page.keyboard.press('Escape');
  await page.getByRole('navigation', { name: 'Main' }).getByRole('button', { name: 'Settings' }).click();
  await page.getByRole('button', { name: 'Save & backup' }).click();
  const [chooser] = await Promise.all([
    page.waitForEvent('filechooser'),
    page.getByRole('button', { name: 'Restore Backup' }).click(),
  ]);
  await chooser.setFiles(file);
  await page.getByRole('button', { name: 'Restore', exact: true }).click();
  await expect(page.getByText('Backup Restored')).toBeVisible();
  // The restored file holds the question again, yet it must wait in the launcher until the card is
  // tapped.
  await expect(leak).toBeHidden();
  await card.click();
  await expect(leak).toBeVisible();
});

test('a portrait that would hold up each start is left out', async ({ page }) => {
  // One plain colour packs into a small file, but 36 million pixels take about 144 MB once decoded
  // at four bytes each. The size of the file alone wouldn't reveal that.
  const black = { width: 6_000, height: 6_000, channels: 3, background: 'black' } as const;
  const huge = await sharp({ create: black }).png().toBuffer();
  const avatar = `data:image/png;base64,${huge.toString('base64')}`;
  await page.goto('/');
  await chooseBackup(page, JSON.stringify({ ...richCareer(), avatar }));
  await page.getByRole('button', { name: 'Restore', exact: true }).click();
  // The career itself is restored, and just the picture is missing.
  await expect(page.getByText('Some artwork could not be restored.')).toBeVisible();
});
