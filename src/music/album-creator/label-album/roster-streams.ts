import { CHART_DATA } from '../../../core/chart-world';
import type { ChartSong } from '../../../core/record/chart';
import { isReleased } from '../../../core/record/is-it-out';
import type { Project, RosterTrack } from '../../../core/record/project';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';

/** What a track keeps of its streams from week to week once the charts have forgotten it. */
const KEEPS = 0.79;

/** A label album is out: what others made for it competes like the rest of the industry. */
export function laChartSync(work: Song | Project): void {
  if (!('labelTracks' in work)) return;
  const { id, coverArt, labelName, labelTracks } = work;
  // Who has been streamed had their debut, whether or not the charts still know them.
  const newcomers = labelTracks.filter(({ streams }) => streams === 0);
  if (newcomers.length === 0) return;
  const known = chartSongs();
  for (const track of newcomers) {
    if (known.has(keyOf(id, track.title))) continue;
    CHART_DATA.songs.push({
      title: track.title,
      artist: track.artist,
      artistName: track.artist,
      quality: track.quality,
      cover: coverArt,
      labelOwned: true,
      labelAlbumId: id,
      labelName: labelName ?? undefined,
      releasedWeek: state.week,
      debutStreams: 0,
      weeklyStreams: 0,
      streams: 0,
      chartScore: 0,
      peak: 0,
      rank: null,
      lastRank: null,
      peakRank: 101,
      weeksOnChart: 0,
    });
  }
}

/** Every week, once the charts are printed: the album's page shows what its other artists were streamed. */
export function countRosterStreams(): void {
  const played = chartSongs();
  for (const album of state.projects.filter(isReleased)) {
    for (const track of album.labelTracks) countWeek(track, played.get(keyOf(album.id, track.title)));
  }
}

function countWeek(track: RosterTrack, onCharts: ChartSong | undefined): void {
  track.weeklyStreams = onCharts?.weeklyStreams ?? Math.floor(track.weeklyStreams * KEEPS);
  track.streams += track.weeklyStreams;
}

const chartSongs = (): ReadonlyMap<string, ChartSong> =>
  new Map(
    CHART_DATA.songs
      .filter(({ labelAlbumId }) => labelAlbumId !== undefined)
      .map((song) => [keyOf(song.labelAlbumId, song.title), song]),
  );

const keyOf = (albumId: string | number | undefined, title: string): string => `${albumId} ${title}`;
