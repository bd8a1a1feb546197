/*
 * Compares `firstSorted` with a full stable sort.
 */
import { expect, test } from 'vitest';
import { firstSorted } from './first-sorted';

// 40 is more than the 30 entries, so all come back.
test.each([1, 3, 7, 40])(
  'finds the same first %i entries as sorting, equal ones in their old order',
  (count) => {
    // Sizes repeat as 0, 2, 4, 1, 3, which gives plenty of ties.
    const entries = Array.from({ length: 30 }, (_, place) => ({ place, size: (place * 7) % 5 }));
    const bySize = (one: { size: number }, other: { size: number }) => other.size - one.size;
    expect(firstSorted(entries, count, bySize)).toEqual(entries.toSorted(bySize).slice(0, count));
  },
);
