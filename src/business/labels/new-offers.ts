import { incomingOffers } from '../../common/label-offers';
import { orZero } from '../../core/numbers';
import { open } from '../../core/page';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import type { Invitation } from '../../shell/features';
import type { WeeklyEventLog } from '../../sim/week/week';

/** Whoever has a label of their own doesn't look for another one. */
const isFree = (): boolean => !state.label.signed && !state.ownedLabel;

/** Tells the player when a bigger label than ever before wants them. This happens once for each label. */
export function tellOfNewOffers(log: WeeklyEventLog): void {
  const { label } = state;
  const [greatest] = incomingOffers();
  if (!isFree() || !greatest || greatest.minBuzz <= orZero(label.toldOfOffers)) return;
  label.toldOfOffers = greatest.minBuzz;
  log.push({
    kind: 'plain',
    about: 'deal',
    parts: [{ bold: greatest.name }, ' wants to sign you.'],
    leadsTo: () => open('openLabelHub'),
    isNews: true,
  });
}

/** Invites unsigned players if a bigger label wants them than any they have seen in Label HQ. */
export function newOffers(): Invitation | undefined {
  const { label } = state;
  const [greatest, ...others] = incomingOffers();
  if (!isFree() || !greatest || greatest.minBuzz <= orZero(label.seenOffers)) return undefined;
  const { name } = greatest;
  return {
    call:
      others.length > 0 ? `${name} and ${others.length} more want to sign you` : `${name} wants to sign you`,
    advice: {
      name: 'Hear what a label offers',
      why: sentence`${name} would pay you an advance and promote your music, and keep a part of what it earns.`,
      go: () => open('openLabelHub'),
    },
  };
}

export function seeOffers(): void {
  state.label.seenOffers = incomingOffers()[0]?.minBuzz ?? 0;
}
