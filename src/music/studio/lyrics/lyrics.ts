import { checkPrice, type Price, pay } from '../../../common/price';
import { typedOr } from '../../../core/blank';
import { pick } from '../../../core/chance';
import { showToast, updateUI } from '../../../core/page';
import { Refusal, refuseUnread } from '../../../core/refusal';
import { changeSession, session } from '../session';
import type { Mood, Style } from './choices';
import { QUICK_LINES, SECTIONS, VERSES } from './lines.data';

/** The maximum number of letters. */
export const LONGEST_LYRICS = 6_000;
export const ASSISTANT = {
  cash: 200,
  bookedAs: 'Studio Session',
  tooPoor: ['Broke', 'Need $200.'],
} satisfies Price;

/** The player's wishes for generated lyrics. */
export interface LyricWish {
  mood: Mood;
  /** A name or word that must appear in the text. */
  word: string;
  style: Style;
}

/** Adds two free lines about the song's themes. */
export function generateAiLyrics(): void {
  const theme = session.value?.themes.join(', ').toLowerCase();
  if (!theme) return;
  addToPad(pick(QUICK_LINES)!(theme));
  showToast('AI Generated', 'Lyrics created based on theme.', 'info');
}

export const checkAssistantPrice = (): void =>
  checkPrice({ ...ASSISTANT, tooPoor: ['Insufficient Funds', 'AI Writer costs $200.'] });

/** Adds generated lyrics. The text is stored at once, because the player has paid for it. */
export function generateCustomAiLyrics(wish: LyricWish): void {
  if (!session.value) return;
  checkPrice(ASSISTANT);
  refuseUnread();
  addToPad(write(wish));
  pay(ASSISTANT);
  updateUI();
  showToast('Generated', 'Lyrics added to pad.', 'info');
}

function write({ mood, word, style }: LyricWish): string {
  const { around, otherwise, alone } = VERSES[mood];
  const verse = pick([around(typedOr(word, otherwise)), alone]);
  const section = SECTIONS[style]?.(mood);
  return section ? `${verse}\n\n${section}` : verse;
}

/** Added at the end, so that the player's own lines are never lost. */
function addToPad(text: string): void {
  const written = session.value!.lyrics.trimEnd();
  const lyrics = written ? `${written}\n\n${text}` : text;
  if (lyrics.length > LONGEST_LYRICS) throw new Refusal('Pad Full', 'Cut a few lines to make room.');
  changeSession({ lyrics });
}
