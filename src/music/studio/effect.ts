import { state } from '../../core/state';
import { expectedPoints } from './quality';
import { receiptOf, sumsOf } from './receipt';
import type { CreditEntry, CreditKind, Session } from './session';

/** What a choice costs and how it changes the song. */
export interface Effect {
  cash: number;
  energy: number;
  quality: number;
}

/** What the whole session costs and brings, by the real rules for price and quality. */
export function resultOf(session: Session): Effect {
  const { cash, energy } = sumsOf(receiptOf(session));
  return { cash, energy, quality: expectedPoints(session, state.skills) };
}

/** The difference between two choices, or between a session with and without one. */
export const beside = (choice: Effect, other: Effect): Effect => ({
  cash: choice.cash - other.cash,
  energy: choice.energy - other.energy,
  quality: choice.quality - other.quality,
});

export const effectOf = (choice: Session, without: Session): Effect =>
  beside(resultOf(choice), resultOf(without));

export function creditEffect(session: Session, kind: CreditKind, entry: CreditEntry): Effect {
  const others = session.credits[kind].filter(({ id }) => id !== entry.id);
  const withCredits = (list: readonly CreditEntry[]) => ({
    ...session,
    credits: { ...session.credits, [kind]: list },
  });
  return effectOf(withCredits([...others, entry]), withCredits(others));
}

export const takesEffect = (session: Session, takes: number): Effect =>
  effectOf({ ...session, takes }, { ...session, takes: 0 });

export const touchEffect = (session: Session, touch: string): Effect =>
  effectOf({ ...session, touches: [touch] }, { ...session, touches: [] });

export const masteringEffect = (session: Session, masterStyle: string): Effect =>
  effectOf({ ...session, masterStyle }, { ...session, masterStyle: '' });
