import { isOneRun } from '../../common/merch';
import type { MerchItem, PackDesign } from '../../core/record/merch';
import { Refusal } from '../../core/refusal';
import { MERCH_TYPES, type MerchType } from '../../data/merch-types';
import { asSpecial } from './market/worth';

type Edition = Pick<MerchItem, 'signed' | 'limited'>;

/** Signing a run takes this much energy. */
export const SIGNING_ENERGY = 20;
/** An artist signs no more than this, and a limited run is never larger. */
const MOST_SIGNED = 500;
const MOST_LIMITED = 1_000;

export const mostCopies = ({ signed, limited }: Edition): number =>
  signed ? MOST_SIGNED : limited ? MOST_LIMITED : Number.POSITIVE_INFINITY;

export function checkCopies(edition: Edition, copies: number): void {
  const most = mostCopies(edition);
  if (copies <= most) return;
  if (edition.signed) throw new Refusal('Too many to sign', `You can sign ${most} copies at most.`);
  throw new Refusal('Not limited', 'A limited run has 1,000 copies at most.');
}

/** Albums on several records. A single one has the usual price. */
const ALBUM_PRICES: Record<PackDesign['vinylFormat'], number> = {
  single: MERCH_TYPES.vinyl.basePrice,
  double: 65,
  triple: 90,
  quad: 120,
};

interface Priced extends Edition {
  type: MerchType;
  vinylFormat: PackDesign['vinylFormat'];
}

/** The price that the studio suggests. */
export const suggestedPrice = ({ type, vinylFormat, ...edition }: Priced): number =>
  Math.round(asSpecial(type === 'vinyl' ? ALBUM_PRICES[vinylFormat] : MERCH_TYPES[type].basePrice, edition));

/** Refuses another run of what was promised to be made once. */
export function checkRestock(item: MerchItem): void {
  if (isOneRun(item)) {
    throw new Refusal('Never again', 'You promised that no more of these would be made.');
  }
}
