/*
 * Checks how fan reviews turn into works, averages, words and short numbers. The tests write
 * straight into the shared `state`, so each one begins with a new career.
 */
import { beforeEach, expect, it, test } from 'vitest';
import { career, project, song, useCareer } from '../../../testing/careers';
import { averageOf, careerStars, totalOf } from '../../common/fan-rating';
import type { FanReview } from '../../core/record/press';
import { shortenLists } from '../../core/record/slim-copy';
import { state } from '../../core/state';
import { moodOf } from './mood';
import { latestReviews, reviewedWorks, roughly } from './reviewed';

beforeEach(() => useCareer(career()));

/**
 * The id follows from work and rating, so two reviews with the same of both need an `id` of their
 * own in `fields`.
 */
const review = (songId: number, rating: number, fields: Partial<FanReview> = {}): FanReview => ({
  id: songId * 100 + rating,
  songId,
  songTitle: `Work ${songId}`,
  artistName: 'Vera',
  isAlbum: false,
  rating,
  text: 'Hm',
  reviewer: 'ana',
  week: 1,
  likes: 1,
  isPlayer: true,
  ...fields,
});

it('groups what fans wrote by work, the most played first', () => {
  const album = project({ status: 'released' });
  const songs = [song({ streams: 10, project: album.id }), song({ streams: 50, project: album.id })];
  Object.assign(state, { songs, projects: [album] });
  const [first, second] = songs.map(({ id }) => id) as [number, number];
  state.fanReviews = [
    review(first, 4),
    review(album.id, 5, { isAlbum: true }),
    review(first, 5),
    review(second, 2),
    review(999, 1),
    review(second, 5, { isPlayer: false }),
  ];
  // The album counts the streams of its two songs, 10 + 50 = 60, and so comes first. The second
  // song stays at 2 because the review that isn't the player's is left out. Work 999 is neither a
  // song nor a project, but is still listed, with 0 streams.
  expect(reviewedWorks().map(({ id, average, streams }) => [Number(id), average, streams])).toEqual([
    [album.id, 5, 60],
    [second, 2, 50],
    [first, 4.5, 10],
    [999, 1, 0],
  ]);
  expect(reviewedWorks('albums')).toHaveLength(1);
});

it('opens with the five newest reviews', () => {
  state.fanReviews = [3, 9, 5, 9, 1, 7, 2].map((week, place) => review(place, 5, { week }));
  // Both reviews of week 9 keep their order, place 1 before place 3.
  expect(latestReviews().map(({ songId }) => songId)).toEqual([1, 3, 5, 2, 0]);
});

// Both limits are exclusive: exactly a million is still written in thousands, and exactly a
// thousand in full.
test.each([
  [1_500_000, '1.5M'],
  [1_000_000, '1000K'],
  [1_001, '1K'],
  [1_000, '1000'],
])('%i is written as %s', (number, text) => {
  expect(roughly(number)).toBe(text);
});

test.each([
  [4.5, 'ACCLAIMED', 'ACCLAIMED'],
  [4.4, 'FAVORABLE', 'FAVORABLE'],
  [1.5, 'UNFAVORABLE', 'POOR'],
  [1.4, 'POOR', 'DISLIKED'],
  [undefined, 'NO REVIEWS', 'NO REVIEWS'],
])('an average of %s is "%s" for a career and "%s" for a song', (average, career, song) => {
  expect([moodOf(average, 'hub').word, moodOf(average, 'page').word]).toEqual([career, song]);
});

it('counts every review ever written, and the listed ones in careers older than the count', () => {
  state.fanReviews = [review(1, 4), review(1, 2)];
  expect(averageOf(careerStars())).toBe(3);
  state.fanReviewsWritten = { 1: 0, 2: 0, 3: 0, 4: 1_000, 5: 0 };
  // Once there is a count, the two listed reviews no longer matter.
  expect([totalOf(careerStars()), averageOf(careerStars())]).toEqual([1_000, 4]);
});

it('keeps the stars of a work when its older reviews are gone', () => {
  const single = song({ fanStars: { 1: 0, 2: 0, 3: 1, 4: 8, 5: 3 } });
  state.songs = [single];
  state.fanReviews = [review(single.id, 5)];
  // (3 × 1 + 4 × 8 + 5 × 3) / 12 is 4.17, shown as 4.2. The listed review isn't added to the 12.
  expect(reviewedWorks()).toMatchObject([{ average: 4.2, total: 12 }]);
});

it('still knows every work after the career was stored', () => {
  const latest = Array.from({ length: 700 }, (_, place) => review(1, 5, { id: place }));
  const copy = { fanReviews: [...latest, review(2, 4), review(2, 3), review(3, 1)] };
  shortenLists(copy);
  // After the first 600, only the first review of each work not yet among them is kept, so the
  // second one of work 2 is gone.
  expect(copy.fanReviews.slice(600).map(({ songId, rating }) => [songId, rating])).toEqual([
    [2, 4],
    [3, 1],
  ]);
});
