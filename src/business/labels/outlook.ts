import { orZero } from '../../core/numbers';
import { state } from '../../core/state';
import { shareMusic } from '../../sim/week/label-and-tax';
import type { DealTerms } from './offer';

/** Two years of the game. */
export const WEEKS_AHEAD = 96;

/** Last week's income from music, before any shares were taken. */
export const lastWeeksMusic = (): number => orZero(state.weeklyFinancials?.music);

/** Compares a contract with staying independent, if the music keeps earning as much as last week. */
export interface Outlook {
  weekly: number;
  /** The artist's weekly share once the advance is paid back. */
  royalties: number;
  /** The artist's total income by the end of each week. */
  signed: number[];
  alone: number[];
  /** The week in which the advance is paid back, and the one from which independence would have paid more. */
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
