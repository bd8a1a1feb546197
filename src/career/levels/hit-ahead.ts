import { isReleased } from '../../core/record/is-it-out';
import { state } from '../../core/state';
import { hitsWith, streamsOfHit } from './evaluate';
import { nextLevel } from './level-up';

/** A hit that the next level asks for and that the career has not had. */
export interface HitAhead {
  /** All that the level asks for. */
  hits: number;
  /** What a song needs, and what the best one has. */
  needs: number;
  best: number;
}

export function hitAhead(): HitAhead | undefined {
  const hits = nextLevel()?.req.hits ?? 0;
  if (hitsWith(state.fans) >= hits) return undefined;
  const best = state.songs.filter(isReleased).reduce((most, { streams }) => Math.max(most, streams), 0);
  return { hits, needs: streamsOfHit(state.fans), best };
}
