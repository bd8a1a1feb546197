/*
 * Starts a career break and ends it early. Both ways change the break inside the shared career
 * evolution, add to its events and to the career history, post to the feed and then refresh the
 * page with a toast. An early return trades the weeks left for a smaller anticipation, and leaves
 * a comeback waiting that blocks the next break. The small helpers work out lengths and shares
 * from the stored break.
 */
import { CAREER_BREAKS } from '../../../common/career-breaks.data';
import { counted } from '../../../common/counted';
import { addPostToFeed } from '../../../common/posts';
import { addNewest } from '../../../core/add-newest';
import { formatCompact } from '../../../core/format';
import { within } from '../../../core/numbers';
import { showToast, updateUI } from '../../../core/page';
import type { BreakStatement, BreakType, CareerBreak } from '../../../core/record/career-evolution';
import { NO_CAREER } from '../../../core/record/identity';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { remember } from '../history';
import { cvtEnsureCareerEvolution } from '../record';
import { inPercent, weekName } from '../words';
import { isBusy } from './commitments';
import { STATEMENTS } from './statements.data';

/** The account that comments on career breaks. */
const OBSERVER = 'Pop Scope';

/** The artist is neither on a break nor about to make a comeback. */
export function canPlanBreak(): boolean {
  // The flag on the evolution counts here, not the one of the same name inside the break.
  const { break: pause, comebackReady } = cvtEnsureCareerEvolution();
  return !pause.active && !comebackReady;
}

export const usualStatement = (type: BreakType): BreakStatement =>
  type === 'aggressive' ? 'shutdown' : 'health';

/** Starts a break. Refuses while the artist has commitments. */
export function cvtConfirmCareerBreak(
  type: BreakType,
  statement: BreakStatement = usualStatement(type),
): void {
  const evolution = cvtEnsureCareerEvolution();
  // Returns without a message, so a caller that wants to explain the refusal has to check
  // beforehand.
  if (!canPlanBreak() || isBusy()) return;
  const { name, weeks } = CAREER_BREAKS[type];
  const { week } = state;
  const endWeek = week + weeks;
  // Kept with the break, and never below zero.
  const frozenBuzz = Math.max(0, state.buzz);
  const { name: said, post, reaction } = STATEMENTS[statement];
  // A statement may lack either text; the private one posts nothing. The order matters, as the
  // reaction should appear above the post it answers.
  if (post) addPostToFeed(state.name, post);
  if (reaction) addPostToFeed(OBSERVER, reaction, { isPlayer: false });
  // Replaces the previous break as a whole, including its events and any early return. The first
  // event must therefore be added after this, or it would be lost with the old list.
  evolution.break = {
    active: true,
    type,
    startWeek: week,
    startedWeek: week,
    endWeek,
    totalWeeks: weeks,
    plannedWeeks: weeks,
    remainingWeeks: weeks,
    frozenBuzz,
    statement,
    comebackReady: false,
    events: [],
    earlyReturn: false,
  };
  addNewest('careerEvolution.break.events', {
    week,
    title: `${name} started`,
    detail: sentence`${said} · buzz frozen at ${formatCompact(frozenBuzz)}`,
  });
  remember({
    type: 'break',
    week,
    title: `${name} started`,
    detail: sentence`Week ${week} to Week ${endWeek}`,
  });
  updateUI();
  showToast('Career break started', sentence`${weeks} game weeks · ends ${weekName(endWeek)}.`, 'success');
}

/** The length of the break as it was planned. Some older careers only stored the other figure. */
export const planOf = ({ plannedWeeks, totalWeeks }: CareerBreak): number => plannedWeeks || totalWeeks;

/** The whole weeks of the break so far. */
export const weeksAway = (pause: CareerBreak): number => Math.max(0, planOf(pause) - pause.remainingWeeks);

/** The share of the anticipation that an early return would leave. */
export const anticipation = (pause: CareerBreak): number =>
  within(0.55, 1 - (pause.remainingWeeks / Math.max(1, planOf(pause))) * 0.45, 0.98);

/**
 * Ends the running break now and leaves a comeback waiting; does nothing if there is no active
 * break. The share of the anticipation that is kept grows with the weeks completed: 1 of 4 weeks
 * keeps 1 - 3/4 * 0.45, about 66%.
 */
export function ce3ConfirmEarlyReturn(): void {
  const evolution = cvtEnsureCareerEvolution();
  const { break: pause } = evolution;
  if (!pause.active) return;
  // This and the next two figures must be read before the break is changed. Once remainingWeeks is
  // 0, the share would come out at its upper limit of 0.98, and a career without plannedWeeks
  // would lose its planned length when totalWeeks is overwritten.
  const kept = anticipation(pause);
  const planned = planOf(pause);
  // Leaving in the week of the start counts as one completed week, not zero.
  const completedWeeks = Math.max(1, weeksAway(pause));
  const { week } = state;
  Object.assign(pause, {
    active: false,
    earlyReturn: true,
    earlyReturnWeek: week,
    earlyReturnMultiplier: kept,
    completedWeeks,
    totalWeeks: completedWeeks,
    remainingWeeks: 0,
    comebackReady: true,
  } satisfies Partial<CareerBreak>);
  // canPlanBreak reads this flag, so no new break can start while the comeback waits.
  evolution.comebackReady = true;

  addNewest('careerEvolution.break.events', {
    week,
    title: 'Early return announced',
    detail: sentence`Comeback anticipation retained: ${inPercent(kept)}`,
  });
  remember({
    type: 'comeback',
    week,
    title: 'Break ended early',
    detail: sentence`${completedWeeks} of ${planned} weeks completed`,
  });
  // Without a real name the post would show the placeholder, so it speaks of the artist instead.
  const artist = state.name === NO_CAREER ? 'The artist' : state.name;
  addPostToFeed(
    OBSERVER,
    `${artist} has ended the career break early after ${counted(completedWeeks, 'game week')}. Fans are waiting to see what comes next.`,
    { isPlayer: false },
  );
  updateUI();
  showToast(
    'Early return confirmed',
    sentence`Comeback anticipation retained at ${inPercent(kept)}.`,
    'warning',
  );
}
