import { inBank } from '../../common/holdings';
import { listed } from '../../core/format';
import { orZero } from '../../core/numbers';
import { updateUI } from '../../core/page';
import { wasReleased } from '../../core/record/is-it-out';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import { recordAlert } from '../../shell/alerts/alert-history';
import type { WeeklyEventLog } from '../../sim/week/week';
import { type Measure, type Milestone, PERSONAL_ACHIEVEMENTS } from './milestones.data';

const MEASURES: Record<Measure, () => number> = {
  streams: () => state.songs.reduce((sum, { streams }) => sum + orZero(streams), 0),
  fans: () => orZero(state.fans),
  // Money doesn't get less by being taken to the bank.
  cash: () => orZero(state.cash) + inBank(),
  songs: () => state.songs.filter(wasReleased).length,
};

/** The current figure for each kind of milestone. */
export function measure(): Record<Measure, number> {
  const { streams, fans, cash, songs } = MEASURES;
  return { streams: streams(), fans: fans(), cash: cash(), songs: songs() };
}

/** Unlocks milestones that were reached since the last check, and reports each of them once. */
export function checkAchievements(log: WeeklyEventLog): void {
  for (const { title } of unlockReached()) {
    log.push({
      kind: 'hype',
      about: 'awards',
      parts: ['🏅 Milestone reached: ', { bold: title, isText: true }],
    });
  }
}

/** Called when the player opens the milestones, so that they are up to date in the middle of a week. */
export function lookAtMilestones(): void {
  if (unlockReached().length > 0) updateUI();
}

function unlockReached(): Milestone[] {
  const figures = measure();
  const known = new Set(state.unlockedAchievements);
  const reached = PERSONAL_ACHIEVEMENTS.filter(
    ({ id, type, target }) => !known.has(id) && figures[type] >= target,
  );
  state.unlockedAchievements.push(...reached.map(({ id }) => id));
  const [first] = reached;
  if (!first) return reached;
  const several = `${listed(reached.map(({ title }) => title))}.`;
  recordAlert(
    reached.length === 1
      ? { title: 'Milestone reached', message: `${first.title}: ${first.desc}`, kind: 'success' }
      : { title: sentence`${reached.length} milestones reached`, message: several, kind: 'success' },
    { leadsTo: 'milestones' },
  );
  return reached;
}
