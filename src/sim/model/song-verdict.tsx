import type { Song } from '../../core/record/song';
import type { PerformanceTier } from './performance-tiers.data';
import {
  computeSongPerformance,
  songPerformanceLabel,
  songPerformancePrimaryLabel,
} from './song-performance';

const COLOURS: Partial<Record<PerformanceTier['key'], string>> = {
  disaster: '#f87171',
  flop: '#f87171',
  underperformed: '#fbbf24',
  average: '#fbbf24',
  mega_hit: '#fb7185',
  global_hit: '#fb7185',
};

interface TierPillProps {
  tier: PerformanceTier['key'];
  /** What it says. */
  label: string;
}

/** A small badge in the colour of its tier: red for failures, orange and rose for hits. */
function TierPill({ tier, label }: TierPillProps) {
  const colour = COLOURS[tier] ?? '#fb923c';
  return (
    <span
      class="inline-block rounded-full border px-1.5 text-xs font-semibold"
      style={{ color: colour, borderColor: `${colour}55`, background: `${colour}1f` }}
    >
      {label}
    </span>
  );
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
    <TierPill tier={key} label={isWhole ? songPerformanceLabel(song) : songPerformancePrimaryLabel(song)} />
  );
}
