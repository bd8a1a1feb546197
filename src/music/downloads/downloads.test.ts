/*
 * Checks what iMusic charges, how many copies it counts and when those copies lead to plaques. The
 * sales tests set up a career, run the weekly sync and read the results from the shared state.
 */
import { expect, it, test } from 'vitest';
import { career, project, song, useCareer } from '../../../testing/careers';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import { eventText } from '../../sim/week/end-of-week';
import type { WeeklyEventLog } from '../../sim/week/week';
import { checkCertifications } from '../certifications/check-certifications';
import { iMusicAlbumPrice, songPrice } from './price';
import { syncItunesSalesFromStreams } from './weekly-sales';

// A peak of 0 doesn't count as a top place, and a quality of 0 is taken as 50, so both end at the
// lowest price.
test.each([
  [{ quality: 79, peakRank: 11 }, 0.99],
  [{ quality: 40, peakRank: 10 }, 1.29],
  [{ quality: 40, peakRank: 0 }, 0.69],
  [{ quality: 0 }, 0.69],
])('a song costs what it is worth: %j', (fields, price) => {
  expect(songPrice(song(fields))).toBe(price);
});

// Twelve songs of quality 70 miss the 75 for the top price and fall to the next one. Four songs
// stay at 7.99 however good they are.
test.each([
  [12, 75, 12.99],
  [12, 70, 9.99],
  [4, 95, 7.99],
  [3, 95, 5.99],
  [0, 0, 5.99],
])('an album of %i songs with quality %i costs $%f', (length, quality, price) => {
  expect(iMusicAlbumPrice(Array.from({ length }, () => song({ quality })))).toBe(price);
});

it('sells songs and albums to their listeners, and pays nothing', () => {
  const album = project({ status: 'released', itunesBuys: 3_000 });
  const single = song({ streams: 1_000_000, quality: 80 });
  const track = song({ project: album.id, streams: 1e5 });
  const guest = song({ guestFeature: true, streams: 5e6 });
  const streamedOnly = song({ streams: 1e6, hasDigital: false });
  const songs = [single, track, song({ streams: 124 }), guest, streamedOnly];
  useCareer(career({ cash: 7, week: 9, songs, projects: [album] }));
  syncItunesSalesFromStreams();
  // One copy for 125 streams: 1,000,000 give 8,000, and 124 give none. The song without a download
  // is counted as well.
  expect(songs.map(({ itunesBuys }) => itunesBuys)).toEqual([8_000, 800, 0, 40_000, 8_000]);
  // More people had ordered the album ahead than its streams explain.
  expect(album.itunesBuys).toBe(3_000);
  // 56,800 songs and 3,000 albums.
  expect([state.itunesSales, state.cash]).toEqual([59_800, 7]);
  expect(state.itunesRevenue).toBeCloseTo(8_000 * 1.29 + 48_800 * 0.99 + 3_000 * 5.99);

  Object.assign(single, { streams: 0, status: 'delisted' });
  track.streams = 2e6;
  syncItunesSalesFromStreams();
  // The delisted single keeps its 8,000 copies but drops out of the total: 16,000 + 40,000 + 8,000
  // songs and 4,000 albums make 68,000.
  expect([single.itunesBuys, album.itunesBuys, state.itunesSales]).toEqual([8_000, 4_000, 68_000]);
});

it('has a reason when an older career gets its plaques all at once', () => {
  const log = (act: (log: WeeklyEventLog) => void): string[] => {
    const events: WeeklyEventLog = [];
    act(events);
    return events.map(eventText);
  };
  const hit: Partial<Song> = { title: 'Old Hit', streams: 5_000_000 };
  for (const [week, reason] of [
    [2, []],
    [90, [expect.stringContaining('iMusic has opened its books')]],
  ] as const) {
    useCareer(career({ week, songs: [song(hit)] }));
    expect(log(checkCertifications)).toEqual([]);
    syncItunesSalesFromStreams();
    state.week += 1;
    // The plaque comes only after a sync has counted 5,000,000 / 125 = 40,000 copies and the next
    // week has begun.
    expect(log(checkCertifications)).toEqual([...reason, '💿 Old Hit is now Certified']);
    state.songs.push(song(hit));
    syncItunesSalesFromStreams();
    state.week += 1;
    // The same hit added later gets its plaque without the reason, even in the career that started
    // at week 90.
    expect(log(checkCertifications)).toEqual(['💿 Old Hit is now Certified']);
  }
});
