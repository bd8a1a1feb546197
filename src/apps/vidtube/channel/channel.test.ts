/*
 * Tests the order of uploads, the selection and its deletion, and the purchase of the badge, all
 * without drawing a page. Each test starts from a new career with three videos and 5,000 dollars
 * in the shared `state`, and then changes that state directly.
 */
import { beforeEach, expect, it } from 'vitest';
import { career, recordPage, song, useCareer, video } from '../../../../testing/careers';
import type { MusicVideo } from '../../../core/record/catalogue';
import { state } from '../../../core/state';
import { provideFeatures } from '../../../shell/features';
import { answer, question } from '../../../shell/overlays/question';
import { applyVidTubeVerification } from '../analytics/badge';
import { vidTube } from '../feature';
import { createPlaylist } from '../playlists/playlists';
import { channelTab } from '../way';
import { chosenUploads, enterChannel, managed, toggleManageMode, toggleUpload } from './manage';
import { uploadsIn, vtDeleteSelectedVideos } from './uploads';

beforeEach(() => {
  recordPage();
  const glassTide = song({ title: 'Glass Tide', musicVideoCount: 1 });
  const official = { songId: glassTide.id, videoType: 'music_video', releasedWeek: 20 };
  useCareer(
    career({
      week: 30,
      date: new Date(2025, 6, 8, 12),
      cash: 5_000,
      songs: [glassTide],
      videos: [
        video({ id: 3, views: 7, releasedWeek: 1 }),
        video({ id: 1, ...official }),
        video({ id: 2, releasedWeek: 29 }),
      ],
    }),
  );
});

provideFeatures([vidTube]);

const ids = (videos: readonly MusicVideo[]) => videos.map(({ id }) => id);

it('orders by what was uploaded first, not by weeks, and leaves equal ones as they stand', () => {
  // The career holds the ids as 3, 1, 2 with the weeks 1, 20 and 29. Sorting by week would give 2,
  // 1, 3, so this result proves that the id decides.
  expect(ids(uploadsIn('latest'))).toEqual([3, 2, 1]);
  expect(ids(uploadsIn('oldest'))).toEqual([1, 2, 3]);
  // Video 3 comes last with its 7 views. The others are equal and keep their order in the career.
  expect(ids(uploadsIn('popular'))).toEqual([1, 2, 3]);
});

it('deletes what is chosen', async () => {
  createPlaylist('All', [1, 2, 3]);
  state.ytSubscribers = 900;
  channelTab.set('playlists');
  toggleManageMode();
  // The playlists tab has no uploads to choose from, so starting a selection there switches the
  // tab.
  expect(channelTab.value).toBe('latest');
  expect(vtDeleteSelectedVideos).toThrow('Choose one or more videos first.');

  // Video 2 is tapped twice and so is no longer chosen. The next line expects 3 before 1: the
  // order of the career, not that of the taps.
  for (const id of [1, 3, 2, 2]) toggleUpload({ id });
  expect(ids(chosenUploads())).toEqual([3, 1]);
  vtDeleteSelectedVideos();
  expect(question.value?.message).toBe('2 videos will be permanently removed.');
  // Nothing is deleted until the question is answered, so the results are checked only after this.
  await answer(question.value!, true);
  expect(ids(state.videos)).toEqual([2]);
  // The deleted videos leave the playlist as well, though the playlist itself stays.
  expect(state.ytPlaylists[0]?.videoIds).toEqual([2]);
  // The deletion also ends the selection, and costs neither subscribers nor cash.
  expect([managed.value, state.ytSubscribers, state.cash]).toEqual([null, 900, 5_000]);
});

it('ends a selection with the visit, and with the career', () => {
  // Either a new visit to the channel or a change of career must end the selection. The second
  // round relies on the first having done so, because the same toggle starts and cancels it.
  for (const end of [enterChannel, () => useCareer(career())]) {
    toggleManageMode();
    end();
    expect(managed.value).toBeNull();
  }
});

// Each row breaks a single condition, and the first three miss it by just one: a subscriber, a
// video or a dollar. What a row doesn't name comes from the career above, which has enough videos
// and exactly the price in cash.
it.each([
  [{ ytSubscribers: 99_999 }, 'You need 100K subscribers.'],
  [{ ytSubscribers: 100_000, videos: [video({ id: 1 }), video({ id: 2 })] }, 'You need at least 3 videos.'],
  [{ ytSubscribers: 100_000, cash: 4_999 }, 'Need $5.0K to apply.'],
  [{ ytSubscribers: 100_000, ytVerified: true }, 'Your channel has its badge.'],
])('refuses the badge to a channel like %o', (fields, why) => {
  Object.assign(state, fields);
  const { cash } = state;
  expect(applyVidTubeVerification).toThrow(why);
  expect(state.cash).toBe(cash);
});

it('takes the price of the badge once', () => {
  // The stored subscribers are 0, yet the channel qualifies, because the condition looks at
  // `subscribersShown` and not at this field.
  Object.assign(state, { ytSubscribers: 0, fans: 250_000, cash: 12_000 });
  applyVidTubeVerification();
  // The 7,000 dollars left would pay for a second badge, so it is the check for an existing badge
  // that refuses here, not a lack of cash.
  expect(applyVidTubeVerification).toThrow();
  expect([state.ytVerified, state.cash]).toEqual([true, 7_000]);
});
