import type { Difficulty } from '../../core/record/identity';

interface Origin {
  badge: string;
  icon: string;
}

export const ORIGINS = {
  'Street Rat': { badge: '+Vocals', icon: 'city' },
  'Rich Kid': { badge: '+$5,000', icon: 'gem' },
  Influencer: { badge: '+2K Fans', icon: 'mobile-screen' },
  Prodigy: { badge: '+Skills', icon: 'wand-magic-sparkles' },
} as const satisfies Record<string, Origin>;

export type OriginId = keyof typeof ORIGINS;

interface DifficultyChoice {
  title: string;
  line: string;
  colour: string;
}

export const DIFFICULTIES: Readonly<Record<Difficulty, DifficultyChoice>> = {
  easy: { title: 'Easy', line: 'Chill mode', colour: '#10b981' },
  normal: { title: 'Medium', line: 'The real deal', colour: '#8b5cf6' },
  hard: { title: 'Hard', line: 'No mercy', colour: '#ef4444' },
  extreme: { title: 'Extremely Hard', line: 'Hits must be earned', colour: '#991b1b' },
};
