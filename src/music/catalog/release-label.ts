import type { LabelCredit } from '../../core/record/release';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';

/** The name of the player's own label, or an empty text. */
export const ownLabelName = (): string => String(state.ownedLabel?.name ?? '').trim();

/**
 * The label in the credits: the one at the release or, before that, the current one. Guest features never get the
 * player's label.
 */
export function releaseLabelOf(work: LabelCredit & Pick<Song, 'guestFeature'>): string {
  const { releaseLabelDisplay, releaseLabelName, originalLabelName, labelName, guestFeature } = work;
  const known = releaseLabelDisplay || releaseLabelName || originalLabelName || labelName;
  return known || (guestFeature ? 'Independent' : labelOfToday());
}

function labelOfToday(): string {
  const own = ownLabelName();
  const signed = state.label.signed ? state.label.name : '';
  if (own && signed) return sentence`${own} · distributed by ${signed}`;
  return own || signed || 'Independent';
}
