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
  const way: (string | number)[] = [];
  const look = (part: unknown, name: string | number): void => {
    if (typeof part === 'number') {
      if (part >= 0 && part < Number.POSITIVE_INFINITY) return;
      const path = [...way, name].join('.');
      if (!Number.isFinite(part) || !CAN_BE_NEGATIVE.test(path)) found.push(`${path}: ${part}`);
    } else if (part && typeof part === 'object') {
      way.push(name);
      read(part);
      way.pop();
    }
  };
  const read = (value: object): void => {
    // Counting is several times as fast as asking a long list for its names.
    if (Array.isArray(value)) for (let at = 0; at < value.length; at++) look(value[at], at);
    else for (const name in value) look(value[name as never], name);
  };
  read(records);
  return found;
}
