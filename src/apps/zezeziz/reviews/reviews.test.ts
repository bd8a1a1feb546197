/*
 * Checks the reviews from score to shared post, with luck held fixed so that the random parts give
 * known results. Most cases fill a career, let createReview or catchUp write into the state, and
 * compare the reviews there. The last two tables call the date and blurb helpers directly.
 */
import { beforeEach, expect, it, test } from 'vitest';
import { career, project, recordPage, song, useCareer } from '../../../../testing/careers';
import { atLuck } from '../../../core/chance';
import type { Review } from '../../../core/record/press';
import { state } from '../../../core/state';
import { getPretentiousBlurb } from './blurb';
import { reviewDay } from './facts';
import { catchUp, createReview } from './review-work';
import { shareReview } from './share';

beforeEach(() => {
  recordPage();
});

// Luck 0 takes off the full 1.5 points: quality 99 gives 9.9 - 1.5 = 8.4, which just reaches "Best
// New", and 98 gives 8.3. Luck 0.99 would pass 10 and is capped. A missing quality counts as 50,
// so 5 - 1.5 = 3.5.
test.each<[quality: number | undefined, luck: number, score: number, isBNM: boolean]>([
  [100, 0, 8.5, true],
  [100, 0.99, 10, true],
  [undefined, 0, 3.5, false],
  [99, 0, 8.4, true],
  [98, 0, 8.3, false],
])('a picked song of quality %s at luck %f gets %f', (quality, luck, score, isBNM) => {
  const single = song({ quality });
  useCareer(career({ week: 5, songs: [single] }));
  atLuck(luck, () => createReview(single));
  expect(state.reviews).toMatchObject([{ title: single.title, score, isBNM }]);
  expect([state.buzz, state.fans]).toEqual(isBNM ? [50, 5_000] : [0, 0]);
});

it('of everything that is out is written when the site opens, and never again', () => {
  const album = project({ title: 'Album', status: 'released' });
  const songs = [
    song({ title: 'Verse', guestFeature: true, project: album.id, quality: 80 }),
    song({ title: 'Live', isLive: true, sourceId: 7, project: album.id, quality: undefined }),
    song({ title: 'Vault', status: 'unreleased' }),
  ];
  useCareer(career({ week: 9, songs, projects: [album, project({ title: 'Empty', status: 'released' })] }));
  atLuck(0.5, catchUp);
  const written = state.reviews.map(({ title, score, reviewedWeek }) => [title, score, reviewedWeek]);
  // Luck 0.5 adds nothing. Projects go first and each review is put in front, so the order is
  // reversed. "Live" has no quality and counts as 75, but as a track of the album it counts as 0:
  // (80 + 0) / 2 = 40 gives 4. "Vault" isn't out and is missing.
  expect(written).toEqual([
    ['Live', 7.5, 9],
    ['Verse', 8, 9],
    ['Empty', 7.5, 9],
    ['Album', 4, 9],
  ]);
  // Other luck would give other scores, so an equal list proves that nothing was written again.
  atLuck(0.9, catchUp);
  expect(state.reviews.map(({ title, score, reviewedWeek }) => [title, score, reviewedWeek])).toEqual(
    written,
  );
});

// The value 8.46 is printed as 8.5 but stays below the limit of 8.5.
it('is "Best New" on the site by its value before it is rounded', () => {
  useCareer(career({ songs: [song({ quality: 84.6 })] }));
  atLuck(0.5, catchUp);
  expect(state.reviews).toMatchObject([{ score: 8.5, isBNM: false }]);
});

it('is shared as often as the player likes, but not from a suspended account', () => {
  useCareer(career({ songs: [song()], chirpDeactivated: true }));
  catchUp();
  shareReview(state.reviews[0]!);
  shareReview(state.reviews[0]!);
  state.chirpBanned = true;
  // The refusal comes before the post is added, so two posts remain.
  expect(() => shareReview(state.reviews[0]!)).toThrow('suspended');
  expect(state.posts).toHaveLength(2);
});

// The pick for the second song has no workId. catchUp reaches the first "Halo" earlier and links
// the review to it, so the second song gets a new review in front.
it('that was picked in a week belongs to the first song of its title', () => {
  const songs = [song({ title: 'Halo' }), song({ title: 'Halo' })];
  useCareer(career({ songs }));
  createReview(songs[1]!);
  catchUp();
  expect(state.reviews.map(({ workId }) => workId)).toEqual([songs[1]!.id, songs[0]!.id]);
});

test.each([
  ['Mar 2025', 'March 1, 2025'],
  ['1/8/2024', 'January 8, 2024'],
  ['2 days ago', '2 days ago'],
  [null, 'Review date unavailable'],
])('the date %s is printed as %s', (date, printed) => {
  expect(reviewDay({ date } as Review)).toBe(printed);
});

// Luck 0 takes the first sentence and lets the aside through. "Hip-Hop" isn't spelled like the key
// "Hip Hop", so its text ends with the verdict.
test.each([
  [10, 'Pop', /tour de force/],
  [8, 'Pop', /tour de force/],
  [7.9, 'Pop', /^Competent/],
  [4.6, 'Pop', /^Competent/],
  [4.5, 'Pop', /derivative mess/],
  [9, 'Hip Hop', /force.+ drum machine/],
  [9, 'Hip-Hop', /architecture\.$/],
])('a score of %f in %s has the words of its kind', (score, genre, words) => {
  expect(atLuck(0, () => getPretentiousBlurb(score, genre))).toMatch(words);
});
