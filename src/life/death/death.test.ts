/*
 * These tests end careers through `triggerDeathSequence`, read the graves back with `graveyard`,
 * and check the figures and sentences that are made from a finished life. The graveyard lives in
 * the shared `appState`, so it is emptied before each test. Tests about burying load a career
 * built by `artist` first, because a grave is matched against the running career. Tests about
 * scores and wording pass a plain `life` instead and need no career.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { career, recordPage, song, useCareer } from '../../../testing/careers';
import type { Career } from '../../core/record/career';
import { rehydrate } from '../../core/saving/rehydrate';
import { appState } from '../../core/slots/app-state';
import { CURRENT_VERSION } from '../../core/slots/envelope';
import { state } from '../../core/state';
import { mourned, triggerDeathSequence } from './death';
import {
  countText,
  epitaph,
  legacyPercent,
  legacyScore,
  milestones,
  moneyText,
  rememberedFor,
  tierOf,
  yearsActive,
} from './legacy';
import { mournersOf, tributes } from './mourners';
import { graveyard, lifeSoFar, type PastLife } from './past-life';

beforeEach(() => {
  recordPage();
  appState.graveyard = [];
  // `keepPortrait` reports a picture it could not make through `console.info`, which would only
  // clutter the test output.
  vi.spyOn(console, 'info').mockImplementation(() => {});
});

const artist = (fields: Partial<Career> = {}) =>
  career({ date: new Date(2054, 2, 1, 12), week: 500, fans: 70, careerLevel: 99, ...fields });

test('a life has one grave, however often its career is loaded again', () => {
  // The NaN adds 0 to the streams, and the unreleased song still counts as a song. With the song
  // added further down, that makes 4 songs and 40 + 2 = 42 streams.
  const songs = [song({ streams: 40 }), song({ streams: Number.NaN }), song({ status: 'unreleased' })];
  useCareer(artist({ name: 'Ida', songs }));
  triggerDeathSequence();
  // The second call returns at once, because `mourned` is already set.
  triggerDeathSequence();
  expect(mourned.value?.name).toBe('Ida');
  // The copy carries the `lifeMark` that the first death set, and the same week and worth, so the
  // next death replaces Ida's grave instead of adding one. The fans show that its figures are
  // renewed.
  const again = { ...state, fans: 71, songs: [...songs, song({ streams: 2 })] };
  useCareer(artist({ name: 'Ben' }));
  // A newly loaded career starts without a mourned life. Otherwise `triggerDeathSequence` would
  // return early and Ben would get no grave.
  expect(mourned.value).toBeNull();
  triggerDeathSequence();
  useCareer(again);
  triggerDeathSequence();
  // Ida comes first although Ben died in between, since a replaced grave is taken out and put back
  // at the front.
  expect(graveyard()).toMatchObject([
    { name: 'Ida', fans: 71, songsCount: 4, totalStreams: 42, yearDied: 2054, weeksPlayed: 500 },
    { name: 'Ben', label: 'Independent' },
  ]);
  // 'Artist' is the fallback for a level that isn't found. Level 99 is capped to the last entry of
  // the list, so it must find a real name.
  expect(graveyard()[0]!.careerLevelName).not.toBe('Artist');
});

test('whoever comes back with an older backup after a death can die again, also in the same week, and both graves stay', () => {
  // All three share one mark. The first two end in the same week but differ in their last worth,
  // 400 against 7e9; the third has the worth of the second but another week. Either difference is
  // enough for a grave of its own.
  const deaths = [
    artist({ fans: 12, netWorthHistory: [900, 400] }),
    artist({ fans: 1e9, netWorthHistory: [900, 7e9] }),
    artist({ week: 80, fans: 13, netWorthHistory: [900, 7e9] }),
  ];
  for (const career of deaths) {
    useCareer({ ...career, lifeMark: 'ida' });
    triggerDeathSequence();
  }
  expect(graveyard().map(({ fans }) => fans)).toEqual([13, 1e9, 12]);
});

test('songs that older games dropped are part of a life', () => {
  const old = artist({ songs: [song({ streams: 40 })], songsGone: { songs: 150, streams: 900 } });
  // The trip through JSON leaves what a stored career would hold. The dropped songs are added to
  // the one still listed: 150 + 1 songs, 900 + 40 streams.
  useCareer(rehydrate(CURRENT_VERSION, JSON.parse(JSON.stringify(old))));
  expect(lifeSoFar()).toMatchObject({ songsCount: 151, totalStreams: 940 });
});

const life = (fields: Partial<PastLife>): PastLife => ({
  name: 'Ida',
  genre: 'Pop',
  yearDied: 2054,
  netWorth: 0,
  fans: 0,
  pfp: '',
  songsCount: 0,
  buzz: 0,
  totalStreams: 0,
  careerLevel: 0,
  careerLevelName: '',
  chirpFollowers: 0,
  instapicFollowers: 0,
  cause: 'Burnout',
  difficulty: 'hard',
  label: null,
  weeksPlayed: 520,
  ...fields,
});

// The first row adds 22.5 for fans, 80 for streams, 20 for worth, 20 for buzz and 30 for songs.
// That is 172.5, rounded down to 172.
test.each<[Partial<PastLife>, score: number, tier: string]>([
  [{ fans: 150_000, totalStreams: 1e7, netWorth: 2e6, buzz: 400, songsCount: 10 }, 172, 'Rising Star'],
  [{ totalStreams: 125e6 }, 1_000, 'Immortal Legend'],
  [{ netWorth: -5e6 }, -50, 'Local Artist'],
])('the legacy of %o', (fields, score, tier) => {
  expect([legacyScore(life(fields)), tierOf(score).name]).toEqual([score, tier]);
});

test('what is told of a life', () => {
  // The genre and the legacy score would give a fifth and a sixth line, but `rememberedFor` stops
  // after four.
  const legend = life({ fans: 2e7, totalStreams: 2e9, netWorth: 5e7, songsCount: 30 });
  expect(rememberedFor(legend)).toEqual([
    'Amassing over 20.0M loyal fans worldwide',
    'Surpassing 1 billion total streams',
    'Building a $50.0M empire',
    'Releasing a 30-song discography',
  ]);
  expect(milestones(life({}))).toEqual([['seedling', 'Career just begun']]);
  expect(milestones(life({ label: 'Independent' }))).toEqual([['building', 'Signed: Independent']]);
  // 17.5 percent is rounded up to 18, and 26 weeks up to one year. Without any weeks, the year of
  // death is told instead.
  expect([
    legacyPercent(175),
    yearsActive(legend),
    yearsActive(life({ weeksPlayed: 26 })),
    yearsActive(life({ weeksPlayed: 0 })),
  ]).toEqual([18, '~10 yrs active', '~1 yrs active', 'Died 2054']);
  // Billions are the largest unit, so a trillion is written as thousands of them.
  expect([countText(2.5e12), moneyText(2.5e12), moneyText(-1_234_567)]).toEqual([
    '2500.0B',
    '$2500.00B',
    '-$1.2M',
  ]);
  // There are five epitaphs, so place 7 gets the one at index 2.
  expect(epitaph('Ida', 7)).toBe('The world was louder with Ida in it.');
});

test('the world mourns in the same words for everybody', () => {
  // The empty genre makes the tribute fall back to 'their genre'. The space in the name stays in
  // the hashtag as it is.
  const unknown = life({ name: 'Ida Marlow', genre: '' });
  expect(mournersOf(unknown).map(({ text }) => text)).toEqual([
    expect.stringContaining('Music legend Ida Marlow'),
    expect.stringContaining('0 songs and 0 streams'),
    expect.stringContaining('re-entered the Global Charts'),
    expect.stringContaining('#Ida MarlowForever'),
  ]);
  expect(tributes(unknown)[1]![1]).toContain('pioneered their genre');
});
