/*
 * Checks what an announcement costs, earns and posts, and that a failed one leaves the career as
 * it was. Each test starts from a new career with an unreleased album of two songs. The tests hand
 * their own drawing function to launchAlbumAnnouncement, so they decide when the poster is ready,
 * or whether it fails. Chance is fixed at 0.5 in the first test, which makes its figures exact.
 */
import { afterAll, beforeEach, expect, test, vi } from 'vitest';
import { career, type PageRecord, project, recordPage, song, useCareer } from '../../../../testing/careers';
import { setChance } from '../../../core/chance';
import type { Project } from '../../../core/record/project';
import { CareerLeft } from '../../../core/refusal';
import { state } from '../../../core/state';
import { launchAlbumAnnouncement } from './announce-album';
import { newAnnouncement } from './draft';

const POSTER = 'data:image/jpeg;base64,AA';
const poster = async () => POSTER;

let album: Project;
let page: PageRecord;

// The fans and the buzz go into the score and the views expected below, and the energy is enough
// for two announcements at 20 each.
beforeEach(() => {
  page = recordPage();
  useCareer(career({ week: 5, energy: 50, fans: 90_000, buzz: 90 }));
  state.settings.mogulInfiniteEnergy = false;
  album = project({ title: 'Low Water' });
  state.projects = [album];
  state.songs = [1, 2].map((place) =>
    song({ project: album.id, title: `Song ${place}`, status: 'unreleased', quality: 80 }),
  );
});
// The first test replaces chance for the tests after it too, so it is restored at the end.
afterAll(() => setChance(Math.random));

/**
 * Compares with the starting figures, so a test that changed the energy must set it back to 50
 * first.
 */
const untouched = () =>
  expect(state).toMatchObject({ energy: 50, buzz: 90, posts: [], albumAnnouncements: [] });

test('an announcement lifts the album and shows one poster everywhere', async () => {
  setChance(() => 0.5);
  const draft = { ...newAnnouncement(album), caption: '  Soon.  ' };
  const announcement = (await launchAlbumAnnouncement(draft, poster))!;
  const { score, preSaves, totalViews, platformViews, mediaKey } = announcement;
  // 80 of 100 points for the songs, 50 for the audience, 18 for the buzz, and half the luck.
  expect(score).toBe(70);
  // (2,500 + 90,000 x 0.045 + 80 x 130) x 7
  expect(totalViews).toBe(118_650);
  // The three parts add up to the total of 118,650, with no view lost to rounding.
  expect(platformViews).toEqual({ cliptok: 64_071, instapic: 32_035, chirp: 22_544 });

  expect(state).toMatchObject({ energy: 30, albumAnnouncements: [announcement] });
  expect(album).toMatchObject({
    albumAnnouncementCount: 1,
    promoHype: 2_660,
    promotionBudget: 2_660,
    presaveCount: preSaves,
    socialViralScore: 70,
    promoSettings: { teaser: true, shortForm: true },
  });
  // Both songs belong to the album, so each gets half of its budget, 2,660 / 2 = 1,330, and half
  // of its demand, rounded down.
  for (const track of state.songs) {
    expect(track).toMatchObject({
      promotionBudget: 1_330,
      preReleaseDemand: Math.floor(album.albumSocialDemand / 2),
    });
  }

  // The spaces around the typed caption are gone, and the track list follows after an empty line.
  const caption = 'Soon.\n\nTRACKLIST\n01. Song 1\n02. Song 2';
  expect(state.tiktokVideos).toMatchObject([{ caption, cover: POSTER, mediaKey, views: 64_071 }]);
  expect(state.instapicPosts).toMatchObject([{ caption, img: POSTER, mediaKey, reach: 32_035 }]);
  // Newest first. A score of 70 is enough for the account that needs 68, but not for the one that
  // needs 78. The player's likes are 22,544 x 0.055, rounded down.
  expect(state.posts).toMatchObject([
    { user: 'SMZ', isPlayer: false },
    { user: 'Pop Zone', text: 'Vera Lune announces “Low Water” and reveals the full 2-song tracklist.' },
    { text: caption, isPlayer: true, stats: { views: 22_544, likes: 1_239 } },
  ]);
  for (const post of state.posts)
    expect(post).toMatchObject({ postImg: POSTER, mediaKey, projectId: album.id });
});

test('songs of other releases lend an announcement their quality and get nothing', async () => {
  // The compilation reaches this song through its own list of ids, not through the project of the
  // song.
  const hit = song({ quality: 99 });
  state.songs = [hit];
  Object.assign(album, { isCompilation: true, type: 'Compilation', songs: [hit.id] });
  await launchAlbumAnnouncement(newAnnouncement(album), poster);
  expect(album.albumSocialDemand).toBeGreaterThan(0);
  expect(hit).toMatchObject({ promotionBudget: 0, preReleaseDemand: 0, socialViralScore: 0 });
});

test('what cannot be announced costs nothing', async () => {
  const draft = newAnnouncement(album);
  await expect(launchAlbumAnnouncement({ ...draft, apps: [] }, poster)).rejects.toThrow(
    'Select at least one',
  );
  // A released album gives null instead of a refusal, because the album is looked up before the
  // draft is checked.
  album.status = 'released';
  expect(await launchAlbumAnnouncement(draft, poster)).toBeNull();
  untouched();
  album.status = 'unreleased';
  // One less than the price. As untouched() expects 50 energy, only the posts are compared after
  // this.
  state.energy = 19;
  await expect(launchAlbumAnnouncement(draft, poster)).rejects.toThrow('You need 20 energy.');
  expect(state.posts).toEqual([]);
});

test.each<[name: string, meanwhile: () => void]>([
  ['comes out', () => Object.assign(album, { status: 'released' })],
  ['is deleted', () => Object.assign(state, { projects: [] })],
  [
    'has no poster',
    () => {
      // Thrown within the async draw below, so it arrives as a failed drawing.
      throw new Error('The picture could not be written');
    },
  ],
])('an album that %s meanwhile is not announced, and nothing is charged', async (_, meanwhile) => {
  // The launch logs a failed drawing, which would clutter the test output.
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const draw = async () => {
    meanwhile();
    return POSTER;
  };
  const launch = () => launchAlbumAnnouncement(newAnnouncement(album), draw);
  await expect(launch()).rejects.toThrow('The announcement was not charged. Please try again.');
  untouched();
});

test('a poster that is being drawn blocks the next one, and its career is the only one to get it', async () => {
  let finish = (_: string) => {};
  const draw = () =>
    new Promise<string>((resolve) => {
      // Each drawing replaces finish, so it ends the latest one. The launch starts drawing before
      // its first wait, so finish is ready once the launch has been called.
      finish = resolve;
    });
  const first = launchAlbumAnnouncement(newAnnouncement(album), draw);
  expect(await launchAlbumAnnouncement(newAnnouncement(album), poster)).toBeNull();
  // Exactly the price is left when the poster arrives. The second check looks at the current
  // energy and lets it pass, and paying leaves 0.
  state.energy = 20;
  finish(POSTER);
  expect(await first).not.toBeNull();
  expect(state.energy).toBe(0);

  state.energy = 50;
  const second = launchAlbumAnnouncement(newAnnouncement(album), draw);
  // The new career has the same album and enough energy, so only the change of career can stop the
  // post.
  useCareer(career({ energy: 50, buzz: 90, projects: [album] }));
  finish(POSTER);
  await expect(second).rejects.toThrow(CareerLeft);
  untouched();
  expect(page.toasts.filter(({ kind }) => kind === 'error')).toEqual([]);
});
