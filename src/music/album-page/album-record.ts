import { count, orZero } from '../../core/numbers';
import type { Project } from '../../core/record/project';
import type { Listening } from '../../sim/model/listening';
import { platformsOf } from '../analytics/deep-dive/figures';
import { albumChartFacts, type ChartRunFacts } from '../analytics/figures/song-chart';
import { earningsOf, meanQuality, streamsOf, weeklyStreamsOf } from '../catalog/song-totals';
import type { TrackRow } from '../catalog/tracks';

/** The stored facts about the release of an album. */
export interface AlbumRecord {
  chart: ChartRunFacts;
  thisWeek: number;
  lifetime: number;
  digitalSales: number;
  physicalSales: number;
  averageQuality: number;
  /** Best track first. */
  byQuality: TrackRow[];
  money: MoneyRecord;
  platforms: Listening;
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

/** Adds up the tracks that `countedTracks` lists. */
export function albumRecord(album: Project, tracks: readonly TrackRow[]): AlbumRecord {
  const sum = (figure: (track: TrackRow) => unknown) =>
    tracks.reduce((all, track) => all + orZero(figure(track)), 0);
  return {
    chart: albumChartFacts(album),
    thisWeek: weeklyStreamsOf(tracks),
    lifetime: streamsOf(tracks),
    digitalSales:
      sum(({ song }) => song?.digitalSales) +
      sum(({ song }) => song?.itunesBuys) +
      count(album.digitalSales) +
      count(album.itunesBuys),
    physicalSales: sum(({ song }) => song?.physicalSales) + count(album.physicalSales),
    averageQuality: meanQuality(tracks),
    byQuality: [...tracks].sort((one, other) => other.quality - one.quality),
    money: moneyOf(album, earningsOf(tracks)),
    platforms: platformsOf(tracks),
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
