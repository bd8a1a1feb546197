/*
 * Turns the career record and the number of fans into labels with colours for display. Both
 * functions work from the current state at each call and change nothing themselves, apart from the
 * record being created on first use.
 */
import { CAREER_BREAKS } from '../../../common/career-breaks.data';
import { fansNow } from '../fanbase';
import { cvtEnsureCareerEvolution } from '../record';

interface Status {
  name: string;
  colour: string;
  icon: string;
}

/** The current state of the career, as a label. */
export function ce2Status(): Status {
  // The order decides: an active break wins over a waiting comeback. The type must be a key of
  // CAREER_BREAKS even without a break, because it is looked up first; repairCareerEvolution sees
  // to that.
  const { break: pause, comebackReady } = cvtEnsureCareerEvolution();
  const { name, colour } = CAREER_BREAKS[pause.type];
  if (pause.active) return { name: `On ${name}`, colour, icon: 'pause' };
  if (comebackReady) return { name: 'Comeback Ready', colour: '#c084fc', icon: 'bolt' };
  return { name: 'Active Era', colour: '#4ade80', icon: 'play' };
}

/** Stages by number of fans. They are independent of the career level. */
const LADDER = [
  { name: 'Independent', from: 0, colour: '#94a3b8' },
  { name: 'Breakout', from: 10_000, colour: '#60a5fa' },
  { name: 'Mainstream', from: 100_000, colour: '#a78bfa' },
  { name: 'Superstar', from: 1_000_000, colour: '#f472b6' },
  { name: 'Global Icon', from: 10_000_000, colour: '#fbbf24' },
  { name: 'Living Legend', from: 100_000_000, colour: '#4ade80' },
] as const;

/**
 * Finds the last rung whose threshold is reached, so LADDER must stay in ascending order and the
 * fans must be at least 0. With 55,000 fans that is Breakout: 45,000 of the 90,000 fans up to
 * Mainstream are won, which gives 50 percent and 45,000 missing.
 */
export function ce2CareerLevel() {
  const fans = fansNow();
  const place = LADDER.findLastIndex(({ from }) => fans >= from);
  const { from, ...step } = LADDER[place]!;
  const next = LADDER[place + 1];
  if (!next) return { ...step, missing: 0, percent: 100 };
  // Rounding can give 100 shortly before the next rung, as with 99,900 fans, while 100 are still
  // missing. Below, at least 2 keeps a bit of the bar visible.
  const percent = Math.round((100 * (fans - from)) / (next.from - from));
  return {
    ...step,
    missing: next.from - fans,
    percent: Math.min(100, Math.max(2, percent)),
  };
}
