import type { Lawyer } from '../../core/record/life';

/** The first one is used if the player hasn't hired a lawyer. */
export const LAWYERS: readonly [Lawyer, ...Lawyer[]] = [
  { id: 'public', name: 'Public Defender', cost: 0, boost: 0, desc: 'Overworked. Minimal effort.' },
  { id: 'private', name: 'Private Attorney', cost: 50_000, boost: 20, desc: 'Solid legal defense strategy.' },
  { id: 'elite', name: 'Elite Fixer', cost: 500_000, boost: 45, desc: 'Celebrity lawyer. Gets results.' },
];

export interface Court {
  id: 'magistrate' | 'appeals' | 'supreme';
  name: string;
  /** How many lower courts must be won first. */
  level: number;
  /** Fees in dollars. */
  cost: number;
  /** In percent. */
  baseChance: number;
  desc: string;
}

export const COURTS: readonly Court[] = [
  {
    id: 'magistrate',
    name: 'Magistrate Court',
    level: 0,
    cost: 5_000,
    baseChance: 40,
    desc: 'Can reduce sentence by 25%.',
  },
  {
    id: 'appeals',
    name: 'Court of Appeals',
    level: 1,
    cost: 25_000,
    baseChance: 25,
    desc: 'Can reduce sentence by 50%.',
  },
  {
    id: 'supreme',
    name: 'Supreme Court',
    level: 2,
    cost: 150_000,
    baseChance: 10,
    desc: 'Can grant a full pardon.',
  },
];
