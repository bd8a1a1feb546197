import { formatCompact } from '../../../core/format';
import { open } from '../../../core/page';
import { state } from '../../../core/state';
import type { Invitation } from '../../../shell/features';
import { whyNoTour } from './begin';

/** With this many fans and this much money, the suggested tour makes a profit in every country. */
export const ENOUGH = { fans: 40_000, cash: 100_000 } as const;

/** Suggests a tour to players who are famous enough and not on tour. */
export function worthATour(): Invitation | undefined {
  const { fans, cash, tour } = state;
  if (tour.active || fans < ENOUGH.fans || cash < ENOUGH.cash || whyNoTour()) return undefined;
  return {
    call: 'Your crowd is waiting',
    advice: {
      name: 'Plan a tour',
      why: `${formatCompact(fans)} fans would like to hear you live, and your crew is rested.`,
      go: () => open('initiateTourPlanning', {}),
    },
  };
}
