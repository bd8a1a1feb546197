/*
 * Lists the pictures to take of the yearly stories: the page of past years, then 13 cards for each
 * story. The card at place 3 is reached by three taps on "Next card".
 */
import type { Looks } from '../../../testing/looks';
import { makeWrap } from './make-wrap';

const CARDS = 13;

/** A newcomer's first year was as empty as a year can be. */
export const looks: Looks = ({ career: { yearWraps, date } }) => {
  const isNew = yearWraps.length === 0;
  const told = isNew ? [makeWrap(date.getFullYear())] : yearWraps;
  const given = isNew ? { yearWraps: told } : undefined;
  return [
    { screen: 'past-wraps' },
    ...told.flatMap(({ id }) =>
      Array.from({ length: CARDS }, (_, place) => ({
        screen: 'openWrap' as const,
        props: { id },
        taps: Array<string>(place).fill('Next card'),
        given,
      })),
    ),
  ];
};
