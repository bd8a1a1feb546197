import type { Career } from '../src/core/record/career';
import { state } from '../src/core/state';

/**
 * Fields that may be below zero: debts, losses, changes, the opinions of festivals, the luck of a track, and whatever
 * the player typed for an artist.
 */
const CAN_BE_NEGATIVE = new RegExp(
  [
    /^(cash|netWorth|wiredCash|stockRealized|(financial|netWorth)History\..*)$/,
    /\.(amount|net|netIncome|fansDiff|buzzDiff|hypeChange|weeklyChange|lifetimeProfit)$/,
    /^interviews\.archive\.\d+\.stats\.fans$/,
    /^(pastEvents\.\d+|socialNight\.result)\.(buzz|fans)$/,
    /^yearWraps\.\d+\.netWorth$/,
    /^movies\.\d+\.profit$/,
    /^ownedLabel\.(bank$|depts\..*\.growth$)/,
    /^fes\.(standing|night)\./,
    /^npcEdits\..*\.(buzz|fans|totalFans)$/,
    /^unfinished\.(songInterview\.0\.fansGained$|weekReview\.0\.netWorth$|labelAlbum\.0\.contributions\.\d+\.luck\.)/,
  ]
    .map(({ source }) => source)
    .join('|'),
);

/** The career with only the latest charts. Printed charts never change, and earlier ones have been checked. */
export function ofThisWeek(): Career {
  const { hot100, top200, artists } = state.chartHistory;
  const chartHistory = { hot100: hot100.slice(-1), top200: top200.slice(-1), artists: artists.slice(-1) };
  return { ...state, chartHistory: { ...state.chartHistory, ...chartHistory } };
}

/** The paths of all figures that aren't numbers, or that are below zero where that can't be. */
export function wrongFigures(records: object): string[] {
  const found: string[] = [];
  const way: string[] = [];
  const read = (value: unknown): void => {
    if (typeof value === 'number') {
      if (value >= 0 && value < Number.POSITIVE_INFINITY) return;
      const path = way.join('.');
      if (!Number.isFinite(value) || !CAN_BE_NEGATIVE.test(path)) found.push(`${path}: ${value}`);
    } else if (value && typeof value === 'object') {
      for (const name in value) {
        way.push(name);
        read(value[name as never]);
        way.pop();
      }
    }
  };
  read(records);
  return found;
}
