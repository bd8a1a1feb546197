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
  /** Show the badges as well as the tier. */
  isWhole?: boolean;
}

/** How successful the song is, for a row in a list. */
export function SongVerdict({ song, isWhole }: SongVerdictProps) {
  const { key } = computeSongPerformance(song);
  return (
    <span class={`lowercase ${COLOURS[key] ?? 'text-verdict-hit'}`}>
      {isWhole ? songPerformanceLabel(song) : songPerformancePrimaryLabel(song)}
    </span>
  );
}
