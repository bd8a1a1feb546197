import { type Price, pay } from '../../src/common/price';
import { addNewest } from '../../src/core/add-newest';
import { pick } from '../../src/core/chance';
import { keepInCareer } from '../../src/core/keep-in-career';
import { updateUI } from '../../src/core/page';
import { Refusal } from '../../src/core/refusal';
import { state } from '../../src/core/state';
import { sentence } from '../../src/i18n/sentence';
import type { WeeklyEventLog } from '../../src/sim/week/week';
import { question } from './question';

/** A card that the player has drawn. It brings a song luck for a number of weeks. */
export interface DrawnCard {
  name: string;
  /** The question that the player asked the cards. */
  question: string;
  week: number;
  songId: number;
  weeksLeft: number;
}

interface TarotFields {
  /** Newest first. */
  tarotCards: DrawnCard[];
}

declare module '../../src/core/record/career' {
  interface Career extends TarotFields {}
}

keepInCareer<TarotFields>({
  tarotCards: { least: { name: 'The Fool', question: '', week: 0, weeksLeft: 0 }, most: 20, aboutSong: true },
});

const CARDS = ['The Star', 'The Tower', 'The Sun'] as const;

/** The price of a card. If a career break should pause it, it needs an `activity`, too. */
export const READING: Price = { cash: 40, bookedAs: 'Lifestyle', of: 'Tarot' };

export function drawCard(): DrawnCard {
  const song = pick(state.songs);
  if (!song) throw new Refusal('No Song', 'The cards speak of your songs.');
  pay(READING);
  const asked = question.value?.text ?? '';
  const card = { name: pick(CARDS), question: asked, week: state.week, songId: song.id, weeksLeft: 3 };
  addNewest('tarotCards', card);
  question.set(null);
  updateUI();
  return card;
}

/** What the feature does in each week. `wiring/week.ts` decides when it runs. */
export function cardsWork(log: WeeklyEventLog): void {
  for (const card of state.tarotCards) {
    if (card.weeksLeft <= 0) continue;
    card.weeksLeft -= 1;
    state.buzz += 5;
    log.push({ kind: 'hype', parts: [sentence`🔮 ${card.name} brought you 5 buzz`] });
  }
}
