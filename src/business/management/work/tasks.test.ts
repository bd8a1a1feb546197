/*
 * Tests the manager's tasks from planning to their effect on songs, albums, feeds, festivals and
 * awards. Most tests set up a career with begin, which hires a manager and gives all kinds of work
 * one mode, and then call preparePlan directly or run a whole week with cvtManagerWeek. In these
 * tests the mode auto carries tasks out at once, while ask leaves them for answerTask. All of them
 * share the global state, so each one starts with a new career.
 */
import { beforeEach, expect, it, test, vi } from 'vitest';
import { career, type PageRecord, project, recordPage, song, useCareer } from '../../../../testing/careers';
import { openAwardSeasons } from '../../../career/awards/seasons';
import type { Career } from '../../../core/record/career';
import { state } from '../../../core/state';
import { hire } from '../contract';
import { cvtManagerWeek } from '../manager-week';
import { MANAGER_CATEGORIES, type ManagerMode } from '../record';
import { focus } from './campaign-target';
import { preparePlan } from './plan';
import { answerTask, pendingTasks } from './tasks';

/**
 * Replaced before each test, so the counted refreshes don't carry over.
 */
let page: PageRecord;
beforeEach(() => {
  page = recordPage();
  // Keeps console.info output out of the test report.
  vi.spyOn(console, 'info').mockImplementation(() => {});
});

/** Hires a manager with this mode for all tasks. No award show accepts entries in May. */
function begin(id: string, mode: ManagerMode, fields: Partial<Career>): void {
  // The fields come last, so a test can replace the week, date or cash. Months count from 0: 4 is
  // May here, and 1 in later tests is February.
  useCareer(career({ week: 10, date: new Date(2030, 4, 1), cash: 10_000_000, ...fields }));
  // Needs the career from the line above, because the manager is hired into the current state.
  hire(id);
  for (const category of MANAGER_CATEGORIES) state.management.modes[category] = mode;
}

const labels = () => pendingTasks().map(({ label }) => label);
/**
 * A function and not a constant, because campaigns change the song. It has no cover art, which the
 * test of visual posts relies on.
 */
const single = () => song({ id: 7, title: 'Glass Tide', status: 'unreleased', quality: 50 });

/** An unreleased album with four songs. */
function album() {
  // A quality of 50 raises the demand of each track by half of its share.
  const tracks = [1, 2, 3, 4].map((id) =>
    song({ id, title: `Untitled ${id}`, project: 20, status: 'unreleased', quality: 50 }),
  );
  return { songs: tracks, projects: [project({ id: 20, title: 'Kept', songs: [1, 2, 3, 4] })] };
}

// The strength of 1200 is split into 300 per track, and 300 × 1.5 gives a demand of 450. The album
// gets the full 1200 and the sum of the demand, 4 × 450 = 1800.
it('divides a campaign among the tracks of an album and says what it did', () => {
  begin('growth', 'auto', album());
  preparePlan();
  const [first] = state.songs;
  expect([first!.promotionBudget, first!.preReleaseDemand]).toEqual([300, 450]);
  expect(state.projects[0]).toMatchObject({ promoHype: 1_200, albumSocialDemand: 1_800 });
  expect(state.management.activity.map(({ text }) => text)).toContainEqual(
    'Campaign: Kept — Campaign delivered +1200 track hype and +1800 pre-release demand. Included in salary; streams and chart positions are not guaranteed.',
  );
});

// Music that is out gains no demand, so the text leaves that part out. A single song takes the
// whole strength.
it('raises the hype of music that is out, too', () => {
  begin('growth', 'auto', { songs: [song({ id: 7, title: 'Glass Tide' })] });
  preparePlan();
  expect([state.songs[0]!.promotionBudget, state.management.results.hype]).toEqual([1_200, 1_200]);
  expect(state.management.tasks[0]!.result).toBe(
    'Campaign delivered +1200 track hype. Included in salary; streams and chart positions are not guaranteed.',
  );
});

it('applies to the festivals that take applications, once', () => {
  begin('growth', 'auto', {});
  // The year has to match the award season, or openFestivals would skip both entries.
  const window = { year: 2030, openedWeek: 9, odds: 3, slot: null, result: null };
  state.fes.entries = [
    { ...window, fid: 'glasto', status: 'open' },
    { ...window, fid: 'sxse', status: 'missed' },
  ];
  preparePlan();
  // The second plan finds the festival already submitted, so there is still one submission.
  preparePlan();
  expect(state.fes.entries.map(({ status }) => status)).toEqual(['submitted', 'missed']);
  expect(state.management.results.submissions).toBe(1);
  expect(state.management.tasks[0]?.label).toBe('Apply to Glastonberry');
});

// The lists run from new to old, so the last released entry came out first. Albums follow songs in
// the list of targets, which is why a released album wins over a released song.
test.each<[what: string, works: Partial<Career>, title: string]>([
  [
    'the album that came out first',
    {
      songs: [song({ title: 'Out' })],
      projects: ['New', 'Old'].map((title) => project({ title, status: 'released' })),
    },
    'Old',
  ],
  ['the song that came out first', { songs: [song({ title: 'New' }), song({ title: 'Old' })] }, 'Old'],
  ['the last of the list, when nothing is out', album(), 'Kept'],
])('left alone, works on %s', (_what, works, title) => {
  // No focus was chosen, so focus has to use its fallbacks.
  begin('indie', 'ask', works);
  expect(focus()?.work.title).toBe(title);
});

// From 9950 only 50 can be added before the limit of 10,000. A hype of 14,000 is left alone, and
// the result counts 0.
test.each([
  ['near the top', 9_950, 10_000],
  ['above it', 14_000, 14_000],
])('hype %s', (_case, promotionBudget, after) => {
  begin('indie', 'auto', { songs: [{ ...single(), promotionBudget }] });
  preparePlan();
  expect(state.songs[0]!.promotionBudget).toBe(after);
  expect(state.management.results.hype).toBe(after - promotionBudget);
});

it('does nothing without a yes, and nothing of last week', () => {
  begin('indie', 'ask', { songs: [single()] });
  preparePlan();
  // Planning twice in a week must not double the tasks.
  preparePlan();
  expect(labels()).toEqual(['Campaign: Glass Tide', 'Post on chirp: Glass Tide']);
  const [campaign, post] = pendingTasks();
  // The declined post must not come back with the next plan.
  answerTask(post!.key, false);
  preparePlan();
  // Campaigns belong to their week, so a yes in week 11 comes too late for one planned in week 10.
  state.week = 11;
  answerTask(campaign!.key, true);
  // The second answer finds the task expired and must not change anything either.
  answerTask(campaign!.key, true);
  expect(state.management.tasks.map(({ status }) => status)).toEqual(['expired', 'declined']);
  expect([state.songs[0]!.promotionBudget, state.posts.length]).toEqual([0, 0]);
  expect(state.management.activity[0]!.text).toMatch(/This campaign request expired/);
});

// Awards are closed in May, so only work on a release could appear in the list.
test.each([
  ['nothing to work on', 'global', {}, []],
  ['an album is too much for the first tier', 'indie', { projects: album().projects }, []],
  ['an album for the second', 'growth', { projects: album().projects }, ['Campaign: Kept']],
])('%s', (_case, id, fields, expected) => {
  begin(id, 'ask', fields);
  // Without these two lines the album for the second tier would also bring a post.
  state.management.modes.chirp = 'off';
  state.management.modes.instapic = 'off';
  preparePlan();
  expect(labels()).toEqual(expected);
});

// The gap is 5 weeks plus the number of earlier posts modulo 3. After week 11 that makes 6, 7, 5
// and 6 weeks, hence 17, 24, 29 and 35. The setting chirpAutoPostOff must not hold back the
// manager's posts.
it('posts now and then, on one app after the other, in other words each time', () => {
  begin('global', 'auto', { songs: [{ ...single(), coverArt: 'cover.jpg' }], chirpAutoPostOff: true });
  // With the other work off, the last task in the list is the post.
  for (const category of ['promotion', 'awards', 'events'] as const) state.management.modes[category] = 'off';
  const posts: string[] = [];
  for (; state.week < 60; state.week++) {
    // Keeps the salary affordable through fifty weeks. An unpaid manager would stop posting.
    state.cash = 10_000_000;
    cvtManagerWeek([]);
    const before = posts.length;
    // Counts the posts in all three feeds. Comparing it with the number already noted shows
    // whether this week added one.
    const made = [state.posts, state.instapicPosts, state.tiktokVideos].flat().length;
    if (made > before) posts.push(`${state.week} ${state.management.tasks.at(-1)!.category}`);
  }
  expect(posts.slice(0, 5)).toEqual(['11 chirp', '17 instapic', '24 cliptok', '29 chirp', '35 instapic']);
  // The oldest post is at the end of the feed. It was the first one planned, so it has the caption
  // that announces the release.
  expect(state.posts.at(-1)!.text).toBe('Coming soon: Glass Tide. What part are you most excited about?');
  // This post is a greeting, which prefers the avatar. The cover shows up because this career has
  // no avatar.
  expect(state.instapicPosts.at(-1)).toMatchObject({ img: 'cover.jpg', managerCreated: true });
});

test.each<[what: string, fields: Partial<Career>, category: string, reason: string]>([
  ['suspended', { chirpBanned: true, songs: [single()] }, 'chirp', 'Chirp is suspended.'],
  [
    'no picture',
    { songs: [single()] },
    'instapic',
    'Add release artwork before your manager can publish visual posts.',
  ],
  [
    'no tracks',
    { projects: album().projects },
    'promotion',
    'This album needs tracks before a campaign can run.',
  ],
  ['nothing to enter', { date: new Date(2030, 1, 14) }, 'awards', 'No eligible releases.'],
])('%s: the task waits with the reason, and the week goes on', (_what, fields, category, reason) => {
  // Starts with everything off, so the one kind of work switched on below gives the only task.
  begin('growth', 'off', fields);
  // The table holds the category as a plain string. The cast only satisfies the type of the index.
  state.management.modes[category as 'chirp'] = 'auto';
  // Read after hiring, so the comparison covers nothing but the manager's week.
  const cash = state.cash;
  state.week = 11;
  expect(() => cvtManagerWeek([])).not.toThrow();
  // A refused task stays pending with its reason, and the count of finished tasks stays at 0.
  expect(pendingTasks()[0]).toMatchObject({ category, error: reason });
  expect([state.cash, state.management.results.tasks]).toEqual([cash, 0]);
});

// One answer should refresh the page exactly once. The number is copied first because page goes on
// counting.
it('saves what the player has answered', () => {
  begin('indie', 'ask', { songs: [single()] });
  preparePlan();
  const { refreshes } = page;
  answerTask(pendingTasks()[0]!.key, true);
  expect([page.refreshes - refreshes, state.management.results.tasks]).toEqual([1, 1]);
});

// Follows entries from submission to nomination. In February the shows take entries, and the
// strong song qualifies for several categories.
it('enters the shows of the year, and the juries answer', () => {
  const hit = song({ quality: 95, streams: 20_000_000, peakRank: 1, releasedWeek: 8 });
  begin('indie', 'auto', { date: new Date(2030, 1, 14), songs: [hit], fans: 200_000 });
  state.week = 11;
  cvtManagerWeek([]);
  const { activeNominations, management, transactions } = state;
  expect(activeNominations.length).toBeGreaterThan(3);
  // Each category entered counts as one submission, not each show.
  expect(management.results.submissions).toBe(activeNominations.length);
  // The ledger leaves entry fees out.
  expect(transactions.filter(({ category }) => category.startsWith('Awards'))).toEqual([]);
  // A second week with the same shows must not enter anything twice.
  state.week = 12;
  cvtManagerWeek([]);
  expect(activeNominations).toHaveLength(management.results.submissions);

  // Moves the award season on, so the entry that was only submitted becomes a nomination and an
  // email arrives.
  openAwardSeasons(9);
  expect(activeNominations[0]).toMatchObject({ title: hit.title, status: 'nominated' });
  expect(state.emails[0]!.subject).toContain('Nomination Confirmed');
});
