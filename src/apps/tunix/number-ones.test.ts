/*
 * Checks that a released song which leads the Tunix charts is announced once for the world and
 * once for the player's country, and not again a week later.
 */
import { expect, it } from 'vitest';
import { career, song, useCareer } from '../../../testing/careers';
import { state } from '../../core/state';
import type { WeeklyEventLog } from '../../sim/week/week';
import { tellNumberOnes } from './number-ones';
import './record';

it('tells of a first place once, at home and in the world', () => {
  // 80 of its 90 million weekly streams come from Ghana, enough to lead both charts.
  const hit = song({ title: 'Glass Tide', weeklyStreams: 90_000_000, regionalWeekly: { GH: 80_000_000 } });
  const news = () => {
    const log: WeeklyEventLog = [];
    tellNumberOnes(log);
    return log.map(({ parts }) =>
      parts.map((part) => (typeof part === 'string' ? part : part.bold)).join(''),
    );
  };
  useCareer(career({ country: 'GH', songs: [{ ...hit, status: 'unreleased' }] }));
  expect(news()).toEqual([]);
  useCareer(career({ country: 'GH', songs: [hit] }));
  expect(news()).toEqual([
    '★ “Glass Tide” is number 1 on Tunix worldwide',
    '★ “Glass Tide” is number 1 on Tunix in Ghana',
  ]);
  // Both places are now recorded in the career, so the same lead is no longer news.
  state.week += 1;
  expect(news()).toEqual([]);
});
