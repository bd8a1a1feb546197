/*
 * Compares the screens of the game with its translation tables, which are read from disk and keyed
 * by the English text. The main journey begins in Korean, records the English screens, passes
 * through Portuguese and a reload, and then expects the same English screens word for word. The
 * last journey runs in a locale without a translation and imitates a browser's translator, which
 * replaces text nodes while the game is using them.
 */
import { readFileSync } from 'node:fs';
import type { Page } from '@playwright/test';
import { expect, test } from './journey';
import { createCareer, hasRested, openGame, playWeek } from './player';

type Texts = Record<string, string>;

/**
 * The path counts from the directory in which the tests are started.
 */
const textsOf = (code: string): Texts => JSON.parse(readFileSync(`src/i18n/texts/${code}.json`, 'utf8'));
const korean = textsOf('ko');
const portuguese = textsOf('pt');

test.use({ locale: 'ko-KR' });

test('a career begins in Korean, goes on in Portuguese, and is in English again as if nothing had happened', async ({
  page,
}) => {
  await openGame(page);
  await expect(page.getByRole('button', { name: korean['New Career'] })).toBeVisible();
  // The last argument gives the helper the Korean label for each English one it looks for.
  await createCareer(page, 'Fans', [], undefined, (english) => named(korean, english));
  expect(await stillEnglish(page, korean)).toEqual([]);

  await choose(page, korean, 'English');
  const before = await screens(page);
  // Two equal lists of wrong screens would pass the last comparison, so the record must first
  // prove to be English.
  expect(before.join()).toContain('Release');

  // The game is in English here, and with an empty table `named` falls back on the English words.
  await choose(page, {}, 'Português');
  for (const tab of TABS) {
    await openTab(page, tab);
    expect(await stillEnglish(page, portuguese)).toEqual([]);
  }

  await page.reload();
  // The artist is called like a word of the game, and keeps the name.
  await page.getByRole('button', { name: /Fans/ }).first().tap();
  await choose(page, portuguese, 'English');
  expect(await screens(page)).toEqual(before);
});

/**
 * Read only while a test runs, when the whole module has been evaluated. Top-level code above this
 * line could not use it yet.
 */
const TABS = ['home', 'studio', 'world', 'social'];

const named = (texts: Texts, english: string) => texts[english] ?? english;

async function openTab(page: Page, tab: string): Promise<void> {
  await page.locator(`#nav-${tab}`).tap();
  await hasRested(page);
}

async function screens(page: Page): Promise<string[]> {
  const found: string[] = [];
  for (const tab of TABS) {
    await openTab(page, tab);
    const view = page.locator('[id^="view-"]').filter({ visible: true }).first();
    // What lies further down is drawn a little later.
    await expect(async () => {
      // Two readings 300 ms apart must agree, or `toPass` runs the block again.
      const text = await view.innerText();
      await page.waitForTimeout(300);
      expect(await view.innerText()).toBe(text);
    }).toPass();
    found.push(await view.innerText());
  }
  return found;
}

/**
 * `texts` belongs to the language in use before the choice, as the button that leads to the
 * languages is still labelled in it.
 */
async function choose(page: Page, texts: Texts, language: string): Promise<void> {
  await openTab(page, 'settings');
  await page
    .getByRole('button', { name: named(texts, 'Language') })
    .first()
    .tap();
  await page.getByRole('button', { name: language }).tap();
  // The choice leads back to the front page of the settings.
  await expect(page.locator('#settings-language-grid')).toBeHidden();
  await hasRested(page);
}

/** Texts on the screen that have a translation, but stand there in English. */
const stillEnglish = (page: Page, texts: Texts): Promise<string[]> =>
  page.evaluate((texts) => {
    const found: string[] = [];
    const walk = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
    while (walk.nextNode()) {
      const text = walk.currentNode.textContent!.trim();
      const holder = walk.currentNode.parentElement!;
      // Words in these elements are not judged. An artist called Fans would otherwise pass for an
      // untranslated label.
      const isOwn = holder.closest('[dir=auto], bdi, script, style, [translate=no]');
      // Only a text that equals a whole key counts, so a key inside a longer sentence goes
      // unnoticed. Words that are the same in both languages are no fault.
      if (!isOwn && holder.checkVisibility() && Object.hasOwn(texts, text) && texts[text] !== text)
        found.push(text);
    }
    return found;
  }, texts);

test.describe('in a language that the game lacks', () => {
  test.use({ locale: 'uk-UA' });

  test('a page that the browser translates goes on changing', async ({ page }) => {
    await openGame(page);
    // The function is sent to the page as source, so it can use nothing from this module.
    await page.evaluate(translatePage);
    // The button below the form changes its text at each step.
    await createCareer(page, 'Ida Marlow');
    await playWeek(page, 2);
  });
});

/** Puts each text into elements, as browsers do, but leaves its words. New texts follow a little later. */
function translatePage(): void {
  const translate = () => {
    const walk = document.createTreeWalker(document.getElementById('game')!, NodeFilter.SHOW_TEXT);
    // The nodes are gathered before any is replaced, because the walk would end at a node that has
    // been taken out of the document.
    const texts: Text[] = [];
    while (walk.nextNode()) texts.push(walk.currentNode as Text);
    for (const text of texts) {
      // Text already inside a `font` is passed over, or each round would wrap it once more.
      if (!text.data.trim() || text.parentElement!.closest('font, svg, option, textarea')) continue;
      const shown = document.createElement('font');
      shown.append(text.data);
      text.replaceWith(shown);
    }
  };
  translate();
  setInterval(translate, 60);
}
