import type { Song } from '../../core/record/song';
import type { PerformanceTier } from './performance-tiers.data';
import {
  computeSongPerformance,
  songPerformanceLabel,
  songPerformancePrimaryLabel,
} from './song-performance';

/** Gold for hits, red for failures. Everything between them stays plain. */
export function verdictTone(key: PerformanceTier['key']): string {
  if (key.endsWith('hit')) return 'text-gold';
  return key === 'flop' || key === 'disaster' ? 'text-down' : '';
}

interface SongVerdictProps {
  song: Song;
  /** Show the badges as well as the tier. */
  isWhole?: boolean;
}

/** How successful the song is, for a row in a list. */
export function SongVerdict({ song, isWhole }: SongVerdictProps) {
  const { key } = computeSongPerformance(song);
  return (
    <span class={`small-word ${verdictTone(key)}`}>
      {isWhole ? songPerformanceLabel(song) : songPerformancePrimaryLabel(song)}
    </span>
  );
}
