/*
 * Renders a song's tier as a rounded badge, computing the performance once so that colour and text
 * agree.
 */
import type { Song } from '../../core/record/song';
import type { PerformanceTier } from './performance-tiers.data';
import { computeSongPerformance, primaryLabel } from './song-performance';

const COLOURS: Partial<Record<PerformanceTier['key'], string>> = {
  disaster: 'text-verdict-flop',
  flop: 'text-verdict-flop',
  underperformed: 'text-verdict-modest',
  average: 'text-verdict-modest',
  mega_hit: 'text-verdict-mega',
  global_hit: 'text-verdict-mega',
};

/** A small badge that says how the song is doing. */
export function songPerformancePrimaryPill(song: Song) {
  const performance = computeSongPerformance(song);
  // The tiers from moderate_hit to smash_hit are not in the table and take the hit colour, as do
  // new_release and unreleased. A provisional song gets the colour of its projected tier.
  const colour = COLOURS[performance.key] ?? 'text-verdict-hit';
  return (
    <span
      class={`inline-flex h-5 items-center whitespace-nowrap rounded-full bg-current/15 px-2 text-label font-[720] tracking-[0.03em] ${colour}`}
    >
      {primaryLabel(performance)}
    </span>
  );
}
