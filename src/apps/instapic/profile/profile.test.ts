import { beforeEach, expect, it, test } from 'vitest';
import { career, type PageRecord, recordPage, song, useCareer } from '../../../../testing/careers';
import { handleOf } from '../../../common/accounts';
import { slotPictures } from '../../../core/images/stored-pictures';
import type { AlbumAnnouncement } from '../../../core/record/campaigns';
import type { InstapicPost } from '../../../core/record/social';
import { currentSlot } from '../../../core/slots/app-state';
import { state } from '../../../core/state';
import { posterOf } from '../../../music/promotion/announcement/posts';
import { FAKE_ARTISTS } from '../../../world/artists/pool';
import {
  addressOf,
  BADGE,
  buyBadge,
  profileProposed,
  profileShown,
  saveInstaProfile,
} from '../account/account';
import { followedPeople } from '../account/people';
import { feedOf, someOthers } from '../feed/others';
import { postStoryNow } from '../stories/post-story';
import { gridPosts } from './grid';
import { insightsOf } from './insights';
import { chooseMark, deletePost } from './post-options';

let page: PageRecord;
beforeEach(() => {
  page = recordPage();
});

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

test('the player follows the same people as on Chirp: artists, magazines and others', () => {
  const [artist] = FAKE_ARTISTS;
  useCareer(career({ following: [handleOf(artist!), 'PopZone', 'popzone', 'somebody'] }));
  expect(followedPeople().map(({ name, isArtist }) => [name, isArtist])).toEqual([
    [artist, true],
    ['Pop Zone', false],
    [undefined, false],
  ]);
});

test.each([
  [0, 'oooo'],
  [1, 'pooo'],
  [2, 'ppoo'],
  [5, 'ppoppop'],
])('in the feed, somebody else follows every second of %i posts', (count, order) => {
  useCareer(career());
  const posts = Array.from({ length: count }, (_, id) => post({ id }));
  const feed = feedOf(posts, someOthers(30), 4);
  expect(feed.map((entry) => ('own' in entry ? 'p' : 'o')).join('')).toBe(order);
});

test('what is pinned stands first, however old it is', () => {
  const all = Array.from({ length: 30 }, (_, place) => post({ id: 30 - place }));
  useCareer(career({ instapicPosts: all }));
  chooseMark('28', 'igPinned');
  chooseMark(2, 'igPinned');
  chooseMark(29, 'igArchived');
  const shown = gridPosts().map(({ id }) => id);
  expect([shown.length, shown.slice(0, 5), shown.at(-1)]).toEqual([18, [2, 28, 30, 27, 26], 13]);
  chooseMark(2, 'igPinned');
  expect(gridPosts()[0]?.id).toBe(28);
  expect(page.toasts.at(-1)?.message).toBe('Post settings saved.');
});

test.each<[Partial<InstapicPost>, object]>([
  [
    { likes: 1_000, comments: 30, reposts: 10, shares: 20, saves: 40, reach: 0, engagement: 6.4 },
    { total: 1_100, accounts: 920, actions: 17, rate: 6.4 },
  ],
  [
    { likes: 100, comments: 90, saves: 90, reach: 50 },
    { total: 280, accounts: 100, rate: undefined },
  ],
  [{ likes: 9 }, { reactions: [['likes', 9]], total: 9 }],
])('of a post with %j people did %j', (fields, insights) => {
  useCareer(career());
  expect(insightsOf(post(fields))).toMatchObject(insights);
});

it('leaves an album its poster when the last post with it is deleted', () => {
  const announcement = { id: 'a', mediaKey: 'm' } as AlbumAnnouncement;
  const shown = post({ id: 'albuminsta_7', mediaKey: 'm', img: 'data:poster' });
  useCareer(career({ albumAnnouncements: [announcement], instapicPosts: [shown, post()] }));
  deletePost('albuminsta_7');
  deletePost(99);
  expect([state.instapicPosts.length, posterOf(state.albumAnnouncements[0]!)]).toEqual([1, 'data:poster']);
});

it('takes the photos of a deleted post off the phone, but none of the others', () => {
  useCareer(career({ instapicPosts: [post({ id: 7, images: ['data:a', 'data:b'] }), post({ id: 8 })] }));
  const { stored, owed } = slotPictures(currentSlot());
  for (const key of ['insta:7', 'insta:7:img0', 'insta:7:img1', 'insta:8']) stored.set(key, 'a photo');
  deletePost(7);
  expect([...owed]).toEqual([
    ['insta:7', null],
    ['insta:7:img0', null],
    ['insta:7:img1', null],
  ]);
});

it('sells the badge once, to whoever can pay', () => {
  useCareer(career({ cash: 49_999 }));
  expect(buyBadge).toThrow();
  state.cash = 50_000;
  buyBadge();
  buyBadge();
  expect([state.cash, state.instapicVerified, state.transactions.length]).toEqual([0, true, 1]);
  expect(BADGE.cash).toBe(50_000);
});

it('keeps what was written in the profile, also where that is nothing', async () => {
  useCareer(career({ name: 'Vera  Lune', genre: 'Pop' }));
  expect(profileShown()).toEqual({ bio: 'Pop Artist 🎵', link: 'corvanta.example/veralune' });
  state.songs = [song()];
  expect(profileShown().bio).toBe('Pop Artist 🎵\nNew Music Out Now 💿');
  expect(profileProposed().link).toBe('corvanta.example/veralune');
  await saveInstaProfile({ bio: '\n One \n\n Two \n', link: ' ' }, null);
  expect([profileShown().bio, state.instaLink]).toEqual(['One \n\n Two', '']);
  expect(profileShown().link).toBe('corvanta.example/veralune');
  expect(['vera.com/a', ' HTTPS://vera.com/a', 'http://vera.com/a'].map(addressOf)).toEqual(
    Array(3).fill('https://vera.com/a'),
  );
});

test('only the first story of a week is talked about', () => {
  useCareer(career({ week: 5, buzz: 40, instapicStories: [{ id: 1, time: 1, img: null }] }));
  postStoryNow();
  postStoryNow();
  expect([state.buzz, state.instapicStories.length]).toEqual([42, 3]);
  expect(page.toasts.map(({ message }) => message)).toEqual(['Live for 24h · +2 Buzz', 'Live for 24h']);
  state.week += 1;
  postStoryNow();
  expect(state.buzz).toBe(44);
});
