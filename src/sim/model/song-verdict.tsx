import type { Song } from '../../core/record/song';
import type { PerformanceTier } from './performance-tiers.data';
import {
  computeSongPerformance,
  songPerformanceLabel,
  songPerformancePrimaryLabel,
} from './song-performance';

const COLOURS: Partial<Record<PerformanceTier['key'], string>> = {
  disaster: 'text-verdict-flop',
  flop: 'text-verdict-flop',
  underperformed: 'text-verdict-modest',
  average: 'text-verdict-modest',
  mega_hit: 'text-verdict-mega',
  global_hit: 'text-verdict-mega',
};

interface SongVerdictProps {
  song: Song;
  /** With all that it has earned beside its tier. */
  isWhole?: boolean;
}

/** How the song is doing, for the line of a row. */
export function SongVerdict({ song, isWhole }: SongVerdictProps) {
  const { key } = computeSongPerformance(song);
  return (
    <span class={`lowercase ${COLOURS[key] ?? 'text-verdict-hit'}`}>
      {isWhole ? songPerformanceLabel(song) : songPerformancePrimaryLabel(song)}
    </span>
  );
}
