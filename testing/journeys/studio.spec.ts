/*
 * Plays one song from an empty title field to the Top 10 list, and fails at the end if the page
 * threw an error on the way. One career runs through the whole test, so each step needs what the
 * steps before it left behind: the title, the lyrics, the number of takes and the cash. Halfway
 * through, the game is left and entered again, and later the session is saved as a draft and
 * resumed. The title holds an ampersand and tags, and it must come back as the same plain text
 * wherever it is checked.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './journey';
import { createCareer, dismissToast, leaveApp, openGame, returnTo } from './player';

/**
 * A plain string matches any part of a button's name, whatever its case, and the first match is
 * taken. Names that could hit a neighbour are therefore given as anchored patterns, such as
 * `/^Vibe/`.
 */
const tap = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).first().tap();

test('a song is begun, left, found again after a restart, recorded and released', async ({ page }) => {
  // Listening starts before the game is opened, so errors thrown while it loads are collected as
  // well.
  const faults: string[] = [];
  page.on('pageerror', (fault) => faults.push(fault.message));
  await openGame(page);
  await createCareer(page, 'Ida Marlow', ['Rich Kid', 'Easy']);
  await expect(page.locator('#cash-display')).toHaveText('10.0K');

  await tap(page, 'Studio');
  await tap(page, 'Record a Song');
  const title = page.getByRole('textbox', { name: 'Track name' });
  await expect(title).toHaveValue('');
  await tap(page, 'Continue');
  // Without a title, Continue stays on this step and moves the focus to the empty field.
  await expect(title).toBeFocused();
  await dismissToast(page);
  await title.blur();
  // The title arrives in two ways: `insertText` puts in 'Sa' without key presses, and the keyboard
  // then types the rest where the caret was left. If the field lost its focus or its text after
  // the first input, the value below would not be whole.
  await title.evaluate((field) => {
    field.focus();
    document.execCommand('insertText', false, 'Sa');
  });
  await page.keyboard.type('lt & <b>Neon</b>');
  await expect(title).toHaveValue('Salt & <b>Neon</b>');
  await tap(page, 'Add Producer / Beat');
  await tap(page, /^SoundWave Pack/);
  await tap(page, /^Vibe/);
  const themes = page.getByRole('dialog', { name: 'Options' });
  await themes.getByRole('button', { name: 'Dark' }).tap();
  await themes.getByRole('button', { name: 'Done' }).tap();
  const cost = page.locator('.session-cost-display');
  await expect(cost).toHaveText('$5.5K');
  await dismissToast(page);

  await tap(page, 'Write a Few Lines');
  const pad = page.getByRole('textbox', { name: 'Lyrics' });
  await pad.fill('Salt on the window');
  await tap(page, /^AI Lyric Assistant/);
  await tap(page, 'Repetitive Hook');
  await tap(page, /^GENERATE/);
  // The player's own line must stay on top, with the generated text after a blank line. The `s`
  // flag lets the dot run across line breaks.
  await expect(pad).toHaveValue(/^Salt on the window\n\n.*Heartbroken vibes/s);
  await dismissToast(page);
  await tap(page, 'Back');
  await tap(page, 'Continue');
  // Whoever can't see the new step begins at its top, not below it.
  await expect(page.getByRole('heading', { name: 'Recording Booth' })).toBeFocused();
  await tap(page, '3 Takes');

  // The phone closes the game in the middle of the recording.
  await leaveApp(page);
  await returnTo(page, 'Ida Marlow');
  await dismissToast(page);
  await tap(page, 'Studio');
  await tap(page, 'Record a Song');
  // Anchored at both ends, this means the button called just Resume. The saved draft further down
  // has the song's title in its button.
  await tap(page, /^Resume$/);
  await expect(title).toHaveValue('Salt & <b>Neon</b>');
  await expect(page.getByRole('button', { name: /^Vibe.*Dark/ })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Lyrics Salt on the window' })).toBeVisible();
  await tap(page, 'Cancel');
  await tap(page, 'Save Draft & Exit');
  await tap(page, /^Resume Salt/);

  await tap(page, 'Continue');
  // The takes were chosen just before the game was closed, so this shows that the last choice was
  // kept too.
  await expect(page.getByRole('button', { name: '3 Takes' })).toHaveAttribute('aria-pressed', 'true');
  await tap(page, 'Continue');
  await tap(page, 'Add Mix Engineer');
  await tap(page, /^Amateur Mixer/);
  // The mixer raises the shown cost from $5.5K to $6.0K.
  await expect(cost).toHaveText('$6.0K');
  await tap(page, 'Record track');
  await expect(page.getByText('Track Finalized')).toBeVisible();
  await expect(page.getByText('Beat: SoundWave Pack #1')).toBeVisible();
  await tap(page, 'Save to Vault');
  await expect(page.locator('#cash-display')).toHaveText('3.8K');

  await page.getByRole('tab', { name: 'Catalog' }).tap();
  await page.getByRole('tab', { name: /^Tracks/ }).tap();
  await page.getByRole('list', { name: 'ALL TRACKS' }).getByRole('button').first().tap();
  await tap(page, 'Surprise drop now');
  const card = page.getByRole('dialog', { name: 'Release Strategy' });
  // A tap on the words of the row counts, too.
  await card.getByText('Physical Copies', { exact: true }).tap({ force: true });
  // The 3.8K left after the recording is less than $5,000, so the release can't go ahead with
  // copies.
  await expect(
    card.getByRole('button', { name: 'You need $5,000 to manufacture physical copies' }),
  ).toBeVisible();
  // A second tap takes the copies off again, and the button can be found under its usual name.
  await card.getByRole('checkbox', { name: 'Physical Copies' }).tap();
  await card.getByRole('button', { name: 'Drop it now' }).tap();
  await expect(card).toBeHidden();
  const celebration = page.getByRole('dialog', { name: 'Release Successful' });
  await expect(celebration).toContainText('Salt & <b>Neon</b>');
  await celebration.getByRole('button', { name: 'Continue' }).tap();
  await tap(page, 'Back');
  await page.getByRole('tab', { name: 'Overview' }).tap();
  await expect(
    page.getByRole('list', { name: 'Top 10 Tracks' }).getByText('Salt & <b>Neon</b>'),
  ).toBeVisible();
  // Checked last, so that it covers the whole journey.
  expect(faults).toEqual([]);
});
