import { labelWith, type Offer } from './offer';
import { outlookOf } from './outlook';

/** Whether an offer is good for the artist. */
export interface Verdict {
  name: 'A fair deal' | 'A hard bargain' | 'A bad deal';
  colour: string;
  /** The main reason against it or, if it is fair, in its favour. */
  why: string;
}

export type Terms = Pick<
  Offer,
  'labelId' | 'advance' | 'royalty' | 'ownsMasters' | 'dealType' | 'creativeControl'
>;

/** The value of each right, in points of the royalty. */
const MASTERS = 15;
const EVERYTHING_ELSE = 8;
const LAST_WORD = 5;

const FAIR_FROM = 30;
const BAD_BELOW = 18;

/** If the music earns an advance within this many weeks, the advance isn't worth anything in return. */
const SOON_EARNED = 24;

export function verdictOn(terms: Terms): Verdict {
  const { labelId, royalty, ownsMasters, dealType, creativeControl } = terms;
  const isShared = dealType === '360 Deal';
  const worth =
    royalty -
    (ownsMasters ? 0 : MASTERS) -
    (isShared ? EVERYTHING_ELSE : 0) -
    (creativeControl ? 0 : LAST_WORD);
  const theirs = `They keep ${100 - royalty}% of your music`;
  const why = ownsMasters ? theirs : `${theirs}, and the masters for good`;
  if (worth < BAD_BELOW) return { name: 'A bad deal', colour: 'var(--color-down)', why };
  const { weekly, aloneIsBetterFrom } = outlookOf(terms);
  if (weekly > 0 && aloneIsBetterFrom <= SOON_EARNED) {
    const weeks = aloneIsBetterFrom === 1 ? '1 week' : `${aloneIsBetterFrom} weeks`;
    return {
      name: 'A hard bargain',
      colour: 'var(--color-gold)',
      why: `On your own you'd have more after ${weeks}`,
    };
  }
  if (worth >= FAIR_FROM && ownsMasters && !isShared && !labelWith(labelId)?.predatory) {
    return { name: 'A fair deal', colour: 'var(--color-up)', why: `${royalty}% and your masters stay yours` };
  }
  return {
    name: 'A hard bargain',
    colour: 'var(--color-gold)',
    why: isShared && ownsMasters ? `${theirs}, and a cut of everything else` : why,
  };
}
