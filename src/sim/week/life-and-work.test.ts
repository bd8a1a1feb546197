/*
 * Checks what a week costs and brings apart from streaming income: upkeep and forced sales, jobs,
 * tours and radio plays. The play helper starts a career in week 9, runs one phase on a new week,
 * and returns its event lines as text. Further effects are read from the shared state, and opened
 * screens from a page record that is renewed before each test.
 */
import { beforeEach, expect, it, test } from 'vitest';
import { career, type PageRecord, recordPage, song, useCareer } from '../../../testing/careers';
import type { Career } from '../../core/record/career';
import type { Job } from '../../core/record/life';
import { makeTour } from '../../core/record/tour';
import { state } from '../../core/state';
import { payUpkeep, work } from './life-and-work';
import { newWeek } from './week';

let page: PageRecord;
beforeEach(() => {
  page = recordPage();
});

const asset = (name: string, price: number, upkeep: number) =>
  ({ id: name, name, price, upkeep, type: 'car', img: '' }) as const;

/**
 * The type is taken from work, but payUpkeep has the same signature and is passed here, too.
 */
const play = (fields: Partial<Career>, phase: typeof work) => {
  useCareer(career({ week: 9, ...fields }));
  const week = newWeek();
  phase(week);
  return week.weeklyEventsLog.map(({ parts }) => parts.join(''));
};

// The limit itself is still allowed: -9,000 less 1,000 sells nothing, one dollar more does. The
// car then brings 40 percent of 1,000,000. The last row has no upkeep at all, yet its old debt is
// enough for a sale.
test.each<[cash: number, upkeep: number, left: number, kept: string[], opened: number]>([
  [2_000, 3_000, -1_000, ['Boat', 'Car'], 0],
  [-9_000, 1_001, -10_001 + 400_000, ['Boat'], 1],
  [-9_000, 1_000, -10_000, ['Boat', 'Car'], 0],
  [-10_001, 0, -10_001 + 400_000, ['Boat'], 1],
])('with %i dollars and an upkeep of %i', (cash, upkeep, left, kept, opened) => {
  // The car stands second, so a sale that went by position instead of price would show.
  const assets = [asset('Boat', 5_000, upkeep), asset('Car', 1_000_000, 0)];
  // What lies at the bank doesn't help.
  play({ cash, assets, bank: { ...career().bank, current: 1e6 } }, payUpkeep);
  expect([state.cash, state.assets.map(({ name }) => name), page.opened.length]).toEqual([
    left,
    kept,
    opened,
  ]);
  // The 400,000 from a forced sale changes the cash without a row in the ledger.
  expect(state.transactions.map(({ amount }) => amount)).toEqual(upkeep ? [-upkeep] : []);
});

it('pays the last week of a job, then it is history', () => {
  // Has salary instead of wage, as older jobs do, so this also covers the fallback in doJob. The
  // total is 600 + 300.
  const job = { name: 'Barista', salary: 300, weeksLeft: 1, earned: 600 } as unknown as Job;
  const lines = play({ job, jobHistory: [] }, work);
  expect([state.job, state.jobHistory[0]?.totalEarned]).toEqual([null, 900]);
  expect(lines).toEqual([
    'Job Income (Barista): +$300',
    '✅ Job Complete: Barista — Final payment received!',
  ]);
});

/**
 * Careers here are in week 9: an unplayed stop(9) is due now, stop(10) in the week that follows,
 * and stop(12) later.
 */
const stop = (scheduledWeek: number, performed = false) => ({
  scheduledWeek,
  performed,
  status: 'scheduled',
});
// Morale drops by 10 but not below 0, so 5 becomes 0, and at 0 the line no longer mentions the
// crew. Rows with null stay silent because a show was just played, or because the automatic tour
// plays one as soon as week 10 begins.
test.each<[what: string, tour: object, line: string | null, morale: number]>([
  ['on sale', { phase: 'selling' }, 'Tour tickets are selling (Week 1)...', 100],
  ['with a show due', { schedule: [stop(9)], morale: 5 }, 'Due shows are waiting. Crew morale dropped.', 0],
  ['that was forgotten long ago', { schedule: [stop(9)], morale: 0 }, 'Due shows are waiting.', 0],
  [
    'between shows',
    { schedule: [stop(9, true), stop(12)], morale: 80 },
    'Tour rest / travel week. Upcoming dates remain scheduled.',
    80,
  ],
  ['after a show', { schedule: [stop(9, true), stop(12)], showsThisWeek: 1 }, null, 100],
  ['that plays its next show by itself', { schedule: [stop(10)], autoRun: true }, null, 100],
  ['at its end', { schedule: [stop(9, true)] }, 'Tour finished! Click Complete on dashboard.', 100],
])('a tour %s', (_what, tour, line, morale) => {
  const lines = play({ tour: makeTour({ phase: 'on_road', ...tour }) }, work);
  expect([lines, state.tour?.morale]).toEqual([line ? [line] : [], morale]);
});

test('a tour on sale says when its first show is due, also if it plays by itself later', () => {
  // Takes the last line, since the notice about due shows follows the one about ticket sales. Week
  // 10 counts as due because the player reads this in the new week.
  const last = (due: number) =>
    play({ tour: makeTour({ phase: 'selling', schedule: [stop(due)] as never, autoRun: true }) }, work).at(
      -1,
    );
  expect([last(11), last(10)]).toEqual([
    'Tour tickets are selling (Week 1)...',
    'Shows are due. Begin performances.',
  ]);
});

test('an automatic tour that a career break stops is told to rest', () => {
  // The same tour stays silent in the table above. Here the break keeps it from playing in week
  // 10, so the rest line must appear.
  const tour = makeTour({ phase: 'on_road', schedule: [stop(10)] as never, autoRun: true });
  const careerEvolution = { break: { active: true, type: 'short', remainingWeeks: 3 } } as never;
  expect(play({ tour, careerEvolution }, work)).toEqual([
    'Tour rest / travel week. Upcoming dates remain scheduled.',
  ]);
});

it('plays a song in rotation until its weeks are over', () => {
  const single = song({ radioRotation: { id: 'local', level: 'Heavy', weeksLeft: 1 }, weeklyStreams: 100 });
  const unknown = song({ radioRotation: { id: 'pirate', level: 'Heavy', weeksLeft: 1 } });
  play({ songs: [single, unknown] }, work);
  // The bounds are 0.8 and 1.2 times 14,000 plays, the range that chance allows, on top of the 100
  // streams from before.
  expect(single.weeklyStreams).toBeGreaterThanOrEqual(100 + 11_200);
  expect(single.weeklyStreams).toBeLessThan(100 + 16_800);
  // An unknown station ends playOnAir before the countdown, so that rotation keeps its last week.
  expect([single.radioRotation, unknown.radioRotation?.weeksLeft]).toEqual([null, 1]);
});
