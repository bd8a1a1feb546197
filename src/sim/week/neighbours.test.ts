/*
 * Checks that a week survives a neighbour that throws or answers with something that is not a
 * finite number. Importing the wiring connects the real neighbours; each test then replaces them
 * through `setNeighbours`, loads a career busy enough to call them all, and plays one week. The
 * state and the logged errors show what came of it.
 */
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { useCareer } from '../../../testing/careers';
import { richCareer } from '../../../testing/showcase';
import { setChance } from '../../core/chance';

import { blankCareer, type Career } from '../../core/record/career';
import { makeTour } from '../../core/record/tour';
import { state } from '../../core/state';
import '../../wiring/week';
import { type Neighbours, neighbours, setNeighbours } from './neighbours';
import { processNextWeek } from './play-week';

beforeAll(() => {
  vi.spyOn(console, 'info').mockImplementation(() => {});
  // Makes every random event happen.
  setChance(() => 0);
});
// The source of chance is shared, so the real one is put back afterwards.
afterAll(() => setChance(Math.random));

/** An artist whose week calls all neighbours. */
function busyCareer(): Career {
  const career = richCareer();
  // Takes the first song of each status. The showcase career must have both, since the result is
  // used unchecked.
  const [unheard, newest] = ['unreleased', 'released'].map(
    (status) => career.songs.find((song) => song.status === status)!,
  );
  newest!.releasedWeek = career.week;
  // Scheduled for the current week, so that it is due in the week the test plays.
  const teaser = { songId: unheard!.id, type: 'lyric', title: 'Soon', scheduledWeek: career.week };
  return {
    ...career,
    buzz: 1e9,
    reviews: [],
    label: { ...career.label, signed: true, relationship: 90 },
    tour: makeTour({ phase: 'selling' }),
    job: { name: 'Courier', isIllegal: true, risk: 100, wage: 10, weeksLeft: 5, earned: 0 } as Career['job'],
    scheduledVideos: [teaser as never],
    merch: career.merch.map((item) => ({ ...item, unitCost: undefined, vinylData: {} })),
  };
}

/** These two end the week, so the other neighbours are not called. */
const ENDS: Partial<Record<keyof Neighbours, Partial<Career>>> = {
  processJailWeek: { jail: { ...blankCareer().jail, active: true, sentence: 3 } },
  triggerDeathSequence: { deathDate: { year: 2000, month: 0 } },
};

/** Keep the real `sellMerch`, because it calls another neighbour for each record sold. */
const { sellMerch } = neighbours;

test.each(Object.keys(neighbours) as (keyof Neighbours)[])('the week goes on when %s fails', (name) => {
  const report = vi.spyOn(console, 'error').mockImplementation(() => {});
  setNeighbours({
    sellMerch,
    // Stands after `sellMerch` on purpose: when `name` is "sellMerch", the later key wins and the
    // failing version replaces the real one.
    [name]: () => {
      throw new Error('nobody at home');
    },
  });
  const { week } = useCareer({ ...busyCareer(), ...ENDS[name] });
  // An inmate or a dead artist must not get an ordinary week instead.
  const goesOn = !(name in ENDS);
  expect(processNextWeek()).toBe(goesOn);
  // `Number(goesOn)` is 1 or 0, so an ordinary week moves the count on by one and an ended one
  // leaves it alone.
  expect(state.week).toBe(week + Number(goesOn));
  // A neighbour may fail several times in a week, hence the set. It also proves that the named
  // neighbour was called at all, and that no other one failed.
  expect(new Set(report.mock.calls.map(([line]) => line))).toEqual(new Set([`[the week] "${name}" failed`]));
  report.mockRestore();
});

test.each<Partial<Neighbours>>([
  { getForceHitWeeklyTarget: () => Number.POSITIVE_INFINITY },
  { sellMerch: () => Number.NaN },
])('what is no figure never gets into a career: %o', (joined) => {
  const report = vi.spyOn(console, 'error').mockImplementation(() => {});
  setNeighbours(joined);
  useCareer(busyCareer());
  expect(processNextWeek()).toBe(true);
  expect(state.songs.filter(({ streams }) => !Number.isFinite(streams))).toEqual([]);
  expect(state.cash).toSatisfy(Number.isFinite);
  // Without this, the test would also pass if the week never asked for the bad figure.
  expect(report).toHaveBeenCalled();
  report.mockRestore();
});
