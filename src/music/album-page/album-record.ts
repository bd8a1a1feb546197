import { count, orZero } from '../../core/numbers';
import type { Project } from '../../core/record/project';
import type { Song } from '../../core/record/song';
import { songsFiledUnder } from '../../sim/model/album-songs';
import { heardInAll, LISTENING, type ListeningService } from '../../sim/model/listening';
import { albumChartFacts, type ChartRunFacts } from '../analytics/figures/song-chart';

/** The stored facts about the release of an album. */
export interface AlbumRecord {
  chart: ChartRunFacts;
  thisWeek: number;
  lifetime: number;
  digitalSales: number;
  physicalSales: number;
  averageQuality: number;
  /** Best song first. */
  byQuality: Song[];
  money: MoneyRecord;
  platforms: [service: ListeningService, streams: number][];
}

/** The costs of the album, to compare with its income. Unknown amounts are null. */
export interface MoneyRecord {
  recording: number | null;
  /** Only the total cost of creating it is known. That includes marketing. */
  isWholeSum: boolean;
  marketing: number | null;
  isPlannedMarketing: boolean;
  earningsLessCosts: number;
}

/** Includes unreleased songs on the album. */
export function albumRecord(album: Project): AlbumRecord {
  const songs = songsFiledUnder(album.id);
  const sum = (figure: (song: Song) => unknown) => songs.reduce((all, song) => all + orZero(figure(song)), 0);
  const platforms = songs.map(heardInAll);
  return {
    chart: albumChartFacts(album),
    thisWeek: sum((song) => song.weeklyStreams),
    lifetime: sum((song) => song.streams),
    digitalSales:
      sum((song) => song.digitalSales) +
      sum((song) => song.itunesBuys) +
      count(album.digitalSales) +
      count(album.itunesBuys),
    physicalSales: sum((song) => song.physicalSales) + count(album.physicalSales),
    averageQuality: Math.round(sum((song) => song.quality) / Math.max(1, songs.length)),
    byQuality: [...songs].sort((one, other) => other.quality - one.quality),
    money: moneyOf(
      album,
      sum((song) => song.earnings),
    ),
    platforms: LISTENING.map((service) => [
      service,
      platforms.reduce((all, heard) => all + heard[service], 0),
    ]),
  };
}

function moneyOf(album: Project, earnings: number): MoneyRecord {
  const { recordingBudget, budget, creationCost, marketingCost, marketing } = album;
  const known = recordingBudget ?? budget ?? null;
  const recording = known ?? creationCost ?? null;
  // 0 may mean that there was no promotion or that nobody recorded it, so it isn't shown.
  const promotion = marketingCost ?? (marketing || null);
  const costs = orZero(recording) + (known === null ? 0 : orZero(promotion));
  return {
    recording,
    isWholeSum: known === null,
    marketing: promotion,
    isPlannedMarketing: (marketingCost ?? null) === null,
    earningsLessCosts: earnings - costs,
  };
}
