import { CHART_DATA, replaceChartWorld } from './chart-world';
import type { Career } from './record/career';
import type { ChartWorld } from './record/chart';
import { replaceState, state } from './state';

/** The running career and its industry as they were at one moment, whatever has happened to them since. */
export interface CareerCopy {
  readonly career: Career;
  readonly world: ChartWorld;
}

export function copyCareer(): CareerCopy {
  return { career: copiedCareer(state), world: copied(CHART_DATA) };
}

/** The career goes on from there. What was begun for it since then ends, as if another career had been read. */
export function goBackTo({ career, world }: CareerCopy): void {
  replaceState(copiedCareer(career));
  replaceChartWorld(copied(world));
}

/** Charts stay as they were printed, so both can have the same ones. They are half of a long career. */
function copiedCareer(career: Career): Career {
  const { hot100, top200, artists } = career.chartHistory;
  const chartHistory = { hot100: [...hot100], top200: [...top200], artists: [...artists] };
  return { ...copied({ ...career, chartHistory: null }), chartHistory };
}

/** Pictures and other texts are shared: that makes it cheaper than any way through JSON or a structured clone. */
function copied<T>(value: T): T;
function copied(value: unknown): unknown {
  if (typeof value !== 'object' || value === null) return value;
  if (Array.isArray(value)) return value.map((entry) => copied(entry));
  if (value instanceof Date) return new Date(value);
  const copy: Record<string, unknown> = { ...value };
  for (const field in copy) {
    if (typeof copy[field] === 'object') copy[field] = copied(copy[field]);
  }
  return copy;
}
