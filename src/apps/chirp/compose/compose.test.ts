/*
 * Tests what publishing, planning and polls do to the career. Every test works on the shared
 * `state` of a fresh career in week 7, with fake timers for the delayed gossip post and a fixed
 * chance of 0.5, so the results are exact numbers. New posts stand first in `state.posts`, which
 * matters wherever a test reads the list in order.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { career, type PageRecord, recordPage, song, useCareer } from '../../../../testing/careers';
import { CHIRP_BANNED_WORDS } from '../../../common/banned-words';
import { setChance } from '../../../core/chance';
import type { Career } from '../../../core/record/career';
import { state } from '../../../core/state';
import { submitChirpPoll } from './poll';
import { publishXPost } from './publish';
import { cvtPublishDueChirps, cvtScheduleChirp } from './schedule';
import { topics } from './topics';

/**
 * Takes whichever word comes first in the set, so the tests don't depend on a particular word.
 */
const SLUR = [...CHIRP_BANNED_WORDS][0]!;
let page: PageRecord;

beforeEach(() => {
  vi.useFakeTimers();
  page = recordPage();
  setChance(() => 0.5);
  useCareer(career({ name: 'Vera Lune', week: 7 }));
});
// Timers and chance are set outside the career, so a new career wouldn't reset them.
afterEach(() => {
  vi.useRealTimers();
  setChance(Math.random);
});

const write = (text: string, tag = '') => publishXPost({ text, tag });

// The text has 601 characters with a space at both ends. Neither its length nor its spaces may be
// changed.
it('posts every letter, also where the game may not post for the player', () => {
  state.chirpAutoPostOff = true;
  const text = ` ${'la '.repeat(200)}`;
  publishXPost({ text, tag: '', picture: 'data:photo' });
  const marks = { topicTag: '', commentSettings: { disabled: false }, postImg: 'data:photo' };
  expect(state.posts).toMatchObject([{ text, isPlayer: true, week: 7, ...marks }]);
});

// The rows show limits as well as plain sums: gratitude brings 10 fans to a career without any but
// 20 at 1,000, and an apology lifts a negative buzz to 0 but leaves 35 alone. A tag for a song
// that doesn't exist still adds 2 buzz.
it.each<[tag: string, before: Partial<Career>, after: Partial<Career>]>([
  ['', { buzz: 3, fans: 9 }, { buzz: 3, fans: 9 }],
  ['beef', { buzz: 3 }, { buzz: 13 }],
  ['gratitude', { fans: 0 }, { fans: 10 }],
  ['gratitude', { fans: 1_000 }, { fans: 1_020 }],
  ['apology', { buzz: -4 }, { buzz: 0 }],
  ['apology', { buzz: 35, chirpRelations: { vex: 20 } }, { buzz: 35, chirpRelations: { vex: 20 } }],
  ['flex', { buzz: 3 }, { buzz: 8 }],
  ['song:Gone', { buzz: 3 }, { buzz: 5 }],
])('"%s" turns %o into %o', (tag, before, after) => {
  Object.assign(state, before);
  write('Hello world', tag);
  expect(state).toMatchObject(after);
});

// The tag holds just the title, so two songs called "Tide" share one tag and the first gets the
// credit. The unreleased song isn't offered as a topic.
it('counts as promotion of the first song with that title', () => {
  state.songs = [
    song({ title: 'Tide' }),
    song({ title: 'Tide' }),
    song({ title: 'Secret', status: 'unreleased' }),
  ];
  expect(
    topics()
      .map(({ tag }) => tag)
      .slice(0, 4),
  ).toEqual(['', 'song:Tide', 'song:Tide', 'tour']);
  write('Out now', 'song:Tide');
  expect(state.songs[0]).toMatchObject({
    chirpTeaserCount: 1,
    chirpPromoCount: 1,
    promotionCounts: { chirp: 1 },
  });
  expect(state.songs[1]?.chirpPromoCount).toBeUndefined();
});

it('every post has the effect of its topic', () => {
  Object.assign(state, { buzz: 0, fans: 1_000, songs: [song({ title: 'Tide' })] });
  for (const tag of ['beef', 'beef', 'flex', 'song:Tide', 'song:Tide', 'gratitude', 'gratitude'])
    write('Hi', tag);
  // Buzz is 2 × 10 for beef, 5 for flex and 2 × 2 for the song, together 29. Repeating a topic
  // doesn't weaken it. Gratitude adds 20 fans twice.
  expect(state).toMatchObject({ buzz: 29, fans: 1_040 });
  expect(state.songs[0]?.chirpPromoCount).toBe(2);
});

it('beef is in the gossip press two seconds later, but not in another career', () => {
  write('You know who you are', 'beef');
  vi.advanceTimersByTime(2_000);
  expect(state.posts.map(({ handle }) => handle)).toEqual(['SMZ', 'VeraLune']);
  state.week += 1;
  write('Again', 'beef');
  // Replaces the career while the second gossip post is still waiting. That post must not land in
  // the new one.
  useCareer(career());
  vi.advanceTimersByTime(2_000);
  expect(state.posts).toEqual([]);
});

it('refuses an empty post before it looks at the account, and both leave everything as it was', () => {
  state.chirpBanned = true;
  expect(() => write(' \n', 'flex')).toThrow('Write something first.');
  // The text holds a banned word too, yet the suspension is reported and no warning is counted. So
  // the account is checked before the words.
  expect(() => write(`Free me ${SLUR}`, 'flex')).toThrow('suspended');
  expect(state).toMatchObject({ posts: [], buzz: 0, chirpModerationWarnings: 0 });
});

it('warns twice of slurs, then suspends for three weeks, for six, for good', () => {
  Object.assign(state, { chirpFollowers: 900, chirpVerified: true, chirpMonetized: true, buzz: 0 });
  const slip = () => {
    // Lifts the suspension by hand, since a suspended account would be refused before its words
    // are looked at.
    state.chirpBanned = false;
    write(`you ${SLUR}`, 'flex');
    const { chirpModerationWarnings, chirpBanned, chirpStrikes, chirpBanDuration, chirpPermaBanned } = state;
    return [chirpModerationWarnings, chirpBanned, chirpStrikes, chirpBanDuration, chirpPermaBanned];
  };
  expect(slip()).toEqual([1, false, 0, 4, false]);
  expect(slip()).toEqual([2, false, 0, 4, false]);
  expect(page.opened).toEqual([
    ['chirpPolicyWarning', { warning: 1 }],
    ['chirpPolicyWarning', { warning: 2 }],
  ]);
  expect(slip()).toEqual([2, true, 1, 3, false]);
  expect(state).toMatchObject({ chirpMonetized: false, chirpFollowers: 900, chirpBanWeek: 7 });
  expect(slip()).toEqual([2, true, 2, 6, false]);
  // The third strike suspends for good. The duration stays at 6, so `chirpPermaBanned` is what
  // tells this case apart. Followers and the verified mark go only now, while monetization ended
  // with the first strike.
  expect(slip()).toEqual([2, true, 3, 6, true]);
  expect(state).toMatchObject({ chirpFollowers: 0, chirpVerified: false, posts: [], buzz: 0 });
});

// The flag alone counts as one warning, so the next slur makes two even though the counter starts
// at 0.
it('a career that only knows of a first warning gets the second one', () => {
  state.chirpFirstWarning = true;
  write(SLUR);
  expect(state.chirpModerationWarnings).toBe(2);
});

// Banned words are refused at planning, before anything is stored. The posts planned in week 7 are
// due in weeks 9, 8 and 11.
it('a planned post goes out once, in its week, in the order of planning', () => {
  state.songs = [song({ title: 'Tide' })];
  state.chirpAutoPostOff = true;
  expect(() => cvtScheduleChirp({ text: SLUR, tag: '' }, 1)).toThrow('guidelines');
  cvtScheduleChirp({ text: ' One ', tag: 'song:Tide' }, 2);
  cvtScheduleChirp({ text: 'Two', tag: 'beef' }, 1);
  cvtScheduleChirp({ text: 'Three', tag: '' }, 4);
  state.week = 8;
  cvtPublishDueChirps();
  expect(state.posts.map(({ text }) => text)).toEqual(['Two']);
  // Weeks in jail pass without the weekly step that publishes posts.
  state.week = 11;
  // Week 9 was skipped, so "One" goes out late and is dated 11. The second call must find nothing
  // left to publish.
  cvtPublishDueChirps();
  cvtPublishDueChirps();
  expect(state.posts.map(({ text, week }) => [text, week])).toEqual([
    ['Three', 11],
    ['One', 11],
    ['Two', 8],
  ]);
  // The 2 buzz come from the song's topic. The planned beef post adds none.
  expect([state.buzz, state.songs[0]?.chirpPromoCount, state.scheduledChirps]).toEqual([2, 1, []]);
});

it('a deactivated account still posts, at once and as planned', () => {
  state.chirpDeactivated = true;
  write('From another app', 'song:Gone');
  expect([state.posts.length, state.buzz]).toEqual([1, 2]);
  cvtScheduleChirp({ text: 'Back soon', tag: '' }, 1);
  state.week = 8;
  cvtPublishDueChirps();
  expect([state.posts.length, state.scheduledChirps.length]).toEqual([2, 0]);
});

// Blank choices are dropped before counting, and choices that differ just in case or outer spaces
// are the same. A suspended account can still ask.
it('a poll is answered at once, and the same way for the same question', () => {
  const ask = (question: string, ...choices: string[]) => submitChirpPoll({ question, choices, weeks: 2 });
  expect(() => ask(' ', 'a', 'b')).toThrow('question');
  expect(() => ask('Next?', 'a', ' ')).toThrow('two different');
  expect(() => ask('Next?', 'Yes', 'yes ')).toThrow('different');
  state.fans = 300;
  state.chirpBanned = true;
  ask('Next?', 'Yes', '', 'No');
  ask('Next?', 'Yes', 'No');
  // Posts run from newest to oldest, while `chirpPolls` below keeps the order of asking.
  const [again, poll] = state.posts;
  expect(poll).toMatchObject({
    stats: { views: 33, likes: 4, reposts: 0, comments: 1 },
    pollData: { options: ['Yes', 'No'], totalVotes: 12, closeWeek: 9 },
  });
  // The votes of the options have to add up to the total exactly, with nothing lost in rounding.
  expect(poll?.pollData?.votes.reduce((sum, count) => sum + count)).toBe(12);
  expect(again?.pollData).toEqual(poll?.pollData);
  expect(state.chirpPolls.map(({ postId }) => postId)).toEqual([poll?.id, again?.id]);
});
