import { incomingOffers } from '../../common/label-offers';
import { orZero } from '../../core/numbers';
import { open } from '../../core/page';
import { state } from '../../core/state';
import type { Invitation } from '../../shell/features';
import type { WeeklyEventLog } from '../../sim/week/week';

/** A greater label than ever before wants the player: that is news once, and the offer waits. */
export function tellOfNewOffers(log: WeeklyEventLog): void {
  const { label } = state;
  const [greatest] = incomingOffers();
  if (label.signed || !greatest || greatest.minBuzz <= orZero(label.toldOfOffers)) return;
  label.toldOfOffers = greatest.minBuzz;
  log.push({
    kind: 'plain',
    parts: [{ bold: greatest.name }, ' wants to sign you.'],
    leadsTo: () => open('openLabelHub'),
    isNews: true,
  });
}

/** A greater label than those the player has seen in Label HQ waits for an answer. */
export function newOffers(): Invitation | undefined {
  const { label } = state;
  const [greatest, ...others] = incomingOffers();
  if (label.signed || !greatest || greatest.minBuzz <= orZero(label.seenOffers)) return undefined;
  const more = others.length > 0 && ` and ${others.length} more`;
  return { call: `${greatest.name}${more || ''} would sign you` };
}

export function seeOffers(): void {
  state.label.seenOffers = incomingOffers()[0]?.minBuzz ?? 0;
}
