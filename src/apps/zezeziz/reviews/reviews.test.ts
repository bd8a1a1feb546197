import { beforeEach, describe, expect, it, test, vi } from 'vitest';
import { career, project, recordPage, song, useCareer } from '../../../../testing/careers';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';
import { catchUp } from './catch-up';
import { isForCritics, reviewRelease } from './review-work';
import { shareReview } from './share';
import { writeMissingWords } from './words/write';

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

it('has its words when somebody reads it, however old it is', () => {
  useCareer(
    career({ week: 200, songs: Array.from({ length: 150 }, (_, week) => song({ releasedWeek: week + 1 })) }),
  );
  catchUp();
  const oldest = state.reviews.at(-1)!;
  expect(oldest.blurb).toBe('');
  writeMissingWords([oldest]);
  expect(oldest.blurb).not.toBe('');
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

describe('the words of a review', () => {
  const year = (quality: number, fields: Partial<Song> = {}) =>
    Array.from({ length: 68 }, (_, place) =>
      song({
        quality,
        theme: 'Love',
        themes: ['Love'],
        releasedWeek: 1 + Math.floor((place * 48) / 68),
        ...fields,
      }),
    );

  it.each([
    [92, 'Love'],
    [72, 'Love'],
    [92, 'Money'],
  ])('never return within a year, even with 68 songs of quality %i about %s', (quality, theme) => {
    useCareer(career({ week: 60, songs: year(quality, { theme, themes: [theme] }) }));
    catchUp();
    const lines = state.reviews.flatMap((review) => review.lines ?? []);
    expect(lines.length).toBeGreaterThan(3 * 68);
    expect(new Set(lines).size).toBe(lines.length);
  });

  it('leave no gaps, whatever the record is', () => {
    const kinds: Partial<Song>[] = [
      { genre: 'K-Pop', theme: 'Politics', themes: ['Politics'], leaked: true },
      { genre: 'Sea Shanty', theme: 'Herring', themes: ['Herring'], isComeback: true, durationSeconds: 540 },
      { collabs: [{ name: 'The Copper Wolves', price: 1 }], rivalDropped: 'Dex Carbon' },
      { collabs: ['Ada', 'Bo', 'Cy'].map((name) => ({ name, price: 1 })), themes: [] },
    ];
    const albums = [30, 90].map((quality) => project({ status: 'released', releasedWeek: 10, quality }));
    const songs = kinds.flatMap((kind, place) =>
      [20, 45, 60, 75, 95].map((quality) =>
        song({ quality, releasedWeek: 10, project: albums[place % 2]!.id, ...kind }),
      ),
    );
    useCareer(career({ week: 60, songs, projects: albums }));
    catchUp();
    for (const { blurb, text } of state.reviews) {
      expect(`${blurb} ${text}`).not.toMatch(/[{}[\]|]|undefined|\s{2}|\.\./);
      expect(text).toMatch(/^[\p{Lu}“]/u);
    }
  });

  it('of a bad one tell a beginner who is missing, and whoever was there is not', () => {
    const alone = { producerCredits: ['Self-Produced (Free)'], writerCredits: ['Write it Myself'] };
    const written = { ...alone, writerCredits: ['Posy Lark'], mixerCredits: ['Ana Bell'] };
    useCareer(
      career({ week: 12, songs: [...year(40, alone).slice(0, 10), ...year(40, written).slice(0, 10)] }),
    );
    catchUp();
    const adviceOn = (songs: readonly Song[]) =>
      songs.map(({ id }) => state.reviews.find(({ workId }) => workId === id)!.text);
    for (const text of adviceOn(state.songs.slice(0, 10))) {
      expect(text).toMatch(/writer|pen\b|produce|mix|engineer|line again/i);
    }
    for (const text of adviceOn(state.songs.slice(10))) expect(text).toMatch(/produce/i);
  });
});
