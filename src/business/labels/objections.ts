/*
 * Compares a song's quality, the relationship with the label and the artist's buzz with fixed
 * limits, and turns each shortfall into a reason with a remedy. The reasons are sorted by weight,
 * so a caller that wants a single text takes the first one. The notes on an album work separately,
 * from the quality of its tracks alone.
 */
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';

/** A reason against a song, and what the artist can do about it. */
interface Objection {
  why: string;
  remedy: string;
}

const GOOD_SONG = 70;
const GOOD_TERMS = 60;
const TALKED_ABOUT = 1_000;

/** Everything that the label's answer depends on, the most important first. There is always something. */
export function objectionsTo({ quality }: Pick<Song, 'quality'>): Objection[] {
  const { relationship } = state.label;
  const found: (Objection & { weight: number })[] = [];
  if (quality < GOOD_SONG) {
    found.push({
      weight: GOOD_SONG - quality,
      why:
        quality < 45
          ? "The recording isn't there yet. I hear a demo."
          : 'The song is close, but close is not a single. The mix gives it away.',
      remedy: 'Revise it. Twelve points of quality can turn this around.',
    });
  }
  // Missing points count half here: a relationship of 20 weighs 20, as much as a quality of 50 or
  // too little buzz. Equal weights keep the order of these checks, because the sort is stable.
  if (relationship < GOOD_TERMS) {
    found.push({
      weight: (GOOD_TERMS - relationship) / 2,
      why:
        relationship < 40
          ? 'No one in the room wanted to fight for you.'
          : 'You have friends here, but not enough of them in that meeting.',
      remedy: 'Get on better terms with us first: deliver, and let our press office work.',
    });
  }
  if (state.buzz <= TALKED_ABOUT) {
    found.push({
      weight: 20,
      why: 'Out there, no one is waiting for it.',
      remedy: 'Come back with more than 1K buzz, and the same song is an easier yes.',
    });
  }
  if (found.length === 0) {
    return [
      {
        why: 'It was one vote short. These things happen.',
        remedy: 'Pitch it again: another week, another mood.',
      },
    ];
  }
  return found.sort((one, other) => other.weight - one.weight).map(({ why, remedy }) => ({ why, remedy }));
}

export const inOneText = ([first]: readonly Objection[]): string =>
  first ? `${first.why} ${first.remedy}` : '';

/** Names the best and the weakest tracks of an album. */
export function albumNotes(songs: readonly Song[]): string {
  // Sorts a copy, because sorting changes the array itself. A single song leaves `others` empty,
  // so it isn't named as both best and weakest.
  const [weakest, ...others] = [...songs].sort((one, other) => one.quality - other.quality);
  const strongest = others.at(-1);
  if (!weakest || !strongest) return '';
  return `\n\n"${strongest.title}" is what we would lead with. "${weakest.title}" is what we would replace.`;
}
