/*
 * Checks `sentence` without a translation set: plain gaps join into one text with no doubled dot,
 * an object gap yields pieces.
 */
import { expect, it } from 'vitest';
import { sentence } from './sentence';

it('is a text, or its pieces where one of them is drawn', () => {
  expect(sentence`“${'Fans'}” is out for ${3} weeks.`).toBe('“Fans” is out for 3 weeks.');
  expect(sentence`Off to ${'Washington D.C.'}.`).toBe('Off to Washington D.C.');
  const name = { bold: 'Nova' };
  expect(sentence`${name} sings ${2} songs`).toEqual([name, ' sings ', '2', ' songs']);
});
