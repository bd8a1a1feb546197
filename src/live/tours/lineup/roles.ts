import type { LineupRole } from '../artist-fee';

export const ROLES: readonly (readonly [id: LineupRole, name: string])[] = [
  ['opening', 'Opener'],
  ['support', 'Support'],
  ['headline', 'Headliner'],
];

export const roleName = (role: LineupRole): string => ROLES.find(([id]) => id === role)![1];

/** What each role means for the tour, in a sentence. */
export const ROLE_LINES: Readonly<Record<LineupRole, string>> = {
  opening: 'Cheap, and brings a few more people.',
  support: 'Costs more, but brings twice as many people as an opener.',
  headline: 'Shares the gate and the venue costs with you.',
};
