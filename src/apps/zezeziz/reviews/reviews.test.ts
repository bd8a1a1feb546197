import { beforeEach, expect, it, test } from 'vitest';
import { career, recordPage, song, useCareer } from '../../../../testing/careers';
import { atLuck } from '../../../core/chance';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';
import { getPretentiousBlurb } from './blurb';
import { catchUp } from './catch-up';
import { createReview, isForCritics } from './review-work';
import { shareReview } from './share';

beforeEach(() => {
  recordPage();
});

const scores = () => state.reviews.map(({ title, score }) => [title, score]);

it('of a picked song can win fans', () => {
  const single = song({ quality: 100, releasedWeek: 5 });
  useCareer(career({ week: 5, songs: [single] }));
  createReview(single);
  expect(state).toMatchObject({ buzz: 50, fans: 5_000, reviews: [{ title: single.title, isBNM: true }] });
  createReview({ ...single, quality: 60 });
  expect([state.fans, state.reviews[0]!.isBNM]).toEqual([5_000, false]);
});

it('returns with the same score if it was dropped from the list, and is shared only once', () => {
  const songs = Array.from({ length: 30 }, (_, week) => song({ quality: 40 + week, releasedWeek: week + 1 }));
  useCareer(career({ week: 40, songs }));
  catchUp();
  const before = scores();
  expect(before[0]?.[0]).toBe(songs.at(-1)!.title);
  shareReview(state.reviews.at(-1)!);
  state.reviews = state.reviews.slice(0, 10);
  catchUp();
  expect(scores()).toEqual(before);
  shareReview(state.reviews.at(-1)!);
  expect(state.posts).toHaveLength(1);
});

test('one track in eight weeks is "Best New"', () => {
  const songs = Array.from({ length: 48 }, (_, week) => song({ quality: 100, releasedWeek: week + 1 }));
  useCareer(career({ week: 48, songs }));
  catchUp();
  expect(state.reviews.filter(({ isBNM }) => isBNM).map(({ reviewedWeek }) => reviewedWeek)).toEqual([
    41, 33, 25, 17, 9, 1,
  ]);
});

test.each<[what: string, fields: Partial<Song>, isReviewed: boolean]>([
  ['a single', {}, true],
  ['a song in the vault', { status: 'unreleased' }, false],
  ["a verse on somebody else's record", { guestFeature: true, isFeature: true }, false],
  ['a sped-up version', { originalId: 7 }, false],
  ['a live recording', { sourceId: 7, isLive: true }, false],
])('critics hear %s: %s', (_what, fields, isReviewed) => {
  expect(isForCritics(song(fields))).toBe(isReviewed);
});

it('finds older reviews by their title and leaves their score alone', () => {
  const single = song({ title: 'Halo', quality: 100 });
  useCareer(career({ songs: [single] }));
  const older = {
    id: 1,
    type: 'song',
    title: 'Halo',
    artist: state.name,
    genre: 'Pop',
    score: 3,
    isBNM: false,
  };
  state.reviews = [{ ...older, blurb: 'Hm.', date: '1/8/2024', isPlayer: true }];
  catchUp();
  expect(state.reviews).toMatchObject([{ score: 3, blurb: 'Hm.', workId: single.id }]);
});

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
