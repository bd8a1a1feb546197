import { CHART_DATA } from '../../../core/chart-world';
import type { ChartSong } from '../../../core/record/chart';
import type { Project, RosterTrack } from '../../../core/record/project';
import { state } from '../../../core/state';

/** The share of its streams that a track keeps each week, once it is off the charts. */
const KEEPS = 0.79;

/** As soon as a label album is compiled, the tracks by other artists enter the charts. */
export function laChartSync({ id, coverArt, labelName, labelTracks }: Project): void {
  const known = chartSongs();
  for (const track of labelTracks) {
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

/** Runs every week after the charts are ready. Updates the streams of the other artists' tracks on the album's page. */
export function countRosterStreams(): void {
  const played = chartSongs();
  for (const album of state.projects) {
    for (const track of album.labelTracks) countWeek(track, played.get(keyOf(album.id, track.title)));
    // The first week was recorded earlier, with the player's own songs only.
    if (album.officialDebutWeek !== state.week - 1) continue;
    const others = album.labelTracks.reduce((sum, { weeklyStreams }) => sum + weeklyStreams, 0);
    album.officialDebutStreams = album.firstWeekStreams += others;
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
