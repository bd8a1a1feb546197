import { expect, it } from 'vitest';
import { career, song, useCareer } from '../../../../testing/careers';
import { noStreams } from '../../../core/record/streams';
import { getPlayerDominantGenre, soundifyStats } from './figures';

it("counts Soundify's share, without songs that the player took off it", () => {
  const plays = { streams: 1_000, weeklyStreams: 99, earnings: 55 };
  const songs = [
    song(plays),
    song({ ...plays, platStreams: { ...noStreams(), spotify: 7 } }),
    song(plays),
    song({ ...plays, status: 'delisted' }),
  ];
  useCareer(career({ fans: 1_000, songs, soundifyRemovedSongs: [String(songs[2]!.id)] }));
  expect(soundifyStats()).toEqual({
    listeners: 0,
    streams: 407,
    monthlyStreams: 4 * 2 * 45,
    revenue: 11,
    subscribers: 1_000,
    newSubscribers: 50,
  });
});

it.each([
  [['Pop', 'Rap', 'Rap', 'Pop'], 'Pop'],
  [['Pop', 'Rap', 'Rap'], 'Rap'],
  [[], 'Soul'],
])('%j make a career of %s', (genres, dominant) => {
  useCareer(career({ genre: 'Soul', songs: genres.map((genre) => song({ genre })) }));
  expect(getPlayerDominantGenre()).toBe(dominant);
});
