import { cvtCareerActionAllowed } from '../../common/career-guard';
import { canPay } from '../../common/price';
import { isEnergyUnlimited } from '../../core/energy';
import { orZero } from '../../core/numbers';
import { open } from '../../core/page';
import { state } from '../../core/state';
import type { CollabCandidate } from '../../world/artists/collab-pool';
import { nextFormat } from '../catalog/next-format';
import { recordedSongs } from '../release/waiting';
import { type Effect, effectOf } from './effect';
import { creditOf, freshSession, ROSTERS } from './new-session';
import { CVT_MASTERING_STYLES, STUDIO_TAKES, STUDIO_TOUCHES } from './options.data';
import { receiptOf, STUDIO_TIME, totalOf } from './receipt';
import type { CreditKind, Session } from './session';

/** All who are hired may cost that part of what the player has, and of what the music earns in a week. */
const PURSE = { cash: 5, music: 4 };
/** That much is for who still has to earn something. */
const FIRST_STEPS = 50_000;
const KINDS = Object.keys(ROSTERS) as CreditKind[];

type Suggestion = Pick<Session, 'credits' | 'takes' | 'touches' | 'masterStyle'>;

/** How a song is made well with what the player can well afford: who has little does everything alone. */
export function suggestedSession(): Suggestion {
  const alone: Session = { ...freshSession(), takes: suggestedTakes() };
  const choices = choicesFor(alone);
  const taken = new Map<string, Choice>();
  let left = Math.min(
    state.cash / PURSE.cash,
    state.cash - STUDIO_TIME,
    Math.max(FIRST_STEPS, orZero(state.weeklyFinancials?.music) / PURSE.music),
  );
  // Two of them together may take more than either could.
  let spare = isEnergyUnlimited()
    ? Number.POSITIVE_INFINITY
    : state.energy - totalOf(receiptOf(alone)).energy;
  for (;;) {
    const better = choices
      .map((choice) => ({ choice, ...beside(choice, taken.get(choice.place)) }))
      .filter(
        ({ cash, energy, quality }) => quality > 0 && cash <= left && energy <= spare && canSpare(energy),
      );
    if (better.length === 0) break;
    const { choice, cash, energy } = better.reduce((one, other) =>
      worthOf(other) > worthOf(one) ? other : one,
    );
    taken.set(choice.place, choice);
    left -= cash;
    spare -= energy;
  }
  const { credits, takes, touches, masterStyle } = [...taken.values()].reduce(
    (session, { joins }) => joins(session),
    alone,
  );
  return { credits, takes, touches, masterStyle };
}

/** One person or thing that a session can have, and what it takes and gives in its place. */
interface Choice extends Effect {
  place: string;
  joins: (session: Session) => Session;
}

/** What changes when this one comes instead of the other. */
const beside = (choice: Effect, other: Effect = { cash: 0, energy: 0, quality: 0 }): Effect => ({
  cash: choice.cash - other.cash,
  energy: choice.energy - other.energy,
  quality: choice.quality - other.quality,
});

/** The points that each dollar buys. */
const worthOf = ({ cash, quality }: Effect): number => quality / Math.max(1, cash);

function choicesFor(alone: Session): Choice[] {
  const choice = (place: string, joins: Choice['joins']): Choice => ({
    place,
    joins,
    ...effectOf(joins(alone), alone),
  });
  return [
    ...KINDS.flatMap((kind) =>
      ROSTERS[kind].map((row) =>
        choice(kind, (session) => ({ ...session, credits: { ...session.credits, [kind]: [creditOf(row)] } })),
      ),
    ),
    ...CVT_MASTERING_STYLES.map(({ name }) =>
      choice('mastering', (session) => ({ ...session, masterStyle: name })),
    ),
    ...STUDIO_TOUCHES.map(({ id }) =>
      choice(id, (session) => ({ ...session, touches: [...session.touches, id] })),
    ),
  ];
}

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

/** All that it takes, the studio included. */
export const costOf = (suggestion: Suggestion): number =>
  totalOf(receiptOf({ ...freshSession(), ...suggestion })).cash;

/** Songs that wait for their EP or album: with more, money is better spent on bringing them out. */
const ENOUGH_WAITING = { EP: 4, 'Studio Album': 8 };

/** Whether another song is what the career needs, and what the player can pay for. */
export const isTimeToRecord = (): boolean =>
  recordedSongs().length < ENOUGH_WAITING[nextFormat()] &&
  cvtCareerActionAllowed('studio', true) &&
  canPay(totalOf(receiptOf(freshSession())));

/** `guest` is asked to sing along. */
export const recordNext = (guest?: CollabCandidate): void =>
  open('openSongCreator', { known: suggestedSession(), guest });
