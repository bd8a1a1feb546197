import type { LabelCredit } from '../../../core/record/release';
import { state } from '../../../core/state';

/** The name of the label that the player founded; empty without one. */
export const ownLabelName = (): string => String(state.ownedLabel?.name ?? '').trim();

/** The label that a work is credited to: the one of its release or, until then, that of today. */
export function releaseLabelOf(work: LabelCredit): string {
  const { releaseLabelDisplay, releaseLabelName, originalLabelName, labelName } = work;
  return releaseLabelDisplay || releaseLabelName || originalLabelName || labelName || labelOfToday();
}

function labelOfToday(): string {
  const own = ownLabelName();
  const signed = state.label.signed ? state.label.name : '';
  if (own && signed) return `${own} · distributed by ${signed}`;
  return own || signed || 'Independent';
}
