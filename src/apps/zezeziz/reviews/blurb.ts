import { chance, pick } from '../../../core/chance';
import { said } from '../../../data/names';

const VERDICTS = {
  high: said`
    A tour de force of sonic architecture.
    Redefines the boundaries of the genre with surgical precision.
    An introspective masterpiece that feels both ancient and futuristic.
    A shimmering, kaleidoscopic journey into the artist’s psyche.
    It does the hardest thing in music: it sounds easy.`,
  mid: said`
    It aims for the stars but lands safely on the roof.
    Polished production can’t quite mask the lack of new ideas.
    Somewhere between a promise and an excuse.
    It has the right ingredients and the wrong oven.
    There’s talent here. There’s also a lot of hallway.`,
  low: said`
    Sonic wallpaper for a generation that has stopped listening.
    It feels like an algorithm generated this in a basement.
    Every song needs a reason. This one has a running time.
    The ambition’s audible. So is the fridge.
    It was finished before it was started.`,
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
  const verdict = pick(VERDICTS[score >= 8 ? 'high' : score <= 4.5 ? 'low' : 'mid']);
  const aside = chance(0.3) && ASIDES.get(genre);
  return aside ? `${verdict} ${aside}` : verdict;
}
