import { cvtCareerActionAllowed } from '../../common/career-guard';
import { canPay } from '../../common/price';
import { isEnergyUnlimited } from '../../core/energy';
import { open } from '../../core/page';
import { state } from '../../core/state';
import { nextFormat } from '../projects/next-format';
import { recordedSongs } from '../release/waiting';
import { type Effect, effectOf } from './effect';
import { creditOf, freshSession, ROSTERS } from './new-session';
import { CVT_MASTERING_STYLES, STUDIO_TAKES, STUDIO_TOUCHES } from './options.data';
import { receiptOf, STUDIO_TIME, totalOf } from './receipt';
import type { CreditKind, Session } from './session';

/** All who are hired may cost that part of what the player has. */
const PURSE = 5;
const KINDS = Object.keys(ROSTERS) as CreditKind[];

type Suggestion = Pick<Session, 'credits' | 'takes' | 'touches' | 'masterStyle'>;

/** How a song is made well with what the player can well afford: who has little does everything alone. */
export function suggestedSession(): Suggestion {
  let session: Session = { ...freshSession(), takes: suggestedTakes() };
  let left = Math.min(state.cash / PURSE, state.cash - STUDIO_TIME);
  for (;;) {
    const better = choicesIn(session)
      .map((choice) => ({ choice, ...effectOf(choice, session) }))
      .filter(({ cash, energy, quality }) => quality > 0 && cash <= left && canSpare(energy));
    if (better.length === 0) break;
    const { choice, cash } = better.reduce((one, other) => (worthOf(other) > worthOf(one) ? other : one));
    session = choice;
    left -= cash;
  }
  const { credits, takes, touches, masterStyle } = session;
  return { credits, takes, touches, masterStyle };
}

/** The points that each dollar buys. */
const worthOf = ({ cash, quality }: Effect): number => quality / Math.max(1, cash);

/** The session with one thing more, or with somebody else. */
const choicesIn = (session: Session): Session[] => [
  ...KINDS.flatMap((kind) =>
    ROSTERS[kind].map((row) => ({ ...session, credits: { ...session.credits, [kind]: [creditOf(row)] } })),
  ),
  ...CVT_MASTERING_STYLES.map(({ name }) => ({ ...session, masterStyle: name })),
  ...STUDIO_TOUCHES.filter(({ id }) => !session.touches.includes(id)).map(({ id }) => ({
    ...session,
    touches: [...session.touches, id],
  })),
];

/** Energy is for the rest of the week, too. */
const canSpare = (energy: number): boolean => isEnergyUnlimited() || energy <= state.energy / 10;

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
