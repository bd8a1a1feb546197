/*
 * Checks how a song's total is spread over the five listening services, from noted figures or the
 * usual split, and written back into the song.
 */
import { expect, test } from 'vitest';
import { noStreams } from '../../core/record/streams';
import { LISTENING, settleServices, sharedOut } from './listening';

// With 1,001 streams and two equal figures, each gets 500 and Tidal the last 1. YouTube's 9 stays
// out of the sum.
test.each([
  ['as usual where nothing was noted', 1000, {}, [460, 240, 120, 80, 100]],
  ['in the proportions that were noted', 1001, { spotify: 1, apple: 1, youtube: 9 }, [500, 500, 0, 0, 1]],
  ['not below 0', 100, { spotify: -5, tidal: 3 }, [0, 0, 0, 0, 100]],
  ['nowhere without streams', 0, { spotify: 40 }, [0, 0, 0, 0, 0]],
  ['whole on the largest when it is tiny', 1, {}, [0, 0, 0, 0, 1]],
])('streams are divided over the services %s', (_, streams, noted, parts) => {
  const heard = sharedOut(streams, { ...noStreams(), ...noted });
  expect(LISTENING.map((service) => heard[service])).toEqual(parts);
});

test('what promotion added to a song is found again on every service', () => {
  // The services add up to 1,000, half of the total, so both figures must double.
  const song = { streams: 2_000, platStreams: { ...noStreams(), spotify: 750, apple: 250 } };
  settleServices(song);
  expect(song.platStreams).toEqual({ ...noStreams(), spotify: 1_500, apple: 500 });
});
