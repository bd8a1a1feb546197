/*
 * Puts junk into every list that a career can hold and checks that the career still loads, plays a
 * week and can be prepared for saving. `lists` gathers the chart lists, the lists of the career
 * itself and those inside its records, each with a way to find the objects that hold it. Each case
 * spoils all holders of one list in a fresh copy from `storedCareer` and hands the copy to
 * `playOn`. The wiring imported at the top registers what loading and playing need.
 */
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { neverIdle } from '../../testing/never-idle';
import { richCareer } from '../../testing/showcase';
import { onCareerRead } from '../boot/load-career';
import { seededChance, setChance } from '../core/chance';
import { splitStateForSave } from '../core/images/take-pictures-out';
import type { Career } from '../core/record/career';
import { type CareerList, careerLists, recordLists } from '../core/record/career-lists';
import { rehydrate } from '../core/saving/rehydrate';
import { CURRENT_VERSION } from '../core/slots/envelope';
import { replaceState, state } from '../core/state';
import type { JsonRecord } from '../platform/store/json';
import { processNextWeek } from '../sim/week/play-week';
import '../../testing/made-up/drawn-cards';
import './features';
import './load';
import './release';
import './week';

beforeAll(() => {
  vi.useFakeTimers();
  neverIdle();
  vi.spyOn(console, 'info').mockImplementation(() => {});
  // Seeded, so that a week that fails on some junk fails again in the next run.
  setChance(seededChance(61));
});
afterAll(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
  setChance(Math.random);
});

type List = Pick<CareerList<unknown, unknown>, 'read' | 'write'>;

/**
 * The three chart lists stand in `chartHistory` under plain names. This gives them the same `read`
 * and `write` as the registered lists, so one test serves both.
 */
const chart = (name: string): List => ({
  read: (charts) => (charts as never)[name],
  write: (charts, weeks) => Object.assign(charts, { [name]: weeks }),
});

/** Every list of the career, and the records that contain it. */
const lists: [name: string, list: List, holders: (career: object) => object[]][] = [
  ...['hot100', 'top200', 'artists'].map((name): (typeof lists)[0] => [
    name,
    chart(name),
    (career) => [(career as Career).chartHistory],
  ]),
  ...careerLists().map((list): (typeof lists)[0] => [list.name, list, (career) => [career]]),
  ...recordLists.flatMap(({ name, read, inner, innerValues }) =>
    [...inner, ...innerValues].map((list): (typeof lists)[0] => [`${name}, ${list.name}`, list, read]),
  ),
];

/** New each time, because a career keeps what it can read, and may freeze it. */
const junk = () => [null, 'text', 7, [], {}];

test.each(lists)('nothing that stands in "%s" stops a career', (_name, { read, write }, holders) => {
  // Junk stands on both sides, so code that looks only at the first or the last entry meets it
  // too. The good entries between them keep the list in use.
  const spoil = [
    (holder: object) => write(holder, [...junk(), ...read(holder), ...junk()]),
    (holder: object) => write(holder, 'no list' as never),
  ];
  for (const spoilt of spoil) {
    // A new copy for each kind of damage, so the second doesn't build on the first.
    const career = storedCareer();
    for (const holder of holders(career)) spoilt(holder);
    playOn(career);
  }
});

let stored = '';

function storedCareer(): JsonRecord {
  const ownedLabel = { name: 'Undertow', roster: [{ name: 'Silt' }] };
  // The rich career is built and turned into text once. Parsing that text gives each caller
  // objects of its own, in the form that storage would return.
  stored ||= JSON.stringify({ ...richCareer(), ownedLabel });
  return JSON.parse(stored);
}

/** Loads the career, plays a week and stores it again. Any logged error fails the test. */
function playOn(career: JsonRecord): void {
  const { week } = career;
  replaceState(rehydrate(CURRENT_VERSION, career));
  onCareerRead.run();
  expect(processNextWeek()).toBe(true);
  expect(state.week).toBe(Number(week) + 1);
  // Work that the week put off runs now, while its errors still count for this case.
  vi.runAllTimers();
  // Junk that survived the week must not break the preparation for saving either.
  splitStateForSave(state);
}
