import { CHART_DATA, replaceChartWorld } from './chart-world';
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

/** Printed charts never change, so the copy shares them. They are half the size of a long career. */
function copiedCareer(career: Career): Career {
  const { hot100, top200, artists } = career.chartHistory;
  const chartHistory = { hot100: [...hot100], top200: [...top200], artists: [...artists] };
  return { ...copied({ ...career, chartHistory: null }), chartHistory };
}

/** Texts, pictures among them, are shared rather than copied: much cheaper than JSON or `structuredClone`. */
export function copied<T>(value: T): T;
export function copied(value: unknown): unknown {
  if (typeof value !== 'object' || value === null) return value;
  if (Array.isArray(value)) return value.map((entry) => copied(entry));
  if (value instanceof Date) return new Date(value);
  const copy: Record<string, unknown> = { ...value };
  for (const field in value) {
    const held = (value as Record<string, unknown>)[field];
    if (typeof held === 'object') copy[field] = copied(held);
  }
  return copy;
}
