/*
 * Prepares choices for career breaks: taking one, ending it early and coming back. The career's
 * own record decides which of them is possible, and chance keeps the first two from being taken
 * whenever they are.
 */
import {
  canPlanBreak,
  canReturnEarly,
  ce3ConfirmEarlyReturn,
  cvtConfirmCareerBreak,
} from '../../src/career/evolution/breaks/break';
import { isBusy } from '../../src/career/evolution/breaks/commitments';
import { STATEMENTS } from '../../src/career/evolution/breaks/statements.data';
import {
  COMEBACK_TIERS,
  cvtLaunchComebackPlan,
  leadCandidates,
  ROLLOUTS,
} from '../../src/career/evolution/comeback/comeback';
import { cvtEnsureCareerEvolution } from '../../src/career/evolution/record';
import { CAREER_BREAKS } from '../../src/common/career-breaks.data';
import { chance, pick } from '../../src/core/chance';
import type { BreakStatement, BreakType, ComebackTier } from '../../src/core/record/career-evolution';
import type { Ideas } from './choice';

/**
 * `Object.keys` forgets the key type; the cast keeps it, so that a drawn key can be used to index
 * its table.
 */
const keysOf = <Key extends string>(table: Record<Key, unknown>) => Object.keys(table) as Key[];

export const withBreaks: Ideas = {
  'take a break': () => {
    const type: BreakType = pick(keysOf(CAREER_BREAKS))!;
    const statement: BreakStatement = pick(keysOf(STATEMENTS))!;
    // Chance comes last, so it is drawn only when a break is possible: about one time in eight.
    if (!canPlanBreak() || isBusy() || !chance(0.12)) return;
    return { on: type, isOnce: true, tap: () => cvtConfirmCareerBreak(type, statement) };
  },
  'end a break early': () => {
    const { break: pause } = cvtEnsureCareerEvolution();
    return (
      canReturnEarly(pause) && chance(0.6) && { on: pause.type, isOnce: true, tap: ce3ConfirmEarlyReturn }
    );
  },
  'come back': () => {
    if (!cvtEnsureCareerEvolution().comebackReady) return;
    const tier: ComebackTier = pick(keysOf(COMEBACK_TIERS))!;
    const leadSongId = String(pick(leadCandidates())?.id ?? '');
    // Only the weeks are taken from the rollout. The price below hangs on the tier alone, so a
    // longer rollout must not cost more.
    const [rolloutWeeks] = pick(ROLLOUTS)!;
    const tap = () => cvtLaunchComebackPlan({ tier, leadSongId, rolloutWeeks });
    return { on: tier, price: COMEBACK_TIERS[tier].price, isOnce: true, tap };
  },
};
