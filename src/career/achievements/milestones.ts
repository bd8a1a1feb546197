import { orZero } from '../../core/numbers';
import { updateUI } from '../../core/page';
import { state } from '../../core/state';
import { type Measure, PERSONAL_ACHIEVEMENTS } from './milestones.data';
import './record';

/** The current figure for each kind of milestone. */
export const measure = (): Record<Measure, number> => ({
  streams: state.songs.reduce((sum, { streams }) => sum + orZero(streams), 0),
  fans: orZero(state.fans),
  cash: orZero(state.cash),
  songs: state.songs.length,
});

/** Unlocks for good what has been reached. Called when the player opens the milestones, and only then. */
export function lookAtMilestones(): void {
  const figures = measure();
  const reached = PERSONAL_ACHIEVEMENTS.filter(
    ({ id, type, target }) => figures[type] >= target && !state.unlockedAchievements.includes(id),
  );
  if (reached.length === 0) return;
  state.unlockedAchievements.push(...reached.map(({ id }) => id));
  updateUI();
}
