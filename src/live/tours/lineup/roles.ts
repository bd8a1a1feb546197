import type { LineupRole } from '../artist-fee';

export const ROLES: readonly (readonly [id: LineupRole, name: string])[] = [
  ['opening', 'Opener'],
  ['support', 'Support'],
  ['headline', 'Headliner'],
];

export const roleName = (role: LineupRole): string => ROLES.find(([id]) => id === role)![1];
