/*
 * Tests the awards from the value of a label up to the plaques of each country. Most tests put a
 * small career into the shared state, let weeks pass with playWeek, and then look at the work, the
 * weekly log or the alerts. As the state is shared, a test has to call useCareer before it plays a
 * week.
 */
import { expect, test } from 'vitest';
import { career, project, song, useCareer } from '../../../testing/careers';
import { gameDay } from '../../core/calendar';
import type { Certified } from '../../core/record/release';
import { state } from '../../core/state';
import type { WeeklyEventLog } from '../../sim/week/week';
import { checkCertifications } from './check-certifications';
import { _buildAllPlaques } from './country-plaques';
import { awardsOf, shortenAllAwards } from './earlier-awards';
import { getHighestCertForItem } from './highest';
import { _getUsCertificationFromUnits, _miaaAwardValue, _miaaLabel, valueReached } from './ladder';
import { _miaaAlbumUnits } from './units';

/**
 * One digital sale is one unit, so the tests can set the units of a song directly.
 */
const units = (count: number) => ({ digitalSales: count });
const levels = (work: Certified) => awardsOf(work).map(({ level }) => level);

/**
 * Sets the week directly and moves the date one month per week number. Months count from 0, so
 * week 5 gives month 1, which is the "Feb 1, 2024" expected further down.
 */
function playWeek(week = 5): WeeklyEventLog {
  Object.assign(state, { week, date: gameDay(2024, week - 4, 1) });
  const log: WeeklyEventLog = [];
  checkCertifications(log);
  return log;
}

// Case and the kind of multiplication sign don't matter. A multiplier counts for Platinum, but "3x
// Gold" is worth no more than Gold.
test.each([
  ['2x Platinum', 2_000_000],
  ['2 × PLATINUM', 2_000_000],
  ['12x Platinum', 12_000_000],
  ['Diamond', 10_000_000],
  ['3x Gold', 500_000],
  ['Eligible', 0],
  [undefined, 0],
])('%s stands for %d units', (label, value) => expect(_miaaAwardValue(label)).toBe(value));

// The counts lie on both sides of the steps. For example, 9,999,999 units are labelled 9x
// Platinum, so both sides must give 9,000,000.
test.each([49_999, 50_000, 499_999, 500_000, 1_999_999, 2_000_000, 9_999_999, 10_000_000, 25_000_000])(
  '%d units reach the value of their label',
  (count) => {
    const { level } = _getUsCertificationFromUnits(count);
    expect(valueReached(count)).toBe(_miaaAwardValue(_miaaLabel(level, count)));
  },
);

// A work that jumps over several steps in one week receives all of them: 9,999,999 units give
// Certified, Silver, Gold, Platinum and 2x to 9x, which makes 12. The last row shows that the
// number of steps is limited, as 6,000,000x Diamond gives only 1,012.
test.each([
  [49_999, undefined, []],
  [50_000, 'Certified', ['Certified']],
  [2_350_000, '2x Platinum', ['Certified', 'Silver', 'Gold', 'Platinum', '2x Platinum']],
  [9_999_999, '9x Platinum', expect.objectContaining({ length: 12 })],
  [10_000_000, 'Diamond', expect.objectContaining({ length: 13 })],
  [25_000_000, '2x Diamond', expect.objectContaining({ length: 14 })],
  // From a restored backup that somebody has made.
  [6e13, '6000000x Diamond', expect.objectContaining({ length: 1_012 })],
])('%d units in one week', (count, label, steps) => {
  const work = song(units(count));
  useCareer(career({ songs: [work] }));
  const log = playWeek();
  expect([work.certLabel, levels(work)]).toEqual([label, steps]);
  // However many steps are reached at once, the log names the work once, with its highest label.
  expect(log).toHaveLength(label ? 1 : 0);
});

test('an award only rises, is told once, and keeps the day of the first one', () => {
  const work = song({ title: 'Undertow', ...units(500_000) });
  useCareer(career({ songs: [work] }));
  expect(playWeek(5)).toMatchObject([{ parts: ['💿 ', { bold: 'Undertow' }, ' is now ', 'Gold'] }]);
  expect(state.alerts).toMatchObject([{ title: 'MIAA certified!', msg: '"Undertow" is now Gold.' }]);
  // Falling below Gold neither takes the award away nor logs anything.
  work.digitalSales = 40_000;
  expect(playWeek(9)).toEqual([]);
  work.digitalSales = 3_200_000;
  expect(playWeek(13)).toHaveLength(1);
  // The first three levels came in week 5, so only the steps above Gold are new here.
  expect(levels(work).slice(3)).toEqual(['Platinum', '2x Platinum', '3x Platinum']);
  expect(work).toMatchObject({ certification: 'Platinum', certDate: 'Feb 1, 2024', certWeek: 5 });
  // Only the first award of a work makes an alert. Later ones appear just in the log.
  expect(state.alerts).toHaveLength(1);
});

test('a hit of decades tells every award with its week, and takes little room', () => {
  const work = song({});
  useCareer(career({ songs: [work] }));
  const all: unknown[] = [];
  // This makes 99 rounds of 1,700,000 copies, 168,300,000 in the end, hence 16x Diamond.
  for (let week = 5; week < 300; week += 3) {
    work.digitalSales += 1_700_000;
    const before = levels(work).length;
    playWeek(week);
    all.push(
      ...levels(work)
        .slice(before)
        .map((level) => ({ level, week })),
    );
  }
  // There are 12 steps below Diamond, then one for each of the 16 Diamonds.
  expect(all).toHaveLength(12 + 16);
  expect(all.at(-1)).toEqual({ level: '16x Diamond', week: expect.any(Number) });
  expect(awardsOf(work)).toEqual(all);
  // The list itself stays short because older awards move into the text in earlierAwards. awardsOf
  // puts both together again.
  expect(work.miaaHistory.length).toBeLessThan(9);

  // Stored in full by an earlier version, and another one whose first awards have no week.
  const older = song({ ...work, miaaHistory: all as never, earlierAwards: undefined });
  // The four awards of the first round become one without a week, so 28 entries turn into 25. That
  // history must stay as long as it is, while the other one is cut to its last four.
  const unknown = {
    ...older,
    miaaHistory: [{ level: 'Platinum', week: null }, ...older.miaaHistory.slice(4)],
  };
  useCareer(career({ songs: [older, unknown] }));
  shortenAllAwards();
  expect(older).toMatchObject({ miaaHistory: work.miaaHistory.slice(-4), earlierAwards: expect.any(String) });
  expect(awardsOf(older)).toEqual(all);
  expect(unknown.miaaHistory).toHaveLength(all.length - 3);
});

// The 2,500,000 units are worth only 2x Platinum, less than the stored 3x. No award is given, but
// the stored one still enters the history as its first entry.
test('what was received before steps were kept counts as one of them', () => {
  const work = song({ certLabel: '3x Platinum', certification: 'Platinum', ...units(2_500_000) });
  useCareer(career({ songs: [work] }));
  expect(playWeek()).toEqual([]);
  expect(work.miaaHistory).toEqual([{ level: '3x Platinum', date: null, week: null, legacy: true }]);
  expect(getHighestCertForItem(work, 'song')).toMatchObject({ level: 'Platinum', label: '3x Platinum' });
  expect(_buildAllPlaques()[0]).toMatchObject({
    countryCode: 'US',
    units: 2_500_000,
    legacyLabel: '3x Platinum',
  });
});

// On a tie the label worked out from the copies wins, so "PLATINUM" is shown as "Platinum". A
// higher stored label is shown just as it was written.
test.each<[copies: number, stored: string, shown: string | undefined]>([
  [49_999, '', undefined],
  [50_000, '', 'Certified'],
  [1_000_000, 'PLATINUM', 'Platinum'],
  [2_000_000, 'Gold', '2x Platinum'],
  [2_000_000, '3x PLATINUM', '3x PLATINUM'],
  [0, 'Eligible', undefined],
])('shows the higher one of %d copies and the stored "%s": %s', (copies, certLabel, label) => {
  expect(getHighestCertForItem(song({ ...units(copies), certLabel }), 'song')?.label).toBe(label);
});

// The log has 12 songs by name and one line for the other 28. More than three first awards are put
// into a single alert.
test('a year of hits at once is one alert', () => {
  useCareer(career({ songs: Array.from({ length: 40 }, () => song(units(60_000))) }));
  expect(playWeek()).toHaveLength(13);
  expect(state.alerts).toMatchObject([{ title: 'MIAA certified!', leadsTo: 'plaques' }]);
});

// The 12 downloads and 3,000 streams of the three tracks are summed first and make 2 + 1 units,
// and the 7 physical copies come on top. The unreleased track counts too, and the text id "7"
// matches the number 7.
test('an album adds its tracks up before it divides, whatever they are and however its id is written', () => {
  const album = project({ id: 7, status: 'released', physicalSales: 7 });
  const track = { project: '7' as unknown as number, streams: 1_000 };
  const songs = [4, 3, 5].map((itunesBuys) => song({ ...track, itunesBuys }));
  songs[0]!.status = 'unreleased';
  useCareer(career({ projects: [album], songs }));
  expect(_miaaAlbumUnits(album)).toBe(2 + 1 + 7);
});

// An expected undefined means no plaque in that country. Without regional streams a country gets
// its estimated share: of 100,000,000 streams, Australia is given 4,000,000. Broken or negative
// figures count as nothing, and music that isn't out has no plaque even if an award is stored.
test.each([
  [
    { streams: 7_500_000, regionalStreams: { ZA: 7_500_000 } },
    { US: 'Certified', ZA: 'Platinum' },
  ],
  [{ streams: 3_000_000, regionalStreams: { ZA: 3_000_000 } }, { ZA: 'Platinum' }],
  [{ streams: 100_000_000 }, { US: 'Gold', AU: 'Silver', UK: undefined }],
  [{ streams: 0, certLabel: 'Gold', certification: 'Gold' }, { US: 'Gold' }],
  [{ streams: Number.NaN, digitalSales: -5 }, { US: undefined }],
  [{ status: 'delisted', streams: 7_500_000, certification: 'Certified' }, { US: undefined }],
  [{ status: 'delisted', streams: 7_500_000 }, { US: undefined }],
  [{ status: 'scrapped', streams: 7_500_000 }, { US: undefined }],
] as const)('every country has its own measure: %j', (fields, expected) => {
  useCareer(career({ songs: [song(fields)] }));
  const found = new Map(_buildAllPlaques().map(({ countryCode, level }) => [countryCode, level]));
  // The country is compared along with the level so that a failure tells which country it was.
  for (const [country, level] of Object.entries(expected))
    expect([country, found.get(country)]).toEqual([country, level]);
});
