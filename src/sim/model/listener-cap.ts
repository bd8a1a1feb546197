import { state } from '../../core/state';

const WORLD_CAP = 200_000_000;

/** The most monthly listeners the career can hold now: what its level allows, or what people really play. */
export function getSoundifyListenerCap(thisWeek = 0): number {
  const level = Math.min(14, Math.max(0, Math.floor(Number(state.careerLevel) || 0)));
  const levelCap = Math.round(25_000 * 1.9 ** level);
  const lastMonth = (state._recentSoundifyStreams ?? [])
    .slice(-4)
    .reduce((total, plays) => total + Math.max(0, Number(plays) || 0), 0);
  const demandCap = Math.ceil((Math.max(lastMonth, thisWeek * 4) / 3) * 1.2);
  return Math.min(WORLD_CAP, Math.max(levelCap, demandCap));
}
