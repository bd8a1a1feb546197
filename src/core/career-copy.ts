import { CHART_DATA, replaceChartWorld } from './chart-world';
import { copied } from './plain-data';
import type { Career } from './record/career';
import type { ChartWorld } from './record/chart';
import { replaceState, state } from './state';

/** A copy of the running career and its industry, as they were at one moment. */
export interface CareerCopy {
  readonly career: Career;
  readonly world: ChartWorld;
}

export function copyCareer(): CareerCopy {
  return { career: copiedCareer(state), world: copied(CHART_DATA) };
}

/**
 * Puts the career back to the copy. Timers and answers that were begun since then are dropped, as if another career had
 * been loaded.
 */
export function goBackTo({ career, world }: CareerCopy): void {
  replaceState(copiedCareer(career));
  replaceChartWorld(copied(world));
}

/** Lists in songs, albums and posts whose records never change. */
const PRINTED = new Set(['miaaHistory', 'chartSnapshot']);

/** Printed charts never change, so the copy shares them. They are half the size of a long career. */
function copiedCareer(career: Career): Career {
  const { hot100, top200, artists } = career.chartHistory;
  const chartHistory = { hot100: [...hot100], top200: [...top200], artists: [...artists] };
  return { ...copied({ ...career, chartHistory: null }, PRINTED), chartHistory };
}
