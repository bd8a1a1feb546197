import { isReleased } from '../../core/record/is-it-out';
import { state } from '../../core/state';
import { isHitWith } from '../../sim/model/hits';
import { streamsOfHit } from '../../sim/model/song-performance';
import { hitsWith } from './evaluate';
import { nextLevel } from './level-up';

/** The hits that are missing for the next level. */
export interface HitAhead {
  missing: number;
  /** The streams that a song needs, and those of the closest one. */
  needs: number;
  closest: number;
}

export function hitAhead(): HitAhead | undefined {
  const { fans, songs } = state;
  const missing = (nextLevel()?.req.hits ?? 0) - hitsWith(fans);
  if (missing <= 0) return undefined;
  const others = songs.filter((song) => isReleased(song) && !isHitWith(song, fans));
  const closest = others.reduce((most, { streams }) => Math.max(most, streams), 0);
  return { missing, needs: streamsOfHit(fans), closest };
}
