/*
 * Checks the rules behind the profile: followers, pinned posts, insights, deletion, the badge, the
 * saved profile and stories. Each test puts a career into the shared state with `useCareer`, calls
 * the real functions and then reads the state or the recorded messages. No page is drawn. Because
 * the state is shared, a test has to set up its own career before it calls anything.
 */
import { beforeEach, expect, it, test } from 'vitest';
import { career, type PageRecord, recordPage, useCareer } from '../../../../testing/careers';
import { CHART_DATA } from '../../../core/chart-world';
import type { ChartArtist } from '../../../core/record/chart';
import type { InstapicPost } from '../../../core/record/social';
import { state } from '../../../core/state';
import { posterOf } from '../../../music/promotion/announcement/posts';
import type { AlbumAnnouncement } from '../../../music/promotion/record';
import {
  addressOf,
  BADGE,
  buyBadge,
  profileProposed,
  profileShown,
  saveInstaProfile,
} from '../account/account';
import { followedPeople, someFollowers } from '../account/people';
import { gridPosts } from '../post-facts';
import { ownFrames } from '../stories/frames';
import { newStory, postStoryNow } from '../stories/post-story';
import { insightsOf } from './insights';
import { chooseMark, deletePost } from './post-options';

/**
 * Made anew before each test, so messages from an earlier test do not count.
 */
let page: PageRecord;
beforeEach(() => {
  page = recordPage();
  // Twenty artists named "Artist 0" to "Artist 19", which the tests about followers rely on.
  CHART_DATA.artists = Array.from(
    { length: 20 },
    (_, id) => ({ id, name: `Artist ${id}`, pic: '' }) as ChartArtist,
  );
});

/**
 * A post with no reactions. A test names only the fields it is about, and they override the ones
 * here.
 */
const post = (fields: Partial<InstapicPost> = {}): InstapicPost => ({
  id: 1,
  user: 'Vera Lune',
  caption: '',
  week: 3,
  isPlayer: true,
  likes: 0,
  views: 0,
  ...fields,
});

test('the list of followed people names the artists of the charts', () => {
  // "Artist3" is found although the chart writes it with a space. "PopZone" is no artist of the
  // charts, and "artist4" fails because of its small letter.
  useCareer(career({ following: ['Artist3', 'PopZone', 'artist4'] }));
  expect(followedPeople().map(({ name }) => name)).toEqual(['Artist 3']);
});

// The first two rows mark the edge: 2,000 buzz brings nobody, and one more brings the first
// artist.
test.each([
  [2_000, 0],
  [2_001, 1],
  [4_000, 2],
  [90_000, 10],
])('with %i buzz, %i famous artists follow the player', (buzz, famous) => {
  useCareer(career({ buzz, instapicFollowers: 40 }));
  const buttons = someFollowers().map(({ button }) => button);
  expect(buttons.filter((button) => button === 'Follow')).toHaveLength(famous);
  // The ordinary followers stay at 15, however many famous ones there are.
  expect(buttons.filter((button) => button === 'Remove')).toHaveLength(15);
});

test('pinned posts stand first among the 18 newest, and older ones stay away', () => {
  // Ids run from 30 down to 1, so the newest post comes first, as the grid expects.
  const all = Array.from({ length: 30 }, (_, place) => post({ id: 30 - place }));
  useCareer(career({ instapicPosts: all }));
  // One id is a string, so this also checks that '28' finds post 28. Post 2 is pinned but too old
  // for the grid.
  for (const id of ['28', 15, 2]) chooseMark(id, 'igPinned');
  chooseMark(29, 'igArchived');
  const shown = gridPosts().map(({ id }) => id);
  // Without the archived 29, the 18 newest are 30 and 28 down to 12. The pinned 15 and 28 lead,
  // the older one first, and then 30 and 27 follow.
  expect([shown.length, shown.slice(0, 4), shown.at(-1)]).toEqual([18, [15, 28, 30, 27], 12]);
  expect(page.toasts.at(-1)?.message).toBe('Post settings saved.');
});

// In the first row the reach becomes 7,000, so the accounts are 1,070 × 0.86, rounded to 920, and
// the actions are 15 + 2.4, cut to 17. In the second, 280 × 0.86 gives 241, but the reach caps it
// at 100. The third lacks most counts.
test.each<[Partial<InstapicPost>, object]>([
  [
    { likes: 1_000, comments: 30, reposts: 10, shares: 20, saves: 40, reach: 0, engagement: 6.4 },
    { total: 1_100, accounts: 920, actions: 17, rate: 6.4 },
  ],
  [
    { likes: 100, comments: 90, saves: 90, reach: 50 },
    { total: 280, accounts: 100, rate: 0 },
  ],
  [
    { likes: 9 },
    {
      reactions: [
        ['likes', 9],
        ['comments', 0],
        ['reposts', 0],
        ['shares', 0],
        ['saves', 0],
      ],
      total: 9,
    },
  ],
])('of a post with %j people did %j', (fields, insights) => {
  useCareer(career());
  // Compares only the figures that a row names.
  expect(insightsOf(post(fields))).toMatchObject(insights);
});

it('leaves an album its poster when the last post with it is deleted', () => {
  // The announcement and the post share a `mediaKey`, and the announcement has no picture of its
  // own.
  const announcement = { id: 'a', mediaKey: 'm' } as AlbumAnnouncement;
  const shown = post({ id: 'albuminsta_7', mediaKey: 'm', img: 'data:poster' });
  useCareer(career({ albumAnnouncements: [announcement], instapicPosts: [shown, post()] }));
  deletePost('albuminsta_7');
  // No post has this id, so nothing may change: one post is still left below.
  deletePost(99);
  expect([state.instapicPosts.length, posterOf(state.albumAnnouncements[0]!)]).toEqual([1, 'data:poster']);
});

it('deletes a post, but none of the others', () => {
  useCareer(career({ instapicPosts: [post({ id: 7 }), post({ id: 8 })] }));
  deletePost(7);
  expect(state.instapicPosts.map(({ id }) => id)).toEqual([8]);
});

it('sells the badge once, to whoever can pay', () => {
  useCareer(career({ cash: 49_999 }));
  // One short of the price, so the purchase throws.
  expect(buyBadge).toThrow();
  state.cash = 50_000;
  buyBadge();
  // The cash is 0 by now, yet this second call must neither throw nor take anything.
  buyBadge();
  expect([state.cash, state.instapicVerified, state.transactions.length]).toEqual([0, true, 0]);
  expect(BADGE.cash).toBe(50_000);
});

it('keeps what was written in the profile, also where that is nothing', async () => {
  useCareer(career({ name: 'Vera  Lune', genre: 'Pop' }));
  // What is shown before the player has written anything. The proposal for the editor differs: it
  // has no emoji, and the two spaces in the name become two underscores in the link.
  const bio = 'Pop Artist 🎵\nNew Music Out Now 💿';
  expect(profileShown()).toEqual({ bio, link: 'corvanta.example/veralune' });
  const proposed = { bio: 'Pop Artist\nNew Music Out Now', link: 'corvanta.example/vera__lune' };
  expect(profileProposed()).toEqual(proposed);
  // Blank space is cut at both ends but kept between the lines. A link of spaces is saved as
  // empty, and the default link is shown again.
  await saveInstaProfile({ bio: '\n One \n\n Two \n', link: ' ' }, null);
  expect([profileShown().bio, state.instaLink]).toEqual(['One \n\n Two', '']);
  expect(profileShown().link).toBe('corvanta.example/veralune');
  expect(['vera.com/a', ' HTTPS://vera.com/a', 'http://vera.com/a'].map(addressOf)).toEqual(
    Array(3).fill('https://vera.com/a'),
  );
});

test('each story is talked about, and they play in the order in which they were posted', () => {
  // This story has no photo, so its id chooses the cover: 43 % 32 is 11, plus 1 makes 12.
  useCareer(career({ buzz: 40, instapicStories: [{ id: 43, time: 1, img: null }] }));
  newStory.set({ img: 'two.jpg' });
  postStoryNow();
  postStoryNow();
  // Two stories at 2 buzz each, on top of 40.
  expect(state.buzz).toBe(44);
  expect(page.toasts.map(({ message }) => message)).toEqual(Array(2).fill('Live for 24h · +2 Buzz'));
  // The older story comes first. The frame of the third story is left out of the comparison.
  expect(ownFrames().slice(0, 2)).toEqual(['assets/charts/charts(12).jpg', 'two.jpg']);
});
