import { state } from '../../core/state';
import { names } from '../../data/names';

/** Single words to which people answer. */
const CUES = new Set(names`
  hi, hey, hello, yes, no, wow, thanks, thankyou, soon, today, tonight, tomorrow, back, love, peace, soldout, music,
  album, single, song, tour, show, studio, release, dropping, coming, ready, listen, stream, fans`);

/** The cues are English: what is written in another script is taken to say something. */
const OTHER_SCRIPT = /(?!\p{Script=Latin})\p{L}/u;

/** Whether a post gives people something to talk about. */
export function chirpHasDiscussionContext(value: unknown): boolean {
  const text = String(value ?? '')
    .trim()
    .toLowerCase();
  const words = text.match(/[a-z]+(?:'[a-z]+)*/g) ?? [];
  return (
    words.length > 1 ||
    /[?!#@]/.test(text) ||
    CUES.has(words[0] ?? '') ||
    OTHER_SCRIPT.test(text) ||
    namesPlayersWork(text)
  );
}

/** Whether a text in lower case names a song or an album of the player, released or not. */
function namesPlayersWork(text: string): boolean {
  const isNamed = ({ title }: { title: string }) => Boolean(title) && text.includes(title.toLowerCase());
  return text !== '' && (state.songs.some(isNamed) || state.projects.some(isNamed));
}
