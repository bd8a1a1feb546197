/*
 * Edits one ticket section of the draft and rebalances the percentages of the enabled ones.
 */
import type { TicketSection } from '../../../core/record/tour';
import { Refusal } from '../../../core/refusal';
import { state } from '../../../core/state';
import { sumOf } from '../tickets/cents';
import { changePlan } from './draft';

/** Changes one section. The others are adjusted, so that all together fill the venue. */
export function changeSection(id: string, change: Partial<TicketSection>): void {
  const sections = state.tourDraft?.ticketTiers;
  if (!sections) return;
  const changed = sections.map((section) => (section.id === id ? { ...section, ...change } : section));
  if (!changed.some(({ enabled }) => enabled)) {
    throw new Refusal('Check ticket sections', 'Enable at least one ticket section.');
  }
  // A new price leaves the shares alone; other changes, such as switching a section off, rebalance
  // them.
  changePlan({ ticketTiers: change.price === undefined ? wholeHall(changed, id) : changed });
}

/** Adjusts the other sections, the largest first, until the total is 100%. */
function wholeHall(sections: TicketSection[], kept: string): TicketSection[] {
  const shares = new Map(sections.filter(({ enabled }) => enabled).map(({ id, pct }) => [id, pct]));
  const others = [...shares.keys()].filter((id) => id !== kept);
  others.sort((one, other) => shares.get(other)! - shares.get(one)!);
  // With shares of 50 and 30, raising a third from 20 to 40 leaves -20, so the largest drops to
  // 30. No section falls below 1, so the edited one comes last and gives way only if the others
  // can't: set to 100, it ends at 98.
  for (const id of [...others, kept]) {
    if (!shares.has(id)) continue;
    const left = 100 - sumOf([...shares.values()], (pct) => pct);
    shares.set(id, Math.max(1, shares.get(id)! + left));
  }
  return sections.map((section) => ({ ...section, pct: shares.get(section.id) ?? section.pct }));
}
