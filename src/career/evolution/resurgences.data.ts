import type { Resurgence } from '../../core/record/career-evolution';

export interface ResurgenceSource extends Pick<Resurgence, 'multiplier' | 'icon' | 'campaign'> {
  name: string;
  /** The length in weeks. Random if missing. */
  weeks?: number;
}

/** Reasons for an old song to become popular again by itself. */
export const REASONS: readonly ResurgenceSource[] = [
  { name: 'ClipTok rediscovery', multiplier: 1.85, icon: '📱' },
  { name: 'Film and TV placement', multiplier: 1.7, icon: '🎬' },
  { name: 'Celebrity recommendation', multiplier: 1.55, icon: '⭐' },
  { name: 'Live performance moment', multiplier: 1.45, icon: '🎤' },
  { name: 'Anniversary nostalgia', multiplier: 1.6, icon: '💿' },
];
