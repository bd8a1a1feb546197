/*
 * Checks how many streams a song gets in a week and what follows from them: money, sales, charts
 * of past weeks, debut records and log lines. Some tests call the formulas directly with plain
 * numbers. The others build a career with `play`, run `playSongs` once and read the same song
 * objects afterwards, because these are changed in place. Chance and neighbours are replaced
 * before each test, so that the results can be exact.
 */
import { beforeEach, describe, expect, test } from 'vitest';
import { career, project, song, useCareer } from '../../../testing/careers';
import { setChance } from '../../core/chance';
import type { Career } from '../../core/record/career';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import { splitPlatforms } from '../model/platform-split';
import { type Neighbours, setNeighbours } from './neighbours';
import { playSongs } from './song-streams';
import { runPushes } from './songs/campaigns';
import { capForNewcomer, naturalStreams } from './songs/natural-streams';
import { streamingRevenue } from './songs/revenue';
import { newWeek, type Week } from './week';

const WEEK = 300;
/** The most weekly streams for a song in this career. */
const CEILING = 1_200_000;

beforeEach(() => {
  // Random factors would otherwise differ from run to run. It is set again for each test because
  // one of them sets it to 0.
  setChance(() => 0.5);
  setNeighbours({});
});

/**
 * Age 0 is the week of release. The given fields come last and win over the defaults.
 */
const aged = (age: number, fields: Partial<Song> = {}): Song =>
  song({ releasedWeek: WEEK - age, debutStreams: 100_000, ...fields });

/** Plays one week with these songs for an established artist. */
function play(songs: Song[], fields: Partial<Career> = {}, joined: Partial<Neighbours> = {}): Week {
  setNeighbours(joined);
  // These songs join the ones under test, so sums over `state.songs` include them. Passing `songs`
  // in `fields` would replace the whole list.
  const others = [song({ status: 'unreleased' }), aged(400), aged(400), aged(400)];
  useCareer(career({ week: WEEK, fans: 20_000, careerLevel: 2, songs: [...songs, ...others], ...fields }));
  const week = newWeek();
  playSongs(week);
  return week;
}

describe('the natural week of a song', () => {
  const nobody = { fans: 0, buzz: 0 };
  // The rows build on each other. A debut of 100,000 has 52,000 left after two weeks; an album
  // track gets 90% of that, and a `destinyFactor` of 1.5 makes it 78,000. After half a year, 15%
  // has shrunk by 6% a week for 14 weeks, to about 6,300. The first million fans count fully, but
  // the second counts as 1e6 ** 0.64, about 6,900.
  test.each<[what: string, age: number, fields: Partial<Song>, reach: typeof nobody, streams: number]>([
    ['its debut', 0, {}, nobody, 100_000],
    ['two weeks later', 2, {}, nobody, 52_000],
    ['the same on an album', 2, { project: 7 }, nobody, 46_800],
    ['with luck that stays', 2, { destinyFactor: 1.5 }, nobody, 78_000],
    ['after half a year', 26, {}, nobody, 100_000 * 0.15 * 0.94 ** 14],
    ['played by fans alone', 0, { debutStreams: 0, quality: 50 }, { fans: 1e6, buzz: 0 }, 138_000],
    [
      'with more fans than can be close',
      0,
      { debutStreams: 0, quality: 50 },
      { fans: 2e6, buzz: 0 },
      8_000 + 0.13 * (1e6 + 1e6 ** 0.64),
    ],
    [
      'held up by fans when it is old',
      60,
      { quality: 50 },
      { fans: 1e6, buzz: 999 },
      12_000 + 83_000 * 0.025,
    ],
    ['a song that nobody knows', 0, { debutStreams: 10, quality: 20 }, nobody, 8_000],
    ['as good as it is', 200, { quality: 85 }, nobody, 0.018 * 0.997 ** 96 * 100_000],
    ['found because it is good', 200, { quality: 85, debutStreams: 10 }, nobody, 800],
  ])('%s', (_what, age, fields, reach, streams) => {
    const factors = { buzzMult: 1, spamPenalty: 1, diffMod: 1 };
    // With 0 digits, a difference below 0.5 is accepted.
    expect(naturalStreams(aged(age, fields), age, reach, factors)).toBeCloseTo(streams, 0);
  });

  test('spam spoils the debut, never the tail', () => {
    const factors = { buzzMult: 1, spamPenalty: 0.02, diffMod: 1 };
    // The penalty alone would leave 100,000 * 0.02 = 2,000, but 8,000 remain.
    expect(naturalStreams(aged(0, { quality: 50 }), 0, nobody, factors)).toBeCloseTo(8_000);
  });
});

// The last argument of the call, 1e9, is so high that only the debut holds the song back here. A
// factor of 0 holds it back completely and 1 not at all. At 0.5 the result is 2,000, twice the
// debut, and not the 3,000 that lie midway between 1,000 and 5,000.
test.each<[what: string, factor: number, age: number, streams: number, expected: number]>([
  ['a debut that is too big', 0, 0, 5_000, 1_000],
  ['the climb to three times the debut', 0, 3, 50_000, 3_300],
  ['a small week', 0, 0, 400, 400],
  ['half-way', 0.5, 0, 5_000, 2_000],
  ['the end of it', 1, 0, 5_000, 5_000],
])('a newcomer is held back: %s', (_what, factor, age, streams, expected) => {
  const debut = { debutStreams: 1_000, streams: 0 };
  expect(capForNewcomer(streams, debut, age, factor, 1e9)).toBeCloseTo(expected);
});

test('no song of a newcomer passes a fiftieth of what is possible', () => {
  // The debut is huge here, so that the ceiling decides: 100,000 / 50 = 2,000.
  const debut = { debutStreams: 1e6, streams: 0 };
  expect(capForNewcomer(5e6, debut, 0, 0, 100_000)).toBeCloseTo(2_000 * 0.925);
});

// A forced hit ignores the ceiling of 1,200,000 as well as the bonus and the playlist boost, and
// gets its 5,000,000 exactly. A leak with the factor 0.1 still leaves half of the 100,000, and a
// campaign adds its 400 to them.
test.each<[what: string, fields: Partial<Song>, joined: Partial<Neighbours>, streams: number]>([
  ['the ceiling of the level', { debutStreams: 1e9 }, {}, CEILING * 0.95],
  ['the same for a weak song', { debutStreams: 1e9, quality: 20 }, {}, CEILING * 0.95],
  ['a higher one for what is viral', { debutStreams: 1e9, socialViralScore: 81 }, {}, CEILING * 1.6 * 0.95],
  [
    'exactly what a forced hit is to have',
    { debutStreams: 1e9, _socialCampaignStreamBonus: 400, playlistBoostWeekly: 9, playlistBoostWeeksLeft: 3 },
    { getForceHitWeeklyTarget: () => 5_000_000 },
    5_000_000,
  ],
  ['a leak', { leakDebutFactor: 0.1 }, {}, 50_000],
  ['a campaign on top', { _socialCampaignStreamBonus: 400 }, {}, 100_400],
])('a week ends at %s', (_what, fields, joined, streams) => {
  const debut = aged(0, fields);
  play([debut], {}, joined);
  expect(debut.weeklyStreams).toBe(Math.floor(streams));
  // The boost loses a week even when the forced target hides its effect. Without a boost, the
  // expected value is undefined.
  expect(debut.playlistBoostWeeksLeft).toBe(fields.playlistBoostWeeksLeft && 2);
});

test("a guest has the other artist's listeners for a month, and a quarter of the money", () => {
  // A debut of 10 makes the song's own streams tiny, so the numbers below come from the floor:
  // full after one week, 66% after two, 43% after four and gone after five.
  const fields = { guestFeature: true, _featureWeeklyFloor: 10_000_000, debutStreams: 10 };
  const songs = [1, 2, 4, 5].map((age) => aged(age, fields));
  const week = play(songs);
  expect(songs.map(({ weeklyStreams }) => weeklyStreams)).toEqual([10e6, 6.6e6, 4.3e6, expect.any(Number)]);
  expect(songs[3]!.weeklyStreams).toBeLessThan(20_000);
  const paid = streamingRevenue(splitPlatforms(10_000_000), week._ceil.perStreamBonus);
  // Rounding happens twice, before and after the division by 4.
  expect(songs[0]!.earnings).toBe(Math.floor(Math.floor(paid) / 4));
});

test('services and countries add up to the week, the home country among them, and the money follows', () => {
  // Twelve entries fill the list, so the new week has to push out the oldest.
  const recentWeeks = Array.from({ length: 12 }, (_, week) => week);
  const single = aged(9, { hasDigital: true, hasPhysical: true, weeklyStreams: 7, recentWeeks });
  // The album has a physical edition of its own, so the track sells no copies by itself.
  const track = aged(9, { hasPhysical: true, project: 5 });
  const album = project({ id: 5, status: 'released', hasPhysical: true });
  const week = play([single, track], { country: 'KE', projects: [album] });

  const sum = (parts: object) => Object.values(parts).reduce((total, part) => total + part, 0);
  const { weeklyStreams, regionalWeekly, regionalStreams, platStreams } = single;
  expect([sum(single.lastWeeklyPlatformStreams), sum(regionalWeekly)]).toEqual([
    weeklyStreams,
    weeklyStreams,
  ]);
  // The song starts without streams, so after one week its totals equal that week.
  expect([platStreams, regionalStreams]).toEqual([single.lastWeeklyPlatformStreams, regionalWeekly]);
  expect(Object.keys(regionalWeekly)).toEqual(['US', 'KE', 'UK', 'BR', 'JP']);

  // One download is sold for 200 streams and one physical copy for 1,000.
  expect([single.digitalSales, single.physicalSales, track.physicalSales]).toEqual([
    Math.floor(weeklyStreams / 200),
    Math.floor(weeklyStreams / 1_000),
    0,
  ]);
  const played = streamingRevenue(single.lastWeeklyPlatformStreams, 0.05);
  // Streams, downloads at 0.99 and copies at 12 are added first and rounded down once.
  expect(single.earnings).toBe(Math.floor(played + single.digitalSales * 0.99 + single.physicalSales * 12));
  expect(week.weeklyEarnings).toBe(sum(state.songs.map(({ earnings }) => earnings)));
  expect(week.totalWeeklyStreams).toBe(sum(state.songs.map((each) => each.weeklyStreams)));
  expect(single).toMatchObject({
    prevWeeklyStreams: 7,
    recentWeeks: [...recentWeeks.slice(1), weeklyStreams],
    peakWeeklyStreams: weeklyStreams,
    streams: weeklyStreams,
  });
});

test('a thousand streams pay $3.88', () => {
  expect(streamingRevenue(splitPlatforms(1_000), 0)).toBeCloseTo(3.88);
});

test('the first counted week is the official debut for good', () => {
  // The boost of 50,000 is added to the 100,000, and the sum becomes the new `debutStreams`.
  const single = aged(0, { pendingDebut: true, _albumLaunchBoost: 50_000 });
  play([single]);
  expect(single).toMatchObject({
    officialDebutStreams: 150_000,
    officialDebutWeek: WEEK,
    officialDebutPlatforms: single.lastWeeklyPlatformStreams,
    albumDebutContribution: 50_000,
    debutStreams: 150_000,
    pendingDebut: false,
    releaseEvent: 'normal',
    performanceTag: 'new_release',
  });
  expect(single).not.toHaveProperty('_albumLaunchBoost');
  single.destinyFactor = 2;
  // The date hasn't moved, so the song is still in its first week: 150,000 * 2 = 300,000. The
  // official number must not follow.
  playSongs(newWeek());
  expect([single.officialDebutStreams, single.weeklyStreams]).toEqual([150_000, 300_000]);
});

test('what nobody has played for years is left alone', () => {
  // Both songs are 261 weeks old, and 100 weekly streams are just enough to go on being played.
  const [forgotten, alive] = [99, 100].map((weeklyStreams) => aged(261, { weeklyStreams, debutStreams: 0 }));
  play([forgotten!, alive!]);
  expect([forgotten!.weeklyStreams, forgotten!.streams]).toEqual([99, 0]);
  expect(alive!.streams).toBeGreaterThan(0);
});

test('a song that was taken down loses its streams only once', () => {
  const gone = aged(3, { status: 'delisted', weeklyStreams: 0, prevWeeklyStreams: 90_000 });
  play([gone]);
  // The previous week takes over the current 0, so the fall from 90,000 can't show up again a week
  // later.
  expect(gone.prevWeeklyStreams).toBe(0);
});

test('old songs come back now and then, and the player hears of it', () => {
  // The lowest draw lets both rare events happen in the same week.
  setChance(() => 0);
  const old = aged(20);
  const week = play([old], { buzz: 501 });
  expect(week.weeklyEventsLog.map(({ parts }) => parts.join(''))).toEqual([
    `🔥 "${old.title}" is trending again on ClipTok! +1.2K Buzz`,
    `📈 Your hype is pulling "${old.title}" back up!`,
  ]);
  // The trend adds 1,200 to the 501 buzz, and the pull of the hype raises the song's luck to 1.1.
  expect([state.buzz, old.destinyFactor]).toEqual([1_701, 1.1]);
});

test('promotion of a song that is out fades in three weeks and fills up', () => {
  const push = (weeksAgo: number, weeklyBoost: number) =>
    ({ startWeek: WEEK - weeksAgo, weeklyBoost }) as Song['postReleaseCampaigns'][number];
  const pushed = aged(9, { postReleaseCampaigns: [0, 1, 2, 3, 4].map((age) => push(age, 1_000)) });
  const most = 35_000;
  // Pushes from this week and the two before count 1,000, 550 and 302.5. The sum of 1,852.5 yields
  // 1,804, because the gain flattens towards 35,000, which even a boost of 1e12 can't pass.
  const gain = most * (1 - Math.exp(-(1_000 * (1 + 0.55 + 0.55 ** 2)) / most));
  expect(runPushes(pushed, 100_000, WEEK, CEILING)).toBe(Math.floor(gain));
  expect(pushed.postReleaseCampaigns.map(({ startWeek }) => WEEK - startWeek)).toEqual([0, 1, 2]);
  pushed.postReleaseCampaigns = [push(1, 1e12)];
  expect(runPushes(pushed, 100_000, WEEK, CEILING)).toBe(35_000);
});

test('of more than 2,000 songs the least played rest with all that they have achieved, until they are promoted', () => {
  const old = aged(300, { streams: 9e8, earnings: 50, weeklyStreams: 900, recentWeeks: [950, 900] });
  const promoted = aged(300, { streams: 5, _socialCampaignStreamBonus: 700 });
  const fresh = aged(0, { pendingDebut: true });
  // With the debut, these make 2,000 songs, so the old one with 900 weekly streams finds no place.
  const songs = [fresh, ...Array.from({ length: 1_999 }, () => aged(30, { weeklyStreams: 4_000 }))];
  play([...songs, old, promoted]);
  expect(old).toMatchObject({ streams: 9e8, earnings: 50, weeklyStreams: 0, recentWeeks: [] });
  // A resting song still receives its campaign: 5 + 700 = 705.
  expect(promoted.streams).toBe(705);
  for (const song of songs) expect(song.weeklyStreams).toBeGreaterThan(4_000);
});
