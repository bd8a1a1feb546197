import { isReleased } from '../../core/record/is-it-out';
import { releaseWeekOf } from '../../core/record/release';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';

/** In weeks. */
export const FRESH = 3;

/**
 * Singles that the artist released within four weeks. If there are too many, people stop listening. `ahead` counts them as
 * they will be in so many weeks.
 */
export const recentSingles = (ahead = 0, songs: readonly Song[] = state.songs): Song[] =>
  songs.filter(
    (song) => state.week + ahead - releaseWeekOf(song) <= FRESH && isReleased(song) && isOwnSingle(song),
  );

/** Album tracks, guest features, forced hits and new versions of older songs don't count. */
export const isOwnSingle = (song: Song): boolean =>
  !song.project && !song.guestFeature && !song.isRemix && !song.originalId && !song._forceHitMomentum;
