/*
 * Checks how a single goes from the vault to its release, at once or in a planned week, and how
 * release dates and years are worked out. The tests share the global career state: useCareer has
 * to fill it before a release function runs, and the expectations then read the song, the cash,
 * the posts and the recorded toasts. A week passes here by setting state.week by hand and calling
 * releaseScheduledSingles.
 */
import { afterEach, beforeEach, expect, it, test } from 'vitest';
import { career, type PageRecord, recordPage, song, useCareer } from '../../../testing/careers';
import { dateOfNextWeek } from '../../core/calendar';
import { setChance } from '../../core/chance';
import { emptyChartWorld, replaceChartWorld } from '../../core/chart-world';
import type { Song } from '../../core/record/song';
import { Refusal } from '../../core/refusal';
import { state } from '../../core/state';
import type { WeeklyEventLog } from '../../sim/week/week';
import { cancelScheduledSingle, dropSingle, releaseScheduledSingles, scheduleSingle } from './plan-single';
import {
  cvtGameReleaseYear,
  cvtRepairReleaseTimeline,
  cvtScheduledReleaseLabel,
  dayInWeeks,
} from './release-date';

let page: PageRecord;
// A fresh page record keeps toasts of an earlier test out of the expectations, and the empty chart
// world does the same for chart artists.
beforeEach(() => {
  page = recordPage();
  replaceChartWorld(emptyChartWorld());
});
// Puts the ordinary random source back, so that one set during a test can't reach the next.
afterEach(() => setChance(Math.random));

/**
 * Returns the same object that the career holds. That is why a test can change the song directly,
 * for example to let a guest answer, and can see what a release wrote into it. The default cash is
 * exactly the price of the copies.
 */
function withSong(fields: Partial<Song>, cash = 5_000): Song {
  const single = song({ id: 7, title: 'Glass Tide', status: 'unreleased', ...fields });
  useCareer(career({ week: 10, date: new Date(2021, 0, 1), cash, songs: [single] }));
  return single;
}

const onDisc = { digital: false, physical: true };

it('drops a single with its copies for the last dollar, and never twice', () => {
  const single = withSong({});
  dropSingle(7, onDisc);
  // The player asked for no downloads, yet hasDigital ends up true, so the value that dropSingle
  // assigns first is not the final one. The cash goes from 5,000 to 0: having exactly the price is
  // enough.
  expect([single.status, single.hasDigital, single.hasPhysical, state.cash]).toEqual([
    'released',
    true,
    true,
    0,
  ]);
  // The pressing costs are booked as 'nowhere', so paying them leaves no transaction.
  expect(state.transactions).toEqual([]);
  // The 90 streams are a marker. Both calls below return early because the song is already out, so
  // neither the status nor the marker may change.
  single.streams = 90;
  dropSingle(7, { digital: true, physical: false });
  scheduleSingle(7, 4);
  expect([single.status, single.streams]).toEqual(['released', 90]);
});

it('also releases a song whose release was scrapped after a leak', () => {
  const single = withSong({ status: 'scrapped' });
  scheduleSingle(7, 4);
  cancelScheduledSingle(7);
  expect(single.status).toBe('unreleased');
  // Cancelling has left the song 'unreleased', so the scrapped status is set again to test the
  // direct drop from it too.
  single.status = 'scrapped';
  dropSingle(7, { digital: true, physical: false });
  expect(single.status).toBe('released');
});

it('says that the track is live, also for the first one, and announces it', () => {
  withSong({});
  dropSingle(7, onDisc);
  expect(page.toasts.at(-1)).toMatchObject({ title: 'Released', message: 'Track is now live!' });
  expect(state.posts[0]?.text).toBe('New drop "Glass Tide" out now on all platforms! 🎵');
  expect(state.unreadCards).toHaveLength(1);
});

// With $9,000 only the guest can stop the release. With $4,999 a single dollar is missing, and the
// payment has to fail before the song is touched.
test.each<[what: string, fields: Partial<Song>, cash: number, title: string]>([
  ['a guest who has not answered', { mateApprovalStatus: 'pending' }, 9_000, 'Awaiting Approval'],
  ['a guest who said no', { mateApprovalStatus: 'rejected' }, 9_000, 'Approval Rejected'],
  ['copies nobody can pay', {}, 4_999, 'Broke'],
])('%s: nothing is released or charged', (_what, fields, cash, title) => {
  const single = withSong(fields, cash);
  expect(() => dropSingle(7, onDisc)).toThrow(expect.objectContaining({ title }));
  expect([single.status, state.cash]).toEqual(['unreleased', cash]);
});

it('has no road past the label that has signed the player', () => {
  const single = withSong({ approvalStatus: 'rejected' });
  state.label.signed = true;
  // Dropping and scheduling both run the label check, so the same refusal is expected from both.
  const refused = expect.objectContaining({ title: 'Approval Required' });
  expect(() => dropSingle(7, onDisc)).toThrow(refused);
  expect(() => scheduleSingle(7, 4)).toThrow(refused);
  expect([single.status, state.cash]).toEqual(['unreleased', 5_000]);
  single.approvalStatus = 'approved';
  scheduleSingle(7, 4);
  expect(single.status).toBe('scheduled');
});

it('comes out in its week, or in the first one after a time in jail', () => {
  const events: WeeklyEventLog = [];
  const single = withSong({});
  // 0 and 53 lie just outside the allowed 1 to 52. NaN and 1.5 are stopped by the test for whole
  // numbers; NaN would pass both comparisons.
  for (const weeks of [0, 53, Number.NaN, 1.5]) expect(() => scheduleSingle(7, weeks)).toThrow(Refusal);
  scheduleSingle(7, 4);
  // Week 10 plus 4 is week 14, and January 1 plus 28 days is January 29.
  expect(cvtScheduledReleaseLabel(single)).toBe('Week 14 · Jan 29, 2021');
  state.week = 13;
  releaseScheduledSingles(events);
  expect(single.status).toBe('scheduled');
  // Week 14 was skipped. The song still comes out, and releasedWeek becomes the actual week 16
  // instead of the planned 14.
  state.week = 16;
  releaseScheduledSingles(events);
  expect(single).toMatchObject({ status: 'released', releasedWeek: 16, pendingDebut: true });
  expect(events).toEqual([{ kind: 'plain', parts: ['Released "', { bold: 'Glass Tide' }, '"'] }]);
});

it('waits for a guest who has not answered, and goes back into the vault after a no', () => {
  const single = withSong({ mateApprovalStatus: 'pending' });
  scheduleSingle(7, 1);
  state.week = 11;
  releaseScheduledSingles([]);
  // The song was due in week 11. Without an answer, the plan moves to the week after the current
  // one, so it is due again in week 12.
  expect(single).toMatchObject({ status: 'scheduled', releasedWeek: 12, scheduledReleaseWeek: 12 });
  single.mateApprovalStatus = 'rejected';
  state.week = 12;
  releaseScheduledSingles([]);
  expect(single).toMatchObject({ status: 'unreleased', releasedWeek: null });
  expect(page.toasts.map(({ title }) => title).slice(-2)).toEqual(['Awaiting Approval', 'Approval Rejected']);
});

it('loses who had saved it ahead when the plan is given up', () => {
  const single = withSong({ preReleasePreSaves: 400 });
  scheduleSingle(7, 8);
  cancelScheduledSingle(7);
  expect(single).toMatchObject({ status: 'unreleased', preReleasePreSaves: 0, scheduledReleaseWeek: null });
  expect(cvtScheduledReleaseLabel(single)).toBe('Release date not set');
});

// The game is in week 100 of a career, in June 2017. The rows follow the order in which the
// sources are tried: stated year, written date, then release week. The two rows with 47 and 48
// weeks mark the edge of a year: 47 / 48 rounds down to 0 years, 48 / 48 gives 1.
it.each<[what: string, work: Partial<Song>, year: number]>([
  ['its own year', { releaseYear: 2015 }, 2015],
  ['a year of the future, so its week', { releaseYear: 2026, releasedWeek: 90 }, 2017],
  ['the text of its date', { releaseYear: 0, releaseDate: 'Mar 2016' }, 2016],
  ['47 weeks ago', { releasedWeek: 53 }, 2017],
  ['48 weeks ago', { releasedWeek: 52 }, 2016],
  ['nothing', {}, 2017],
])('the release year from %s', (_what, work, year) => {
  useCareer(career({ week: 100, date: new Date(2017, 5, 1) }));
  expect(cvtGameReleaseYear({ releaseDate: null, ...work })).toBe(year);
});

// Week 90 is ten weeks before June 1, 2017, which is March 23, hence 'Mar 2017'. The film gave 150
// buzz more than the permitted 350, and taking that from 100 stops at 0. The second call returns
// false because the first one has left nothing to repair.
it('brings releases back from the future, once, and leaves plans alone', () => {
  const out = song({ releaseYear: 2026, releaseDate: 'Mar 2026', releasedWeek: 90 });
  const planned = song({ status: 'scheduled', releaseYear: undefined, releaseDate: 'Jan 5, 2018' });
  const movies = [{ buzzGain: 500 }];
  useCareer(
    career({
      week: 100,
      date: new Date(2017, 5, 1),
      buzz: 100,
      songs: [out, planned],
      movies: movies as never,
    }),
  );
  expect(cvtRepairReleaseTimeline()).toBe(true);
  expect([out.releaseYear, out.releaseDate, planned.releaseDate, state.buzz]).toEqual([
    2017,
    'Mar 2017',
    'Jan 5, 2018',
    0,
  ]);
  expect(cvtRepairReleaseTimeline()).toBe(false);
});

it('names the day on which the game was', () => {
  const begin = new Date(2025, 10, 15);
  // Walks the calendar forward week by week. The 63 steps from week 48 to 110 make the last entry,
  // place 63, the current day, so place - 63 runs from -63 to 0. Going back must give the same
  // days, although months of four weeks don't match steps of seven days.
  const days = [begin];
  for (let week = 48; week <= 110; week++) days.push(dateOfNextWeek(days.at(-1)!, week));
  useCareer(career({ week: 110, date: days.at(-1)! }));
  const dates = days.map((day) => day.toDateString());
  expect(days.map((_, place) => dayInWeeks(place - 63).toDateString())).toEqual(dates);
});
