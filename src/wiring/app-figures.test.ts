/*
 * Checks the figures that the phone's apps show about the player's following. `reachOf` and
 * `figureOf` look an app up by name through the registered features, while `influence` and
 * `playsOn` are called directly. They all read the one shared `state`, so a test sets its fields
 * first and asks afterwards.
 */
import { beforeEach, expect, it, test } from 'vitest';
import { song } from '../../testing/careers';
import { formatCompact } from '../core/format';
import { blankCareer } from '../core/record/career';
import { noStreams } from '../core/record/streams';
import { replaceState, state } from '../core/state';
import { appOf } from '../shell/features';
import { influence, playsOn } from '../shell/social/figures';
import './features';

beforeEach(() => replaceState(blankCareer()));

/**
 * An unknown app, or one without a reach, gives undefined here and fails the comparison.
 */
const reachOf = (app: string) => appOf(app)?.reach?.();
const figureOf = (app: string) => appOf(app)?.row?.figure?.().text;

it('goes by the fans where an app has not counted anybody yet', () => {
  state.fans = 10_000;
  const apps = ['Instapic', 'ClipTok', 'VidTube', 'Soundify'];
  expect(apps.map(reachOf)).toEqual([8_000, 12_000, 4_000, 1_500]);

  // As soon as a count stands in the career, it replaces the estimate, even if it is far lower: 12
  // instead of 8,000.
  state.instapicFollowers = 12;
  expect(reachOf('Instapic')).toBe(12);
});

it('shows the followers of the Chirp profile, and none after the account was closed', () => {
  Object.assign(state, { fans: 10_000, chirpFollowers: 12 });
  expect([reachOf('Chirp'), figureOf('Chirp')]).toEqual([12, '12']);
  state.chirpFollowers = 0;
  expect([reachOf('Chirp'), figureOf('Chirp')]).toEqual([0, '0']);
});

it.each([
  ['a song nobody plays yet', { fans: 1_000 }, [song()], 450],
  ['a song that is played', { fans: 1_000 }, [song({ weeklyStreams: 3_000 })], 150 + 800],
  ['songs still in the drawer', { fans: 1_000 }, [song({ status: 'unreleased', weeklyStreams: 3_000 })], 150],
  ['counted listeners', { fans: 1_000, listeners: 7 }, [song()], 7],
])('expects listeners from %s', (_case, fields, songs, listeners) => {
  // The fans alone give 150 listeners, 15 percent of 1,000. A released song adds to that, an
  // unreleased one adds nothing, and a counted figure replaces the whole sum.
  Object.assign(state, fields, { songs });
  expect(reachOf('Soundify')).toBe(listeners);
});

test('the bar is full at 100 million', () => {
  // One percent per million, rounded to the nearest and held at 100: 1.4 million gives 1, 1.5
  // million gives 2.
  expect([0, 1_400_000, 1_500_000, 150_000_000].map(influence)).toEqual([0, 1, 2, 100]);
});

it('takes counted plays, else a share of all streams', () => {
  state.songs = [
    song({ streams: 1_009, platStreams: { ...noStreams(), apple: 500, tidal: 5_000 } }),
    song({ streams: 10_000 }),
    song({ streams: 99, status: 'unreleased' }),
  ];
  // For apple, 500 counted plays and 20 percent of 10,000 make 2,500. Nothing is counted for
  // soundcloud, so 10 percent of 1,009 and of 10,000 make 1,100, rounded down. The unreleased song
  // is left out.
  expect([playsOn('apple', 20), playsOn('soundcloud', 10), playsOn('pulse', 15)]).toEqual([
    2_500, 1_100, 1_651,
  ]);
  const plays = { Tunix: 2_500, 'Sound wave': 1_100, Pulse: 1_651, Rirezaz: 11_009 };
  expect(Object.keys(plays).map(figureOf)).toEqual(Object.values(plays).map(formatCompact));
  expect(figureOf('Tixdal')).toBe('$60');
});

it('shows what the critics gave the newest release', () => {
  expect(figureOf('Zez Eziz')).toBe('--');
  const [review] = blankCareer().reviews;
  state.reviews = [
    { ...review!, isPlayer: false, score: 3 },
    { ...review!, isPlayer: true, score: 8.5 },
    { ...review!, isPlayer: true, score: 2 },
  ];
  // The first review of the player's own music counts, times ten. The rival's 3 before it and the
  // older 2 behind it are passed over.
  expect(figureOf('Zez Eziz')).toBe('85');
});
