import { isReleased } from '../../core/record/is-it-out';
import { releaseWeekOf } from '../../core/record/release';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';

/** Singles that the artist released within four weeks. If there are too many, people stop listening. */
export const recentSingles = (): Song[] =>
  state.songs.filter(
    (song) => state.week - releaseWeekOf(song) <= 3 && isReleased(song) && isOwnSingle(song),
  );

/** Album tracks, guest features, forced hits and new versions of older songs don't count. */
export const isOwnSingle = (song: Song): boolean =>
  !song.project && !song.guestFeature && !song.isRemix && !song.originalId && !song._forceHitMomentum;
