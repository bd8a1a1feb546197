/*
 * Pins down which week counts as scheduled and how the countdown words it.
 */
import { expect, it } from 'vitest';
import { soundifyCountdown, soundifyScheduledWeek } from './coming';

it('counts down to what is scheduled, not to what is out', () => {
  expect(soundifyScheduledWeek({ status: 'released', releasedWeek: 12 })).toBe(0);
  expect(soundifyScheduledWeek({ status: 'scheduled', releasedWeek: 12 })).toBe(12);
  // A scheduled week of its own wins over the release week, so 15 is returned, not 12.
  expect(soundifyScheduledWeek({ status: 'scheduled', releasedWeek: 12, scheduledReleaseWeek: 15 })).toBe(15);
  expect([3, 1, 0, -2].map(soundifyCountdown)).toEqual([
    'Releases in 3 weeks',
    'Releases in 1 week',
    'Releasing this week',
    'Releasing this week',
  ]);
});
