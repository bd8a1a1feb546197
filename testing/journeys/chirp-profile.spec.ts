/*
 * Follows one player through Chirp's social side: a post, a follow, and a profile with a new name,
 * bio, birth date and banner. Then the app is left and opened again, and everything is looked up
 * once more. The name of the followed account is read from the page early on, because the list of
 * followed people at the end is compared with it.
 */
import sharp from 'sharp';
import { expect, test } from './journey';
import { choosePhotos, cutPhoto, leaveApp, openCareer, openChirp, returnTo } from './player';

test('a player follows somebody from Explore, says who they are, and finds both after a reload', async ({
  page,
}) => {
  await openCareer(page, 'Ida Marlow');
  await openChirp(page);
  const app = page.locator('#app-overlay');
  // `exact` applies to strings only; a regular expression decides for itself how much of the name
  // it matches.
  const button = (name: string | RegExp) => app.getByRole('button', { name, exact: true });
  const navigate = (tab: string) =>
    app.getByRole('navigation', { name: 'Chirp navigation' }).getByRole('button', { name: tab }).tap();

  await button('New Chirp').tap();
  await page.getByRole('textbox', { name: 'Your Chirp' }).fill('First night in the city');
  await page.getByRole('button', { name: 'Post', exact: true }).tap();

  await navigate('Explore');
  const viral = app.getByRole('region', { name: 'Going viral' }).getByRole('article').first();
  await viral.getByRole('button', { name: /^Profile of/ }).tap();
  // Who comes first among the viral posts isn't fixed by the test, so the name is taken from the
  // profile.
  const star = await app.getByRole('heading', { level: 1 }).innerText();
  await button('Follow').tap();
  await expect(button('Following ✓')).toBeVisible();

  await navigate('Profile');
  await button('Edit profile').tap();
  const form = page.locator('#view-chirp-profile-editor');
  // The apostrophe checks that the name survives wherever it is used: in the profile, in the
  // handle and on the way back into the career.
  await form.getByRole('textbox', { name: 'Name' }).fill("Ida O'Noon");
  await form.getByRole('textbox', { name: 'Bio' }).fill('Songs for people who stay up late');
  // A date field takes year, month and day in this order. On the last day of a month, a shift by
  // one day would show up as March 30 or April 1 in the check below.
  await form.getByLabel('Birth date').fill('1999-03-31');
  // A plain picture is made on the spot, so no image file has to be kept for the test.
  const sea = sharp({ create: { width: 1200, height: 700, channels: 3, background: '#1440dc' } });
  await choosePhotos(page, () => form.getByRole('button', { name: 'Change banner' }).tap(), {
    name: 'sea.jpg',
    mimeType: 'image/jpeg',
    buffer: await sea.jpeg().toBuffer(),
  });
  await cutPhoto(page);
  await form.getByRole('button', { name: 'Save' }).tap();
  await expect(page.getByRole('status').filter({ hasText: 'Profile Updated' })).toBeVisible();

  await leaveApp(page);
  // The career is now found under the new name, so the old one would no longer lead back.
  await returnTo(page, "Ida O'Noon");
  await openChirp(page);
  await navigate('Profile');
  const profile = app.getByRole('region', { name: "Profile of Ida O'Noon" });
  await expect(profile).toContainText('Songs for people who stay up late');
  await expect(profile).toContainText('Born March 31, 1999');
  await expect(profile.locator('img[src^="data:image/jpeg"]')).toBeVisible();
  const own = app.getByRole('article').filter({ hasText: 'First night in the city' });
  // The post was written before the renaming and still has to show the new handle, in which the
  // space is gone and the apostrophe stays.
  await expect(own.last()).toContainText("@IdaO'Noon");

  await button(/Following$/).tap();
  const followed = page.locator('#view-chirp-people').getByRole('listitem');
  await expect(followed).toHaveCount(1);
  await expect(followed).toContainText(star);
  // Tapping the button again ends the follow, and the entry has to leave the open list without a
  // reload.
  await followed.getByRole('button', { name: /^Following/ }).tap();
  await expect(followed).toHaveCount(0);
});
