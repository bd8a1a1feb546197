import { beforeEach, expect, it, test, vi } from 'vitest';
import { career, project, recordPage, song, useCareer } from '../../../../testing/careers';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';
import { catchUp } from './catch-up';
import { isForCritics, reviewRelease } from './review-work';

beforeEach(() => {
  recordPage();
});

const scores = () => state.reviews.map(({ title, score }) => [title, score]);

it('is written when a work comes out, once, and finds its words a moment later', async () => {
  const album = project({ title: 'Album', status: 'released', releasedWeek: 5 });
  const tracks = [80, 90].map((quality) => song({ quality, releasedWeek: 5, project: album.id }));
  useCareer(career({ week: 5, songs: tracks, projects: [album] }));
  for (const work of [...tracks, album, ...tracks, album]) reviewRelease(work);
  expect(state.reviews.map(({ title }) => title)).toEqual(['Album', tracks[1]!.title, tracks[0]!.title]);
  for (const { score } of state.reviews) expect(Math.abs(score - 8.5)).toBeLessThan(1.3);
  await vi.waitFor(() => expect(state.reviews.every(({ blurb }) => blurb)).toBe(true));
});

it('returns with the same score if it was dropped from the list', () => {
  const songs = Array.from({ length: 30 }, (_, week) => song({ quality: 40 + week, releasedWeek: week + 1 }));
  useCareer(career({ week: 40, songs }));
  catchUp();
  const before = scores();
  expect(before[0]?.[0]).toBe(songs.at(-1)!.title);
  state.reviews = state.reviews.slice(0, 10);
  catchUp();
  expect(scores()).toEqual(before);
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
