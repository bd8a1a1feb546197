/*
 * Draws a country first, then offers the move only if `chance(0.3)` comes up; otherwise the idea
 * is false.
 */
import type { Ideas } from '../../../testing/choice';
import { chance, pick } from '../../core/chance';
import { COUNTRY_DATA } from '../../data/countries';
import { relocate } from './home-country';

export const choices: Ideas = {
  'move to another country': () => {
    const country = pick(Object.keys(COUNTRY_DATA))!;
    return chance(0.3) && { on: country, tap: () => relocate(country) };
  },
};
