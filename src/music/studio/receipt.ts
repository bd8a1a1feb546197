import { inDollars, type Price } from '../../common/price';
import { sentence } from '../../i18n/sentence';
import { firstGuests } from '../catalog/guest-lists';
import { CVT_MASTERING_STYLES, type MasteringStyle, STUDIO_TAKES, STUDIO_TOUCHES } from './options.data';
import { type CreditEntry, type Session, STUDIO_TIME } from './session';

const COMPOSING_ALONE = 10;

/** One line of the receipt. They are listed in this order. */
export interface ReceiptLine {
  name: string;
  /** In dollars, or in points of energy. */
  cost: number;
  type: 'cash' | 'nrg';
}

export function receiptOf(session: Session): ReceiptLine[] {
  const { credits, collabs } = session;
  const mastering = masteringOf(session);
  const cash = (name: string, cost: number): ReceiptLine => ({ name, cost, type: 'cash' });
  const energy = (name: string, cost: number): ReceiptLine => ({ name, cost, type: 'nrg' });
  const hired = (people: readonly CreditEntry[], lineFor: (name: string) => string) =>
    people.map(({ name, cost }) => cash(lineFor(name), cost));
  const isComposingAlone = credits.composers.some(({ id }) => id === 'none');

  return [
    cash('Base Studio Time', STUDIO_TIME),
    cash(`Mastering: ${mastering.name}`, mastering.cost),
    energy('Mastering session', mastering.energy),
    ...hired(credits.writers, (name) => sentence`Writer: ${name}`),
    ...hired(credits.beats, (name) => sentence`Beat: ${name}`),
    // Nobody is paid who wouldn't be on the song.
    ...firstGuests(collabs).map(({ name, price }) => cash(`Feat: ${name}`, price)),
    ...takesOf(session).map(({ name, nrg }) => energy(`Recording (${name})`, nrg)),
    ...touchesOf(session).flatMap(({ name, cost, nrg }) => [cash(name, cost), energy(name, nrg)]),
    ...hired(credits.mixers, (name) => sentence`Mixer: ${name}`),
    ...(isComposingAlone ? [energy('Composing (DIY)', COMPOSING_ALONE)] : []),
    ...hired(credits.composers, (name) => sentence`Composer: ${name}`),
    // Guests are listed even if they are free.
  ].filter(({ name, cost }) => cost > 0 || name.startsWith('Feat: '));
}

/** The total in dollars and energy. */
export function sumsOf(lines: readonly ReceiptLine[]): { cash: number; energy: number } {
  const sum = (type: ReceiptLine['type']) =>
    lines.reduce((total, line) => total + (line.type === type ? line.cost : 0), 0);
  return { cash: sum('cash'), energy: sum('nrg') };
}

/** The total price. It is shown during the session and paid when the song is recorded. */
export function totalOf(lines: readonly ReceiptLine[]): Price & { cash: number; energy: number } {
  const { cash, energy } = sumsOf(lines);
  return {
    cash,
    energy,
    bookedAs: 'Studio Session',
    tooPoor: ['Insufficient Funds', `Need ${inDollars({ cash })}`],
    tooTired: ['Exhausted', sentence`Need ${energy} Energy.`],
  };
}

/** Old drafts may contain options that no longer exist. These cost nothing and have no effect. */
export const takesOf = ({ takes }: Session) => STUDIO_TAKES.filter(({ id }) => id === takes);
export const touchesOf = ({ touches }: Session) => STUDIO_TOUCHES.filter(({ id }) => touches.includes(id));

export function masteringOf({ masterStyle }: Session): MasteringStyle {
  const none = { name: masterStyle, desc: '', cost: 0, energy: 0, quality: 0, genreBonus: 0 };
  return CVT_MASTERING_STYLES.find(({ name }) => name === masterStyle) ?? none;
}
