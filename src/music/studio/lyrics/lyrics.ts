import { checkPrice, type Price, pay } from '../../../common/price';
import { pick } from '../../../core/chance';
import { showToast, updateUI } from '../../../core/page';
import { Refusal } from '../../../core/refusal';
import { changeSession, session } from '../session';
import { type Mood, QUICK_LINES, SECTIONS, type Style, VERSES } from './lines.data';

/** In letters. */
export const LONGEST_LYRICS = 6_000;
export const ASSISTANT = {
  cash: 200,
  bookedAs: 'Studio Session',
  tooPoor: ['Broke', 'Need $200.'],
} satisfies Price;

/** What the lyric assistant is asked for. */
export interface LyricWish {
  mood: Mood;
  /** A name or word that has to be in it. */
  word: string;
  style: Style;
}

/** Two lines about the song's themes, for nothing. */
export function generateAiLyrics(): void {
  const theme = session.value?.themes.join(', ').toLowerCase();
  if (!theme) return;
  addToPad(pick(QUICK_LINES)!(theme));
  showToast('AI Generated', 'Lyrics created based on theme.', 'info');
}

export const checkAssistantPrice = (): void =>
  checkPrice({ ...ASSISTANT, tooPoor: ['Insufficient Funds', 'AI Writer costs $200.'] });

/** Whoever has paid has the text: it is on the pad before the pad shows it. */
export function generateCustomAiLyrics(wish: LyricWish): void {
  if (!session.value) return;
  checkPrice(ASSISTANT);
  addToPad(write(wish));
  pay(ASSISTANT);
  updateUI();
  showToast('Generated', 'Lyrics added to pad.', 'info');
}

function write({ mood, word, style }: LyricWish): string {
  const { around, otherwise, alone } = VERSES[mood];
  const verse = pick([around(word.trim() || otherwise), alone]);
  const section = SECTIONS[style]?.(mood);
  return section ? `${verse}\n\n${section}` : verse;
}

/** Below what stands there: nobody's own lines are lost to a machine's. */
function addToPad(text: string): void {
  const written = session.value!.lyrics.trimEnd();
  const lyrics = written ? `${written}\n\n${text}` : text;
  if (lyrics.length > LONGEST_LYRICS) throw new Refusal('Pad Full', 'Cut a few lines to make room.');
  changeSession({ lyrics });
}
