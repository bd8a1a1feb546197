import { formatCompact } from '../../../core/format';
import { open } from '../../../core/page';
import { state } from '../../../core/state';
import type { Invitation } from '../../../shell/features';
import { whyNoTour } from './begin';

/** So many fans fill theaters, and that much rents them: in every country the tour that is proposed then pays. */
export const ENOUGH = { fans: 40_000, cash: 100_000 } as const;

/** Somebody whom people would pay to hear is at home. */
export function worthATour(): Invitation | undefined {
  const { fans, cash, tour } = state;
  if (tour.active || fans < ENOUGH.fans || cash < ENOUGH.cash || whyNoTour()) return undefined;
  return {
    call: 'Your crowd waits',
    advice: {
      name: 'Plan a tour',
      why: `${formatCompact(fans)} fans would like to hear you live, and your crew is rested.`,
      go: () => open('initiateTourPlanning', {}),
    },
  };
}
