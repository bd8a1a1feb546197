import type { ChartAlbum, ChartEntry, ChartSong, ChartWeek } from '../../core/record/chart';
import type { ChartStanding, ReleaseStatus } from '../../core/record/release';
import type { SongStatus } from '../../core/record/song';
import { state } from '../../core/state';

type Release = ChartStanding & { id: number; status: ReleaseStatus | SongStatus };

/** Writes this week's charts onto the player's released songs and albums: the one place where their standing changes. */
export function syncCanonicalChartRanks(
  hot100: ChartWeek<ChartSong> = [],
  top200: ChartWeek<ChartAlbum> = [],
): void {
  writeStandings(state.songs, hot100);
  writeStandings(state.projects, top200);
  for (const song of state.songs) if (song.rank === 1) song.hitNumberOne = true;
}

function writeStandings(releases: readonly Release[], chart: ChartWeek): void {
  const rows = new Map(chart.filter(({ isPlayer }) => isPlayer).map((row) => [String(row.id), row]));
  for (const release of releases) {
    if (release.status !== 'released') continue;
    const row = rows.get(String(release.id));
    release.rank = row?.rank ?? null;
    release.currentRank = release.rank;
    if (row) writeRun(release, row);
  }
}

function writeRun(release: Release, { rank, lastRank, peakRank, weeksOnChart }: ChartEntry): void {
  Object.assign(release, { lastRank, peakRank, weeksOnChart });
  if (!rank) return;
  release.chartRun ??= [];
  const point = release.chartRun.at(-1);
  if (point?.week === state.week) point.rank = rank;
  else release.chartRun.push({ week: state.week, rank });
}
