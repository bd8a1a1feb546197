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
  /** The artist's part of it, once the advance is paid back. */
  royalties: number;
  /** Dollars that the artist has had by the end of each week, from today on. */
  signed: number[];
  alone: number[];
  /** The week in which royalties begin to arrive, and the one from which the artist would have had more alone. */
  recoupedIn: number;
  aloneIsBetterFrom: number;
}

export function outlookOf({ advance, royalty }: Pick<DealTerms, 'advance' | 'royalty'>): Outlook {
  const weekly = lastWeeksMusic();
  const { paid } = shareMusic(weekly, { royaltyRate: royalty, cashAdvance: 0 });
  const weeks = Array.from({ length: WEEKS_AHEAD + 1 }, (_, week) => week);
  return {
    weekly,
    royalties: paid,
    signed: weeks.map((week) => Math.max(advance, week * paid)),
    alone: weeks.map((week) => week * weekly),
    recoupedIn: Math.ceil(advance / paid),
    aloneIsBetterFrom: Math.floor(advance / weekly) + 1,
  };
}
