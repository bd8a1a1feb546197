import { figure } from '../../core/figures';
import { state } from '../../core/state';

const full = (part: number): number => Math.min(1, Math.max(0, part));

/** How far an artist has come from being nobody: 0 holds growth back the most, 1 no longer does. */
export function earlyCareerFactor(): number {
  const released = state.songs.filter(({ status }) => status === 'released').length;
  const time = full(((figure(state.week) || 1) - 1) / 12);
  const traction = 0.6 * full(figure(state.fans) / 20_000) + 0.4 * full(released / 3);
  const level = full(figure(state.careerLevel) / 2);
  return Math.min(1, 0.5 * time + 0.35 * traction + 0.15 * level);
}
