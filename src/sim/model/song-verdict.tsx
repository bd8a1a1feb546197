import type { Song } from '../../core/record/song';
import type { PerformanceTier } from './performance-tiers.data';
import { computeSongPerformance, primaryLabel, songPerformanceLabel } from './song-performance';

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
  const performance = computeSongPerformance(song);
  return (
    <span class={`lowercase ${COLOURS[performance.key] ?? 'text-verdict-hit'}`}>
      {isWhole ? songPerformanceLabel(song) : primaryLabel(performance)}
    </span>
  );
}
