/*
 * Checks how works get into an award season: which songs and artists a category accepts, what the
 * jury sees in them, how an entry is scored and paid for, and what a campaign adds. The tests
 * build a career with `inSeason`, call the real functions and then read the shared `state`, where
 * cash, entries and fee records must agree. That career stands at week 400 with 100,000 in cash
 * unless a test says otherwise, so a release week is to be read by its distance from 400.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import { career, type PageRecord, project, recordPage, song, useCareer } from '../../../testing/careers';
import { setChance } from '../../core/chance';
import { formatCompact, formatMoney } from '../../core/format';
import type { Career } from '../../core/record/career';
import type { Song } from '../../core/record/song';
import type { Nomination } from '../../core/record/stage';
import { state } from '../../core/state';
import { _runAutoSubmit } from './auto-submit';
import { AWARD_SHOWS } from './award-shows.data';
import { campaignAt, cvtRunAwardCampaign } from './campaign';
import { contendersOf } from './contender';
import { _awardFeeWasPaid } from './entries';
import { _awardSubmissionScore } from './score';
import { standingAt } from './standing';
import { _confirmShowSubmission, candidatesFor, confirmSubmission } from './submissions';

const YEAR = 2031;
const showWith = (id: string) => AWARD_SHOWS.find((show) => show.id === id)!;
/**
 * Takes the first match in the order of the shows. If two shows used the same category id, the
 * later one could not be reached from these tables.
 */
const categoryWith = (id: string) =>
  AWARD_SHOWS.flatMap(({ categories }) => categories).find((category) => category.id === id)!;
const gramophones = showWith('grammy');

let page: PageRecord;
beforeEach(() => {
  // A new recording for each test, so that a count of toasts doesn't include those of the test
  // before.
  page = recordPage();
});
afterEach(() => setChance(Math.random));

/** Early October, when the Gramophones accept entries. */
const inSeason = (fields: Partial<Career> = {}) =>
  useCareer(career({ date: new Date(YEAR, 9, 3), week: 400, cash: 100_000, ...fields }));

/**
 * Ten weeks old at week 400, well within the season. The fields come last, so a row can replace
 * the release week too.
 */
const recent = (fields: Partial<Song> = {}) => song({ releasedWeek: 390, ...fields });

// The two rows about age mark the limit: week 352 is 48 weeks before 400 and still fits, week 351
// is 49 weeks before and doesn't.
test.each<[category: string, song: Partial<Song>, fits: boolean]>([
  ['roty', {}, true],
  ['bpop', {}, false],
  ['bps', { genre: 'K-Pop' }, true],
  ['bps', { collabs: [{ name: 'Mara Fox', price: 5 }] }, false],
  ['bet_collab', { featureArtists: ['Mara Fox'] }, true],
  // As older careers keep it.
  ['bet_collab', { features: ['Mara Fox'] } as Partial<Song>, true],
  ['bet_collab', {}, false],
  // "Afropop" contains "Pop".
  ['bafro', { genre: 'Pop' }, true],
  ['bafro', { genre: 'Jazz' }, false],
  ['brs', { genre: 'Hip-Hop' }, true],
  // As a new career spells it.
  ['brs', { genre: 'Hip Hop' }, true],
  // From last year: less than a year old, and older.
  ['roty', { releasedWeek: 352 }, true],
  ['roty', { releasedWeek: 351 }, false],
  ['roty', { isRemasteredTrack: true }, true],
  ['roty', { status: 'unreleased' }, false],
  ['roty', { status: 'delisted' }, false],
  ['roty', { rosterArtistId: 7 }, true],
])('%s takes a song with %o: %s', (category, fields, fits) => {
  inSeason({ songs: [recent(fields)] });
  // The career has one song, so the number of candidates is simply yes or no.
  expect(candidatesFor(categoryWith(category))).toHaveLength(fits ? 1 : 0);
});

// For a newcomer the oldest song decides, even beside a recent one: released at week 304, 96 weeks
// ago, it rules the artist out, while 305 doesn't. An artist whose latest song is from week 200
// has nothing in the season, but having no fans is no obstacle.
test.each<[category: string, career: Partial<Career>, fits: boolean]>([
  ['bna', {}, true],
  ['bna', { songs: [recent(), song({ releasedWeek: 304 })] }, false],
  ['bna', { songs: [recent(), song({ releasedWeek: 305 })] }, true],
  ['top_rap', { genre: 'Trap' }, true],
  ['bet_hha', { genre: 'Hip Hop' }, true],
  ['ama_rock', { genre: 'Alt' }, true],
  ['top_rap', { genre: 'Pop' }, false],
  ['ama_latin', { genre: 'Latin Pop' }, true],
  ['ama_pop', { genre: 'Latin Pop' }, true],
  ['bet_male', { genre: 'R&B', sex: 'Female' }, false],
  ['bet_fem', { genre: 'R&B', sex: 'Female' }, true],
  ['ama_artist', { songs: [song({ releasedWeek: 200 })] }, false],
  ['ama_artist', { fans: 0 }, true],
])('%s takes an artist with %o: %s', (category, fields, fits) => {
  inSeason({ songs: [recent()], genre: 'Pop', fans: 100_000, ...fields });
  expect(candidatesFor(categoryWith(category))).toHaveLength(fits ? 1 : 0);
});

test('what a jury sees in a song, in an album, in a video and in the artist', () => {
  const album = project({ status: 'released', releasedWeek: 395, peakRank: 4 });
  // Both tracks point to the album, which takes its numbers from them. The quality of 0 is there
  // to show that a jury sees 50 instead, so the album gets (70 + 50) / 2 = 60 and the sum of the
  // streams.
  const tracks = [70, 0].map((quality) =>
    recent({ quality, project: album.id, streams: 1_000_000, peakRank: 51 }),
  );
  // Tied to the first track, because a video is judged by the quality of its song.
  const video = { id: 9, title: 'Clip', songId: tracks[0]!.id, views: 1_000_000, releasedWeek: 395 };
  inSeason({ songs: tracks, projects: [album], videos: [video as never] });
  const seen = contendersOf(YEAR).map(({ type, quality, reach }) => [type, quality, reach]);
  // The order counts as well: songs, albums, videos, then the artist. The video comes to 63 + 8.1,
  // rounded to 71. The artist comes to 37.2 + 18.9 + 7, rounded to 63.
  expect(seen).toEqual([
    ['song', 70, 1_000_000],
    ['song', 50, 1_000_000],
    ['project', 60, 2_000_000],
    // 0.9 times the quality of the song, and 1.35 points for each zero in the number of views.
    ['video', Math.round(0.9 * 70 + 1.35 * 6), 1_000_000],
    ['artist', Math.round(0.62 * 60 + 3 * Math.log10(2_000_001) + 0.14 * 50), 2_000_000],
  ]);
});

/**
 * A pending entry of quality 80 that points to no work. Tests override just what they are about.
 */
const entryOf = (fields: Partial<Nomination>): Nomination => ({
  key: 'one',
  awardId: 'grammy',
  catId: 'roty',
  catName: 'Record of the Year',
  year: YEAR,
  status: 'pending',
  submitted: true,
  isPlayer: true,
  title: '',
  quality: 80,
  img: null,
  workId: null,
  workType: 'song',
  ...fields,
});

test('a perfect song scores 89, and a campaign adds to it; one that is gone only has its quality', () => {
  const hit = recent({ quality: 100, streams: 31_700_000, peakRank: 1 });
  inSeason({ songs: [hit], fans: 5e6, buzz: 9e3 });
  const scoreOf = (fields: Partial<Nomination>) => _awardSubmissionScore(entryOf(fields), false);
  // The id is given as text here and as a number in the next line. Both must find the song.
  expect(scoreOf({ workId: `${hit.id}` })).toBeCloseTo(89);
  expect(scoreOf({ workId: hit.id, campaignStrength: 71, campaignBoost: 9 })).toBeCloseTo(99.65);
  // No song has this id, so streams, rank, fans and buzz add nothing: 0.55 times the quality of 80
  // is 44.
  expect(scoreOf({ workId: -1 })).toBeCloseTo(44);
});

test('the fee is taken once for a season, whichever way a category is entered', () => {
  const one = recent();
  inSeason({ songs: [one] });
  _confirmShowSubmission(gramophones, new Map([['roty', one.id]]));
  // Goes the other way in, for a single category. It must notice the fee that the submission of
  // the whole show has just paid, or the cash would fall to 90,000.
  confirmSubmission(gramophones, categoryWith('soty'), one.id);
  expect(state.cash).toBe(95_000);
  // The fee is `bookedAs: 'nowhere'`, so it lowers the cash without leaving a transaction.
  expect(state.transactions).toEqual([]);
  expect(state.activeNominations.map(({ catId, workId }) => [catId, workId])).toEqual([
    ['roty', one.id],
    ['soty', one.id],
  ]);
  expect(() => confirmSubmission(gramophones, categoryWith('soty'), one.id)).toThrow('already submitted');
  // The refused entry must not have been added before the error was thrown.
  expect(state.activeNominations).toHaveLength(2);
});

// The last column is a part of the message, which is all that `toThrow` looks for in a string. In
// the second row one pick is fine and the other is 100 weeks old: the whole submission has to
// fail, not half of it. 4,999 is one short of the fee.
test.each<[why: string, fields: Partial<Career>, picks: [string, number][], says: string]>([
  ['nothing is picked', {}, [], 'Pick at least one entry to submit'],
  [
    'one pick is not of the season',
    {},
    [
      ['roty', 1],
      ['soty', 2],
    ],
    'Every entry must be',
  ],
  ['a pick fits no category', {}, [['aoty', 1]], 'Every entry must be'],
  ['the fee is too much', { cash: 4_999 }, [['roty', 1]], 'Entry fee is $5.0K'],
  [
    'the window has closed',
    { date: new Date(YEAR, 11, 3) },
    [['roty', 1]],
    'will be taking entries again in ',
  ],
])('nothing is paid or entered when %s', (_why, fields, picks, says) => {
  inSeason({ songs: [recent({ id: 1 }), song({ id: 2, releasedWeek: 300 })], ...fields });
  // Read before the attempt, because one row starts with less cash than the others.
  const { cash } = state;
  expect(() => _confirmShowSubmission(gramophones, new Map(picks))).toThrow(says);
  // Cash, entries and the record of the fee are compared together, since a check that came after
  // the payment would leave one of them changed.
  expect([state.cash, state.activeNominations, state.awardEntryFees]).toEqual([cash, [], {}]);
});

test('a career that entered before fees were written down is not charged again', () => {
  // There is an entry but no stored fee, and no cash at all. A second charge would therefore
  // throw.
  inSeason({ songs: [recent({ id: 1 })], cash: 0, activeNominations: [entryOf({ catId: 'soty' })] });
  expect(_awardFeeWasPaid(gramophones)).toBe(true);
  confirmSubmission(gramophones, categoryWith('roty'), 1);
  expect(state.activeNominations).toHaveLength(2);
});

test.each<[show: string, songs: number, streams: number]>([
  ['grammy', 3, 500_000],
  ['vma', 2, 100_000],
  ['billboard', 2, 100_000],
  ['bet', 2, 100_000],
  ['ama', 1, 20_000],
  ['ihart', 1, 20_000],
])('%s asks for %i songs of the season with %i streams, and for its fee', (id, songs, streams) => {
  const show = showWith(id);
  // Shares the required streams evenly, so that together the songs just reach the limit.
  const works = Array.from({ length: songs }, () => recent({ streams: streams / songs }));
  inSeason({ songs: works });
  expect(standingAt(show).reasons).toEqual([]);
  // One stream less for each song is enough to miss it. Ten in cash is below the fee of all six
  // shows, so both reasons appear, in this order.
  state.songs = works.map((work) => ({ ...work, streams: streams / songs - 1 }));
  state.cash = 10;
  expect(standingAt(show).reasons).toEqual([
    `Need ${formatCompact(streams)} streams`,
    `Need ${formatMoney(show.cost)} fee`,
  ]);
  // Now a song is missing instead. Its streams and the fee are missing too, so just the first
  // reason is compared.
  state.songs = works.slice(1);
  expect(standingAt(show).reasons[0]).toBe(`Need ${songs}+ released songs`);
});

// Quality alone doesn't decide: Loud has the lowest quality, 40, but its two million streams make
// it the best, while Quiet has the highest and no streams.
test.each([
  ['best', 'Loud'],
  ['balanced', 'Middling'],
  ['lower', 'Quiet'],
] as const)('without the player, "%s" enters %s', (mode, title) => {
  inSeason({
    songs: [
      recent({ title: 'Quiet', quality: 71, streams: 0 }),
      recent({ title: 'Middling', quality: 70, streams: 1_001 }),
      recent({ title: 'Loud', quality: 40, streams: 2_000_000 }),
    ],
  });
  expect(_runAutoSubmit(gramophones, mode)?.entered).toBeGreaterThan(2);
  expect(state.activeNominations[0]).toMatchObject({ title, auto: true, status: 'pending' });
  // Several categories are entered, yet there is one fee of 5,000, one letter and one toast.
  expect([state.cash, state.emails.length, page.toasts.length]).toEqual([95_000, 1, 1]);
  expect(_runAutoSubmit(gramophones, mode)).toEqual({ entered: 0, reason: 'already' });
});

test('everything that a season allows makes a campaign of 71, also during a break', () => {
  inSeason({
    songs: [recent({ id: 1 })],
    cash: 73_000,
    energy: 100,
    settings: { mogulInfiniteEnergy: false },
  });
  // Without an entry, and after the last time, nothing happens.
  cvtRunAwardCampaign(gramophones, 'press');
  // The fee takes 5,000 of the 73,000 and leaves exactly the 68,000 that the campaign spends.
  confirmSubmission(gramophones, categoryWith('roty'), 1);
  // Read after the entry, so that the difference below comes from the campaign alone.
  const { buzz } = state;
  state.careerEvolution = { break: { active: true, type: 'full', remainingWeeks: 3 } } as never;
  for (const action of ['press', 'press', 'listening', 'showcase', 'social', 'social'] as const) {
    cvtRunAwardCampaign(gramophones, action);
  }
  // One showcase more than the season allows. It must change neither the cash nor the strength.
  cvtRunAwardCampaign(gramophones, 'showcase');
  expect([state.cash, state.energy, state.buzz - buzz]).toEqual([0, 74, 19]);
  expect(campaignAt(gramophones)).toMatchObject({ strength: 71, spent: 68_000 });
  expect(state.transactions).toEqual([]);
  // The campaign is also written on the entry itself, where the score reads it. These are the
  // strength and boost of the scoring test above.
  expect(state.activeNominations[0]).toMatchObject({ campaignStrength: 71, campaignBoost: 9, quality: 69 });
});
