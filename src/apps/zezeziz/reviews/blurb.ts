/*
 * Writes the short text of a review from its score and genre. The score selects one of three
 * groups of sentences, and chance selects the sentence. Now and then a second sentence follows, if
 * the genre has one.
 */
import { chance, pick } from '../../../core/chance';
import { said } from '../../../data/names';

const VERDICTS = {
  high: said`
    A tour de force of sonic architecture.
    Redefines the boundaries of the genre with surgical precision.
    An introspective masterpiece that feels both ancient and futuristic.
    A shimmering, kaleidoscopic journey into the artist's psyche.
    This is the sound of an artist operating at the peak of their powers.`,
  mid: said`
    Competent and catchy, but lacks the danger of their earlier work.
    A solid effort that occasionally gets bogged down in its own ambition.
    Moments of brilliance are scattered amongst filler tracks.
    It aims for the stars but lands safely on the roof.
    Polished production can't quite mask the lack of new ideas.`,
  low: said`
    A confused, derivative mess that fails to justify its runtime.
    Sonic wallpaper for a generation that has stopped listening.
    It feels like an algorithm generated this in a basement.
    Lacks the raw emotion required to pull off such a grand concept.
    An unfortunate misstep in an otherwise promising career.`,
};

/** One more sentence for four genres, spelled exactly like this. */
const ASIDES = new Map([
  ['Hip Hop', 'The drum machine’s low end deserves a credit of its own.'],
  ['Pop', 'And yes, the hook will be in your head on Sunday too.'],
  ['Rock', 'Guitar riffs were declared dead again last month. No one told this one.'],
  ['Electronic', 'For a landscape made of ones and zeros, it has surprisingly good air.'],
]);

/** The verdict of a critic on a work with this score, from 0 to 10. */
export function getPretentiousBlurb(score: number, genre: string): string {
  // Both limits belong to the outer groups: 8 is high and 4.5 is low. Reviews written by catchUp
  // pass the value before rounding, so 7.96 is printed as 8.0 but gets a "mid" sentence.
  const verdict = pick(VERDICTS[score >= 8 ? 'high' : score <= 4.5 ? 'low' : 'mid']);
  // False if chance says no, undefined if the genre has no entry. Either way the verdict stands
  // alone.
  const aside = chance(0.3) && ASIDES.get(genre);
  return aside ? `${verdict} ${aside}` : verdict;
}
