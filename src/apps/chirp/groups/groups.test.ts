/*
 * Tests the life of a community against a real career state: founding, filling, posting,
 * promoting, banning, joining and reading older records. Each test starts from a new career with
 * 5,000 in cash and 12,345 fans, and the expected figures follow from these. Posts and new members
 * are drawn by chance, so the tests check counts, order and ranges there instead of exact values.
 */
import { beforeEach, expect, it } from 'vitest';
import { career, type PageRecord, recordPage, useCareer } from '../../../../testing/careers';
import { rehydrate } from '../../../core/saving/rehydrate';
import { state } from '../../../core/state';
import { answer, question } from '../../../shell/overlays/question';
import { communityOf, fillCommunity, OWN, toggleJoinCommunity } from './community';
import {
  banUser,
  checkCanFound,
  finalizeCommunity,
  growCommunity,
  submitCommunityPost,
} from './own-community';

let page: PageRecord;

beforeEach(() => {
  page = recordPage();
  useCareer(career({ name: 'Vera Lune', cash: 5_000, fans: 12_345 }));
});

const own = () => state.myCommunity!;
const likes = (id: string) => communityOf(id)!.posts.map((post) => post.likes);
/**
 * Sorts a copy. Sorting in place would change the very list that it is compared with.
 */
const falling = (figures: number[]) => [...figures].sort((one, other) => other - one);

it('founds one community, with a tenth of the fans in it', () => {
  // One dollar short fails, and the exact price is enough.
  state.cash = 4_999;
  expect(checkCanFound).toThrow('Need $5,000 to create a community.');
  state.cash = 5_000;
  checkCanFound();
  // A space and a zero-width space count as no name at all.
  expect(() => finalizeCommunity(' \u200b', null)).toThrow('Enter a name.');
  finalizeCommunity(' Moon Club ', null);
  // The fee is taken once, on founding; the check before it takes nothing.
  expect(state.cash).toBe(0);
  // A tenth of 12,345 fans is 1,234.5, rounded down. The welcome post below has half as many likes
  // as there are members, 617.
  expect(own()).toMatchObject({
    name: 'Moon Club',
    img: 'assets/charts/charts(1).jpg',
    members: 1_234,
    restricted: false,
  });
  expect(own().posts).toMatchObject([
    {
      text: 'Welcome to the official Moon Club community! 🚀',
      handle: 'VeraLune',
      likes: 617,
      isAdmin: true,
    },
  ]);
  state.cash = 9_000;
  expect(checkCanFound).toThrow('You already own a community!');
  // A second tap while the form is still closing.
  expect(() => finalizeCommunity('Other', null)).toThrow('You already own a community!');
  // The refused attempt neither cost anything nor replaced the first community.
  expect([state.cash, own().name]).toEqual([9_000, 'Moon Club']);
});

it('lets members write where it is quiet, most liked first, and leaves a lively feed as it is', () => {
  finalizeCommunity('Moon Club', null);
  // The player's own feed starts with the welcome post and gets nine more; the listed one starts
  // empty and gets ten.
  for (const id of [OWN, 'indie']) {
    fillCommunity(communityOf(id)!);
    expect(likes(id)).toHaveLength(10);
    expect(likes(id)).toEqual(falling(likes(id)));
    const before = communityOf(id)!.posts.map(({ text }) => text);
    // With ten posts the feed is no longer quiet, so a second visit must not change it.
    fillCommunity(communityOf(id)!);
    expect(communityOf(id)!.posts.map(({ text }) => text)).toEqual(before);
  }
  submitCommunityPost('');
  submitCommunityPost(' ');
  // The new post comes first although its 246 likes are fewer than the 617 of the welcome post:
  // posting puts it on top and doesn't sort.
  expect(own().posts[0]).toMatchObject({ text: ' ', likes: 246, isAdmin: true });
  // Ten posts and one more: the empty text added nothing.
  expect(own().posts).toHaveLength(11);

  // Posts in other communities aren't stored with the career; those in the player's own community are.
  const stored = JSON.parse(JSON.stringify(state));
  expect(JSON.stringify(stored)).not.toContain(JSON.stringify(communityOf('indie')!.posts[0]));
  expect(rehydrate(1, stored).myCommunity).toEqual(own());
});

it('sells new members, and takes away what a banned one wrote', async () => {
  finalizeCommunity('Moon Club', null);
  state.cash = 499;
  expect(growCommunity).toThrow('Need $500.');
  state.cash = 500;
  growCommunity();
  expect(state.cash).toBe(0);
  // Promotion adds a number drawn by chance, so both ends of the range are checked, 100 and 599.
  expect(own().members - 1_234).toBeGreaterThanOrEqual(100);
  expect(own().members - 1_234).toBeLessThanOrEqual(599);

  // The apostrophe checks that a name with a quotation mark in it still finds its posts.
  const loud = { user: "User'1", handle: "user'1", text: 'Hm', likes: 3, isAdmin: false, pfp: '' };
  own().posts.push(loud, loud);
  banUser("User'1");
  // Nothing goes before the player has confirmed: the welcome post and both loud ones are still
  // there.
  expect(own().posts).toHaveLength(3);
  await answer(question.value!, true);
  // Both posts of the banned member are gone, and the admin's remains.
  expect(own().posts.map(({ isAdmin }) => isAdmin)).toEqual([true]);
  expect(page.opened.at(-1)).toEqual(['openCommunityDetail', { id: OWN }]);
});

it('joins a community and leaves it again', () => {
  toggleJoinCommunity('kpop');
  toggleJoinCommunity('indie');
  toggleJoinCommunity('kpop');
  // The second tap on kpop took it out and left indie in place.
  expect(state.joinedCommunities).toEqual(['indie']);
  expect(page.toasts.map(({ title }) => title)).toEqual(['Joined', 'Joined', 'Left']);
});

it.each([
  [['no record'], null],
  [
    { name: 'Old', members: '12', posts: [null, { user: 'A', text: 'Hi' }] },
    { members: 12, restricted: false },
  ],
])('reads what older careers hold: %j', (stored, expected) => {
  // A value that isn't a record becomes null. In a usable one, members turns from text into the
  // number 12, the empty post is dropped, and missing likes and pfp are filled in.
  const read = rehydrate(1, { name: 'Vera Lune', myCommunity: stored }).myCommunity;
  if (expected === null) expect(read).toBeNull();
  else expect(read).toMatchObject({ ...expected, posts: [{ user: 'A', text: 'Hi', likes: 0, pfp: '' }] });
});
