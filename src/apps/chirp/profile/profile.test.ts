/*
 * Checks how accounts, follows, profile tabs, famous followers and profile edits behave on a small
 * world. The cases share the global state and chart data, which are replaced before each one, so
 * none depends on what another left behind.
 */
import { beforeEach, expect, it } from 'vitest';
import { career, useCareer } from '../../../../testing/careers';
import { CHART_DATA, emptyChartWorld, replaceChartWorld } from '../../../core/chart-world';
import type { ChartArtist } from '../../../core/record/chart';
import { type ChirpPost, makePost } from '../../../core/record/chirp';
import { state } from '../../../core/state';
import { accountOf, joinedWeek } from './account';
import { changeProfile, profileDraft } from './edit-profile';
import { followedByPlayer, isFollowed, toggleXFollow } from './follow';
import { famousPeople } from './people';
import { profilePosts } from './profile-posts';

beforeEach(() => {
  replaceChartWorld(emptyChartWorld());
  useCareer(career({ name: 'Vera Lune', week: 10, genre: 'Soul' }));
});

/**
 * Without a number of fans the artist gets 0, which accountOf replaces with its usual number.
 */
const artist = (name: string, totalFans = 0) =>
  CHART_DATA.artists.push({ id: name, name, totalFans, pic: `${name}.jpg` } as ChartArtist);
/**
 * User and handle are the same unless the fields say otherwise, because those are spread last.
 */
const post = (handle: string, text: string, fields: Partial<ChirpPost> = {}): ChirpPost =>
  makePost({ user: handle, handle, text, week: 1, isPlayer: false, ...fields });
const texts = (posts: ChirpPost[]) => posts.map(({ text }) => text);

it('knows everybody by any spelling of their handle', () => {
  artist('Zed Lumo', 3_200_000);
  artist('Ada');
  // Both flags are set to show that gold goes before the tick of a verified account.
  state.chirpGold = state.chirpVerified = true;
  expect(accountOf('')).toMatchObject({
    handle: 'VeraLune',
    isPlayer: true,
    bio: 'Soul Artist 🎵',
    tick: 'gold',
  });
  expect(accountOf('vera lune').isPlayer).toBe(true);
  const zed = accountOf('zedlumo');
  expect(zed).toMatchObject({
    name: 'Zed Lumo',
    picture: 'Zed Lumo.jpg',
    followers: 3_200_000,
    tick: 'blue',
  });
  expect(accountOf('Ada').followers).toBe(1_000_000);
  expect(accountOf('@PopZone')).toMatchObject({ name: 'Pop Zone', handle: 'PopZone', followers: 5_000_000 });
  // Ada's 1,000,000 followers make 2 weeks, so she joined in week 8 of 10. The player is in week 1
  // whatever their followers.
  expect([joinedWeek(zed), joinedWeek(accountOf('Ada')), joinedWeek(accountOf(''))]).toEqual([4, 8, 1]);
});

it('shows a fan as the feed does', () => {
  // The name differs from the handle, so the test fails if the handle is shown in its place.
  state.posts = [post('lily54', 'hi', { user: 'Lily 54', verified: false })];
  expect(accountOf('lily54')).toMatchObject({ name: 'Lily 54', handle: 'lily54', tick: null });
});

it('lists the pinned post, then the newest, and every tab its own', () => {
  state.posts = [
    post('PopZone', 'of today', { week: 9, id: 3, replyToId: 1 }),
    post('Ida', 'of somebody else', { repostedByPlayer: true }),
    post('popzone', 'later that week', { week: 9, id: 4, postImg: 'a.jpg' }),
    post('PopZone', 'pinned', { week: 2, pinned: true }),
    post('PopZone', 'undated', { week: undefined }),
  ];
  const popBase = accountOf('PopZone');
  // Ids 4 and 3 share week 9, so the higher id goes first. The undated post counts as week 0 and
  // comes last, and the pinned one leads despite its week 2.
  expect(texts(profilePosts(popBase, 'posts'))).toEqual(['pinned', 'later that week', 'of today', 'undated']);
  expect(texts(profilePosts(popBase, 'replies'))).toEqual(['of today']);
  expect(texts(profilePosts(popBase, 'media'))).toEqual(['later that week']);
  // Somebody's post was reposted, but by the player, so it belongs in the player's tab and not in
  // this one.
  expect(profilePosts(popBase, 'reposts')).toEqual([]);
  expect(texts(profilePosts(accountOf(''), 'reposts'))).toEqual(['of somebody else']);
});

it('follows an account once, under whatever name, and leaves it altogether', () => {
  state.following = ['PopZone', 'popzone'];
  expect(followedByPlayer()).toHaveLength(1);
  // A third spelling removes both stored ones, since they are compared by key.
  toggleXFollow('Pop Zone');
  expect(state.following).toEqual([]);
  toggleXFollow('@Pop Zone');
  expect([state.following, isFollowed('popzone')]).toEqual([['PopZone'], true]);
});

// Exactly 2,000 isn't enough. Above that it is one follower per full 1,000, so 2,001 gives 2 and
// 9,999 gives 9, while 90,000 would give 90 and stops at 20.
it.each([
  [2_000, 0],
  [2_001, 2],
  [9_999, 9],
  [90_000, 20],
])('with a buzz of %i there are %i famous followers, all of them different', (buzz, count) => {
  // Thirty artists are more than the cap of 20, so the supply never limits the count.
  for (let place = 0; place < 30; place++) artist(`Artist ${place}`);
  const order = CHART_DATA.artists.map(({ name }) => name);
  state.buzz = buzz;
  // A set drops repeated names, so a duplicate would make the count too small.
  expect(new Set(famousPeople('followers')).size).toBe(count);
  // Picking takes artists out of a filtered copy, and the chart's own list has to keep its members
  // and order.
  expect(CHART_DATA.artists.map(({ name }) => name)).toEqual(order);
});

it('gives the player a new name, and their posts with it', () => {
  const mine = { handle: 'VeraLune', user: 'Vera Lune' };
  state.posts = [
    post('VeraLune', 'Hello', { ...mine, isPlayer: true }),
    post('veralune', 'From an old career', { isPlayer: undefined }),
    post('Ida', 'Vera Lune!', { quotedPost: { ...mine, isPlayer: true } }),
  ];
  state.chartHistory.artists = [[{ name: 'Vera Lune', isPlayer: true }, { name: 'Ida' }] as ChartArtist[]];
  // The outer spaces of the name are trimmed but the double space inside stays, while the handle
  // loses both. The banner is null in the draft and keeps its stored value.
  changeProfile({ ...profileDraft(), name: ' Vera  Noon ', bio: ' Hi ', picture: 'data:new' });
  const renamed = { handle: 'VeraNoon', user: 'Vera  Noon' };
  expect(state).toMatchObject({ name: 'Vera  Noon', chirpBio: 'Hi', avatar: 'data:new', chirpBanner: null });
  expect(state.chartHistory.artists).toMatchObject([[{ name: 'Vera  Noon' }, { name: 'Ida' }]]);
  // The old post without an isPlayer flag is renamed by its handle, and so is the quoted post. The
  // text that mentions the old name stays as written.
  expect(state.posts).toMatchObject([
    renamed,
    renamed,
    { handle: 'Ida', text: 'Vera Lune!', quotedPost: renamed },
  ]);
});

it('keeps a name where none is typed, and refuses one that would lose the career or belongs to an outlet', () => {
  state.chirpLocation = 'Lisbon';
  // A name of one space is blank after trimming, so no renaming is tried, whereas the empty
  // location does clear "Lisbon".
  changeProfile({ ...profileDraft(), name: ' ', location: '', link: 'no address' });
  expect(state).toMatchObject({ name: 'Vera Lune', chirpLocation: '', chirpLink: 'no address' });
  for (const name of ['Player', 'SMZ', 'music news']) {
    expect(() => changeProfile({ ...profileDraft(), name, bio: 'x' })).toThrow("can't be an artist name");
  }
  // The bio "x" was never written, because the refused name throws before the other fields are
  // reached.
  expect(state).toMatchObject({ name: 'Vera Lune', chirpBio: '' });
});
