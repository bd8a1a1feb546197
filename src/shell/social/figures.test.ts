/*
 * Pins down the estimates and scores of the Social Hub with worked numbers. The tests share one
 * global `state`, so each starts from a blank career.
 */
import { beforeEach, expect, it } from 'vitest';
import { song } from '../../../testing/careers';
import { blankCareer } from '../../core/record/career';
import { noStreams } from '../../core/record/streams';
import { replaceState, state } from '../../core/state';
import { criticScore, influence, plays, presence } from './figures';

beforeEach(() => replaceState(blankCareer()));

it('goes by the fans where a platform has no count of its own', () => {
  // With 10,000 fans, the expected shares are 80, 60, 110, 38 and 15 percent, in the order below.
  state.fans = 10_000;
  expect(presence()).toMatchObject({
    instapic: 8_000,
    chirp: 6_000,
    cliptok: 11_000,
    vidtube: 3_800,
    soundify: 1_500,
  });

  // 110 percent would be 1.1 billion, so ClipTok shows the cap of 500 million. Chirp's own count
  // of 12 wins over any share of the fans.
  state.fans = 1_000_000_000;
  state.chirpFollowers = 12;
  expect(presence()).toMatchObject({ chirp: 12, cliptok: 500_000_000 });
});

// 150 is 15 percent of the 1,000 fans. An unreleased song adds nothing to it, even with weekly
// streams, and counted listeners replace the estimate.
it.each([
  ['a song nobody plays yet', { fans: 1_000 }, [song()], 450],
  ['a song that is played', { fans: 1_000 }, [song({ weeklyStreams: 3_000 })], 150 + 800],
  ['songs still in the drawer', { fans: 1_000 }, [song({ status: 'unreleased', weeklyStreams: 3_000 })], 150],
  ['counted listeners', { fans: 1_000, listeners: 7 }, [song()], 7],
])('expects listeners from %s', (_case, fields, songs, listeners) => {
  Object.assign(state, fields, { songs });
  expect(presence().soundify).toBe(listeners);
});

it('fills the bar at 100 million', () => {
  // 1.4 percent rounds to 1 and 1.5 to 2, while 150 percent is cut to 100.
  expect([0, 1_400_000, 1_500_000, 150_000_000].map(influence)).toEqual([0, 1, 2, 100]);
});

it('takes counted plays, else a share of all streams', () => {
  state.songs = [
    song({ streams: 1_009, platStreams: { ...noStreams(), apple: 500, tidal: 250 } }),
    song({ streams: 10_000 }),
    song({ streams: 99, status: 'unreleased' }),
  ];
  // Tunix takes the 500 counted plays of the first song and a fifth of the second's 10,000
  // streams. The unreleased 99 are missing everywhere: 1,009 + 10,000 = 11,009.
  expect(plays()).toEqual({
    tunix: 2_500,
    soundwave: 1_100,
    pulse: 1_651,
    everywhere: 11_009,
    tixdalEarnings: 12,
  });
});

it('shows the score of the newest review of the player', () => {
  expect(criticScore()).toBeNull();
  const [review] = blankCareer().reviews;
  // The newest review stands first, so 8.5 counts as 85. The 3 belongs to someone else and the 2
  // is older.
  state.reviews = [
    { ...review!, isPlayer: false, score: 3 },
    { ...review!, isPlayer: true, score: 8.5 },
    { ...review!, isPlayer: true, score: 2 },
  ];
  expect(criticScore()).toBe(85);
});
