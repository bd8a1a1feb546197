/*
 * Pairs role ids with their names on the bill; roleName throws for a role that has no entry.
 */
import { inSense } from '../../../i18n/in-language';
import type { LineupRole } from '../artist-fee';

export const ROLES: readonly (readonly [id: LineupRole, name: string])[] = [
  ['headline', 'Headliner'],
  ['support', 'Support'],
  ['opening', 'Opener'],
];

export const roleName = (role: LineupRole): string =>
  inSense(ROLES.find(([id]) => id === role)![1], 'on the bill');
