import { textSize } from '../../../ui/text-size';

/**
 * The text size at which a name shouts as loudly as it can without breaking a word. `room` is the width that it has on
 * the smallest phone: a letter takes up to 1 em.
 */
export function loudSize(text: string, most: number, room = 324): string {
  const longestWord = Math.max(...text.split(/[\s-]+/).map(({ length }) => length), 1);
  const size = text.length > 36 ? 0.6 * most : text.length > 20 ? 0.75 * most : most;
  return textSize(Math.floor(Math.min(size, room / longestWord)));
}
