/*
 * Plays a career week by week and checks what the festivals do to it: milestones, answers,
 * bookings, standing and the limits on stored lists. `nextWeek` moves week and date together and
 * then runs `fesWeeklyTick`, and `playTo` repeats that. Tests about jail set week and date by hand
 * instead, so the tick for those weeks doesn't run. Numbers passed to `playTo` are weeks of the
 * career, while the mails name positions on the calendar of 52.
 */
import { beforeEach, expect, test } from 'vitest';
import { career, type PageRecord, recordPage, useCareer } from '../../../testing/careers';
import { dateOfNextWeek, gameDay } from '../../core/calendar';
import { atLuck, seededChance, withChance } from '../../core/chance';
import { CHART_DATA } from '../../core/chart-world';
import { rehydrate } from '../../core/saving/rehydrate';
import { state } from '../../core/state';
import { fesConfirmDecline, fesSubmit } from './apply';
import { fesById } from './catalogue.data';
import { fesPendingNight } from './night/night';
import { fesOdds } from './pull';
import { fesEnsure, fesEntry, standingWith } from './record';
import { fesWeeklyTick } from './season';
import { fesStatusChip } from './status';

let page: PageRecord;

beforeEach(() => {
  page = recordPage();
  useCareer(career({ date: gameDay(2027), week: 1, fans: 250_000, buzz: 2_000, genre: 'Neo-Soul' }));
});

function nextWeek(): void {
  // The old date is kept before it moves on, because the tick handles the positions after `since`
  // up to the new date.
  const since = state.date;
  state.week += 1;
  state.date = dateOfNextWeek(since, state.week);
  fesWeeklyTick(since);
}

const playTo = (week: number): void => {
  while (state.week < week) nextWeek();
};

test('each festival has its weeks, also those that no week of the game falls on', () => {
  playTo(49);
  const weekOf = (fid: string) =>
    ['applications', 'decision', 'preview', 'event'].map(
      (phase) => state.fes.processedMilestones[`2027:${fid}:${phase}`],
    );
  // A step on a skipped position falls due in the next week that passes it. Thunder plays at
  // position 20, so its show is recorded in week 19, which stands at 21.
  expect(['sxse', 'thunder', 'pallaz', 'nye'].map(weekOf)).toEqual([
    [2, 7, 9, 10],
    [10, 15, 18, 19],
    [22, 27, 30, 31],
    [40, 44, 47, 48],
  ]);
  // Nobody applied, so `fesEnsure` let each open application expire in the week of its decision.
  expect(state.fes.entries.every(({ status }) => status === 'missed')).toBe(true);
  expect(state.fes.entries).toHaveLength(14);
});

test('a festival answers by the odds of the application, and gives the slot of the day', () => {
  playTo(2);
  expect(page.toasts.at(-1)).toMatchObject({ title: '🎪 SXSE', kind: 'info' });
  expect(state.emails[0]!.body).toMatch(/close in four weeks.* in week 7\./);
  fesSubmit('sxse');
  expect(page.toasts.at(-1)).toMatchObject({ title: 'Submitted', message: 'SXSE — decision in week 7.' });
  fesSubmit('sxse');
  expect(page.toasts.at(-1)?.title).toBe('Closed');

  const { odds } = fesEntry('sxse')!;
  // Without fans, today's odds drop below those stored with the application.
  state.fans = 0;
  playTo(6);
  expect(fesOdds(fesById('sxse')!)).toBeLessThan(odds);
  // The draw lands right on the stored odds, which still counts as a yes because the comparison is
  // `<=`. Today's lower odds would have turned it into a refusal.
  atLuck(odds / 100, nextWeek);
  expect(fesEntry('sxse')).toMatchObject({ status: 'accepted', slot: 'Undercard' });
  // A yes moves the standing by 1 and adds a sixth of the prestige, rounded down, to the buzz.
  expect([standingWith('sxse'), state.buzz]).toEqual([1, 2_010]);
  expect(state.emails[0]).toMatchObject({ subject: 'You’re In — South by Southeast 2027', type: 'festival' });
  expect(state.emails[0]!.body).toContain('Gates: week 11');
  // Gates open at position 11, which is week 10 of the game.
  playTo(10);
  expect(fesEntry('sxse')?.status).toBe('awaiting_night');
  playTo(49);
  // Week 49 belongs to 2028, so the year has to be given. The show nobody played has been closed
  // with the default result and score.
  expect(fesEntry('sxse', 2027)).toMatchObject({ status: 'performed', result: 'solid', score: 50 });
});

// The first case runs the weekly tick during the break. The second jumps to March 8 without one,
// so the booking has to catch up later.
test.each([
  ['in a break', () => nextWeek()],
  ['in jail', () => Object.assign(state, { week: 10, date: gameDay(2027, 2, 8) })],
])('a booking whose week comes %s waits for the artist', (_where, passWeek) => {
  playTo(2);
  fesSubmit('sxse');
  playTo(9);
  // The festival already decided in week 7 by chance. Setting the booking by hand makes the test
  // independent of that, and the standing is read only afterwards.
  Object.assign(fesEntry('sxse')!, { status: 'accepted', slot: 'Undercard' });
  const standing = standingWith('sxse');
  state.careerEvolution = { break: { active: true, type: 'full', remainingWeeks: 5 } } as never;
  passWeek();
  expect(fesPendingNight()).toBeNull();
  state.careerEvolution = undefined;
  expect([fesPendingNight(), fesEntry('sxse')?.status, standingWith('sxse')]).toEqual([
    'sxse',
    'awaiting_night',
    standing,
  ]);
});

test('a festival remembers who turned it down', () => {
  playTo(29);
  fesConfirmDecline('pfn');
  fesConfirmDecline('pfn');
  fesConfirmDecline('nation');
  // Both values lie above the floor of −4, so the limit in `standingWith` hides nothing.
  expect(['pfn', 'nation'].map(standingWith)).toEqual([-2, -1]);
  expect(fesEntry('pfn')?.status).toBe('declined');
});

test('after a week in jail every further week counts', () => {
  playTo(36);
  // In jail, the date moves on without the usual step at the end of the month, so October begins a week late.
  state.week += 1;
  state.date = gameDay(2027, 8, 29);
  // With the calendar one week behind, week 41 stands where week 40 normally does, and that is
  // when applications for this festival open.
  playTo(41);
  expect(fesEntry('nye')?.status).toBe('open');
});

test('whoever sits in jail while a festival decides finds its window closed', () => {
  playTo(6);
  state.week = 8;
  state.date = gameDay(2027, 1, 22);
  // February 22 is at position 9, past the decision at 7. No tick has run, so this call alone
  // closes the window.
  fesEnsure();
  expect(fesEntry('sxse')?.status).toBe('missed');
});

test('whoever applied before and never got an answer is told so', () => {
  playTo(2);
  fesSubmit('sxse');
  playTo(6);
  state.week = 8;
  state.date = gameDay(2027, 1, 22);
  // The stored status is still "submitted"; the label is worked out from the calendar.
  expect(fesStatusChip(fesEntry('sxse')!).label).toBe('No answer');
});

test('ten years leave no application open for ever, and keep the desk small', () => {
  // With no artists the lineup is empty, so the news about a booked act must cope with undefined.
  CHART_DATA.artists = [];
  withChance(seededChance(7), () => {
    for (let week = 2; week <= 480; week++) {
      nextWeek();
      // Skipping every third week delays some applications, but the window is long enough that
      // none is missed.
      for (const { fid, status } of [...state.fes.entries]) if (status === 'open' && week % 3) fesSubmit(fid);
    }
  });
  const { entries, news, processedMilestones } = fesEnsure();
  const statuses = new Set(entries.filter(({ year }) => year < 2036).map(({ status }) => status));
  expect([...statuses].sort()).toEqual(['performed', 'rejected']);
  // Fourteen festivals in ten years make 140 entries, exactly the limit. The news is cut at its
  // own limit of 70.
  expect([entries.length, news.length]).toEqual([140, 70]);
  // Fourteen festivals with four steps make 56 keys a year, and only this year and the last are
  // kept.
  expect(Object.keys(processedMilestones).length).toBeLessThanOrEqual(112);
});

test('older articles are one text', () => {
  const stored = JSON.parse(JSON.stringify(career()));
  stored.fes = {
    news: [
      { id: 'fn1', fname: 'Moachella', body: 'One.\n\n\n\nTwo.' },
      null,
      { id: 'fn2', standfirst: 'Short' },
      { headline: 'Nobody can open this' },
    ],
  };
  useCareer(rehydrate(1, stored));
  const { news, entries } = fesEnsure();
  // The extra empty lines leave no empty block, and an article without a body uses its standfirst.
  // The null and the article without an id are gone.
  expect(news.map(({ blocks }) => blocks)).toEqual([[{ p: 'One.' }, { p: 'Two.' }], [{ p: 'Short' }]]);
  expect(news.map(({ headline }) => headline)).toEqual(['Moachella', 'Festival update']);
  expect(entries).toEqual([]);
});
