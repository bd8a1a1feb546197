/*
 * Checks the steps that close a week: critics choosing a song, a bigger artist asking for a verse,
 * playlists dropping songs, and the summary with its history. Each test puts a small career into
 * the shared state, calls one step and then reads that state, the summary or the pages that were
 * opened. Chance, the neighbours and the chart world are shared by the whole module, so the tests
 * set them before the step runs and put them back afterwards.
 */
import { afterEach, beforeEach, expect, it, test } from 'vitest';
import { career, type PageRecord, recordPage, song, useCareer } from '../../../testing/careers';
import { setChance } from '../../core/chance';
import { CHART_DATA, emptyChartWorld, replaceChartWorld } from '../../core/chart-world';
import type { Career } from '../../core/record/career';
import type { Review } from '../../core/record/press';
import type { PlaylistPlacement } from '../../core/record/song-promotion';
import { state } from '../../core/state';
import { reviewPlacements } from '../model/playlist-placements';
import { checkRandomEvents, reviewRecentSong } from './chance-events';
import { endWeek, weekSummary } from './end-of-week';
import { setNeighbours } from './neighbours';
import { newWeek, type Week, type WeeklyEventLog } from './week';

let page: PageRecord;
// The verse test pushes artists into the chart data, so each case has to begin with an empty chart
// world.
beforeEach(() => {
  page = recordPage();
  replaceChartWorld(emptyChartWorld());
});
// Several tests fix chance at 0, which would otherwise leak into the tests after them.
afterEach(() => setChance(Math.random));

test('the critics pick the first new song that they have not reviewed', () => {
  setChance(() => 0);
  const picked: string[] = [];
  setNeighbours({ createReview: ({ title }) => void picked.push(title) });
  // In week 10, 'Known' is ruled out by its review and 'Planned' is not out yet. 'Old' is four
  // weeks old and is passed over although it stands before 'New', which is three weeks old and
  // still counts.
  const songs = [
    song({ title: 'Planned', status: 'scheduled', releasedWeek: 12 }),
    song({ title: 'Known', releasedWeek: 8 }),
    song({ title: 'Old', releasedWeek: 6 }),
    song({ title: 'New', releasedWeek: 7 }),
  ];
  useCareer(career({ week: 10, songs, reviews: [{ title: 'Known' } as Review] }));
  const events: WeeklyEventLog = [];
  reviewRecentSong(events);
  // Taken back before the assertion, so that a failure does not leave the stub in place for the
  // next test.
  setNeighbours({});
  expect([picked, events]).toMatchObject([['New'], [{ kind: 'info', parts: ['Review: New'] }]]);
});

test.each<[level: number, buzz: number, letters: number]>([
  [4, 1_000, 0],
  [5, 300, 0],
  [8, 1_000, 1],
])('level %i with %i buzz is asked for a verse: %i', (careerLevel, buzz, letters) => {
  setChance(() => 0);
  // Titan comes first and is the biggest, yet the letter is expected from Peer: at 1,000 buzz an
  // artist of 1,300 is within reach and one of 1,400 is not.
  for (const [name, size] of Object.entries({ Titan: 1_400, Peer: 1_300, Nobody: 199 })) {
    CHART_DATA.artists.push({ name, buzz: size } as never);
  }
  useCareer(career({ careerLevel, buzz }));
  checkRandomEvents();
  expect(state.emails).toHaveLength(letters);
  if (letters) {
    // With 1,000 buzz the offer is 10,400 + 3,000 = 13,400.
    const data = { offer: 1_300 * 8 + buzz * 3, artistBuzz: 1_300 };
    expect(state.emails[0]).toMatchObject({ sender: 'Peer', type: 'feature_request', data });
  }
});

/**
 * Seen from week 20, these defaults mean eight weeks on the list and four since the last review,
 * so a case that overrides neither is due for a review.
 */
const placement = (fields: Partial<PlaylistPlacement>): PlaylistPlacement => ({
  addedWeek: 12,
  lastReviewedWeek: 16,
  baselineWeekly: 10_000,
  pendingRelease: false,
  boostWeekly: 0,
  boostWeeksLeft: 0,
  boostWeeksTotal: 0,
  ...fields,
});
// The limits, in week 20: 3,500 streams are 35% of the baseline of 10,000 and stay, one fewer
// leaves. A review three weeks ago or an entry seven weeks ago protects even a song with 9
// streams.
test.each<[what: string, id: string, released: number, weekly: number, fields: object, stays: boolean]>([
  ['new music after a week', 'friday', 19, 9, { lastReviewedWeek: 18 }, true],
  ['new music after two', 'friday', 18, 9, {}, false],
  ['the radar after four weeks', 'radar', 16, 9, { lastReviewedWeek: 18 }, true],
  ['an audience that stays', 'hits', 2, 3_500, {}, true],
  ['one that leaves', 'hits', 2, 3_499, {}, false],
  ['one that leaves, between two reviews', 'hits', 2, 9, { lastReviewedWeek: 17 }, true],
  ['one that leaves early', 'hits', 2, 9, { addedWeek: 13 }, true],
])('a playlist keeps %s: %#', (_what, id, releasedWeek, weeklyStreams, fields, stays) => {
  // The id is listed twice on purpose: a song that stays must come out with it once, and one that
  // leaves must lose both.
  const single = song({
    releasedWeek,
    weeklyStreams,
    playlists: [id, id],
    playlistPlacements: { [id]: placement(fields) },
  });
  useCareer(career({ week: 20, songs: [single] }));
  reviewPlacements(single);
  expect(single.playlists).toEqual(stays ? [id] : []);
});

function finish(fields: Partial<Career>, figures: Partial<Week> = {}): void {
  useCareer(career({ week: 21, ...fields }));
  endWeek({ ...newWeek(), ...figures });
}

it('sums the week up from what it was, whatever the career does next', () => {
  // Both released songs have 900 streams this week, and the first of them is named on top. It is
  // no all-time first, because the other has 5,000 in total.
  const top = song({ title: '<3', weeklyStreams: 900, streams: 900 });
  const songs = [top, song({ weeklyStreams: 900, streams: 5_000 }), song({ status: 'unreleased' })];
  const weeklyEventsLog: WeeklyEventLog = [{ kind: 'good', parts: ['Look: ', { bold: '<3' }] }];
  // Fans go from 100 to 90, hence -10, and an income of 12.2 is reported as 13.
  finish({ songs, fans: 90, buzz: 4 }, { prevFans: 100, grossIncome: 12.2, weeklyEventsLog });
  expect(page.opened).toEqual([['summary']]);
  // These changes come after the week has ended. They would show up in the summary if it kept
  // references to the career or the song instead of values.
  state.fans = 0;
  top.title = 'Renamed';
  expect(weekSummary.value).toMatchObject({
    revenue: 13,
    fansDiff: -10,
    streams: 1_800,
    top: { title: '<3', isAllTimeFirst: false },
  });
  expect(state.weeklyReportHistory).toMatchObject([{ week: 21, streams: 1_800, events: ['Look: <3'] }]);
});

test.each([
  [false, -10],
  [true, 0],
])(
  'the review counts the change of the buzz, but on a break (%s) there is none',
  (isBuzzFrozen, buzzDiff) => {
    finish({ buzz: 5_021 }, { prevBuzz: 5_031, isBuzzFrozen });
    expect(weekSummary.value).toMatchObject({ buzzDiff });
  },
);

it('keeps twelve weeks, each once, and shows no summary while the police are there', () => {
  const report = (week: number) => ({
    week,
    revenue: 0,
    fansDiff: 0,
    buzzDiff: 0,
    events: [],
    streams: 0,
    listeners: 0,
  });
  // The reports cover weeks 10 to 21, and the career ends week 21 as well. The list must therefore
  // come out unchanged: no second report for 21, and week 10 not pushed out.
  const weeklyReportHistory = Array.from({ length: 12 }, (_, index) => report(10 + index));
  setNeighbours({ triggerPoliceEncounter: () => true });
  finish({ weeklyReportHistory }, { copEncounter: { name: 'Courier' } as never });
  expect(page.opened).toEqual([]);
  expect(state.weeklyReportHistory.map(({ week }) => week)).toEqual(
    weeklyReportHistory.map(({ week }) => week),
  );
  setNeighbours({});
});
