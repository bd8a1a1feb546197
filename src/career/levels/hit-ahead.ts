import { isReleased } from '../../core/record/is-it-out';
import { state } from '../../core/state';
import { streamsOfHit } from '../../sim/model/song-performance';
import { hitsWith, isHit } from './evaluate';
import { nextLevel } from './level-up';

/** Hits that the next level asks for and that the career has not had. */
export interface HitAhead {
  missing: number;
  /** What a song needs, and what the one that comes closest has. */
  needs: number;
  closest: number;
}

export function hitAhead(): HitAhead | undefined {
  const { fans, songs } = state;
  const missing = (nextLevel()?.req.hits ?? 0) - hitsWith(fans);
  if (missing <= 0) return undefined;
  const others = songs.filter((song) => isReleased(song) && !isHit(song, fans));
  const closest = others.reduce((most, { streams }) => Math.max(most, streams), 0);
  return { missing, needs: streamsOfHit(fans), closest };
}
