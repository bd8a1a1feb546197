import { formatCompact } from '../../../core/format';
import { open } from '../../../core/page';
import { state } from '../../../core/state';
import { careerMemory } from '../../../core/this-career';
import { counted } from '../../../music/catalog/counted';
import type { Invitation } from '../../../shell/features';
import { whyNoTour } from './begin';
import { outlook } from './outlook';
import { proposePlan } from './propose';
import { quote } from './quote';

interface Prospect {
  week: number;
  nights: number;
  gain: number;
}

/** Worked out once a week: whoever leads to the tours asks whenever it is drawn. */
const known = careerMemory<Prospect | null>(() => null);

function prospect(): Prospect {
  if (known.value?.week !== state.week) {
    const plan = proposePlan();
    const gain = outlook(plan).net - quote(plan).total;
    known.set({ week: state.week, nights: plan.stops.length, gain });
  }
  return known.value!;
}

/** A tour that leaves more than a week at home does. */
export function worthATour(): Invitation | undefined {
  if (state.tour.active || whyNoTour()) return undefined;
  const { nights, gain } = prospect();
  if (gain <= Math.max(0, state.weeklyReportHistory.at(-1)?.revenue ?? 0)) return undefined;
  return {
    call: 'Your crowd waits',
    advice: {
      name: 'Plan a tour',
      why: `${counted(nights, 'night')} near home would leave you about $${formatCompact(gain)}.`,
      go: () => open('initiateTourPlanning', {}),
    },
  };
}
