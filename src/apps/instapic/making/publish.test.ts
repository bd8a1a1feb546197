/*
 * Checks what publishing a post does to the career and to the post itself, and whom the composer
 * offers to tag. Chance is fixed, so most figures can be worked out by hand from the follower
 * count. Each case begins its own career, publishes through the real function and then reads the
 * shared `state`.
 */
import { afterEach, beforeEach, expect, it, test } from 'vitest';
import { career, type PageRecord, recordPage, song, useCareer } from '../../../../testing/careers';
import { setChance } from '../../../core/chance';
import type { Career } from '../../../core/record/career';
import { makePost } from '../../../core/record/chirp';
import { state } from '../../../core/state';
import { newPost, tagCandidates } from './draft';
import { type PostOrder, publishInstapicPost } from './publish';

let page: PageRecord;
beforeEach(() => {
  page = recordPage();
  // Puts each draw in the middle of its range: a share of likes between 0.01 and 0.04 becomes
  // 0.025. Reposts and shares use a seeded draw instead, so this does not fix them.
  setChance(() => 0.5);
});
// Chance is shared by the whole module, so the fixed value would otherwise outlast the test.
afterEach(() => setChance(Math.random));

/**
 * One photo is the least that `checkPost` accepts.
 */
const order = (fields: Partial<PostOrder> = {}): PostOrder => ({
  ...newPost(),
  images: ['one.jpg'],
  ...fields,
});

/** Starts a career in which energy is limited. */
const begin = (fields: Partial<Career> = {}) => {
  useCareer(career({ week: 9, energy: 40, fans: 500, instapicFollowers: 1_000_000, ...fields }));
  state.settings.mogulInfiniteEnergy = false;
};

// 1,000,000 followers × 0.025 gives 25,000 likes. Comments are 0.0355 of that, 887.5, rounded
// down, and reach is ten times the likes.
it('is liked by a part of the followers, and reaches others through them', () => {
  begin({ ghostingWeeks: 7, songs: [song({ id: 4, title: 'Salt', streams: 100 })] });
  const images = ['one.jpg', 'two.jpg', 'three.jpg'];
  const post = publishInstapicPost(order({ images, songId: 4, tag: 'Ida Marlow', caption: 'Hi 🪩' }));
  expect(state.instapicPosts[0]).toBe(post);
  expect(post).toMatchObject({
    img: 'one.jpg',
    images,
    carouselCount: 3,
    week: 9,
    likes: 25_000,
    comments: 887,
    saves: 1_312,
    reach: 250_000,
    taggedPeople: ['Ida Marlow'],
    promotedSongId: 4,
    audioSongId: 4,
    audioTitle: 'Salt',
    igAudience: 'everyone',
  });
  // These follow from the id of the post, which differs in every run.
  expect(post.reposts).toBeGreaterThanOrEqual(150);
  // The share lies between 0.006 and 0.018 of 25,000 likes, and the draw stays below 1.
  expect(post.reposts).toBeLessThan(450);
  const done = post.likes + post.comments! + post.reposts! + post.shares! + post.saves!;
  expect(post.engagement).toBeCloseTo((done / 250_000) * 100, 2);
  // Posting costs 15 of the 40 energy. One fan comes per 10,000 likes, and the same 2 are added to
  // the followers.
  expect(state).toMatchObject({ energy: 25, buzz: 2, fans: 502, instapicFollowers: 1_000_002 });
  expect(state).toMatchObject({ ghostingWeeks: 0 });
  // Half of the 25,000 likes are added to the 100 streams.
  expect(state.songs[0]).toMatchObject({ streams: 12_600, instapicPromoCount: 1 });
  expect(state.songs[0]?.promotionCounts).toEqual({ instapic: 1 });
  expect(page.toasts).toEqual([{ title: 'Posted', message: 'Shared successfully!', kind: 'info' }]);
});

// 500 likes × 0.7 gives 350. A single photo leaves `images` null, as `img` already holds it.
it('shows it to followers alone, who are fewer, for the same effort', () => {
  begin({ instapicFollowers: 20_000 });
  const post = publishInstapicPost(order({ audience: 'followers' }));
  expect(post).toMatchObject({ likes: 350, comments: 12, saves: 18, reach: 5_000, images: null });
  // Under 5 likes, a small random number is used instead, here 7, which the 0.7 turns into 5.
  // Reach cannot fall below the likes.
  begin({ instapicFollowers: 0, fans: 0 });
  const alone = publishInstapicPost(order({ audience: 'followers' }));
  expect([alone.likes, alone.reach]).toEqual([5, 5]);
});

it('brings as much for the tenth post of a week as for the first', () => {
  // Three posts cost 45 energy, more than the usual 40.
  begin({ energy: 100, songs: [song({ id: 4 })] });
  const likes = [1, 2, 3].map(() => publishInstapicPost(order({ songId: 4 })).likes);
  expect([likes, state.buzz]).toEqual([[25_000, 25_000, 25_000], 6]);
});

const BREAK = { active: true, type: 'short', remainingWeeks: 3 };

// Two cases break two rules at once to fix the order of the checks: the break comes before the
// photo, and the photo before energy.
test.each<[string, Partial<PostOrder>, Partial<Career>]>([
  ['Please upload a photo first!', { images: [] }, { energy: 0 }],
  ['You need 15 Energy to post.', {}, { energy: 14 }],
  [
    'This action unlocks in 3 weeks.',
    { images: [] },
    { careerEvolution: { break: BREAK } as Career['careerEvolution'] },
  ],
])('"%s" leaves everything as it was', (message, fields, more) => {
  begin(more);
  // A copy is needed, since publishing changes `state` in place.
  const before = structuredClone(state);
  expect(() => publishInstapicPost(order(fields))).toThrow(message);
  expect(state).toEqual(before);
});

it('offers to tag whoever wrote last on Chirp, then three friends', () => {
  const names = ['Nova Reyes', 'Ida Marlow', 'Ida Marlow', 'B', 'C', 'D', 'E', 'F', 'G'];
  begin({
    name: 'Nova Reyes',
    posts: names.map((user, id) => makePost({ id, user, handle: user, text: '', week: 1, isPlayer: false })),
  });
  // The player's own name and the repeated one are dropped, and G falls outside the six taken from
  // the feed. Two of the three friends then fill the list to eight.
  expect(tagCandidates().slice(0, 6)).toEqual(['Ida Marlow', 'B', 'C', 'D', 'E', 'F']);
  expect(tagCandidates()).toHaveLength(8);
  state.posts = [];
  expect(tagCandidates()).toHaveLength(3);
});
