import { cvtCareerActionAllowed } from '../../common/career-guard';
import { canPay } from '../../common/price';
import { isEnergyUnlimited } from '../../core/energy';
import { open } from '../../core/page';
import { state } from '../../core/state';
import { nextFormat } from '../projects/next-format';
import { recordedSongs } from '../release/waiting';
import { creditOf, freshSession, ROSTERS } from './new-session';
import { STUDIO_TAKES } from './options.data';
import { receiptOf, STUDIO_TIME, totalOf } from './receipt';
import type { CreditEntry, CreditKind, Session } from './session';

/** All who are hired may cost that part of what the player has. */
const PURSE = 5;
const KINDS = Object.keys(ROSTERS) as CreditKind[];

/** How a song is made well with what the player has. */
export const suggestedSession = (): Pick<Session, 'credits' | 'takes'> => ({
  credits: suggestedCredits(),
  takes: suggestedTakes(),
});

/** The people whom the player can well afford: who has little does everything alone. */
export function suggestedCredits(): Session['credits'] {
  const { credits } = freshSession();
  let left = Math.min(state.cash / PURSE, state.cash - STUDIO_TIME);
  for (;;) {
    const better = KINDS.flatMap((kind) => betterThan(kind, credits[kind][0]!)).filter(
      ({ more }) => more <= left,
    );
    if (better.length === 0) return credits;
    const { kind, row, more } = better.reduce((one, other) => (other.worth > one.worth ? other : one));
    credits[kind] = [creditOf(row)];
    left -= more;
  }
}

/** Who would do more for the song, for how much more, and how many points a dollar of that buys. */
const betterThan = (kind: CreditKind, { cost, qm }: CreditEntry) =>
  ROSTERS[kind]
    .filter((row) => row.quality > qm)
    .map((row) => {
      const more = row.cost - cost;
      return { kind, row, more, worth: (row.quality - qm) / Math.max(1, more) };
    });

/** As many as leave the energy for the rest of the week. */
function suggestedTakes(): number {
  const spare = isEnergyUnlimited() ? Number.POSITIVE_INFINITY : state.energy / 3;
  return (STUDIO_TAKES.findLast(({ nrg }) => nrg <= spare) ?? STUDIO_TAKES[0]).id;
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

export const recordNext = (): void => open('openSongCreator', { known: suggestedSession() });
