import { seeded } from '../../../../core/chance';
import { updateUI } from '../../../../core/page';
import type { Review } from '../../../../core/record/press';
import { state } from '../../../../core/state';
import { PITCHFORK_VOCAB } from './verdicts.data';

/** Writes the texts of all reviews that only have a score so far. */
export function writeMissingWords(): void {
  const wordless = state.reviews.filter(({ isPlayer, blurb }) => isPlayer && !blurb);
  for (const review of wordless) Object.assign(review, wordsFor(review));
  if (wordless.length > 0) updateUI();
}

function wordsFor({ id, score }: Review): Pick<Review, 'blurb'> {
  const lines = PITCHFORK_VOCAB[score >= 8 ? 'high' : score <= 4.5 ? 'low' : 'mid'];
  return { blurb: lines[Math.floor(seeded(`words ${id}`)() * lines.length)]! };
}
