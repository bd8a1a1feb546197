import type { Resurgence } from '../../core/record/career-evolution';

export interface ResurgenceSource extends Pick<Resurgence, 'multiplier' | 'icon' | 'campaign'> {
  name: string;
  /** The length in weeks. Random if missing. */
  weeks?: number;
}

/** Reasons for an old song to become popular again by itself. `through` says the name inside a sentence. */
export const REASONS: readonly (ResurgenceSource & { through: string; isForBirthdays?: true })[] = [
  { name: 'ClipTok rediscovery', through: 'a ClipTok rediscovery', multiplier: 1.85, icon: '📱' },
  { name: 'Film and TV placement', through: 'a film and TV placement', multiplier: 1.7, icon: '🎬' },
  { name: 'Celebrity recommendation', through: 'a celebrity recommendation', multiplier: 1.55, icon: '⭐' },
  { name: 'Live performance moment', through: 'a live performance moment', multiplier: 1.45, icon: '🎤' },
  {
    name: 'Anniversary nostalgia',
    through: 'anniversary nostalgia',
    multiplier: 1.6,
    icon: '💿',
    isForBirthdays: true,
  },
];
