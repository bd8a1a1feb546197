import { cvtCareerActionAllowed } from '../../common/career-guard';
import { canPay } from '../../common/price';
import { isEnergyUnlimited } from '../../core/energy';
import { orZero } from '../../core/numbers';
import { state } from '../../core/state';
import { ideaForTitle, proposedTitle } from '../../data/titles';
import { nextFormat } from '../release/next-format';
import { recordedSongs } from '../release/waiting';
import { beside, type Effect, resultOf } from './effect';
import { creditOf, freshSession, ROSTERS } from './new-session';
import { CVT_MASTERING_STYLES, STUDIO_TAKES, STUDIO_TOUCHES } from './options.data';
import { THEME_CATEGORIES } from './pickers/themes.data';
import { receiptOf, STUDIO_TIME, totalOf } from './receipt';
import type { CreditKind, Session } from './session';

/**
 * The people hired may cost up to a fifth of the player's money and a twentieth of the weekly income from music. A better
 * song earns that back. More money would bring hardly any more listeners.
 */
const PURSE = { cash: 5, music: 20 };
/** This much money is kept for players who earn little. */
const FIRST_STEPS = 50_000;
const KINDS = Object.keys(ROSTERS) as CreditKind[];

type Suggestion = Pick<Session, 'credits' | 'takes' | 'touches' | 'masterStyle'>;

/** Good choices for a song that the player can easily afford. With little money, they do everything alone. */
export function suggestedSession(): Suggestion {
  const alone: Session = { ...freshSession(), takes: suggestedTakes() };
  const choices = choicesFor(alone);
  const taken = new Map<string, Choice>();
  let left = Math.min(
    state.cash / PURSE.cash,
    state.cash - STUDIO_TIME,
    Math.max(FIRST_STEPS, orZero(state.weeklyFinancials?.music) / PURSE.music),
  );
  // Two choices may be affordable alone but need too much energy together.
  let spare = isEnergyUnlimited()
    ? Number.POSITIVE_INFINITY
    : state.energy - totalOf(receiptOf(alone)).energy;
  for (;;) {
    const better = choices
      .map((choice) => ({ choice, ...beside(choice, taken.get(choice.place) ?? NOTHING) }))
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

/** A person or option for a session, with its price and effect. */
interface Choice extends Effect {
  place: string;
  joins: (session: Session) => Session;
}

const NOTHING: Effect = { cash: 0, energy: 0, quality: 0 };

/** Quality points for each dollar. */
const worthOf = ({ cash, quality }: Effect): number => quality / Math.max(1, cash);

function choicesFor(alone: Session): Choice[] {
  const without = resultOf(alone);
  const choice = (place: string, joins: Choice['joins']): Choice => ({
    place,
    joins,
    ...beside(resultOf(joins(alone)), without),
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

/** Leaves some energy for the rest of the week. */
const canSpare = (energy: number): boolean => isEnergyUnlimited() || energy <= state.energy / 10;

function suggestedTakes(): number {
  const spare = isEnergyUnlimited() ? Number.POSITIVE_INFINITY : state.energy / 3;
  return (STUDIO_TAKES.findLast(({ nrg }) => nrg <= spare) ?? STUDIO_TAKES[0]).id;
}

/** How many people and beats are paid for. One alone is no crew. */
export const hiredFor = (credits: Session['credits']): number =>
  Object.values(credits)
    .flat()
    .filter(({ cost }) => cost > 0).length;

/** With this many unreleased songs for an EP or album, it is better to spend money on the release. */
const ENOUGH_WAITING = { EP: 4, 'Studio Album': 8 };

/** More sessions in one week would take all the money, and leave nothing to do in the next. */
const SESSIONS_A_WEEK = 2;

const recordedThisWeek = (): number =>
  recordedSongs().filter(({ createdWeek }) => createdWeek === state.week).length;

/** Whether the player should record another song now, and can afford it. */
export const isTimeToRecord = (): boolean =>
  recordedSongs().length < ENOUGH_WAITING[nextFormat()] &&
  recordedThisWeek() < SESSIONS_A_WEEK &&
  cvtCareerActionAllowed('studio', true) &&
  canPay(totalOf(receiptOf(freshSession())));

/** What the artist hasn't sung about for the longest time. Critics and fans notice when it's always the same. */
export function freshTheme(): string {
  const left = new Set<string>(THEME_CATEGORIES.Topic);
  // The newest songs come first, so what is left is the oldest theme, or those that were never sung.
  for (const { themes } of state.songs) {
    for (const theme of themes) if (left.size > 1) left.delete(theme);
    if (left.size === 1) break;
  }
  return [...left][0]!;
}

/** What a new song begins with: good choices, and an idea for the title. */
export function preparedSession(): Partial<Session> {
  proposedTitle.set(ideaForTitle('song'));
  return { ...suggestedSession(), title: proposedTitle.value, themes: [freshTheme()] };
}
