import { ABROAD } from './abroad.data';

/** Finds any of these English words in a post, and what they mean in the other languages of the game. */
export function says(words: string, abroad?: keyof typeof ABROAD): RegExp {
  const [others, anywhere] = abroad ? ABROAD[abroad] : [];
  const whole = `(?<![\\p{L}\\p{N}])(?:${others ? `${words}|${others}` : words})(?![\\p{L}\\p{N}])`;
  return new RegExp(anywhere ? `${whole}|${anywhere}` : whole, 'iu');
}
