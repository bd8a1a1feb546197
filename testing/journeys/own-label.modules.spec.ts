/*
 * Takes a record label from its founding to its first streaming income, then checks that the
 * office keeps its place and the studio its focus. Players' steps go through the screens. Where
 * the game would need luck or many weeks, the test writes into the page's state instead: cash and
 * fame at the start, the scouts' interest, and the decision in the inbox. The steps build on each
 * other, since the signed artist is the one who releases, earns and asks for more.
 */
import sharp from 'sharp';
import { expect, test, unseen } from './journey';
import {
  choosePhotos,
  cutPhoto,
  dismissToast,
  enjoyCelebrations,
  hasRested,
  openCareer,
  playWeek,
} from './player';

const MODULES = {
  state: '/src/core/state.ts',
  page: '/src/core/page.ts',
  own: '/src/business/own-label/scouting.ts',
};

// The second half of a double tap comes before a new button has rested.
test.use({ haste: 1 });

test('a label is founded, signs an artist, releases their single, answers a decision and reads the profit', async ({
  page,
}) => {
  await enjoyCelebrations(page);
  await openCareer(page, 'Ida Marlow');
  await page.evaluate(async (modules) => {
    const { state } = await import(modules.state);
    const { open } = await import(modules.page);
    Object.assign(state, { cash: 160_000_000, careerLevel: 8, fans: 9_000_000 });
    open('openLabelHub');
  }, MODULES);

  await page.getByRole('button', { name: 'Start a Record Label' }).tap();
  const rooms = page.locator('#view-label-empire');
  await rooms.getByLabel('Label Name').fill('Undertow');
  // The last two digits of the colour are its opacity, so this red is fully transparent. It tests
  // whether transparency outlasts the cutting.
  const clear = { width: 80, height: 80, channels: 4, background: '#ff000000' } as const;
  const logo = await sharp({ create: clear }).png().toBuffer();
  await choosePhotos(page, () => rooms.getByRole('button', { name: 'Upload logo' }).tap(), {
    name: 'logo.png',
    mimeType: 'image/png',
    buffer: logo,
  });
  await cutPhoto(page);
  // A JPEG would turn black where the logo is cut out.
  await expect(rooms.locator('img').first()).toHaveAttribute('src', /^data:image\/png/);
  await rooms.getByRole('button', { name: 'Found Label' }).tap();
  await dismissToast(page);

  const tabs = rooms.getByRole('navigation', { name: 'Label' });
  await tabs.getByRole('button', { name: 'Artists' }).tap();
  await rooms.getByRole('button', { name: 'Open A&R' }).tap();
  const staff = page.locator('#view-label-dept');
  const search = staff.getByRole('button', { name: /^Run a Search/ });
  // A trial waits until the button is in view, still and enabled, but doesn't tap it. The raw
  // touches below have no such checks, so the box must be measured after this.
  await search.tap({ trial: true });
  const { x, y } = (await search.boundingBox())!;
  // The second half of a double tap must not pay for another search.
  await unseen(page, async () => {
    // Both touches land on one point, 20 pixels inside the button's corner. What has been drawn
    // there after the first receives the second.
    for (let half = 0; half < 2; half++) await page.touchscreen.tap(x + 20, y + 20);
  });
  await expect(staff).toContainText('Candidates');
  const bank = await page.evaluate(
    async (modules) => (await import(modules.state)).state.ownedLabel.bank,
    MODULES,
  );
  // One search costs 176,000, which leaves 4,824,000 in the bank. A second one would leave
  // 4,648,000.
  expect(bank).toBe(5_000_000 - 176_000);
  await staff.getByRole('button', { name: /^Hire/ }).first().tap();
  await expect(staff).toContainText('Current Head');
  await dismissToast(page);
  await page.goBack();

  // The scouts report each week. Whoever is asked first says yes today.
  await page.evaluate(async (modules) => {
    const { state } = await import(modules.state);
    const { cvtRefreshAnrScout } = await import(modules.own);
    // Brings the report now instead of after a week. It must run before the search in the inbox,
    // which expects to find a shortlist.
    cvtRefreshAnrScout();
    const report = state.ownedLabel.inbox.find(({ kind }: { kind: string }) => kind === 'shortlist');
    for (const prospect of report.list) prospect.interest = 100;
  }, MODULES);
  await tabs.getByRole('button', { name: 'Dashboard' }).tap();
  await rooms.getByRole('button', { name: /^A&R Shortlist/ }).tap();
  await page
    .locator('#view-label-shortlist')
    .getByRole('button', { name: /^Offer Contract/ })
    .first()
    .tap();
  await dismissToast(page);
  await page.goBack();

  // What is done for an artist leads back to the roster, and a record into the office.
  await tabs.getByRole('button', { name: 'Artists' }).tap();
  const panel = page.locator('#view-label-artist');
  await rooms.getByRole('button', { name: / released/i }).tap();
  await panel.getByRole('button', { name: /^Fund a campaign • \$250K/ }).tap();
  // A paid campaign closes the artist's panel, which is why the roster entry is tapped again
  // before a release is commissioned.
  await expect(panel).toBeHidden();
  await dismissToast(page);
  await rooms.getByRole('button', { name: / released/i }).tap();
  await panel.getByRole('button', { name: 'Commission a Release' }).tap();
  await page
    .getByRole('dialog')
    .getByRole('button', { name: /^Single/ })
    .tap();
  await dismissToast(page);
  await rooms.getByRole('button', { name: /^Release Now/ }).tap();
  await page.getByRole('dialog').getByRole('button', { name: 'Release It' }).tap();
  await dismissToast(page);

  // Two steps back leave the label's rooms, because the weeks are played from outside them.
  await page.goBack();
  await page.goBack();
  await playWeek(page, 2);
  await page.evaluate(async (modules) => {
    const { state } = await import(modules.state);
    const { open } = await import(modules.page);
    const [{ name }] = state.ownedLabel.roster;
    Object.assign(state.ownedLabel, { xp: 2_600, bank: 9_000_000 });
    // Replaces the whole inbox, so that messages from the two weeks can't stand in the way of this
    // decision. It uses the name of the artist who was signed above.
    state.ownedLabel.inbox = [
      {
        id: 'd1',
        kind: 'raise',
        artist: name,
        icon: 'fa-handshake',
        color: '#f59e0b',
        title: `${name} Wants More`,
        blurb: '',
        body: '',
        optA: 'Give them 5%',
        optB: 'Hold the line',
        list: [],
      },
    ];
    open('openMyLabel', { tab: 'dashboard' });
  }, MODULES);
  await hasRested(page);
  await rooms.getByRole('button', { name: / Wants More/ }).tap();
  await page.getByRole('dialog').getByRole('button', { name: 'Give them 5%' }).tap();
  // An answered decision has to disappear, or it could be answered twice.
  await expect(rooms.getByRole('button', { name: / Wants More/ })).toBeHidden();

  await expect(rooms).toContainText('This week (net)');
  const streaming = rooms.getByText('Streaming revenue').locator('..').locator('b');
  // The first digit must not be 0, so the single has to have earned something in the weeks played.
  await expect(streaming).toHaveText(/^\$[1-9]/);

  // The office is found as it was left, although its row of chips moves the chosen one into view.
  const chips = rooms.locator('.side-scroll');
  // The row of chips lies inside the element that scrolls, so the position is read from its
  // parent.
  const scrolled = () => chips.locator('..').evaluate(({ scrollTop }) => scrollTop);
  await tabs.getByRole('button', { name: 'Office' }).tap();
  await chips.getByRole('button', { name: 'Settings' }).tap();
  await hasRested(page);
  // Scrolled after the chips have come to rest, because their own movement could change the
  // position. The poll confirms 200 before the room is left.
  await chips.locator('..').evaluate((office) => office.scrollTo(0, 200));
  await expect.poll(scrolled).toBe(200);
  await tabs.getByRole('button', { name: 'Artists' }).tap();
  await expect(chips).toBeHidden();
  await hasRested(page);
  await tabs.getByRole('button', { name: 'Office' }).tap();
  await expect(chips).toBeVisible();
  await hasRested(page);
  // Read once and not polled, after the page has rested: the office must have settled at 200 by
  // now.
  expect(await scrolled()).toBe(200);

  // Each level is drawn anew, and keeps the focus. The same key must not buy what stands below.
  await tabs.getByRole('button', { name: 'Studio' }).tap();
  // The pattern holds the fixed start of the name, so the same locator finds the button after its
  // level and price have changed.
  const power = rooms.getByRole('button', { name: /^Recording Power/ });
  await power.focus();
  for (const level of [1, 2]) {
    // Whoever pauses has read the new price.
    await page.waitForTimeout(800);
    await page.keyboard.press('Enter');
    // One press buys one level, so the first round ends at 1/10 and the second at 2/10. The focus
    // is checked each time, because the next press goes to whatever holds it.
    await expect(power).toContainText(`${level}/10`);
    await expect(power).toBeFocused();
  }
});
