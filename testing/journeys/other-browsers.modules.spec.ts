/*
 * Runs the game in several browsers through `Phone` and checks what depends on them: storing,
 * history, scrolling and several tabs. Most tests begin a career with `beginCareer`, leave the
 * page in some way, and come back with `returnTo` to see which week or value is there. Since pages
 * are loaded and drawn at their own pace, results are polled rather than read once. Where WebKit
 * behaves differently, the test branches on `browserName`.
 */
import { setTimeout as wait } from 'node:timers/promises';
import { expect } from '@playwright/test';
import { type Phone, test } from '../browsers/phone';
import { leaveApp } from './player';

const ARTIST = 'Ida Marlow';
const SONG = 'Low Tide';
/** Another page, to which the player goes. */
const ELSEWHERE = '/assets/branding/corvanta-splash.png';

/** Goes from the launcher to the dashboard of week 1, with enough cash for a song. */
async function beginCareer(phone: Phone): Promise<void> {
  await phone.open();
  await phone.tap('New Career');
  await phone.type('Artist name', ARTIST);
  await phone.tap('Continue to Origins');
  await phone.tap('Rich Kid');
  await phone.tap('Next');
  await phone.tap('Easy');
  await phone.tap('Launch Career');
  for (let slide = 0; slide < 6; slide++) await phone.tap('Tap to continue');
  await phone.tap('Close');
}

async function playWeek(phone: Phone): Promise<void> {
  await phone.tap('Next Week');
  await phone.tap('Continue Career');
}

/**
 * Reads the week from the label that a screen reader would speak. It gives undefined while no such
 * element is there, so callers poll it.
 */
const week = (phone: Phone) =>
  phone.evaluate(() => document.querySelector('[aria-label^="Week "]')?.getAttribute('aria-label'));

async function returnTo(phone: Phone): Promise<void> {
  await phone.open();
  await phone.tap(ARTIST);
}

test('a career is begun, its song comes out, and all of it is there when the game is opened again', async ({
  phone,
}) => {
  await beginCareer(phone);
  await phone.tap('Studio');
  await phone.tap('Record a Song');
  await phone.reads('Setup Track');
  // Scrolls far past the end, so that the title field is out of place when Continue is refused.
  // The page then has to bring it back by itself.
  await phone.evaluate(() => document.getElementById('studio-session-scroll')!.scrollTo(0, 9_999));
  await phone.tap('Continue');
  await phone.reads('Give your track a title first.');
  // Browsers scroll a field to different places. The notice covers the upper ones, and a keyboard the lower ones.
  const { id, place } = await phone.evaluate(() => {
    // The refusal should have moved the focus to the missing field. Its top edge is divided by the
    // window's height: 240 of 800 pixels give 0.3, which lies within the limits below.
    const field = document.activeElement!;
    return { id: field.id, place: field.getBoundingClientRect().top / innerHeight };
  });
  expect(id).toBe('studio-title');
  expect(place).toBeGreaterThan(0.2);
  expect(place).toBeLessThan(0.5);
  await phone.type('Track name', SONG);
  await phone.tap('Add art');
  await phone.tap('Design Cover Art');
  await phone.tap('Ocean');
  await phone.tap('Save');
  await phone.tap('Continue');
  await phone.tap('Continue');
  // It lies in the same place, and costs money.
  await wait(1_000);
  await phone.tap('Record track');
  await phone.tap('Save to Vault');
  await phone.tap('Home');
  await phone.tap('Release it');
  await phone.tap('Surprise drop now');
  await phone.tap('Drop it now');
  await phone.reads('Release Successful');
  await phone.tap('Continue');
  await phone.tap('Back');
  await phone.tap('Home');
  // A career starts in week 1, so three weeks lead to Week 4 of 4.
  for (let week = 1; week <= 3; week++) await playWeek(phone);
  await leaveApp(phone);
  await phone.closeTab();

  await returnTo(phone);
  await expect.poll(() => week(phone)).toBe('Week 4 of 4');
  await phone.reads(SONG);
  // An address alone doesn't prove that a picture is there. `naturalWidth` is above 0 once the
  // browser has really decoded it, so a cover that can't be read fails.
  const hasCover = () =>
    phone.evaluate(() =>
      [...document.images].some((image) => /^(blob|data):/.test(image.src) && image.naturalWidth > 0),
    );
  await expect.poll(hasCover).toBe(true);
});

test('what can’t be taken back is stored although the page is left a moment later', async ({
  phone,
  browserName,
}) => {
  await beginCareer(phone);
  await phone.evaluate(async () => {
    // The cast makes the path a plain string, so TypeScript doesn't try to resolve a module that
    // exists just for the page's server.
    const { state } = await import('/src/core/state.ts' as string);
    const { hurrySave } = await import('/src/core/saving/changes.ts' as string);
    const { updateUI } = await import('/src/core/page.ts' as string);
    state.cash = 765_432;
    // Asks for the save after the cash has changed, because the new amount is what has to be
    // stored. The test leaves directly after this call, without the usual goodbye of `leaveApp`.
    hurrySave();
    updateUI();
  });
  // WebKit keeps nothing that a page begins while it is being left.
  if (browserName === 'webkit') await wait(1_000);
  await returnTo(phone);
  await phone.reads('$765');
});

test('what was typed counts when the player leaves with the phone’s Back', async ({ phone }) => {
  await beginCareer(phone);
  await phone.tap('World');
  await phone.tap('Tally');
  await phone.tap('Artists');
  // Looks the name up anew on each call. It names the artist to open, and after the edit it tells
  // whether the new name has reached the chart.
  const first = () =>
    phone.evaluate(() => document.querySelector('#view-chart-detail li [dir="auto"]')!.textContent);
  await phone.tap(await first());
  await phone.tap('Edit ');
  await phone.type('Artist Name', 'Salt & Neon');
  // No button confirms the typed name, so going back must be what puts it into effect.
  await phone.back();
  await expect.poll(first).toBe('Salt & Neon');
});

test('ClipTok’s feed goes from clip to clip through a hundred, and back', async ({ phone }) => {
  await beginCareer(phone);
  await phone.evaluate(async () => {
    const { state } = await import('/src/core/state.ts' as string);
    const { open } = await import('/src/core/page.ts' as string);
    // The ids run from 1 to 100 like the places in the feed, so clip 50 should report position 50.
    state.tiktokVideos = Array.from({ length: 100 }, (_, place) => ({
      id: place + 1,
      user: state.name,
      caption: `Clip ${place + 1}.`,
      cover: 'assets/charts/charts(1).jpg',
      views: 900,
      likes: 20,
      comments: 1,
      shares: 2,
      releasedWeek: 1,
    }));
    open('openClip', { id: 50 });
  });
  /** Once the feed has come to rest: browsers snap again when cards have come and gone. */
  const clipOnView = () =>
    phone.evaluate(async () => {
      await new Promise((resolve) => setTimeout(resolve, 700));
      const feed = document.querySelector('[aria-label="For You"]');
      const { top = 0 } = feed?.getBoundingClientRect() ?? {};
      const cards = [...(feed?.querySelectorAll('li') ?? [])];
      // The clip on view is the card whose top edge is within a pixel of the feed's. Between two
      // cards, or without a feed, the result is undefined and the poll goes on.
      return cards.find((card) => Math.abs(card.getBoundingClientRect().top - top) < 1)?.ariaPosInSet;
    });
  await expect.poll(clipOnView).toBe('50');
  // Asked once more after another rest, because the feed could pass clip 50 and then drift away
  // from it.
  expect(await clipOnView()).toBe('50');
  for (const [direction, clips] of [
    [1, ['51', '52', '53', '54', '55', '56']],
    [-1, ['55', '54', '53', '52', '51', '50', '49', '48']],
  ] as const) {
    for (const clip of clips) {
      await phone.evaluate((direction) => {
        const feed = document.querySelector('[aria-label="For You"]')!;
        // Seven tenths of the height is past the middle, so the feed should snap to the next card
        // and not skip one. A minus sign in `direction` turns the same step upwards.
        feed.scrollBy(0, 0.7 * direction * feed.clientHeight);
      }, direction);
      await expect.poll(clipOnView).toBe(clip);
    }
  }
});

test('a tab that was left behind saves nothing over newer weeks', async ({ phone }) => {
  await beginCareer(phone);
  await leaveApp(phone);
  // It hears nothing of other tabs, like one that sleeps.
  await phone.evaluate(() => {
    // Every message in this tab now carries an empty object, so news from another tab can't tell
    // it that it is out of date. It has to find that out when it is used again.
    Object.defineProperty(MessageEvent.prototype, 'data', { value: {} });
  });
  const behind = await phone.tab();

  await phone.openTab();
  await returnTo(phone);
  for (let week = 1; week <= 2; week++) await playWeek(phone);
  await leaveApp(phone);
  const newer = await phone.tab();
  await phone.goToTab(behind);
  // Leaving is a moment when the old tab could write its week 1 over the newer career.
  await leaveApp(phone);
  await phone.reads('Only one tab can play at a time.');

  await phone.goToTab(newer);
  await returnTo(phone);
  // Two weeks were played in the second tab, from 1 to 3. Week 1 here would mean that the old tab
  // had won.
  await expect.poll(() => week(phone)).toBe('Week 3 of 4');
});

/** The game has entries of its own in the history, for the phone's Back. */
const goBackToFirstPage = (phone: Phone) =>
  phone.evaluate(() => void setTimeout(() => history.go(-2 - (history.state?.step ?? 0))));

test('a page that is shown again never goes on where a newer one has been', async ({
  phone,
  browserName,
}) => {
  await beginCareer(phone);
  await phone.open(ELSEWHERE);
  await returnTo(phone);
  await playWeek(phone);
  await leaveApp(phone);
  await goBackToFirstPage(phone);
  // Other browsers open it anew, because it has a database.
  if (browserName === 'webkit') {
    await phone.reads('Play Here');
    // For a moment after it has shown a page again, WebKit forgets that it should reload it. No player taps that soon.
    await wait(1_000);
    await phone.tap('Play Here');
  }
  await phone.tap(ARTIST);
  // Week 2 was reached on the newer page. The first page still knew week 1 when it was left and
  // must not continue from there.
  await expect.poll(() => week(phone)).toBe('Week 2 of 4');
});

/**
 * Each key completes a test's title, and each function brings the player back from the other page.
 * In the last case the old tab stays open on that page.
 */
const WAYS_BACK: Record<string, (phone: Phone) => Promise<unknown>> = {
  'by its address': (phone) => phone.open(),
  'with the back gesture': (phone) => phone.back(),
  'in another tab': async (phone) => {
    await phone.openTab();
    await phone.open();
  },
};

for (const [way, comeBack] of Object.entries(WAYS_BACK)) {
  test(`whoever leaves while they read a week’s review and comes back ${way} finds that week`, async ({
    phone,
  }) => {
    await beginCareer(phone);
    // `entries` pairs each pause with its index, so `weeks` counts from 0 while the pauses grow
    // from a tenth of a second to eight seconds. Saving may be at a different point each time.
    for (const [weeks, seconds] of [0.1, 0.3, 1, 2.5, 8].entries()) {
      // Repeated in each round, because a freshly loaded page has lost the listener.
      await phone.evaluate(keepQuietAboutLeaving);
      await phone.tap('Next Week');
      await phone.reads('Week Complete');
      await wait(1_000 * seconds);
      await phone.open(ELSEWHERE);
      await comeBack(phone);
      // The browser may show the old page again with the review still open. Otherwise the game
      // starts anew, and the career has to be chosen first.
      const isAlive = await phone.evaluate(() => document.querySelector('#view-summary') !== null);
      if (!isAlive) await phone.tap(ARTIST);
      await phone.reads(`#${weeks + 2}`);
      await phone.tap('Continue Career');
      // The index 0 gives week 2, and index 3 gives (4 % 4) + 1 = 1, the first week of the next
      // month. The five rounds expect 2, 3, 4, 1 and 2.
      await expect.poll(() => week(phone)).toBe(`Week ${((weeks + 1) % 4) + 1} of 4`);
    }
  });
}

/** An iPhone tells the page nothing before it leaves. */
function keepQuietAboutLeaving(): void {
  // Listens in the capture phase and stops the event, so that listeners after it don't hear that
  // the page is being left.
  addEventListener('beforeunload', (event) => event.stopImmediatePropagation(), { capture: true });
}
