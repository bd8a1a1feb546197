import { orZero, within } from '../../core/numbers';
import { expectedAdvance, labelWith, type Offer } from './offer';

/** Rights that the artist can give up in return for better terms. */
export type Concession = '360' | 'masters' | 'control';

export const isGiven = (offer: Offer, concession: Concession): boolean =>
  ({
    '360': offer.dealType === '360 Deal',
    masters: !offer.ownsMasters,
    control: !offer.creativeControl,
  })[concession];

const MORE_ROYALTY = 8;
export const ROYALTIES = { least: 8, most: 60 } as const;

const baseRoyalty = ({ labelId }: Offer): number => labelWith(labelId)?.baseRoyaltyOffer ?? 0;

/** Changes what the artist gives up. The advance and royalty are reset, because they belonged to different terms. */
export function concede(offer: Offer, concession: Concession, isOn: boolean): Offer {
  const next: Offer = { ...offer };
  if (concession === '360') next.dealType = isOn ? '360 Deal' : 'Standard';
  if (concession === 'masters') next.ownsMasters = !isOn;
  if (concession === 'control') next.creativeControl = !isOn;
  next.advance = expectedAdvance(next);
  next.royalty = Math.min(ROYALTIES.most, baseRoyalty(offer) + (next.creativeControl ? 0 : MORE_ROYALTY));
  return weighed(next);
}

export function advanceRange(offer: Offer): { least: number; most: number } {
  const expected = expectedAdvance(offer);
  return { least: Math.floor(0.3 * expected), most: 3 * expected };
}

export function askForAdvance(offer: Offer, advance: number): Offer {
  const { least, most } = advanceRange(offer);
  return weighed({ ...offer, advance: within(least, Math.floor(orZero(advance)), most) });
}

export function askForRoyalty(offer: Offer, royalty: number): Offer {
  const { least, most } = ROYALTIES;
  return weighed({ ...offer, royalty: within(least, Math.floor(orZero(royalty)), most) });
}

const weighed = (offer: Offer): Offer => ({ ...offer, moodScore: greedOf(offer) });

/** Each point above the label's first offer counts, even if the artist has given up something for it. */
const royaltyGreed = (offer: Offer): number => Math.max(0, offer.royalty - baseRoyalty(offer)) / 30;

/** How much the player asks for. 1 is what the label expects. */
const greedOf = (offer: Offer): number =>
  offer.advance / Math.max(1, expectedAdvance(offer)) + royaltyGreed(offer);

/** From this much greed on, the label is offended, and then it leaves. */
export const OFFENDED_AT = 2.2;
const WALKS_AT = 2.8;

/** The label's mood, up to this much greed. */
export const MOODS = [
  { below: 1, name: 'Eager to Sign', colour: 'var(--color-up)' },
  { below: 1.5, name: 'Interested', colour: 'var(--color-violet-light)' },
  { below: OFFENDED_AT, name: 'Hesitant', colour: 'var(--color-gold)' },
  { below: WALKS_AT, name: 'Offended', colour: 'var(--color-down)' },
  { below: Number.POSITIVE_INFINITY, name: 'Will Walk', colour: 'var(--color-hype)' },
] as const;

type Mood = (typeof MOODS)[number];

export const moodAt = (greed: number): Mood => MOODS.find(({ below }) => greed < below) ?? MOODS[4];

export const willWalk = ({ moodScore }: Pick<Offer, 'moodScore'>): boolean => moodScore >= WALKS_AT;
