/*
 * Holds the texts, icons and colours with which origins and difficulties are offered for a new
 * career. They are constant tables keyed by id, and the type of the origin ids is derived from the
 * first table.
 */
import type { Difficulty } from '../../core/record/identity';

interface Origin {
  line: string;
  badge: string;
  icon: string;
}

/**
 * The `satisfies` check keeps the literal keys, so `OriginId` stays a union of these four names
 * instead of any string.
 */
export const ORIGINS = {
  'Street Rat': { line: 'High Talent, $0 Cash.', badge: '+Skills', icon: 'city' },
  'Rich Kid': { line: '$5k Cash, Low Buzz.', badge: '+$5,000', icon: 'gem' },
  Influencer: { line: '+2k Fans, Low Skill.', badge: '+2K Fans', icon: 'mobile-screen' },
  Prodigy: { line: 'Balanced Stats.', badge: 'Balanced', icon: 'wand-magic-sparkles' },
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
