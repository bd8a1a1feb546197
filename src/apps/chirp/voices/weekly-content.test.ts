/*
 * Sets up a career in week 30, runs the weekly posts or the chart posts on it, and reads the
 * outcome from the shared state. Chance is fixed, so draws and figures can be compared exactly.
 * Each test puts its own songs, albums or charts into the state before the call. Posts are
 * expected with the newest first, the reverse of the order in which they were written.
 */
import { afterEach, beforeEach, expect, it } from 'vitest';
import { career, project, recordPage, song, useCareer } from '../../../../testing/careers';
import { totalOf } from '../../../common/fan-rating';
import { setChance } from '../../../core/chance';
import type { ChartAlbum, ChartSong } from '../../../core/record/chart';
import type { FanReview } from '../../../core/record/press';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';
import { chartOf, coverOnCard } from '../feed/shown-chart';
import { postWeeklyChartsToChirp } from './chart-posts';
import { generateWeeklyXContent } from './weekly-content';

const ME = 'Vera Lune';
const WEEK = 30;

beforeEach(() => {
  recordPage();
  useCareer(career({ name: ME, week: WEEK }));
  setChance(() => 0.5);
});
// The fixed chance would otherwise outlive the test.
afterEach(() => setChance(Math.random));

const postsBy = (handle: string): string[] =>
  state.posts.filter((post) => post.handle === handle).map(({ text }) => text);

// Follows the conditions for a new song: released, at most one week ago, and not reviewed since.
// In week 30 a release in week 29 passes and one in week 28 does not. A first review in week 21 is
// older than the release in 29, so the copy counts as new.
it.each<[what: string, fields: Partial<Song>, isReviewed: boolean]>([
  ['released by hand since the last week', { releasedWeek: WEEK - 1 }, true],
  ['of an earlier week', { releasedWeek: WEEK - 2 }, false],
  ['that is not out', { status: 'scheduled', releasedWeek: WEEK }, false],
  ['that was reviewed when it came out', { releasedWeek: WEEK - 1, firstReviewsWeek: WEEK - 1 }, false],
  ['copied from a reviewed one', { releasedWeek: WEEK - 1, firstReviewsWeek: WEEK - 9 }, true],
])('the critic and the first fans hear a song %s: %s', (_what, fields, isReviewed) => {
  state.songs = [song({ title: 'Halo', quality: 88, ...fields })];
  generateWeeklyXContent();
  const [review] = postsBy('MusicNerdReviews');
  // Quality 88 reads as 8.8 out of 10. The text is drawn from several, so title and mark may come
  // in either order.
  if (isReviewed) expect(review).toMatch(/"Halo".*8\.8\/10|8\.8\/10.*"Halo"/);
  else expect(review).toBeUndefined();
  expect(state.fanReviews.length).toBe(isReviewed ? 9 : 0);
  // The first run has stored week 30 as the week of the first reviews, so the second must add
  // nothing.
  generateWeeklyXContent();
  expect(postsBy('MusicNerdReviews')).toHaveLength(isReviewed ? 1 : 0);
});

it('albums are reviewed as a whole, by the critic once they are new and by fans every week', () => {
  // One new album, one that is five weeks old and one that is not out yet.
  const albums = [WEEK - 1, WEEK - 5, WEEK].map((releasedWeek, place) =>
    project({ title: `Shore ${place}`, status: place === 2 ? 'scheduled' : 'released', releasedWeek }),
  );
  // An album without tracks has no quality to judge, so nobody may review it.
  state.projects = [...albums, project({ title: 'Unheard', status: 'released', releasedWeek: WEEK - 1 })];
  // The tracks came out long ago and are not reviewed themselves. Their mean of 80 and 90 gives
  // the 8.5 expected below.
  state.songs = albums.flatMap(({ id }, place) => [
    song({ title: `Tide ${place}`, quality: 80, streams: 90, releasedWeek: 2, project: id }),
    song({ title: 'Foam', quality: 90, streams: 3, releasedWeek: 2, project: id }),
  ]);
  const songs = state.songs.map(({ id }) => id);
  // Holds the songs of the other albums but none of its own, so it must get no review either.
  state.projects.push(project({ type: 'Compilation', status: 'released', releasedWeek: WEEK - 1, songs }));
  generateWeeklyXContent();
  const reviews = postsBy('MusicNerdReviews');
  expect(reviews).toHaveLength(1);
  for (const part of ['"Shore 0"', '8.5/10']) expect(reviews[0]).toContain(part);
  const reviewed = state.fanReviews.map(({ songTitle }) => songTitle);
  expect(new Set(reviewed)).toEqual(new Set(['Shore 0', 'Shore 1']));
  // The stars kept on the album must add up to the number of its reviews.
  expect(totalOf(albums[0]!.fanStars!)).toBe(reviewed.filter((title) => title === 'Shore 0').length);
  expect(state.fanReviews.every(({ isAlbum, rating }) => isAlbum && rating >= 3)).toBe(true);
});

it('fans come back to hits, kindly', () => {
  setChance(() => 0.3);
  const hit = { releasedWeek: 2, quality: 90, weeklyStreams: 1 };
  state.songs = [song({ ...hit, streams: 12e6 }), song({ ...hit, quality: 10, streams: 600_000 }), song(hit)];
  // Like the first song, except that nobody played it this week. Two reviews are expected for the
  // four songs.
  state.songs.push(song({ ...hit, streams: 12e6, weeklyStreams: 0 }));
  generateWeeklyXContent();
  expect(state.fanReviews).toMatchObject([
    { rating: 3, isViral: false },
    { rating: 5, isViral: true },
  ]);
});

it('of too many fan reviews the newest stay, and one of every song and album', () => {
  state.songs = [song({ releasedWeek: 2 })];
  state.projects = [project({ status: 'released', releasedWeek: 2 })];
  const works = [state.songs[0]!.id, state.projects[0]!.id, 9_999];
  // The reviews go round a song, an album and an id that belongs to neither, 700 for each.
  state.fanReviews = Array.from({ length: 2_100 }, (_, id) => ({ id, songId: works[id % 3] }) as FanReview);
  generateWeeklyXContent();
  expect(state.fanReviews).toHaveLength(1_002);
});

it('nobody posts or reviews when the player has switched others off', () => {
  // New enough to be reviewed, so the empty result is due to the setting.
  state.songs = [song({ releasedWeek: WEEK - 1 })];
  state.settings = { ...state.settings, disableNPCChirps: true };
  generateWeeklyXContent();
  expect(state).toMatchObject({ posts: [], fanReviews: [] });
});

/** A chart with the player at these ranks. */
function chart<Row extends ChartSong | ChartAlbum>(
  length: number,
  own: number,
  fields: Partial<Row> = {},
): Row[] {
  return Array.from({ length }, (_, place) => {
    // Ranks begin at 1, so an own rank of 0 gives a chart without the player.
    const isPlayer = place + 1 === own;
    const row = {
      title: `Title ${place + 1}`,
      artist: isPlayer ? ME : 'Ada',
      cover: `cover ${place + 1}`,
      isPlayer,
    };
    // The first row has climbed from 3, the second is new, and each other one has dropped a place:
    // rank 4 was 3. The given fields come last and override the rest.
    return {
      ...row,
      rank: place + 1,
      lastRank: place === 0 ? 3 : place === 1 ? null : place,
      ...fields,
    } as Row;
  });
}

/**
 * The figures are chosen to show rounding: 1,234,000 streams read as 1.2M and 45,600 units as
 * 45.6K.
 */
const print = (ownSong: number, ownAlbum: number): void => {
  const figures = { weeklyStreams: 1_234_000, streams: 99e6 };
  state.chartHistory.hot100 = [chart<ChartSong>(100, ownSong, figures)];
  state.chartHistory.top200 = [chart<ChartAlbum>(200, ownAlbum, { units: 45_600 })];
};

it('the chart accounts list the leaders of last week, undated', () => {
  print(4, 11);
  generateWeeklyXContent();
  // The lists carry no week, which sets them apart from the other posts of the run.
  const lists = state.posts.filter(({ week }) => week === undefined);
  expect(lists.map(({ handle }) => handle)).toEqual(['Tally200', 'SMZ', 'ChartStats', 'Hot100Charts']);
  const [albums, , statistics, songs] = lists.map(({ text }) => text);
  expect(songs!.split('\n').slice(0, 6)).toEqual([
    '🔥 HOT 100 — WEEK 29 UPDATE',
    '',
    '1. Ada — "Title 1" ▲',
    '2. Ada — "Title 2" —',
    '3. Ada — "Title 3" ▼',
    `4. ${ME} — "Title 4" ▼`,
  ]);
  expect(songs).toMatch(/\n\n📍 You're at #4$/);
  // Matches exactly twelve lines: the heading, an empty one and ten rows. The player's album at 11
  // adds none.
  expect(albums).toMatch(/^📀 TALLY 200 — WEEK 29 UPDATE\n(.*\n){10}.*$/);
  expect(statistics).toBe(
    `Weekly streaming: "Title 1" by Ada leads with 1.2M streams. ${ME} at #4. Full chart below.`,
  );
  expect(lists.map(({ time }) => time)).toEqual(['6d', '2w', '2w', '5d']);
});

// At 87 the player was charted before and "is at" the rank; at 2 the song is new and "arrives".
// Without the player in a chart, the post names its leader.
it.each([
  [
    87,
    0,
    `The #Hot100 is updated for Week 30. ${ME} is at #87 with "Title 87" — 1.2M streams this week.`,
    'The #Tally200 for Week 30. "Title 1" by Ada is the new #1.',
  ],
  [
    2,
    0,
    `The #Hot100 is updated for Week 30. ${ME} arrives at #2 with "Title 2" — 1.2M streams this week.`,
    'The #Tally200 for Week 30. "Title 1" by Ada is the new #1.',
  ],
  [
    0,
    1,
    'The #Hot100 top 10 for Week 30 is officially in. "Title 1" by Ada leads the pack.',
    `The #Tally200 is live for Week 30. ${ME}'s album lands at #1. 45.6K album-equivalent units this week.`,
  ],
])('the new charts are posted once, with the player at #%i and #%i', (ownSong, ownAlbum, songs, albums) => {
  // Without a chart there is nothing to post. Of the two later calls the second must add nothing,
  // as the list below also fixes the number of posts.
  postWeeklyChartsToChirp();
  expect(state.posts).toEqual([]);
  print(ownSong, ownAlbum);
  postWeeklyChartsToChirp();
  postWeeklyChartsToChirp();
  expect(state.posts).toMatchObject([
    { text: songs, chartType: 'hot100', week: WEEK, handle: 'Hot100Charts' },
    { text: albums, chartType: 'top200', week: WEEK, handle: 'Tally200' },
  ]);
  expect(state.posts[0]!.chartSnapshot).toHaveLength(5);
  // Likes are 10.5 percent of the views, reposts 3.25 and comments 1.6, at the fixed chance of
  // 0.5.
  expect(state.posts[0]!.stats).toEqual({ views: 5e6, likes: 525_000, reposts: 162_500, comments: 80_000 });
});

it('an outlet, an artist, a fan and the fan club each write one post about a song that is out', () => {
  print(1, 0);
  // Just enough for a fan club.
  state.fans = 10_000;
  state.songs = [song({ title: 'Halo', releasedWeek: 2 }), song({ title: 'Vault', status: 'unreleased' })];
  generateWeeklyXContent();
  const said = state.posts.filter(({ week }) => week === WEEK);
  // The fan has a drawn name, so any text will do. Ada is the artist of the hit, as the player's
  // own song at the top is left out.
  expect(said.map(({ user }) => user)).toEqual([`${ME} Daily`, expect.any(String), 'Ada', 'SMZ']);
  for (const { text } of said) expect(text).toMatch(/Halo|Title \d+|every song by Vera Lune/);
});

it('says nothing of charts while the player takes a break from everything social, also not afterwards', () => {
  print(1, 1);
  // Recorded anew because the setup before each test does not keep the page, and the toasts are
  // read from it.
  const page = recordPage();
  state.careerEvolution = { break: { active: true, type: 'short', remainingWeeks: 3 } } as never;
  postWeeklyChartsToChirp();
  expect(state.posts).toEqual([]);
  // One toast is expected, although both charts are out.
  expect(page.toasts.map(({ title }) => title)).toEqual(['Paused during Short Reset']);
});

it('a chart post shows its chart, with nobody else under the artwork of the player', () => {
  print(2, 0);
  // The second song has the same artwork as Ada's row at 3. That row must show a stock picture,
  // while the player's row takes the song's present cover instead of "cover 2".
  state.songs = [song({ title: 'Title 2', coverArt: 'today.jpg' }), song({ coverArt: 'cover 3' })];
  postWeeklyChartsToChirp();
  generateWeeklyXContent();
  const post = state.posts.find(({ chartType }) => chartType === 'hot100')!;
  const card = chartOf(post)!;
  expect(card).toMatchObject({ chart: 'hot100', week: WEEK });
  const covers = card.rows.map((row) => coverOnCard(row, 'hot100'));
  const stock = expect.stringContaining('assets/charts/');
  expect(covers).toEqual(['cover 1', 'today.jpg', stock, 'cover 4', 'cover 5']);

  // A post without a stored chart still finds this week's, but gets none for a week that has no
  // chart.
  const old = { ...post, chartType: undefined, chartSnapshot: undefined };
  expect(chartOf(old)?.rows).toHaveLength(5);
  expect(chartOf({ ...old, week: WEEK - 1 })).toBeUndefined();
  const list = state.posts.find(({ handle, week }) => handle === 'Hot100Charts' && !week)!;
  expect(chartOf(list)).toBeUndefined();
});
