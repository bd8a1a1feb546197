import { state } from '../../core/state';
import { expectedPoints } from './quality';
import { receiptOf, sumsOf } from './receipt';
import type { Session } from './session';

/** What a choice costs and how it changes the song. */
export interface Effect {
  cash: number;
  energy: number;
  quality: number;
}

/** The difference between a session with and without a choice, by the real rules for price and quality. */
export function effectOf(choice: Session, without: Session): Effect {
  const price = sumsOf(receiptOf(choice));
  const other = sumsOf(receiptOf(without));
  const quality = expectedPoints(choice, state.skills) - expectedPoints(without, state.skills);
  return {
    cash: price.cash - other.cash,
    energy: price.energy - other.energy,
    // Sums of fractions are a hair too small or too large, and half a point would be rounded by luck.
    quality: Number(quality.toFixed(6)),
  };
}

/** What one more guest brings, whoever it is. Guests without a name aren't counted. */
export const guestEffect = (session: Session): Effect =>
  effectOf({ ...session, collabs: [...session.collabs, { name: 'another', price: 0 }] }, session);

export const takesEffect = (session: Session, takes: number): Effect =>
  effectOf({ ...session, takes }, { ...session, takes: 0 });

export const touchEffect = (session: Session, touch: string): Effect =>
  effectOf({ ...session, touches: [touch] }, { ...session, touches: [] });

export const masteringEffect = (session: Session, masterStyle: string): Effect =>
  effectOf({ ...session, masterStyle }, { ...session, masterStyle: '' });
