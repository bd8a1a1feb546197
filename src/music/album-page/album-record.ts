import { count, orZero } from '../../core/numbers';
import type { Project } from '../../core/record/project';
import type { Song } from '../../core/record/song';
import { songsOnAlbum } from '../../sim/model/album-songs';
import { heardInAll, LISTENING, type ListeningService } from '../../sim/model/listening';
import { albumChartFacts, type ChartRunFacts } from '../analytics/figures/song-chart';

/** What the career has kept of an album's release. */
export interface AlbumRecord {
  chart: ChartRunFacts;
  thisWeek: number;
  lifetime: number;
  digitalSales: number;
  physicalSales: number;
  averageQuality: number;
  /** The best song first. */
  byQuality: Song[];
  money: MoneyRecord;
  platforms: [service: ListeningService, streams: number][];
}

/** What the album cost beside what its songs earned. What nobody wrote down is null. */
export interface MoneyRecord {
  recording: number | null;
  /** Only the whole sum of its creation is known, and marketing is part of it. */
  isWholeSum: boolean;
  marketing: number | null;
  isPlannedMarketing: boolean;
  earningsLessCosts: number;
}

/** Of the songs that are on it, out or not. */
export function albumRecord(album: Project): AlbumRecord {
  const songs = songsOnAlbum(album.id);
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
  // Without promotion every album has a 0 there.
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
