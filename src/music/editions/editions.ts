/*
 * Decides whether an album can get a deluxe edition or a reissue, and makes the edition once the
 * player confirms. Offer and confirmation run the same checks, because cash and editions may
 * change while an offer is open. Refusals are thrown, and null means that the caller has nothing
 * to go on with.
 */
import { checkPrice } from '../../common/price';
import { showToast } from '../../core/page';
import type { Project } from '../../core/record/project';
import { Refusal } from '../../core/refusal';
import { sentence } from '../../i18n/sentence';
import { projectWith } from '../catalog/find';
import { deluxeStateOf, reissueOf } from './deluxe-state';
import { createEdition, EDITION_PRICE } from './edition';

/** The reasons why a deluxe edition isn't possible, as texts for the offer and for the payment. */
interface DeluxeRefusals {
  /**
   * Thrown as a refusal, also when the album is a reissue.
   */
  ofEdition: string;
  /**
   * Shown in a toast, after which the caller gets null.
   */
  ofSecond: (deluxe: Project) => string;
}

const OFFERED: DeluxeRefusals = {
  ofEdition: 'A deluxe edition cannot have another deluxe edition.',
  ofSecond: ({ title }) => sentence`${title} is already linked to this album.`,
};
const PAID: DeluxeRefusals = {
  ofEdition: 'You cannot create a deluxe from a deluxe album.',
  ofSecond: () => 'This album already has a deluxe edition.',
};

/** The album if a deluxe edition is possible now, or null. */
export const albumForDeluxe = (id: number): Project | null => judgeDeluxe(id, OFFERED);

export function confirmCreateDeluxe(id: number): Project | null {
  // createEdition pays without checking whether the edition is allowed, so this must come first.
  const album = judgeDeluxe(id, PAID);
  if (!album) return null;
  const deluxe = createEdition('deluxe', album);
  showToast('Deluxe Created', 'Add at least 3 bonus tracks!', 'success');
  return deluxe;
}

function judgeDeluxe(id: number, { ofEdition, ofSecond }: DeluxeRefusals): Project | null {
  const album = projectWith(id);
  if (!album) throw new Refusal('Not found', 'Album missing.');
  const known = deluxeStateOf(album);
  if (known.kind === 'edition') throw new Refusal('Already Deluxe', ofEdition);
  if (known.kind === 'exists') {
    showToast('Deluxe Already Exists', ofSecond(known.deluxe), 'info');
    return null;
  }
  // Checks the cash but takes none. It comes last, so a player without cash still learns first
  // that an edition exists.
  checkPrice(EDITION_PRICE.deluxe);
  return album;
}

/** The album if a reissue is possible now, or null. */
export function albumForReissue(id: number): Project | null {
  const album = projectWith(id);
  // A missing album gives null without a message here, while the deluxe check throws.
  if (!album) return null;
  // Comes before the search for a reissue, so with too little cash the player hears of the price
  // even if a reissue exists.
  checkPrice(EDITION_PRICE.reissue);
  if (reissueOf(album)) {
    throw new Refusal('Already Exists', 'You already have a Reissue for this album.');
  }
  return album;
}

export function confirmCreateReissue(id: number): Project | null {
  // Throws if the price or an existing reissue stands in the way, so null can only mean a missing
  // album.
  const album = albumForReissue(id);
  if (!album) return null;
  const reissue = createEdition('reissue', album);
  showToast('📀 Reissue Created!', 'Add 1–2 new tracks to unlock a fresh single.', 'success');
  return reissue;
}
