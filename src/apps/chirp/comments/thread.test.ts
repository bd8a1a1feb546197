/*
 * Tests the way from a post's text to its comment thread: the subject, the pool of lines that fits
 * it, and the thread drawn from that pool. Each test starts from a new career in week 9 with two
 * released songs, an unreleased one and a project, because subjects and answers are read from the
 * shared `state`. The later tests check that threads are repeatable, grow without losing comments
 * and are refilled when their engine version is old.
 */
import { beforeEach, expect, it } from 'vitest';
import { career, project, song, useCareer } from '../../../../testing/careers';
import { type ChirpPost, makePost } from '../../../core/record/chirp';
import { state } from '../../../core/state';
import { commentPool, topStreamingMarket } from './pool';
import { POOLS } from './pools.data';
import { chirpSubject } from './subject';
import { ensureChirpComments, generatedHandle } from './thread';

const ME = 'Vera Lune';

beforeEach(() => {
  useCareer(career({ name: ME, week: 9, country: 'NG', fans: 30_000 }));
  state.songs = [
    song({ title: 'Up' }),
    song({ title: '海' }),
    song({ title: 'Glass Tide', status: 'unreleased' }),
  ];
  state.projects = [project({ title: 'Shoreline' })];
});

/**
 * `fields` replaces whole properties, so a test that passes `stats` must give all four counts.
 */
const post = (text: string, fields: Partial<ChirpPost> = {}): ChirpPost => {
  const stats = { views: 90_000, likes: 4_000, reposts: 90, comments: 300 };
  return makePost({ id: 7, user: ME, handle: 'VeraLune', text, week: 9, isPlayer: true, stats, ...fields });
};

// Several rows guard against near misses: "So upset today" must not name the song "Up", and
// "Isolation" must not count as the question word "is". "glass tide tonight" shows that case is
// ignored, that unreleased songs count, and that the subject has the spelling of the title.
it.each([
  ['Should I tour next month?', 'tourQuestion', ''],
  ['Should I drop the video?', 'musicQuestion', ''],
  ['I am unstoppable', 'boast', ''],
  ['Nobody can stop this', 'boast', ''],
  ['New song out now', 'music', ''],
  ['glass tide tonight', 'music', 'Glass Tide'],
  ['「海」を聴いて', 'music', '海'],
  ['So upset today', 'general', ''],
  ['On stage tonight', 'live', ''],
  ['See you at the festival', 'live', ''],
  ['What a week', 'question', ''],
  ['My first movie, “Harbour Lights”', 'film', 'Harbour Lights'],
  ['A nomination!', 'award', ''],
  ['I apologize for the delay', 'statement', ''],
  ['Is it cold there', 'question', ''],
  ['Isolation is real', 'general', ''],
  ['¿Salgo de gira en mayo?', 'tourQuestion', ''],
  ['新曲、できました', 'music', ''],
  ['They lied to me', 'general', ''],
])('"%s" is about %s %s', (text, type, subject) => {
  expect(chirpSubject({ text })).toMatchObject({ type, subject });
});

// The text also begins with the word "Up", which is another song here. The tag has to win over it.
it('the song that a post was tagged with is its subject', () => {
  const about = chirpSubject({ text: 'Up at five for this', topicTag: 'song:Glass Tide' });
  expect(about).toMatchObject({ type: 'music', subject: 'Glass Tide' });
  expect(commentPool(about)).toContain('how long did “Glass Tide” take you');
});

// At 30,000 fans the career is past the 25,000 that both clubs and readiness ask for. At 20,000 it
// is ready only through a buzz of 20, and the venue stays small, because venues depend on fans
// alone.
it.each([
  [30_000, 0, 'Yes — clubs fit your current 30.0K-fan reach.'],
  [20_000, 0, 'I would build one more release first, then start with small venues.'],
  [20_000, 20, 'Yes — small venues fit your current 20.0K-fan reach.'],
])('%i fans and a buzz of %i ask for an honest answer', (fans, buzz, answer) => {
  Object.assign(state, { fans, buzz });
  expect(commentPool(chirpSubject({ text: 'Should I tour next month?' }))[0]).toBe(answer);
});

it.each<[text: string, pool: keyof typeof POOLS, lines: number]>([
  ['Up is out now', 'release', 15],
  ['My father died. New song soon', 'openMusic', 4],
  ['Should I drop Glass Tide?', 'musicQuestion', 12],
  ['Should my next release be an EP?', 'projectQuestion', 4],
  ['Should I drop the video?', 'videoQuestion', 3],
  ['Should I drop a single?', 'openMusicQuestion', 4],
  ['Should I tour next month?', 'tour', 20],
  ['I am the best', 'boast', 20],
  ['On stage tonight', 'show', 8],
  ['My first film', 'film', 8],
  ['An award!', 'award', 8],
  ['I need a break', 'statement', 18],
  ['Pizza or pasta?', 'plainQuestion', 4],
  ['SOLD OUT. Thank you', 'soldOut', 4],
  ['감사합니다', 'warm', 4],
  ['Hello everyone', 'greeting', 3],
  ['So tired today', 'context', 4],
])('under "%s" people write from the pool "%s"', (text, pool, lines) => {
  const written = commentPool(chirpSubject({ text }));
  expect(written).toHaveLength(lines);
  // The pools hold placeholders in braces that are filled in the written lines. The text after the
  // last brace stays as it was, so that part can be compared.
  expect(written.at(-1)).toContain(POOLS[pool].at(-1)!.split('}').at(-1));
});

// Without streams the home country stands. Later JP wins with 4 + 4 = 8 against 5 for US, as the
// 90 streams of the unreleased song don't count.
it('the strongest market is where most streams come from, else home', () => {
  expect(topStreamingMarket()).toMatchObject({ code: 'NG', name: 'Nigeria', streams: 0 });
  state.songs = [
    song({ regionalStreams: { US: 5, JP: 4 } }),
    song({ regionalStreams: { JP: 4 } }),
    song({ status: 'unreleased', regionalStreams: { US: 90 } }),
  ];
  expect(topStreamingMarket()).toMatchObject({ code: 'JP', name: 'Japan', streams: 8 });
});

// The smallest limit decides: the post's comment count, the cap for its kind, or the number of
// different lines. A tour question reaches the cap of 18, while "blah" stops at 3.
it.each([
  ['a subject', 'New song out now: Glass Tide', 300, 15],
  ['few comments', 'New song out now: Glass Tide', 2, 2],
  ['a question with many answers', 'Should I tour next month?', 300, 18],
  ['nothing special', 'a very long day', 300, 4],
  ['nothing at all', 'blah', 300, 3],
])('a post with %s has as many comments as fit: "%s", %i → %i', (_what, text, comments, shown) => {
  const written = () => post(text, { stats: { views: 90_000, likes: 4_000, reposts: 90, comments } });
  const thread = structuredClone(ensureChirpComments(written()));
  expect(thread).toHaveLength(shown);
  expect(new Set(thread.map(({ text }) => text)).size).toBe(shown);
  expect(thread.some(({ text }) => /[{}]|undefined/.test(text))).toBe(false);
  // `written` makes a new post each time, so this compares two threads drawn from nothing, not one
  // thread with itself.
  expect(ensureChirpComments(written())).toEqual(thread);
  if (text === 'blah')
    expect(POOLS.lowSignal).toEqual(expect.arrayContaining(thread.map((each) => each.text)));
});

it('a thread grows with its count, keeps what stands, and leaves posts of others alone', () => {
  const own = post('New song out now: Glass Tide');
  own.stats.comments = 3;
  // Copied, because the function returns the post's own array and later adds to it.
  const first = [...ensureChirpComments(own)];
  expect(ensureChirpComments(own)).toEqual(first);
  own.stats.comments = 8;
  // A new week changes the seed of the draw. Comments that already stand must survive that, and
  // new ones still carry week 9, the week of the post.
  state.week = 10;
  const later = ensureChirpComments(own);
  expect(later).toHaveLength(8);
  expect(later.slice(0, 3)).toEqual(first);
  expect(later[5]).toMatchObject({ id: expect.stringMatching(/^7-c5-\d+$/), week: 9, relevance: 'music' });

  const others = post('New song out now', { isPlayer: false, handle: 'SMZ' });
  expect(ensureChirpComments(others)).toEqual([]);
  expect(others.chirpComments).toBeUndefined();
});

// An engine version below the current one drops every comment that isn't the player's. The 16 are
// the kept one and 15 newly drawn lines.
it('fills a thread of an older generator anew, around what the player wrote', () => {
  const said = { week: 9, likes: 0, replies: [] };
  const mine = { id: '7-player-1', user: ME, handle: 'VeraLune', text: 'Thank you', isPlayer: true, ...said };
  const old = { id: '7-c0-1', user: 'Fan', handle: 'fan', text: 'First!', ...said };
  const own = post('New song out now: Glass Tide', {
    chirpComments: [mine, old],
    chirpCommentEngineVersion: 3,
  });
  const thread = ensureChirpComments(own);
  expect(thread[0]).toBe(mine);
  expect(thread).not.toContain(old);
  expect(thread).toHaveLength(16);
});

// Place 17 with draws of 0.999 wraps around both lists: (17 + 15) % 16 = 0 gives "ari", (51 + 13)
// % 14 = 8 gives "vision", and 10 + 88 gives 98. Changing the length or order of a list changes
// these names.
it('draws the same accounts as ever', () => {
  expect(generatedHandle(0, () => 0)).toEqual({ handle: 'ariwaves10', name: 'Ariwaves10' });
  expect(generatedHandle(17, () => 0.999)).toEqual({ handle: 'arivision98', name: 'Arivision98' });
});
