import { orZero } from '../../core/numbers';
import { state } from '../../core/state';
import { shareMusic } from '../../sim/week/label-and-tax';
import type { DealTerms } from './offer';

/** Two years of the game. */
export const WEEKS_AHEAD = 96;

/** What the music earned last week, before anybody took a part of it. */
export const lastWeeksMusic = (): number => orZero(state.weeklyFinancials?.music);

/** What a deal and what independence come to, if the music goes on earning what it earned last week. */
export interface Outlook {
  weekly: number;
  /** Dollars that the artist has had by the end of each week, from today on. */
  signed: number[];
  alone: number[];
  /** From then on the artist would have had more without the label; null if that lies further ahead. */
  aloneIsBetterFrom: number | null;
  /** When royalties begin to arrive; null if that lies further ahead. */
  recoupedIn: number | null;
}

export function outlookOf({ advance, royalty }: Pick<DealTerms, 'advance' | 'royalty'>): Outlook {
  const weekly = lastWeeksMusic();
  const label = { royaltyRate: royalty, cashAdvance: advance, recouped: 0 };
  const signed = [advance];
  const alone = [0];
  let recoupedIn: number | null = advance > 0 ? null : 0;
  for (let week = 1; week <= WEEKS_AHEAD; week++) {
    const { recouped, paid } = shareMusic(weekly, label);
    label.recouped += recouped;
    signed.push(signed[week - 1]! + paid);
    alone.push(week * weekly);
    if (recoupedIn === null && label.recouped >= advance) recoupedIn = week;
  }
  const better = alone.findIndex((dollars, week) => dollars > signed[week]!);
  return { weekly, signed, alone, recoupedIn, aloneIsBetterFrom: better < 0 ? null : better };
}
