import { addNewest } from '../../src/core/add-newest';
import { pick } from '../../src/core/chance';
import { keepInCareer } from '../../src/core/keep-in-career';
import { state } from '../../src/core/state';
import type { WeeklyEventLog } from '../../src/sim/week/week';

/** A card that the player has drawn. It brings a song luck for as long as it lasts. */
export interface DrawnCard {
  name: string;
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
  tarotCards: { least: { name: 'The Fool', week: 0, weeksLeft: 0 }, most: 20, aboutSong: true },
});

const CARDS = ['The Star', 'The Tower', 'The Sun'] as const;

export function drawCard(): void {
  const song = pick(state.songs);
  if (song) addNewest('tarotCards', { name: pick(CARDS), week: state.week, songId: song.id, weeksLeft: 3 });
}

/** The feature's part of each week. `wiring/week.ts` says when it comes. */
export function cardsWork(log: WeeklyEventLog): void {
  for (const card of state.tarotCards) {
    if (card.weeksLeft <= 0) continue;
    card.weeksLeft -= 1;
    state.buzz += 5;
    log.push({ kind: 'hype', parts: [`🔮 ${card.name} brought you 5 buzz`] });
  }
}
