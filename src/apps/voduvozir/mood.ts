/** What fans think of something, in a word and a colour. */
interface Mood {
  word: string;
  colour: string;
}

const GREEN = 'var(--loved)';
const BLUE = 'var(--liked)';
const AMBER = 'var(--so-so)';
const RED = 'var(--disliked)';
const GREY = 'var(--silent)';

type Place = 'hub' | 'card' | 'page';

/** The word for an average. The lowest ones differ: a whole career is judged more kindly than one song. */
export function moodOf(average: number | undefined, place: Place): Mood {
  if (average === undefined) return { word: 'NO REVIEWS', colour: GREY };
  if (average >= 4.5) return { word: 'ACCLAIMED', colour: GREEN };
  if (average >= 3.5) return { word: 'FAVORABLE', colour: BLUE };
  if (average >= 2.5) return { word: 'MIXED', colour: AMBER };
  if (average >= 1.5) return { word: place === 'hub' ? 'UNFAVORABLE' : 'POOR', colour: RED };
  if (place === 'hub') return { word: 'POOR', colour: GREY };
  return { word: place === 'card' ? 'POOR' : 'DISLIKED', colour: RED };
}

/** The same for the stars of one fan. */
export function opinionOf(rating: number): Mood {
  if (rating >= 4) return { word: '✓ Recommended', colour: GREEN };
  return rating === 3 ? { word: '~ Neutral', colour: AMBER } : { word: '✗ Not recommended', colour: RED };
}
