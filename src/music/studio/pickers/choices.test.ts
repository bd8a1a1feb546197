/*
 * Tests the choices a player makes for a song: limits on genres, themes and credits, the effects
 * shown beside them, the order of a roster and the look of a theme. Each test changes a fresh
 * session and reads the result from it or from the receipt.
 */
import { beforeEach, expect, it, test } from 'vitest';
import { career, recordPage, useCareer } from '../../../../testing/careers';
import { masteringEffect, takesEffect, touchEffect } from '../effect';
import { creditOf, freshSession, ROSTERS } from '../new-session';
import { receiptOf, totalOf } from '../receipt';
import { session } from '../session';
import { addCredit, removeCredit, sortedRoster, toggleGenre, toggleTheme, toggleTouch } from './choices';
import { getThemeVisuals } from './themes.data';

/**
 * The first writer is the one already credited in a fresh session. The other is any further row.
 */
const [alone, hired] = [ROSTERS.writers[0]!, ROSTERS.writers[5]!];

beforeEach(() => {
  recordPage();
  useCareer(career({ genre: 'Pop' }));
  session.set(freshSession());
});

it('keeps one to three genres and themes, in the order in which they were chosen', () => {
  // A fresh session has one theme and one genre, so taking either away is refused.
  expect(() => toggleTheme('Love')).toThrow('A track needs at least one direction.');
  expect(() => toggleGenre('Pop')).toThrow('At least 1 genre required.');
  for (const theme of ['Dreamy', 'Epic']) toggleTheme(theme);
  for (const genre of ['Soul', 'Jazz']) toggleGenre(genre);
  // Now there are three of each. A fourth is refused and doesn't push out an older one.
  expect(() => toggleTheme('Dark')).toThrow('Remove one to add another.');
  expect(() => toggleGenre('Rock')).toThrow('Max 3 genres allowed.');
  toggleTheme('Love');
  toggleGenre('Soul');
  expect(session.value).toMatchObject({ themes: ['Dreamy', 'Epic'], genres: ['Pop', 'Jazz'] });
});

it('credits anybody once, and never nobody', () => {
  expect(() => addCredit('writers', alone)).toThrow('Write it Myself is already in your list.');
  addCredit('writers', hired);
  // The player's own credit may go once somebody else is listed. Only the last one left is
  // protected.
  removeCredit('writers', alone.id);
  expect(session.value?.credits.writers).toEqual([creditOf(hired)]);
  expect(() => removeCredit('writers', hired.id)).toThrow('Must keep at least one.');
});

test('a choice costs what it was said to cost', () => {
  const before = totalOf(receiptOf(session.value!));
  // Read before the toggle, since the effect is measured against the session as it is.
  const { cash } = touchEffect(session.value!, 'bgv');
  toggleTouch('bgv');
  expect(cash).toBeGreaterThan(0);
  expect(totalOf(receiptOf(session.value!)).cash - before.cash).toBe(cash);
  toggleTouch('bgv');
  // The quality is the result of a calculation with fractions, so it is compared with a tolerance.
  expect(takesEffect(session.value!, 10)).toEqual({ cash: 0, energy: 60, quality: expect.closeTo(7) });
  expect(masteringEffect(session.value!, 'Bright Pop')).toMatchObject({ cash: 5_500, energy: 2 });
});

it('orders a roster by quality or by name', () => {
  const names = (sort: Parameters<typeof sortedRoster>[1]) =>
    sortedRoster('mixers', sort).map(({ name }) => name);
  expect(names('quality-desc')[0]).toBe('Philippa Gold');
  expect(names('quality-asc')[0]).toBe('Do It Yourself');
  expect(names('za')).toEqual(names('az').reverse());
});

it('has a look for themes that nobody foresaw', () => {
  // Every plain object inherits `constructor`, so a simple lookup by name would find a function
  // instead of nothing.
  expect(getThemeVisuals('constructor')).toEqual(getThemeVisuals('Diss Track'));
});
