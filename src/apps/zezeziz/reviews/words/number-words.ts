/*
 * Writes small whole numbers as words by using the number itself as an index, and falls back to
 * digits above twelve.
 */
import { names } from '../../../../data/names';

const NUMBERS = names`no, one, two, three, four, five, six, seven, eight, nine, ten, eleven, twelve`;
/**
 * "zeroth" fills index 0, so that place 7 finds "seventh" without subtracting one.
 */
const PLACES = names`
  zeroth, first, second, third, fourth, fifth, sixth, seventh, eighth, ninth, tenth, eleventh, twelfth`;

/** Small numbers as magazines write them: "seven", but "14". */
export const inWords = (count: number): string => NUMBERS[count] ?? String(count);

/** "seventh", "14th", "22nd". */
export function nth(place: number): string {
  // Numbers ending in 10 to 19 are tested first: 112 % 10 is 2, which would give "112nd" instead
  // of "112th".
  const ending = /1\d$/.test(String(place)) ? 'th' : (['th', 'st', 'nd', 'rd'][place % 10] ?? 'th');
  return PLACES[place] ?? `${place}${ending}`;
}
