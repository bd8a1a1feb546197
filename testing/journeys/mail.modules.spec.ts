/*
 * Takes a collaboration offer from the inbox through a counter-offer to the finance ledger, then
 * empties the inbox. The name of the artist and the price are read from the running game, because
 * they aren't fixed, and carried to the later checks. Between the deal and the ledger the app is
 * left and entered again, so the booking has to last.
 */
import { expect, test } from './journey';
import { leaveApp, openCareer, returnTo } from './player';

/**
 * The address has to stand here as one quoted literal: `namedModules` finds it by its text, and a
 * path put together from pieces would not be built under its own name.
 */
const STATE = '/src/core/state.ts';

test('an offer arrives by mail, is countered, paid and booked, and the rest is cleared away', async ({
  page,
}) => {
  await openCareer(page, 'Ida Marlow');
  // Other artists refuse to work with a newcomer, so the player becomes known first.
  await page.evaluate(async (path) => {
    // This import gives the module of the running game, so the change below reaches the game
    // itself and not a copy.
    const { state } = await import(path);
    state.buzz = 90_000;
  }, STATE);

  const app = page.locator('#app-overlay');
  const openMail = async () => {
    await page.getByRole('navigation', { name: 'Main' }).getByRole('button', { name: 'Social' }).tap();
    await page.getByRole('button', { name: /^Mail/ }).tap();
    await expect(app.getByRole('heading', { name: 'Inbox' })).toBeVisible();
  };
  await openMail();
  await expect(app).toContainText('1 NEW');
  await app.getByRole('button', { name: 'Compose' }).tap();
  await page
    .getByRole('button', { name: /^Collab / })
    .first()
    .tap();

  await app.getByRole('button', { name: /Re: Collab Request/ }).tap();
  const artist = await app.getByRole('article').locator('b').first().innerText();
  const counter = app.getByLabel('Counter');
  // Half as much again, rounded down to whole dollars: an offer of 3,333 is countered with 4,999.
  const price = Math.floor(Number(await counter.inputValue()) * 1.5);
  await counter.fill(String(price));
  await app.getByRole('button', { name: 'Accept Deal' }).tap();
  const deal = page.getByRole('dialog', { name: /Collab Secured/ });
  await expect(deal).toContainText(`You recorded a verse for ${artist}.`);
  await deal.getByRole('button', { name: 'Close' }).tap();
  await expect(app).toContainText('Action Completed');

  await leaveApp(page);
  await returnTo(page, 'Ida Marlow');
  await page.getByRole('button', { name: 'Finance' }).tap();
  const ledger = page.locator('#view-finance');
  // The ledger shows thousands with one decimal, so a price of 4,999 is expected as +$5.0K.
  await expect(ledger.getByRole('listitem').filter({ hasText: `Collab Fee — ${artist}` })).toContainText(
    `+$${(price / 1_000).toFixed(1)}K`,
  );

  await page.getByRole('button', { name: 'Back', exact: true }).tap();
  await openMail();
  await app.getByRole('button', { name: 'Clear all' }).tap();
  await page.getByRole('button', { name: 'Delete All' }).tap();
  await expect(app).toContainText('No mail yet');
});
