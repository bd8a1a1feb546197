import type { LabelCredit } from '../../core/record/release';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';

/** The name of the label that the player founded; empty without one. */
export const ownLabelName = (): string => String(state.ownedLabel?.name ?? '').trim();

/**
 * The label that a work is credited to: the one of its release or, until then, that of today. A record of somebody else
 * on which the player is a guest is none of theirs.
 */
export function releaseLabelOf(work: LabelCredit & Pick<Song, 'guestFeature'>): string {
  const { releaseLabelDisplay, releaseLabelName, originalLabelName, labelName, guestFeature } = work;
  const known = releaseLabelDisplay || releaseLabelName || originalLabelName || labelName;
  return known || (guestFeature ? 'Independent' : labelOfToday());
}

function labelOfToday(): string {
  const own = ownLabelName();
  const signed = state.label.signed ? state.label.name : '';
  if (own && signed) return `${own} · distributed by ${signed}`;
  return own || signed || 'Independent';
}
