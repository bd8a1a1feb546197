/*
 * Assembles the yearly recap from the given songs, album and videos, with fixed totals that aren't
 * calculated from them. Songs, album and videos are copied one level deep, so fields added here,
 * such as `peakRank`, don't reach the career.
 */
import type { WrapSnapshot } from '../../src/apps/wrapped/wrap';
import type { MusicVideo } from '../../src/core/record/catalogue';
import type { Project } from '../../src/core/record/project';
import type { Song } from '../../src/core/record/song';

/** What a good year is remembered by, with every list filled. */
export function toldYear(
  year: number,
  name: string,
  songs: readonly Song[],
  album: Project,
  videos: readonly MusicVideo[],
): WrapSnapshot {
  const topSongs = songs.slice(0, 5);
  // One rank for each of the five top songs, by place. A longer selection would leave `peakRank`
  // undefined.
  const ranks = [1, 7, 24, 58, 91];
  // The shares below add up to 100%, but each is rounded down: 40% gives 16,480,127.
  const streams = 41_200_318;
  const told: Partial<WrapSnapshot> = {
    id: year,
    year,
    releaseScope: 'calendar-year',
    artistName: name,
    genre: 'Pop',
    yearTitle: '⚡ Rising Force',
    totalStreams: streams,
    soundifyStreams: Math.floor(streams * 0.4),
    tunixStreams: Math.floor(streams * 0.22),
    ytStreams: Math.floor(streams * 0.18),
    scStreams: Math.floor(streams * 0.08),
    tidalStreams: Math.floor(streams * 0.07),
    pulseStreams: Math.floor(streams * 0.05),
    topSongs: topSongs.map((song) => ({ ...song })),
    topAlbums: [{ ...album, streams: 18_800_000 }],
    topEps: [],
    totalEps: 0,
    topVideos: videos.filter(({ videoType }) => videoType === 'music_video').map((video) => ({ ...video })),
    topChartedSongs: topSongs.map((song, place) => ({ ...song, peakRank: ranks[place] })),
    topChartedAlbums: [{ ...album, streams: 0, peakRank: 14 }],
    awards: [{ id: 'grammy', year, category: 'Best New Artist', title: name }],
    tours: [{ name: 'Low Tide', year, cities: 12, earnings: 84_000 }],
    films: ['The Long Weekend'],
    certs: [],
    fans: 412_000,
    listeners: 1_900_000,
    buzz: 3_140,
    peakBuzz: 3_140,
    totalSongsReleased: 9,
    totalAlbums: 2,
    hitCount: 4,
    peakChart: 1,
  };
  // The cast hides fields that aren't set above; reading one of them gives undefined.
  return told as WrapSnapshot;
}
