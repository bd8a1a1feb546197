import { incomingOffers } from '../../common/label-offers';
import { orZero } from '../../core/numbers';
import { open } from '../../core/page';
import { state } from '../../core/state';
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
