/*
 * Looks for an album worth putting on vinyl and turns it into an invitation. A draft is planned
 * and priced but never stored, so looking changes no open draft.
 */
import { canPay } from '../../../common/price';
import { formatNumber } from '../../../core/format';
import { open } from '../../../core/page';
import { isReleased } from '../../../core/record/is-it-out';
import { releaseWeekOf } from '../../../core/record/release';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import type { Invitation } from '../../../shell/features';
import { newDraft } from './draft';
import { isEdition } from './editions';
import { plan, pressingPrice } from './press';

/** People have got to know the album. */
const SETTLED = 4;
/**
 * Exactly 250 copies are enough, 249 are not.
 */
const WORTHWHILE = 250;

/** The newest album that has no record yet, and the pressing that would sell, if it's worth the setup. */
export function albumToPress() {
  // Ids are compared as text, so 7 and '7' are the same album.
  const pressed = new Set(state.merch.filter(isEdition).map(({ vinylData }) => String(vinylData.projectId)));
  const album = state.projects.find(
    (each) =>
      isReleased(each) &&
      !each.parentId &&
      state.week - releaseWeekOf(each) >= SETTLED &&
      !pressed.has(String(each.id)),
  );
  // Only the first match is weighed. If it would sell too little or costs too much, no older album
  // is tried.
  if (!album) return undefined;
  const made = newDraft(album);
  if (made.entries.length === 0) return undefined;
  const { copies, price } = plan(made, album);
  const { cash } = pressingPrice(made, copies);
  return copies >= WORTHWHILE && canPay({ cash }) ? { album, copies, price, cash } : undefined;
}

export function worthPressing(): Invitation | undefined {
  const found = albumToPress();
  if (!found) return undefined;
  const { album, copies, price, cash } = found;
  return {
    call: 'Press vinyl',
    advice: {
      name: 'Press your album on vinyl',
      why: sentence`Fans would buy ${formatNumber(copies)} vinyl copies of “${album.title}” at $${price}. Pressing them costs $${formatNumber(cash)}.`,
      // Passes only the id, so the album is looked up and checked again on opening.
      go: () => open('pressVinylForProject', { id: album.id }),
    },
  };
}
