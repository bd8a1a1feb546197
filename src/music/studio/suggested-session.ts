import { cvtCareerActionAllowed } from '../../common/career-guard';
import { canPay } from '../../common/price';
import { open } from '../../core/page';
import { state } from '../../core/state';
import { nextFormat } from '../projects/next-format';
import { recordedSongs } from '../release/waiting';
import { creditOf, freshSession, ROSTERS } from './new-session';
import { receiptOf, totalOf } from './receipt';
import type { CreditKind, Session } from './session';

/** All who are hired may cost that part of what the player has. */
const PURSE = 10;
const KINDS = Object.keys(ROSTERS) as CreditKind[];

/** The people whom the player can well afford: who has little does everything alone. */
export function suggestedCredits(): Session['credits'] {
  const { credits } = freshSession();
  const budget = state.cash / PURSE / KINDS.length;
  for (const kind of KINDS) {
    const alone = credits[kind][0]!;
    const best = ROSTERS[kind]
      .filter(({ cost }) => cost <= budget)
      .reduce((one, other) => (other.quality > one.quality ? other : one), ROSTERS[kind][0]!);
    if (best.quality > alone.qm) credits[kind] = [creditOf(best)];
  }
  return credits;
}

export const wagesOf = (credits: Session['credits']): number =>
  Object.values(credits)
    .flat()
    .reduce((sum, { cost }) => sum + cost, 0);

/** Songs that wait for their EP or album: with more, money is better spent on bringing them out. */
const ENOUGH_WAITING = { EP: 4, 'Studio Album': 8 };

/** Whether another song is what the career needs, and what the player can pay for. */
export const isTimeToRecord = (): boolean =>
  recordedSongs().length < ENOUGH_WAITING[nextFormat()] &&
  cvtCareerActionAllowed('studio', true) &&
  canPay(totalOf(receiptOf(freshSession())));

export const recordNext = (): void => open('openSongCreator', { known: { credits: suggestedCredits() } });
