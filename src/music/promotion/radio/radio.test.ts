/*
 * Checks pitches, hosts, listener requests, bribes, the chart and the choice of tab through the
 * real game state. Each test starts a career with begin or useCareer, fixes the random numbers
 * where they matter, and lets fake timers bring the delayed answers. The recorded page tells which
 * toasts and modals came up. Expected sums rest on the stations' own data, so a changed fee or
 * reach changes them too.
 */
import { afterEach, beforeEach, describe, expect, it, test, vi } from 'vitest';
import { career, type PageRecord, recordPage, song, useCareer } from '../../../../testing/careers';
import { seededChance, setChance } from '../../../core/chance';
import type { Career } from '../../../core/record/career';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';
import { type RADIO_STATIONS, stationWith } from '../../../data/radio-stations';
import { switchView } from '../../../shell/router/switch-view';
import { APPROACHES, approachHost, doRadioInterview, isInvited } from './hosts';
import { addsWeek, executeListenerBoost } from './listener-request';
import { executePayola } from './payola';
import { pitchCooldown, processRadioSubmission } from './pitch';
import { switchRadioTab, tunedIn } from './tuned-in';

const [local, college, national, global] = ['local', 'college', 'national', 'global'].map(
  (id) => stationWith(id)!,
) as [Station, Station, Station, Station];
type Station = (typeof RADIO_STATIONS)[number];

let page: PageRecord;
beforeEach(() => {
  // A new record for each test, so toasts and modals of an earlier one don't count.
  page = recordPage();
  vi.useFakeTimers();
});
afterEach(() => {
  vi.useRealTimers();
  // Fixed draws would otherwise leak into the next test.
  setChance(Math.random);
});

/** A career with limited energy. */
function begin(one: Song, fields: Partial<Career> = {}): Song {
  // The given fields come last, so they win over the defaults.
  const tired = career({ week: 10, cash: 1_000_000, energy: 100, buzz: 1_000, songs: [one], ...fields });
  // Without this, the tests couldn't see energy being spent or running out.
  tired.settings.mogulInfiniteEnergy = false;
  useCareer(tired);
  return one;
}

/** Sets the next random numbers. After these, all are 0.5. */
function draw(...draws: number[]): void {
  // Each call replaces the whole queue, so numbers left from an earlier call are dropped. Without
  // arguments, every draw is 0.5.
  setChance(() => draws.shift() ?? 0.5);
}

const lastToast = () => page.toasts.at(-1)?.title;
/**
 * Long enough for both delays: 1,800 ms for a pitch and 2,000 ms for a bribe. A longer delay in
 * either file needs a larger number here.
 */
const hearAnswer = () => vi.advanceTimersByTime(2_000);

describe('a pitch', () => {
  // The columns are quality, relations, draws and the expected rotation. Quality 60 alone needs a
  // first draw below 0.6, then one below 0.3 for Medium and one below 0.15 for Heavy. A relation
  // of 51 lifts the odds to 0.85, and one of 100 to 1.1, which even 0.999 can't miss.
  it.each([
    ['passes a weak song', 60, {}, [0.6], undefined],
    ['plays it a little', 60, {}, [0.59, 0.3, 0.15], ['Light', 3]],
    ['plays it more', 60, {}, [0.59, 0.29, 0.15], ['Medium', 5]],
    ['plays it all day, whatever the draw before said', 60, {}, [0.59, 0.9, 0.14], ['Heavy', 8]],
    ['thinks better of whom the host knows', 60, { local: 51 }, [0.84, 0.9, 0.9], ['Light', 3]],
    ['never says no to the best', 60, { local: 100 }, [0.999, 0.9, 0.9], ['Light', 3]],
  ] as const)('%s', (_what, quality, djs, draws, rotation) => {
    const single = begin(song({ quality }));
    state.radio.djs = { ...djs };
    draw(...draws);
    expect(processRadioSubmission('local', String(single.id))).toBe(true);
    // The fee of 50 is gone at once, while the song isn't on the air yet.
    expect([state.cash, single.radioRotation]).toEqual([999_950, undefined]);
    hearAnswer();
    const { level, weeksLeft } = single.radioRotation ?? {};
    expect([level, weeksLeft]).toEqual(rotation ?? [undefined, undefined]);
    // An accepted song brings 1 * 10 buzz and 1,000 * 2 streams at this station, whatever its
    // level.
    expect([state.buzz, single.streams, state.posts.length]).toEqual(
      rotation ? [1_010, 2_000, 1] : [1_000, 0, 0],
    );
    expect(page.opened).toEqual([
      ['radioVerdict', { stationId: 'local', title: single.title, level: rotation?.[0] ?? null }],
    ]);
  });

  it('has six weeks between it and the next, whatever came of it', () => {
    // Quality 0 without any bonus gives odds of 0, so the station refuses for certain. The cash
    // covers exactly two pitches.
    const single = begin(song({ quality: 0 }), { cash: 100 });
    expect(processRadioSubmission('local', single.id)).toBe(true);
    hearAnswer();
    state.week = 15;
    expect([processRadioSubmission('local', single.id), state.cash]).toEqual([false, 50]);
    expect(page.toasts.at(-1)?.message).toBe('Wait 1 more week before pitching to Local FM again.');
    // The cooldown belongs to one station. The other one refuses only for lack of cash.
    expect([pitchCooldown(college), processRadioSubmission('college', single.id)]).toEqual([0, false]);
    expect(lastToast()).toBe('Broke');
    state.week = 16;
    expect([processRadioSubmission('local', single.id), state.cash]).toEqual([true, 0]);
    expect([processRadioSubmission('local', 'gone'), lastToast()]).toEqual([false, 'Pitch Unavailable']);
  });

  it('takes a song from the station that plays it', () => {
    const single = begin(
      song({ quality: 100, radioRotation: { id: 'local', level: 'Light', weeksLeft: 1 } }),
    );
    // The first draw accepts the song, and the other two miss Medium and Heavy.
    draw(0, 0.9, 0.9);
    processRadioSubmission('college', single.id);
    hearAnswer();
    expect(single.radioRotation).toEqual({ id: 'college', level: 'Light', weeksLeft: 3 });
  });
});

test.each([
  ['the song is gone', () => (state.songs = [])],
  ['another career runs', () => useCareer(career({ cash: 7, buzz: 3, songs: [song({ id: 1 })] }))],
])('nobody hears of an answer when %s', (_when, happens) => {
  // At quality 100 the pitch is sure to succeed, so a missing rotation can only mean that the
  // answer never came.
  const single = begin(song({ id: 1, quality: 100 }));
  processRadioSubmission('local', 1);
  executePayola(local, single);
  happens();
  // Taken after the event, so that only what the answers change can make a difference.
  const { cash, buzz } = state;
  hearAnswer();
  expect([state.cash, state.buzz, state.posts, page.opened]).toEqual([cash, buzz, [], []]);
  // The new career has a song with the same id, so finding a song by id isn't enough to tell the
  // careers apart.
  expect([single.radioRotation, state.songs[0]?.radioRotation]).toEqual([undefined, undefined]);
});

describe('a host', () => {
  const [dinner, gift, session] = APPROACHES as [Way, Way, Way];
  type Way = (typeof APPROACHES)[number];

  // The columns are the energy and cash left after one approach, then the least and the most that
  // it can add to the relation.
  it.each([
    [dinner, 80, 1_000_000, 5, 10],
    [gift, 100, 994_000, 15, 25],
    [session, 100, 995_500, 8, 14],
  ])('can be won: $name', (way, energy, cash, least, most) => {
    begin(song());
    draw(0);
    approachHost(national, way);
    expect([state.energy, state.cash, state.radio.djs.national]).toEqual([energy, cash, least]);
    draw(0.999);
    approachHost(national, way);
    // The first approach drew the least and this one the most, so the relation is their sum.
    expect(state.radio.djs.national).toBe(least + most);
    // Only 2 points are left up to the limit of 100, and the message has to name those 2, not the
    // amount drawn.
    state.radio.djs.national = 98;
    approachHost(national, way);
    expect(state.radio.djs.national).toBe(100);
    expect(page.toasts.at(-1)!.message).toContain('+2%');
    approachHost(national, way);
    expect(state.radio.djs.national).toBe(100);
  });

  it('costs what the player has', () => {
    // One short of the 20 energy for a dinner, and one short of the 2,000 for a gift.
    begin(song(), { energy: 19, cash: 1_999 });
    expect(() => approachHost(local, dinner)).toThrow('You need 20 Energy for this.');
    expect(() => approachHost(local, gift)).toThrow('Need $2.0K.');
    expect(() => doRadioInterview(local, { buzz: 50, relation: 8 })).toThrow('at least 30 Energy');
    // A refused approach takes nothing.
    expect([state.energy, state.cash, state.radio.djs]).toEqual([19, 1_999, {}]);
  });

  it('invites whom they know, every four weeks', () => {
    begin(song(), { week: 3 });
    const invitedIn = (week: number) => {
      state.week = week;
      return isInvited(national);
    };
    expect(invitedIn(10)).toBe(false);
    state.radio.djs.national = 30;
    // The last call leaves the career in week 10, and the interview below counts from there: week
    // 13 is too early, week 14 is not.
    expect([3, 4, 10].map(invitedIn)).toEqual([false, true, true]);
    doRadioInterview(national, { buzz: 150, relation: 9 });
    expect([state.buzz, state.energy, state.radio.djs.national]).toEqual([1_150, 70, 39]);
    expect([10, 13, 14].map(invitedIn)).toEqual([false, false, true]);
  });
});

test('listeners ask once for a song, and it stays a week longer', () => {
  const single = begin(
    song({ radioRotation: { id: 'local', level: 'Light', weeksLeft: 3 }, weeklyStreams: 10 }),
  );
  draw();
  executeListenerBoost(single, local);
  expect([single.weeklyStreams, single.streams, single.radioRotation?.weeksLeft]).toEqual([3_010, 3_000, 4]);
  expect(() => executeListenerBoost(single, local)).toThrow('only be run once');
  // Eight weeks is the longest rotation, so the boost works here but adds no week.
  single.radioRotation = { id: 'college', level: 'Heavy', weeksLeft: 8 };
  expect(addsWeek(single)).toBe(false);
  executeListenerBoost(single, college);
  expect([single.radioRotation.weeksLeft, state.cash]).toEqual([8, 999_500]);
});

test.each([
  ['works', global, 0.2, 1_000, [875_000, 1_050, 'Heavy']],
  ['is found out', global, 0.19, 1_000, [250_000, 500, undefined]],
  ['ruins a newcomer', local, 0, 200, [998_500, 0, undefined]],
])('a bribe %s', (_how, station, luck, buzz, after) => {
  const single = begin(song(), { buzz });
  draw(luck);
  executePayola(station, single);
  hearAnswer();
  expect([state.cash, state.buzz, single.radioRotation?.level]).toEqual(after);
  expect(state.posts[0]?.user).toBe(after[2] ? undefined : 'SMZ');
  state.cash = 10;
  expect(() => executePayola(station, single)).toThrow('Not enough cash for the bribe.');
});

test('the chart has ten places, with the player anywhere but last', () => {
  const single = begin(
    song({ title: 'Low Tide', radioRotation: { id: 'global', level: 'Heavy', weeksLeft: 2 } }),
  );
  const places = new Set<number>();
  // A fixed seed gives the same 200 charts in every run.
  setChance(seededChance(3));
  for (let week = 0; week < 200; week++) {
    switchRadioTab('charts');
    const { chart } = tunedIn.value;
    expect(new Set(chart.map(({ artist }) => artist)).size).toBe(10);
    // A missing song would give place 0, which the list below doesn't allow.
    places.add(chart.findIndex(({ title, level }) => title === single.title && level === 'Heavy') + 1);
  }
  // The default sort compares text, which is right for single digits.
  expect([...places].sort()).toEqual([1, 2, 3, 4, 5, 6, 7, 8, 9]);
});

test('who has the radio on sees the stations when the answer comes', () => {
  const single = begin(song());
  switchRadioTab('airplay');
  processRadioSubmission('local', single.id);
  hearAnswer();
  expect(tunedIn.value.tab).toBe('airplay');
  switchView('radio');
  // The cooldown of the first pitch has to be over, or the second would be refused.
  state.week += 6;
  single.radioRotation = null;
  processRadioSubmission('local', single.id);
  hearAnswer();
  expect(tunedIn.value.tab).toBe('stations');
});
