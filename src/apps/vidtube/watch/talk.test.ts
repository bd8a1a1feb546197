/*
 * Tests that the comments under a video fit its kind and its song, grow with its views and stay
 * the same over time. Each test sets up a career with one song of id 7, asks for the comments of a
 * video tied to it, and compares texts, likes or names.
 */
import { expect, it } from 'vitest';
import { career, song, useCareer } from '../../../../testing/careers';
import { worded } from '../../../common/worded';
import type { MusicVideo } from '../../../core/record/catalogue';
import type { Song } from '../../../core/record/song';
import { LINES } from './comments.data';
import { bestComments, commentCount } from './talk';

/**
 * Fills in the fields these tests need and lets each test override them. The cast is there because
 * the object is not a complete `MusicVideo`.
 */
const video = (fields: Partial<MusicVideo>): MusicVideo =>
  ({
    id: 1,
    title: 'Salt',
    songTitle: 'Salt',
    songId: 7,
    views: 5e6,
    releasedWeek: 20,
    ...fields,
  }) as MusicVideo;

/**
 * The video dates from week 20. This song was out before it, in week 12, while `outSince` came out
 * after it, in week 23, and `ahead` is not out at all.
 */
const out: Partial<Song> = { status: 'released', releasedWeek: 12, quality: 80 };
const ahead: Partial<Song> = { status: 'unreleased' };
const outSince: Partial<Song> = { status: 'released', releasedWeek: 23 };

type Topic = keyof typeof LINES;

it.each<[string, Partial<Song>, Partial<MusicVideo>, Topic[]]>([
  ['a teaser', ahead, { videoType: 'teaser' }, ['ahead', 'anything']],
  ['a teaser whose song is out by now', outSince, { videoType: 'teaser' }, ['outSince', 'ahead', 'anything']],
  ['a music video', out, { videoType: 'music_video' }, ['song', 'film', 'anything']],
  [
    'a video of a weak song',
    { ...out, quality: 20 },
    { videoType: 'dance' },
    ['weakSong', 'dance', 'anything'],
  ],
  ['a concert', out, { type: 'concert-film', songId: null }, ['concert', 'anything']],
])('under %s, people only write what fits', (_what, fields, made, topics) => {
  useCareer(career({ week: 30, songs: [song({ id: 7, title: 'Salt', ...fields })] }));
  const fitting = topics.flatMap((topic): readonly string[] => LINES[topic]);
  // Fills the song and artist into each permitted line, so that finished comments can be looked up
  // as plain text.
  const said = fitting.map((line) => worded(line, { song: 'Salt', artist: 'Vera Lune' }));
  // Twenty videos that differ just in their id. Their comments must all fit, and no two videos may
  // have the same set.
  const texts = Array.from({ length: 20 }, (_, id) =>
    bestComments(video({ id, ...made })).map(({ text }) => text),
  );
  for (const text of texts.flat()) expect(said).toContain(text);
  expect(new Set(texts.map((each) => each.join())).size, 'videos with the same talk').toBe(20);
  // `said` begins with the `outSince` lines because that topic is listed first, so a low index
  // proves that the top comment is about the release.
  if (topics[0] === 'outSince') expect(said.indexOf(texts[0]![0]!)).toBeLessThan(LINES.outSince.length);
});

it('has more comments and likes with more views, and keeps the old ones', () => {
  useCareer(career({ songs: [song({ id: 7, ...out })] }));
  const [early, late] = [300, 3_500_000].map((views) => bestComments(video({ videoType: 'lyric', views })));
  // The comments at 300 views must be the opening ones at 3,500,000, so growth adds to the end and
  // doesn't reshuffle what was there.
  expect(late!.slice(0, early!.length).map(({ text }) => text)).toEqual(early!.map(({ text }) => text));
  expect([early!.length, late!.length]).toEqual([4, 12]);
  expect(late![0]!.likes).toBeGreaterThan(900);
  // Compares the likes with a sorted copy, which shows that they never rise further down the list.
  expect(late!.map(({ likes }) => likes)).toEqual(late!.map(({ likes }) => likes).sort((a, b) => b - a));
  // 3,500,000 views give 7,000 comments, one per 500. At 300 views that would be less than one, so
  // the count stays at the 4 passed in.
  expect([300, 3_500_000].map((views) => commentCount(video({ views }), 4))).toEqual([4, 7_000]);
});

it('keeps what people wrote under a teaser when the song comes out', () => {
  const teaser = video({ videoType: 'teaser' });
  const [before, after] = [ahead, outSince].map((fields) => {
    useCareer(career({ week: 30, songs: [song({ id: 7, title: 'Salt', ...fields })] }));
    return bestComments(teaser);
  });
  // The release puts two new comments on top. The rest must be equal as whole objects, with the
  // same people and likes as before.
  expect(after!.slice(2)).toEqual(before);
  // The list on screen uses the user name as its key, so the new comments must not repeat a name.
  expect(new Set(after!.map(({ user }) => user)).size).toBe(after!.length);
});
