/*
 * Negotiates with one artist at a time and keeps the lineup of the tour draft in step with the
 * partner. makeOffer opens the talks with a fee for the stops planned so far, counteroffer may
 * move that fee or end the talks, and acceptOffer puts the act on the bill. Both acceptOffer and
 * dropAct write through changeLineup, so the partner is worked out anew whenever the bill changes
 * here. Without a draft or an open offer, the functions do nothing.
 */
import { formatNumber } from '../../../core/format';
import { showToast } from '../../../core/page';
import type { ChartArtist } from '../../../core/record/chart';
import type { TourLineupAct } from '../../../core/record/tour';
import { Refusal } from '../../../core/refusal';
import { state } from '../../../core/state';
import { careerMemory } from '../../../core/this-career';
import { sentence } from '../../../i18n/sentence';
import { artistFee, type LineupRole, leastPart } from '../artist-fee';
import { SHARED_FORMATS, TOUR_SCALES } from '../draft/choices.data';
import { changePlan, type TourDraft } from '../draft/draft';
import { artistId } from './bookable';

/** The offer that is being negotiated. */
export const offer = careerMemory<TourLineupAct | null>(() => null);

/** The fee that an artist asks for, for each show. */
const askedBy = (
  artist: Pick<ChartArtist, 'totalFans' | 'buzz'>,
  role: LineupRole,
  { stops, scale }: TourDraft,
): number =>
  artistFee(artist, role, {
    seats: stops.map(({ maxCapacity }) => maxCapacity),
    expected: TOUR_SCALES[scale].expected,
  });

/**
 * Replaces any open offer. The new one has no askingFee or lowOffers, so the count of low offers
 * starts again.
 */
export function makeOffer(artist: ChartArtist, role: LineupRole): void {
  const plan = state.tourDraft;
  if (!plan) return;
  const { name, buzz, totalFans } = artist;
  offer.set({
    name,
    artistId: artistId(artist),
    buzz,
    fans: totalFans,
    role,
    fee: askedBy(artist, role, plan),
    unavailableWeeks: [],
  });
}

/** The artist's answer to another fee. "declined" ends the negotiation. */
export function counteroffer(fee: number): 'accepted' | 'countered' | 'declined' | null {
  const open = offer.value;
  if (!open) return null;
  // Written as a negation so that NaN is refused too. It throws before anything is counted, so a
  // mistyped fee doesn't use up a chance.
  if (!(Number.isFinite(fee) && fee > 0)) throw new Refusal('Invalid offer', 'Enter a positive fee.', 'info');
  // The first asking fee is kept, because fee is overwritten below. If 6,000 is asked and the
  // least part is 0.9, the limit stays at 5,400; taken from the countered fee, it would sink to
  // 4,860.
  const askingFee = open.askingFee ?? open.fee;
  const least = Math.ceil(askingFee * leastPart());
  // Agreement leaves the offer open at the new fee, and lowOffers survives in the copy, so a later
  // low offer still counts as the second.
  if (fee >= least) {
    offer.set({ ...open, askingFee, fee: Math.round(fee) });
    showToast('Terms accepted', 'Review the agreed fee and accept the contract.', 'info');
    return 'accepted';
  }
  const lowOffers = (open.lowOffers ?? 0) + 1;
  if (lowOffers >= 2) {
    offer.set(null);
    return 'declined';
  }
  offer.set({ ...open, askingFee, lowOffers, fee: least });
  showToast(
    'Artist counteroffer',
    sentence`${open.name} counters at $${formatNumber(least)} per night.`,
    'info',
  );
  return 'countered';
}

/** Adds the artist to the lineup. The fee is paid when the tour is launched. */
export function acceptOffer(): void {
  const [plan, act] = [state.tourDraft, offer.value];
  if (!plan || !act) return;
  // Compares ids as text, so 7 and "7" are the same artist. The check comes before the offer is
  // cleared, so a refusal leaves it open.
  if (plan.lineup.some(({ artistId: id }) => String(id) === String(act.artistId))) {
    throw new Refusal('Already on the bill', 'Each artist can appear once.');
  }
  offer.set(null);
  changeLineup([...plan.lineup, act]);
}

export function dropAct(id: TourLineupAct['artistId']): void {
  const plan = state.tourDraft;
  if (plan) changeLineup(plan.lineup.filter((act) => act.artistId !== id));
}

/**
 * Lineup and partner are written in one change, with the partner taken from the new lineup and not
 * the one in the draft. Callers must have checked that there is a draft.
 */
const changeLineup = (lineup: TourLineupAct[]): void =>
  changePlan({ lineup, partner: partnerFor({ ...state.tourDraft!, lineup }) });

/** Who shares the bill, if the player's role needs somebody: whoever was named, or the first in the lineup. */
export function partnerFor({
  format,
  partner,
  lineup,
}: Pick<TourDraft, 'format' | 'partner' | 'lineup'>): string {
  // A named partner who is still on the bill keeps the place, whatever the order. Formats that
  // aren't shared keep the name unchecked.
  if (!SHARED_FORMATS.includes(format) || lineup.some(({ name }) => name === partner)) return partner;
  return lineup[0]?.name ?? '';
}
