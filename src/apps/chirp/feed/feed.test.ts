/*
 * Checks how the home feed is chosen and how the parts of a post are worded: its age, its author
 * and its mentions. The tests write posts and settings straight into the shared state and then
 * call the functions, which read that state afresh. A new career before each test keeps these
 * changes from leaking into the next.
 */
import { beforeEach, expect, it } from 'vitest';
import { career, useCareer } from '../../../../testing/careers';
import { type ChirpPost, makePost } from '../../../core/record/chirp';
import { state } from '../../../core/state';
import { authorOf } from '../post-author';
import { chirpFeed } from './choose-posts';
import { splitAtMentions } from './mentions';
import { postAge } from './post-age';

/**
 * The present week of the career. The ages of posts are counted back from here.
 */
const WEEK = 10;

beforeEach(() => {
  useCareer(career({ name: 'Vera Lune', week: WEEK }));
});

/**
 * The given fields come last, so a test can override the week or isPlayer, even with undefined.
 */
const post = (handle: string, fields: Partial<ChirpPost> = {}): ChirpPost =>
  makePost({ user: handle, handle, text: '', week: WEEK, isPlayer: handle === 'VeraLune', ...fields });
const several = (count: number, handle: string): ChirpPost[] =>
  Array.from({ length: count }, () => post(handle));

// With 1 own post and 48 others, the first round adds three and the next 23 add two each. At 47
// there is still room, so the last pair brings the feed to 49: `most` is only checked between
// rounds. With plenty of both, 16 rounds of three make 48. Without others, the limit of 20 own
// posts decides.
it.each([
  [1, 60, 48, 49, 1],
  [20, 100, 48, 48, 16],
  [30, 100, 24, 24, 8],
  [30, 0, 48, 20, 20],
  [0, 0, 48, 0, 0],
])(
  '%i own posts and %i of others, %i at most: %i are shown, %i of them own',
  (own, others, most, shown, mine) => {
    state.posts = [...several(own, 'VeraLune'), ...several(others, 'fan')];
    const feed = chirpFeed('foryou', most);
    expect([feed.length, feed.filter(({ isPlayer }) => isPlayer).length]).toEqual([shown, mine]);
    // The order only shows a pattern if both kinds exist: two of others, then one of the player.
    if (own && others)
      expect(feed.slice(0, 3).map(({ handle }) => handle)).toEqual(['fan', 'fan', 'VeraLune']);
  },
);

// In week 10, the posts of others from week 8 on stay and so does the player's of week 6. Ages 3
// and 5 are one week too old, and a post without a week counts as week 0. A post from next week
// has a negative age and passes.
it('lets others go after two weeks, the player after four, and whoever is muted at once', () => {
  const ages = (handle: string, ...weeks: number[]) => weeks.map((age) => post(handle, { week: WEEK - age }));
  state.posts = [
    ...ages('fan', -1, 0, 2, 3),
    ...ages('VeraLune', 4, 5),
    post('loud'),
    post('fan', { week: undefined }),
    // A different spelling is a different account here.
    post('veralune', { isPlayer: undefined, week: WEEK - 4 }),
  ];
  state.chirpMutedHandles = ['loud'];
  const shown = chirpFeed('foryou', 48).map(({ handle, week }) => `${handle} ${week}`);
  // The player's older post stands before "fan 8" because the feed alternates and doesn't sort by
  // week.
  expect(shown).toEqual(['fan 11', 'fan 10', 'VeraLune 6', 'fan 8']);
});

// Unlike For You, this tab has no age limit. Muting still wins over following, as muted accounts
// are removed before the tab is considered.
it('follows accounts under any of their spellings, however old the post', () => {
  state.posts = [
    post('PopZone', { week: 1 }),
    post('IDA', { week: undefined }),
    post('loud'),
    post('stranger'),
    post('VeraLune', { week: 1 }),
  ];
  state.following = ['popzone', 'ida', 'loud'];
  state.chirpMutedHandles = ['loud'];
  const handles = () => chirpFeed('following', 48).map(({ handle }) => handle);
  expect(handles()).toEqual(['PopZone', 'IDA', 'VeraLune']);
  // Without anybody followed, the player's own posts remain.
  state.following = [];
  expect(handles()).toEqual(['VeraLune']);
});

// The rows sit on both sides of each limit: 4 weeks are 28 days and still "4w", 5 weeks are 35 and
// become "1mo", 52 weeks are 364 and "12mo", 53 are 371 and "1y". A post without a week or from a
// later one keeps its stored time.
it.each([
  [60, undefined, '7h'],
  [60, 60, '7h'],
  [60, 61, '7h'],
  [60, 59, '1w'],
  [60, 56, '4w'],
  [60, 55, '1mo'],
  [60, 52, '1mo'],
  [60, 51, '2mo'],
  [60, 8, '12mo'],
  [60, 7, '1y'],
  [106, 1, '2y'],
])('in week %i a post of week %s is %s old', (now, week, age) => {
  state.week = now;
  expect(postAge({ week, time: '7h' })).toBe(age);
});

it.each([
  ['pt', '7 h', '1 sem.', '2 meses'],
  ['ko', '7시간', '1주', '2개월'],
])('in the language %s, the age of a post has its own units', (language, ...ages) => {
  state.settings.language = language;
  const shown = [WEEK, WEEK - 1, WEEK - 9].map((week) => postAge({ week, time: '7h' }));
  // Number formatting can put a non-breaking space before the unit, which would look the same here
  // but fail the comparison.
  expect(shown.map((age) => age.replace('\u00a0', ' '))).toEqual(ages);
});

it('shows outlets under their present name, and nobody else who borrows it', () => {
  expect(authorOf(post('PopZone', { user: 'Pop Zone' }))).toMatchObject({
    name: 'Pop Zone',
    handle: 'PopZone',
  });
  // A player whose name equals an outlet's old one must keep it.
  useCareer(career({ name: 'SMZ' }));
  expect(authorOf(post('SMZ', { user: 'SMZ', isPlayer: true }))).toEqual({ name: 'SMZ', handle: 'SMZ' });
});

// Letters outside ASCII, digits and underscores belong to a mention. The comma ends it, and "me@"
// has nothing after the sign, so it stays plain text.
it('finds who is mentioned, in any alphabet', () => {
  const text = 'Hi @Zoë, @Дима_7! me@';
  expect(splitAtMentions(text, 'Ida')).toEqual(['Hi ', '@Zoë', ', ', '@Дима_7', '! me@']);
});

it.each(['Ida-May', '$am', 'M.I.A.', 'A*(b)'])('finds the player whole as @%s', (player) => {
  expect(splitAtMentions(`hey @${player}, hi`, player)).toEqual(['hey ', `@${player}`, ', hi']);
});
