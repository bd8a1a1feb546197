import { beforeEach, expect, it, test } from 'vitest';
import { career, project, song, useCareer } from '../../../testing/careers';
import { CHART_DATA, emptyChartWorld, replaceChartWorld } from '../../core/chart-world';
import type { ChartSong } from '../../core/record/chart';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import { eventText } from '../../sim/week/end-of-week';
import type { WeeklyEventLog } from '../../sim/week/week';
import { checkCertifications } from '../certifications/check-certifications';
import { iMusicAlbumPrice, songPrice } from './price';
import { storeRanking } from './store-chart';
import { syncItunesSalesFromStreams } from './weekly-sales';

beforeEach(() => replaceChartWorld(emptyChartWorld()));

const rival = (weeklyStreams: number, place = 0) =>
  ({ id: `npc_song_${place}`, title: `Rival ${place}`, artist: 'Zia', weeklyStreams }) as ChartSong;

function playWeek(): string[] {
  const log: WeeklyEventLog = [];
  syncItunesSalesFromStreams(log);
  return log.map(eventText);
}

test.each([
  [{ quality: 79, peakRank: 11 }, 0.99],
  [{ quality: 40, peakRank: 10 }, 1.29],
  [{ quality: 40, peakRank: 0 }, 0.69],
  [{ quality: 0 }, 0.69],
])('a song costs what it is worth: %j', (fields, price) => {
  expect(songPrice(song(fields))).toBe(price);
});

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
  playWeek();
  expect(songs.map(({ itunesBuys }) => itunesBuys)).toEqual([8_000, 800, 0, 40_000, 0]);
  // More people had ordered the album ahead than its streams explain.
  expect(album.itunesBuys).toBe(3_000);
  expect([state.itunesSales, state.cash]).toEqual([11_800, 7]);
  expect(state.itunesRevenue).toBeCloseTo(8_000 * 1.29 + 800 * 0.99 + 3_000 * 5.99);

  Object.assign(single, { streams: 0, status: 'delisted' });
  track.streams = 2e6;
  playWeek();
  expect([single.itunesBuys, album.itunesBuys, state.itunesSales]).toEqual([8_000, 4_000, 20_000]);
});

it("ranks the player's songs among those of the industry, each in its own artist's name", () => {
  CHART_DATA.songs = [rival(900), { ...rival(5_000, 1), isPlayer: true }];
  const mine = song({ title: 'Mine', weeklyStreams: 900 });
  const verse = song({ title: 'Verse', guestFeature: true, mainArtist: 'Zia', weeklyStreams: 1_000 });
  const vault = song({ status: 'unreleased', weeklyStreams: 9_000 });
  useCareer(career({ songs: [vault, mine, verse, song({ weeklyStreams: 9_000, hasDigital: false })] }));
  expect(storeRanking().map(({ title, artist, isMine, copies }) => [title, artist, isMine, copies])).toEqual([
    ['Verse', 'Zia', false, 8],
    ['Mine', 'Vera Lune', true, 7],
    ['Rival 0', 'Zia', false, 7],
  ]);
});

it('tells once that a song is on the chart, and once that it is in the top ten', () => {
  CHART_DATA.songs = Array.from({ length: 60 }, (_, place) => rival(1_000 * (60 - place), place));
  const single = song({ title: 'Low Water' });
  useCareer(career({ songs: [single] }));
  const weeks = [5_000, 30_500, 40_500, 55_500, 59_500, 20_500, 58_500];
  const told = weeks.map((weeklyStreams) => {
    single.weeklyStreams = weeklyStreams;
    return playWeek();
  });
  expect(told).toEqual([
    [],
    ["“Low Water” enters iMusic's Top 50 at #31"],
    [],
    ["“Low Water” is in iMusic's top ten at #6"],
    [],
    [],
    [],
  ]);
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
    playWeek();
    state.week += 1;
    expect(log(checkCertifications)).toEqual([...reason, '💿 Old Hit is now Certified']);
    state.songs.push(song(hit));
    playWeek();
    state.week += 1;
    expect(log(checkCertifications)).toEqual(['💿 Old Hit is now Certified']);
  }
});
