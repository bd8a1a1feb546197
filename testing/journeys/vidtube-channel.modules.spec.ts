/*
 * Takes a VidTube channel through its upkeep: a banner, playlists, a new cover and the deletion of
 * a video, followed by a restart. Three songs of one album, each with a lyric video, are placed in
 * the state beforehand. The steps build on each other, since removing a video from one playlist
 * and deleting another from the channel decide what the lists may show at the end. Helpers such as
 * `openChannel` and `uploads` are used on both sides of the restart, so the same things are
 * compared.
 */
import { readFileSync } from 'node:fs';
import { expect, test } from './journey';
import { choosePhotos, cutPhoto, dismissToast, leaveApp, openCareer, returnTo } from './player';

const PHOTO = {
  name: 'sea.jpg',
  mimeType: 'image/jpeg',
  buffer: readFileSync('public/assets/charts/charts(5).jpg'),
};

test('the player keeps their channel in order, and finds it so the next day', async ({ page }) => {
  await openCareer(page, 'Ida Marlow');
  await page.evaluate(
    async ([state, careers]) => {
      const [career, { song, project }] = await Promise.all([import(state!), import(careers!)]);
      const album = project({ title: 'Low Tide', status: 'released' });
      const songs = ['Glass Tide', 'Paper Cuts', 'Oh'].map((title) => song({ title, project: album.id }));
      // Views are 1,000, 2,000 and 3,000 in the order of the titles, so a sum shows which videos a
      // playlist holds.
      const videos = songs.map(({ id, title }: { id: number; title: string }, place: number) => ({
        id: place + 1,
        title: `${title} (Lyric Video)`,
        songId: id,
        songTitle: title,
        videoType: 'lyric',
        cover: 'assets/charts/charts(1).jpg',
        views: 1_000 * (place + 1),
        likes: 50,
        comments: [],
        releasedWeek: 1,
        duration: '3:30',
        monetized: false,
        revenue: 0,
      }));
      // `reverse` puts Oh, with the highest id, at the front, and the uploads are later expected
      // in that order.
      Object.assign(career.state, { songs, projects: [album], videos: videos.reverse() });
    },
    ['/src/core/state.ts', '/testing/careers.ts'],
  );
  const app = page.locator('#app-overlay');
  const dialog = page.getByRole('dialog');
  const tab = (name: string) => app.getByRole('tab', { name }).tap();
  const openChannel = async () => {
    await page.getByRole('navigation', { name: 'Main' }).getByRole('button', { name: 'Social' }).tap();
    await page.getByRole('button', { name: /^VidTube/ }).tap();
    await expect(app.getByRole('heading', { name: 'Ida Marlow' })).toBeVisible();
  };
  const row = (name: string) => app.getByRole('button', { name, exact: false }).first();
  // The covers set up above are asset paths, so an image with a JPEG data address is one that the
  // player has put in. Hidden pages may hold such images too, hence the filter.
  const bannerOrCover = app.locator('img[src^="data:image/jpeg"]').filter({ visible: true });

  await openChannel();
  await choosePhotos(page, () => app.getByRole('button', { name: 'Change the channel banner' }).tap(), PHOTO);
  await cutPhoto(page);
  // No cover has been changed yet, so the banner must be the one match.
  await expect(bannerOrCover).toHaveCount(1);
  await dismissToast(page);

  await tab('Playlists');
  await row('Low Tide').tap();
  await app.getByRole('button', { name: 'Remove Oh (Lyric Video) from the playlist' }).tap();
  const onAlbum = app.getByRole('list', { name: 'Low Tide' }).getByRole('listitem');
  // The album's playlist began with all three videos. Removing Oh here doesn't delete it from the
  // channel, as the next playlist still offers it.
  await expect(onAlbum).toHaveText([/Glass Tide/, /Paper Cuts/]);
  await page.goBack();

  await row('New playlist').tap();
  await dialog.getByRole('textbox').fill('Night <i>drives</i>');
  await dialog.getByRole('button', { name: 'Oh (Lyric Video)' }).tap();
  await dialog.getByRole('button', { name: 'Paper Cuts (Lyric Video)' }).tap();
  await dialog.getByRole('button', { name: 'Create' }).tap();
  const playlists = app.getByRole('list', { name: 'Playlists' }).getByRole('listitem');
  // Both lists hold two videos. Oh and Paper Cuts bring 3,000 + 2,000 views, shown as 5.0K. The
  // tags in the name must appear as text.
  await expect(playlists).toHaveText([/2.*Night <i>drives<\/i>.*5\.0K views/s, /2.*Low Tide/s]);
  await dismissToast(page);

  await row('Night <i>drives</i>').tap();
  await app.getByRole('button', { name: 'Play all' }).tap();
  // Oh was picked first for the playlist, so it is played first, and it is the video that gets the
  // new cover.
  await expect(app.getByRole('heading', { name: 'Oh (Lyric Video)' })).toBeVisible();
  await app.getByRole('button', { name: 'Change cover' }).tap();
  await choosePhotos(page, () => dialog.getByRole('button', { name: 'Upload from Device' }).tap(), PHOTO);
  await cutPhoto(page);
  await expect(bannerOrCover.first()).toBeVisible();
  await dismissToast(page);
  await page.goBack();

  await tab('Latest');
  await app.getByRole('button', { name: 'Select videos' }).tap();
  await row('Paper Cuts (Lyric Video)').tap();
  await app.getByRole('button', { name: 'Delete selected (1)' }).tap();
  const question = page.getByRole('alertdialog');
  // The question names the number of videos, and nothing is deleted until it is confirmed.
  await expect(question).toContainText('1 video will be permanently removed.');
  await question.getByRole('button', { name: 'Delete' }).tap();
  const uploads = app.getByRole('list', { name: 'Uploads' }).getByRole('listitem');
  await expect(uploads).toHaveText([/Oh/, /Glass Tide/]);

  await leaveApp(page);
  await returnTo(page, 'Ida Marlow');
  await openChannel();
  await tab('Latest');
  await expect(uploads).toHaveText([/Oh/, /Glass Tide/]);
  await expect(bannerOrCover.first()).toBeVisible();
  // Looks inside the first upload, Oh, because the banner alone would satisfy the line above.
  await expect(uploads.first().locator('img[src^="data:image/jpeg"]').first()).toBeVisible();
  await tab('Playlists');
  // Deleting Paper Cuts took it out of both playlists. Night drives keeps Oh, and Low Tide keeps
  // Glass Tide, so each count falls from 2 to 1.
  await expect(playlists).toHaveText([/1.*Night <i>drives<\/i>/s, /1.*Low Tide/s]);
  await row('Low Tide').tap();
  await expect(onAlbum).toHaveText([/Glass Tide/]);
});
